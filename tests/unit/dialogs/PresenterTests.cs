/*
 * Checks who may appear when several things want the screen by themselves: rank rises, the report
 * after an absence, offers and the new day. The tests publish a message or change an entity, let
 * the loop run, and then ask which presenter is shown. A presenter that cannot appear yet has to
 * wait without being lost, until the one before it is closed or the view beneath allows it. Checks
 * that nothing appears come after a run of the loop, since an immediate check would pass too
 * early.
 */
using Korvane.Common;
using Korvane.Services;
using Korvane.Tour;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class PresenterTests : SessionTest
{
    static HotdealEntity Offers => EntityRepository.Get<HotdealEntity>();

    [Fact]
    public void RisesThatWaitAreOneAndARiseBehindAnotherIsNotLost()
    {
        Game.GoToTown();
        var (rank, holder) = (ComponentLocator.Get<RankUp>(), new Node("Screen").Add<ColorAmount>());
        // The suppression belongs to the holder. No message lifts it later; destroying the
        // holder's node has to be enough.
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(holder, true));
        Broker.Default.Publish(new PlayerRankUpMessage(5, 6));
        Broker.Default.Publish(new PlayerRankUpMessage(6, 7));
        Headless.Run(1);
        Assert.False(rank.IsShow);

        holder.Node.Destroy();
        Game.WaitFor(() => rank.IsShow);
        // The rises 5 to 6 and 6 to 7 are shown as one: the rewards of ranks 6 and 7 are open, and
        // rank 8 follows as the locked next one.
        Assert.Equal([(6, false), (7, false), (8, true)], rank.RewardModels.Select(model => (model.RankBonus.Rank, model.IsLock)));
        Game.Back();
        Assert.True(rank.IsShow, "the first moment cannot be skipped");

        // This rise arrives while the panel is already open. It must neither change what is shown
        // nor vanish, so closing brings the same panel back with 7 and 8.
        Broker.Default.Publish(new PlayerRankUpMessage(7, 8));
        Game.Click(Game.WaitForPresenter()!.closeButton);
        Assert.Same(rank, Game.WaitForPresenter());
        Assert.Equal(("7", "8"), (rank.beforeRankText.Value, rank.afterRankText.Value));
    }

    [Fact]
    public void AfterALongAbsenceTheReportComesFirstAndTheOfferLast()
    {
        PresenterStops.ComeBackAfter(Game, hours: 20);
        var report = Assert.IsType<ResumeResult>(Game.WaitForPresenter());
        Assert.InRange(EntityRepository.Get<ProduceEntity>().LastBatchBattleResult!.win_rate, 0, 1);
        var grades = report.contents.DropEquipments.Select(find => find.Equipment.grade_type);
        Assert.Equal(grades.OrderDescending(), grades);
        // Published while the report is open, the rise takes its turn after the report but still
        // before the offer.
        Broker.Default.Publish(new PlayerRankUpMessage(24, 25));
        Game.Settle();
        Game.Back();
        Game.Click(Assert.IsType<RankUp>(Game.WaitForPresenter()).closeButton);
        Assert.IsType<Hotdeal>(Game.WaitForPresenter());

        var held = ItemType.hime.ToPossession();
        var price = Assert.Single(Offers.Hotdeals).payment_item.quantity;
        // The first press only asks for confirmation, and going back declines it. The purchase
        // takes one press on the offer and one on the question.
        Game.Click("@dialog_button_buy");
        Game.Back();
        Game.Click("@dialog_button_buy");
        // The rise comes between question and confirmation and must not take the press meant for
        // the purchase. It is shown only after the dialog of the finished purchase is closed.
        Broker.Default.Publish(new PlayerRankUpMessage(25, 26));
        Game.Click("@dialog_button_buy");
        Assert.Equal("CommonPurchasedDialog", Game.TopViewName);
        Assert.Null(Presenter.OnScreen);
        // The price is gone once, although the button was pressed three times.
        Assert.Equal(held - price, ItemType.hime.ToPossession());
        Assert.Empty(Offers.Hotdeals);
        Game.Back();
        Game.Click(Assert.IsType<RankUp>(Game.WaitForPresenter()).closeButton);
        Assert.Null(Game.WaitForPresenter());
    }

    [Fact]
    public void WhateverComesByItselfWaitsForWhatIsShown()
    {
        Game.GoToTown();
        Offers.AddHotdeals([Offer(1, hours: 1)], isSuppress: false);
        Assert.IsType<Hotdeal>(Game.WaitForPresenter());
        Broker.Default.Publish(new PlayerRankUpMessage(24, 25));
        // Gives the rise time to appear wrongly over the offer.
        Headless.Run(2);
        Assert.False(ComponentLocator.Get<RankUp>().IsShow);
        Game.Back();
        Assert.IsType<RankUp>(Game.WaitForPresenter());

        // The same rule holds for a report behind a rise: neither may cover the other.
        EntityRepository.Get<ProduceEntity>().SetBatchBattleResult(
            new() { total_seconds = 3600, battle_count = 9, stage_id = 1 }, isBulk: false);
        Headless.Run(2);
        Assert.False(ComponentLocator.Get<ResumeResult>().IsShow);
        Game.Back();
        Assert.IsType<ResumeResult>(Game.WaitForPresenter());
    }

    [Theory]
    [InlineData("Battle")]
    [InlineData("StoryScenePop")]
    [InlineData(MovieUtility.PlayerViewName)]
    public void WhateverComesByItselfWaitsForTheEndOfWhatIsWatched(string viewName)
    {
        Game.GoToTown();
        Watch(viewName);
        Broker.Default.Publish(new PlayerRankUpMessage(24, 25));
        EntityRepository.Get<ProduceEntity>().SetBatchBattleResult(
            new() { total_seconds = 3600, battle_count = 9, stage_id = 1 }, isBulk: false);
        Headless.Run(3);
        // Both the rise and the report are waiting by now, and neither may cover the view. Once it
        // closes, the report comes first although the rise was published earlier.
        Assert.Null(Presenter.OnScreen);
        Assert.Equal(viewName, Game.TopViewName);

        Game.Views.Close(Game.Views.TopView!);
        Assert.IsType<ResumeResult>(Game.WaitForPresenter());
    }

    /// <summary>On a Monday there is new game data as well, and the next request of the shows is refused.</summary>
    [Theory]
    [InlineData("Battle", DayOfWeek.Wednesday)]
    [InlineData("Battle", DayOfWeek.Monday)]
    [InlineData("StoryScenePop", DayOfWeek.Wednesday)]
    [InlineData(MovieUtility.PlayerViewName, DayOfWeek.Monday)]
    public void ANewDayWaitsForTheEndOfWhatIsWatched(string viewName, DayOfWeek day)
    {
        Game.PlaysShows = true;
        Game.SetClock(hour: 29);
        // Whole days are added, so the hour stays as set while the weekday is sought. The minute
        // taken off afterwards puts the start just before that hour, and the run below carries the
        // clock past it.
        while (Game.Services.Clock.Now.DayOfWeek != day)
            Game.Services.Clock.Shift += TimeSpan.FromDays(1);
        Game.Services.Clock.Shift -= TimeSpan.FromMinutes(1);
        Game.GoToTown();
        Watch(viewName);
        Headless.Run(110);
        Assert.Equal(viewName, Game.TopViewName);

        // The new day is due by now, but only closing the view may bring the dialog that leads to
        // the title.
        Game.Views.Close(Game.Views.TopView!);
        Game.WaitFor(() => Game.Shows("@dialog_button_title"), "the way to the title", seconds: 60);
    }

    [Fact]
    public void WhatIsBeingWrittenStaysAsItIsUnderWhateverComesByItself()
    {
        Game.GoToTown();
        Game.Open("TownMyProfile");
        var (name, rank) = (Game.Find("playerName").Get<TextField>()!, ComponentLocator.Get<RankUp>());
        Game.Type("playerName", "+");
        var written = name.Value;
        Broker.Default.Publish(new PlayerRankUpMessage(24, 25));
        Game.WaitFor(() => rank.IsShow);
        Headless.Run(2);
        // Enter belongs to the panel on top: it closes the rise and must not submit the name field
        // beneath, whose text stays as written.
        PointerScript.Press(Key.Enter);
        Game.Settle();
        Assert.Equal((false, "TownMyProfile", written), (rank.IsShow, Game.TopViewName, name.Value));

        Game.Click("playerName");
        Game.Open("CommonDialog", new CommonDialogProperties { BackButton = "OK" });
        PointerScript.Press(Key.Enter);
        Game.Settle();
        Assert.Equal(("TownMyProfile", written), (Game.TopViewName, name.Value));
        // With nothing above the field, the same key does submit the name. This shows that the
        // checks before did not pass merely because Enter had no effect.
        Game.Click("playerName");
        PointerScript.Press(Key.Enter);
        Game.Settle();
        Assert.Equal("TownMyProfileChangeName", Game.TopViewName);
    }

    [Fact]
    public void TheReportOfANightAsleepIsReadBeforeTheNewDayBegins()
    {
        Game.PlaysShows = true;
        Game.SetClock(hour: 28);
        Game.GoToTown();
        var isBetweenShows = false;
        // Each answer overwrites the flag, so it is true only while the end of a show is the
        // latest answer. The wait below therefore stops before the next show has had its answer.
        using var answers = Broker.Default.Subscribe<ResponseApiMessage>(
            message => isBetweenShows = message.ResponseType == typeof(ProduceStageEndResponse));
        Game.WaitFor(() => isBetweenShows, "the end of a show", seconds: 120);
        // From hour 28, two hours lead past the change of day at 29, so the report and the new day
        // become due together.
        Headless.Skip(TimeSpan.FromHours(2));
        Game.WaitFor(() => ComponentLocator.Get<ResumeResult>().IsShow, "the report", seconds: 120);
        while (Game.WaitForPresenter() is { } presenter)
        {
            // While presenters remain, the town must stay on top; the dialog of the new day may
            // come only after the last is closed.
            Assert.Equal("TownHome", Game.TopViewName);
            Game.Click(presenter.closeButton);
        }
        Game.WaitFor(() => Game.Shows("@GameDateHandler-DialogTitle"), "the new day", seconds: 120);
    }

    [Fact]
    public void AButtonThatIsHeldWhenAnOfferComesDoesNotActBeneathIt()
    {
        Game.GoToTown();
        // The point is taken before the offer covers the button, because press and release must
        // hit the same place.
        var errands = PointerScript.CenterOf(Game.Find("@menu.errands"));
        Input.Press(errands);
        Headless.Step();
        Offers.AddHotdeals([Offer(1, hours: 1)], isSuppress: false);
        Game.WaitFor(() => Presenter.OnScreen is Hotdeal);
        Input.Release(errands);
        Game.Settle();
        Assert.Equal("TownHome", Game.TopViewName);
    }

    [Fact]
    public void ANewPlayerGetsNoOffer()
    {
        Game.GoToTown(Preset.New);
        Game.Services.Clock.Shift += TimeSpan.FromHours(20);
        Game.Start();
        Game.GoToTown();
        // The result shows that the absence was noticed, so the empty list below is not just a
        // return that went uncounted.
        Assert.NotNull(EntityRepository.Get<ProduceEntity>().LastBatchBattleResult);
        Assert.Empty(Offers.Hotdeals);
    }

    [Fact]
    public void OffersTakeTurnsAndGiveTheWalletBarBack()
    {
        Game.GoToTown();
        // The array is kept because the last check compares by reference: the bar must get back
        // these very items, not equal ones.
        WalletItem[] purse = [new(ItemType.money)];
        Broker.Default.Publish(new ActiveWalletBar(true, purse));
        // Offer 2 ended an hour ago and offer 1 has an hour left. Offer 1 is expected first
        // although it is added second, and both are held back until the suppression is lifted.
        Offers.AddHotdeals([Offer(2, hours: -1), Offer(1, hours: 1)], isSuppress: true);
        Headless.Run(1);
        Assert.False(ComponentLocator.Get<Hotdeal>().IsShowing);

        Broker.Default.Publish(new SuppressHotdealMessage(false));
        Game.WaitForPresenter();
        Broker.Default.Publish(new OpenChargeTopMessage(ItemType.hime));
        Game.Settle();
        Assert.False(Game.Shows("Offer 1"), "it steps aside for the shop");
        Game.Back();
        Game.WaitForPresenter();
        Assert.True(Game.Shows("Offer 1"));
        Game.Back();
        Game.WaitForPresenter();
        // Offer 2 is over by the client's own clock, so one press is enough for the toast and no
        // question is asked.
        Game.Click("@dialog_button_buy");
        Assert.True(Game.Shows("@Hotdeal-EndToast"));
        Game.Back();
        Assert.Null(Game.WaitForPresenter());
        Assert.Same(purse, ComponentLocator.Get<CommonWalletBar>().CurrentItems);
    }

    [Fact]
    public void AnOfferThatTheServerNoLongerHasGoesAway()
    {
        Game.GoToTown();
        // This offer exists only on the client and has not run out there. It takes the confirmed
        // purchase, and so the second press, to learn that it is gone.
        Offers.AddHotdeals([Offer(9, hours: 1)], isSuppress: false);
        Game.WaitForPresenter();
        Game.Click("@dialog_button_buy");
        Game.Click("@dialog_button_buy");
        Assert.True(Game.Shows("@Hotdeal-EndToast"));
        Game.Click("@dialog_button_back");
        Assert.Empty(Offers.Hotdeals);
        Assert.Null(Game.WaitForPresenter());
        Assert.Equal("TownHome", Game.TopViewName);
    }

    void Watch(string viewName)
    {
        // Names other than the battle and the movie player fall through to the story, so a further
        // kind of view needs a branch of its own. The fixed seed keeps the duel the same from run
        // to run.
        if (viewName == "Battle")
            Game.Watch(new() { BattleResult = Game.Duel(seed: 3) });
        else if (viewName == MovieUtility.PlayerViewName)
            MovieStops.PlayList(Game);
        else
            Game.OpenStory("Home001");
    }

    /// <summary>
    /// Negative hours give an offer that has already ended.
    /// </summary>
    static HotdealHotdealProduct Offer(int id, int hours) => new()
    {
        player_hotdeal_history_id = id,
        comment = $"Offer {id}",
        end_at = ServerDateTime.Now.AddHours(hours).ToString("O"),
        payment_item = new() { item_type = (int)ItemType.hime, quantity = 10 },
    };
}
