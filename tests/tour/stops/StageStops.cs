/*
 * Plays through the stage, where shows follow one another in a loop, with its Playbill, Finales,
 * Marathon and buskers. Most stops enter by GoToStage, which signs a preset player in, changes it
 * if asked and opens the stage; WaitUntil then runs the game until the loop reaches a phase.
 * Reports and offers that come up over the stage are fetched with WaitForPresenter and put away
 * before the stop goes on. Checks compare the client's entities with values read beforehand, so
 * the order of reading and acting matters.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Battle;
using Korvane.Town.Member.Top;
using Korvane.Town.Produce;
using Korvane.Town.ProduceEarn;
using Thandry.Services.Network;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Tour;

public static class StageStops
{
    /// <summary>
    /// Looked up at each use rather than kept, because some stops start the game again on the way
    /// and an object found earlier may be out of date.
    /// </summary>
    public static ProduceDirector Director => ComponentLocator.Get<ProduceDirector>();
    /// <summary>
    /// The null check is waived here, so this is for use after the stage has been opened. Once
    /// left, the stage must still be found, since TownProduce checks that its node is switched off.
    /// </summary>
    public static TownResidentProduceLayer Stage => Scenes.Find<TownResidentProduceLayer>()!;

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();
    static long Coins => ItemType.money.ToPossession();

    [Stop]
    public static void TownProduce(GameSession game)
    {
        GoToStage(game);
        WaitUntil(game, StateEventId.Action);
        Headless.Run(2.5f);
        game.Picture("fight");
        game.Click(Stage.castCards[0]);
        game.Picture("states");
        game.Back();
        game.Click("supportPlayerButton");
        game.Picture("wings");
        game.Back();
        game.Click("@battle.log");
        game.Picture("log");
        game.Click("@battle.log");
        game.Expect(!Stage.Log.IsOpen, "the log's button closes it");
        // The log is opened once more so that the Playbill has something to displace; otherwise
        // the next check would pass without proving anything.
        game.Click("@battle.log");
        game.Click("@playbill.title");
        game.Expect(!Stage.Log.IsOpen, "the Playbill takes the log's place");
        game.Back();

        // Read before the loop reaches Result, since the show's pay arrives by then and the check
        // is for a rise.
        var coins = Coins;
        WaitUntil(game, StateEventId.Result);
        Headless.Run(1.5f);
        game.Picture("bows");
        game.Expect(Coins > coins, "the show has paid");
        WaitUntil(game, StateEventId.Start);
        Headless.Run(0.9f);
        game.Picture("opening");

        // Read again because the show above has paid meanwhile. The report may start from a higher
        // sum than this, as another show can pay before the absence begins, but not from a lower
        // one.
        coins = Coins;
        game.Pass(TimeSpan.FromMinutes(10));
        var report = game.WaitForPresenter();
        game.Picture("away");
        var away = Produce.LastBatchBattleResult!;
        // Ten minutes are 600 seconds. The range leaves room for a show that was under way: 585
        // passes, while 540 and 620 do not.
        game.Expect(report is ResumeResult && away.total_seconds is > 540 and < 620, "the ten minutes are reported");
        game.Expect(away.after_money == Coins && away.before_money >= coins, "the report tells what was paid");
        PutAwayPresenters(game);
        // The presenters had to be put away first, so that this Back leaves the stage itself.
        game.Back();
        game.Expect(game.TopViewName == "TownHome" && !Stage.Node.ActiveSelf, "the stage is left");
    }

    [Stop]
    public static void Playbill(GameSession game)
    {
        GoToStage(game);
        game.Click("@playbill.title");
        game.Picture();
        // Pairs a button of the Playbill with its picture's name. The sheets behind them must
        // close with a single Back, which brings the Playbill up for the next pair.
        foreach (var (button, name) in new[]
        {
            ("bonusDetailButton", "bonuses"), ("schedule/campaignDetailButton", "weekdays"), ("avatarThumbnailButton", "guests"),
        })
        {
            game.Click(button);
            game.Picture(name);
            game.Back();
        }
        game.Click(RowOf(Produce.CurrentStageId).detailButton);
        game.Picture("scene");
        game.Click("Song/skillIcon");
        game.Picture("song");
        // One Back for the song and one for the scene's details, so that the Playbill's floors can
        // be clicked again.
        game.Back();
        game.Back();

        // Going to the floor brings scene 20's row on screen; RowOf finds active rows only, so it
        // could not be clicked before.
        game.Click(Scenes.FindAll<StageElevatorCell>().Find(floor => floor.numberText.Value == "20")!.button);
        game.Picture("floor");
        game.Click(RowOf(20).selectButton);
        // Cancels once and asks again: a cancelled change must leave the row's button working and
        // the question ready to come back.
        game.Click("@dialog_button_cancel");
        game.Click(RowOf(20).selectButton);
        game.Picture("question");
        game.Click("@dialog_button_ok");
        game.Picture("change");
        // Whoever leaves now has chosen for the night.
        game.Restart();
        game.Click("produce");
        game.Picture("restarted");
        // The chosen scene is looked for after the running show has come to its bows, not straight
        // after the restart.
        WaitUntil(game, StateEventId.Result);
        game.WaitFor(() => Produce.CurrentStageId == 20, "the chosen scene");
        game.Settle();
        game.Picture("moved");
    }

    [Stop]
    public static void FirstFinales(GameSession game)
    {
        // Leaves the new player 200 short of the next rank, so that a little experience is enough
        // to reach it: of a step of 1000, 800 are already there.
        GoToStage(game, Preset.New, player => player.Exp = MasterDataManager.Current.PlayerRank[1].DiffFromPrevExp - 200);
        game.Picture();
        game.Click("@playbill.title");
        game.Picture("playbill");
        game.Back();
        var glass = ItemType.hime.ToPossession();
        game.Click(Stage.challengeButton.Button);
        SeeFinaleOut(game, "won");
        // Sea Glass was read before the Finale, so the difference is the prize: 100 must have
        // become 140.
        game.Expect(Produce.ClearedMaxStageNumber == 1 && ItemType.hime.ToPossession() == glass + 40, "the first win has its prize");
        game.Picture("next");
        // The rank is looked for once the loop is at its bows, where the experience has passed the
        // threshold set up above.
        WaitUntil(game, StateEventId.Result);
        game.Expect(game.WaitForPresenter() is RankUp, "the new rank comes with the bows");
        PutAwayPresenters(game);
        game.WaitFor(() => Produce.CurrentStageId == 2, "the next scene");
    }

    [Stop]
    public static void AFinaleInWhichTheGameWasClosed(GameSession game)
    {
        GoToStage(game, Preset.New, player =>
        {
            // With scene 1 cleared the Finale is that of scene 2, whose win brings a new
            // performer; the loop below counts on that greeting.
            player.ClearedScene = 1;
            player.Exp = MasterDataManager.Current.PlayerRank[1].DiffFromPrevExp - 200;
        });
        game.Click(Stage.challengeButton.Button);
        game.Click("@dialog_button_ok");
        // Starts the game again while the Finale is under way. Its news can't be told at its end
        // any more and has to come after the next sign-in.
        game.Start();
        game.SignIn();
        // Closes the view on top and waits for the next greeting before looking again. It ends
        // when the new performer is on top, so without a performer to greet it would not end
        // properly.
        for (game.WaitForGreeting(); game.TopViewName != OpenUnitAvatar.ViewName; game.WaitForGreeting())
            game.Views.Close(game.Views.TopView!);
        game.Picture("entrance");
        game.CloseGreetings();
        game.Expect(game.WaitForPresenter() is RankUp, "the new rank is celebrated all the same");
        PutAwayPresenters(game);
        game.Click("produce");
        game.Expect(!Stage.stageChangeToast.IsStandby, "the next scene is announced all the same");
        game.Picture();
        // Leaves the stage and enters it again: a toast back on standby shows that the news was
        // not kept for a second telling.
        game.Back();
        game.Click("produce");
        game.Expect(Stage.stageChangeToast.IsStandby && game.TopViewName == TownProduceLayer.ViewName, "everything is told once");
    }

    [Stop]
    public static void AFinaleFromThePlaybillThatBringsAPerformer(GameSession game)
    {
        GoToStage(game, Preset.New, player => player.ClearedScene = 1);
        game.Click("@playbill.title");
        game.Click(RowOf(2).challengeButton);
        game.WaitFor(() => game.Layer<BattleLayer>().skipButton.Node.ActiveInHierarchy, "the Finale");
        game.Click("@battle.skip");
        // SeeFinaleOut would fail here, as it expects the stage right after this click, while a
        // new performer comes in between.
        game.Click("@battle.next");
        game.Expect(game.TopViewName == "CommonOpenUnitAvatar", "somebody joins");
        game.PutAwayUntil(TownProduceLayer.ViewName);
        // The toast must still be waiting while the Playbill covers the stage. Started now, it
        // would play unseen, and the check after Back would find it over.
        game.Expect(Stage.stageChangeToast.IsStandby, "the next scene isn't announced behind the Playbill");
        game.Back();
        game.Expect(!Stage.stageChangeToast.IsStandby, "it is announced once the stage can be seen");
        game.Picture();
    }

    [Stop]
    public static void ALuckyFindDoesNotGiveTheFinaleAway(GameSession game)
    {
        game.PlaysShows = true;
        GoToStage(game, arrange: player =>
        {
            player.ClearedScene = 14;
            // Old finds are removed, so an offer seen later can only have come from this Finale.
            player.LuckyFinds.Clear();
        });
        game.Click(Stage.challengeButton.Button);
        // The question stays open while the loop runs on to the bows and is answered after that,
        // so the Finale begins from this phase.
        WaitUntil(game, StateEventId.Result);
        game.Click("@dialog_button_ok");
        // The offer exists by now but must neither show nor leave standby: seen during the battle,
        // it would tell the player that the Finale is won.
        game.Expect(game.TopViewName == "Battle" && Scenes.Find<Hotdeal>() is { IsShowing: false, IsStandby: true }, "the offer waits");
        SeeFinaleOut(game, "won");
        game.Expect(game.WaitForPresenter() is Hotdeal, "the offer comes with the stage");
        // Runs a second longer than the toast's own wait while the offer is still open: 4 seconds
        // for a wait of 3. A toast that didn't hold back would have started behind the offer.
        Headless.Run(Stage.stageChangeToast.waitSeconds + 1);
        PutAwayPresenters(game);
        game.Expect(!Stage.stageChangeToast.IsStandby, "the next scene is still announced after it");
        game.Picture();
    }

    [Stop]
    public static void LostAndSkippedFinales(GameSession game)
    {
        // With 55 scenes cleared the next Finale is that of 56, which this player loses. The
        // cleared number and the five remaining wins must both be unchanged afterwards.
        GoToStage(game, arrange: player => player.ClearedScene = 55);
        game.Click(Stage.challengeButton.Button);
        game.Picture("question");
        game.Click("@dialog_button_ok");
        SeeFinaleOut(game, "lost");
        game.Expect(Produce is { ClearedMaxStageNumber: 55, Boss.RemainingChallengeCount: 5 }, "a loss costs nothing");

        game.Click("@playbill.title");
        game.Click(RowOf(55).skipButton);
        game.Picture("skip");
        game.Click("MainAnswer");
        Headless.Run(3);
        game.Picture("skipped");
        // The loss left all five, so the skip has used exactly five wins. The none-left case below
        // needs this zero.
        game.Expect(Produce.Boss!.RemainingChallengeCount == 0, "five wins are used");
        game.Back();

        game.Click(RowOf(55).skipButton);
        game.Picture("none-left");
        // With no wins left the skip button first offers tickets; using them must refill the count
        // and then lead on to the skip sheet.
        game.Click("use");
        game.Expect(Produce.Boss.RemainingChallengeCount > 0, "the tickets have brought more wins");
        game.Expect(game.TopViewName == "CommonBattleSkipDialog", "the skip goes on");
    }

    [Stop]
    public static void Marathon(GameSession game)
    {
        GoToStage(game);
        game.Click("@marathon.title");
        game.Picture("free");
        Run(game, "@marathon.play", "report");
        // Read after the free Marathon and before the three others, so the difference of 30 at the
        // end is the price of the single paid one.
        var glass = ItemType.hime.ToPossession();
        game.Picture("priced");
        game.ExpectNothingOfEnter();
        game.Click("@marathon.prices");
        game.Back();
        Run(game, "@marathon.play");
        // This player gets the Marathon without watching anything, as Run waits for no video;
        // MarathonForAVideo goes through one with a new player.
        Run(game, "advertisementRewardButton");
        game.Click("@marathon.ticket");
        game.Picture("ticket");
        Run(game, "@marathon.play");
        game.Expect(ItemType.hime.ToPossession() == glass - 30, "only the second one has cost Sea Glass");
        // Four Marathons in all: the free one and the paid one both count as coin, which makes
        // two, and the video and the ticket count one apiece.
        game.Expect(
            Produce.BulkBattleStatus is
            { today_executed_count_with_coin: 2, today_executed_count_with_advertisement: 1, today_executed_count_with_ticket: 1 },
            "each way has been counted");
        game.Back();
        game.Expect(!Stage.bulkBattleBadge.ActiveSelf, "nothing is free any more");
    }

    [Stop]
    public static void MarathonForAVideo(GameSession game)
    {
        GoToStage(game, Preset.New);
        game.Click("@marathon.title");
        game.Picture();
        game.Press(game.Find("advertisementRewardButton"));
        // The button starts a video instead of a Marathon, so its closing words are awaited, and
        // the count is checked after it has been dismissed.
        game.WaitFor(() => game.Shows("@video.thanks"), "the end of the video");
        game.Click("@video.done");
        PutAwayPresenters(game);
        game.Expect(Produce.BulkBattleStatus.today_executed_count_with_advertisement == 1, "the video has paid");
    }

    [Stop]
    public static void Busking(GameSession game)
    {
        GoToStage(game);
        // The entity is kept, not its figures, so the checks below read what it holds at that
        // moment.
        var earn = EntityRepository.Get<PlayerProduceEarnEntity>();
        game.Click("@busking.buskers");
        game.Picture("deck");
        // Counting from zero, this is the third slot. As long as the hat holds something it must
        // be emptied before the troupe can change, hence the claim that follows.
        game.Click("slots", 2);
        game.Picture("hat-first");
        game.Click("@ClaimShort");
        SeeHatOut(game, "hat");
        // Kept for the last check, which wants the second claim to add to it. The seconds start
        // again with a claim, so under 60 means that the hat was just emptied.
        var crated = ItemType.export_hime.ToPossession();
        game.Expect(crated > 0 && earn.TotalSeconds < 60, "the hat has paid");

        game.Click("slots", 5);
        game.Picture("locked");
        game.Back();
        // The same slot again: now that the hat is empty it offers the choice of performers.
        game.Click("slots", 2);
        game.Picture("choice");
        game.TryListTools();
        // Takes the first performer on screen who may be chosen; those already out, for one, would
        // not bring the number to three. If nobody qualifies, this throws.
        game.Click(Scenes.FindAll<ProduceEarnAvatarThumbnail>()
            .Find(cell => cell is { Node.ActiveInHierarchy: true, Model.IsSelectable: true })!.avatarThumbnail);
        game.Back();
        game.Expect(earn.InDeckPlayerSubUnitIds.Count == 3, "a third busker is out");

        // Right after the last claim there is nothing to fetch yet, which is the case pictured
        // here.
        game.Click("@ClaimShort");
        game.Picture("too-early");
        // Six hours bring the claim over the day's limit. They also bring reports over the stage,
        // which have to go before the hat can be clicked.
        game.Pass(TimeSpan.FromHours(6));
        PutAwayPresenters(game);
        game.Click("@ClaimShort");
        game.Picture("over-the-limit");
        // The first click brought the warning about the limit; this one, under the same label,
        // accepts it.
        game.Click("@ClaimShort");
        SeeHatOut(game, "last-hat");
        game.Expect(ItemType.export_hime.ToPossession() > crated && earn.IsReceiveLimit, "the day's hours are used up");
        game.Picture("at-rest");
    }

    [Stop]
    public static void RecoveringBreath(GameSession game)
    {
        game.GoToTown();
        var earn = EntityRepository.Get<PlayerProduceEarnEntity>();
        // Both are read before the Breath is handed on. The giver is used up by it, so twelve
        // performers become eleven, while the taker keeps this id.
        var (takerId, count) = (earn.InDeckPlayerSubUnitIds[0], earn.SubUnits.Count);
        game.Click("@menu.troupe");
        game.Click("@menu.performers");
        var list = game.Layer<TownMemberLayer>().unitList;
        // Finds the taker's place among the models on display, in the order shown, since the cells
        // are known by their place and not by a performer's id.
        var place = list.DisplayModels.Index().First(each => each.Item.SubPlayerUnit.id == takerId).Index;
        game.Click(list.thumbnailList.scroll.GetCellList().First(cell => cell.Index == place));
        game.Click("recoverButton");
        game.Picture();
        game.Click("@busking.small_lamp");
        game.Back();
        game.Click("@busking.small_lamp");
        game.Picture("chosen");
        game.Click("@busking.hand_on");
        game.Picture("question");
        // The same label twice: the first click raises the question, this one answers it.
        game.Click("@busking.hand_on");
        Headless.Run(1.2f);
        game.Picture("recovered");
        game.Expect(earn.GetSubUnit(takerId)!.token_energy > 100 && earn.SubUnits.Count == count - 1, "the Breath is handed on");
        game.Click("@away.on");
        game.Picture("hub");
    }

    [Stop]
    public static void FestivalWeekWithAFullPropRoom(GameSession game)
    {
        // The second week of the season begins on the day after that of the tests.
        game.Pass(TimeSpan.FromDays(1));
        game.GoToTown(Preset.Veteran);
        // Takes 100 places from the Prop Room, so that what the veteran owns no longer fits and
        // the warnings below come up.
        game.Services.Game.EditPlayer(ledger => ledger.Player.AddedPropRoom = -100);
        game.Start();
        GoToStage(game);
        game.Picture();
        game.Click("campaignDetailButton");
        game.Picture("weekdays");
        game.Back();
        game.Click("@busking.buskers");
        game.Picture("buskers");
        game.Back();
        game.Pass(TimeSpan.FromHours(5));
        game.Expect(game.WaitForPresenter() is ResumeResult, "the shows are reported");
        // The report's button closes it, and the second click lands on whatever lies beneath. It
        // must not begin a Finale there.
        game.DoubleClick("@away.on");
        game.Expect(game.TopViewName == TownProduceLayer.ViewName, "the second half of a double click begins no Finale");
        PutAwayPresenters(game);
        game.Click("@marathon.title");
        // Answers the question that comes before the Marathon's sheet; without this the picture
        // would be of the question.
        game.Click("@dialog_button_ok");
        game.Picture("marathon");
        game.Click("@marathon.play");
        game.Picture("hat-is-full");
        game.Click("@dialog_button_cancel");
        // The free Marathon is still there, which proves that cancelling at the full hat used
        // nothing up.
        game.Expect(Produce.IsFreeBulkBattle(), "a cancelled Marathon is not played");
        game.Back();
        // Enter on the bare stage must raise the warning about the full room, whose button then
        // leads to the Prop Room.
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Picture("room-is-full");
        game.Click("@TownResidentProduceLayer-EquipmentMaxConfirmationDialog-InventoryButton");
        game.Expect(game.TopViewName == "TownInventory" && !Stage.Node.ActiveSelf, "the Prop Room opens");
    }

    [Stop]
    public static void StageWithoutAnAnswer(GameSession game)
    {
        // Set before the stage is opened, so that its very first request for a show is answered
        // with status 500.
        game.Services.Faults.Add("/api/produce/stage/start=500");
        GoToStage(game);
        game.Click("@playbill.title");
        game.Picture();
        // With the fault gone, the loop has to recover by itself and reach a fight, without the
        // stage being left.
        game.Services.Faults.Clear();
        WaitUntil(game, StateEventId.Action);
        game.Click("@playbill.title");
        game.Click("guildMemberButton");
        game.Picture("mates");
    }

    /// <param name="arrange">Changes the player before the first show.</param>
    public static void GoToStage(GameSession game, Preset preset = Preset.Mid, Action<Player>? arrange = null)
    {
        game.PlaysShows = true;
        game.SignIn(preset);
        // The service has a player to edit only after the sign-in, so the stop waits until the
        // client has its data. The edit then comes before the stage is opened and holds for the
        // first show.
        game.WaitFor(() => EntityRepository.GetOrNull<PlayerEquipmentEntity>() is not null, "the player");
        game.Services.Game.EditPlayer(ledger => arrange?.Invoke(ledger.Player));
        game.WaitForTown();
        game.Click("produce");
    }

    /// <summary>A show may take longer than a stop's patience.</summary>
    public static void WaitUntil(GameSession game, StateEventId phase) =>
        game.Expect(Headless.RunUntil(() => Director.LastStateEventId == phase, seconds: 120), $"the loop comes to {phase}");

    /// <summary>
    /// Recognises a row by the scene's name as shown, among active rows only. The Playbill must
    /// already be open at the right floor: for a row that isn't on screen this returns null, and
    /// the caller fails on it.
    /// </summary>
    static StageCell RowOf(int stageId) => Scenes.FindAll<StageCell>().Find(row =>
        row.Node.ActiveInHierarchy && row.stageNumberText.Value == MasterDataManager.Current.ProduceStage.FirstOrDefault(stageId)!.Name)!;

    static void PutAwayPresenters(GameSession game)
    {
        // Closing one can bring up the next, such as a new rank after a report, so this goes on
        // until none comes.
        while (game.WaitForPresenter() is { } presenter)
            game.Click(presenter.closeButton);
    }

    /// <summary>
    /// For a Finale that leads straight back to the stage. The skip button is the sign that the
    /// battle has begun, and the seconds after it let the result appear before the picture.
    /// </summary>
    static void SeeFinaleOut(GameSession game, string picture)
    {
        game.WaitFor(() => game.Layer<BattleLayer>().skipButton.Node.ActiveInHierarchy, "the Finale");
        game.Click("@battle.skip");
        Headless.Run(3);
        game.Picture(picture);
        game.Click("@battle.next");
        game.Expect(game.TopViewName == TownProduceLayer.ViewName, "the Finale leads back to the stage");
    }

    static void SeeHatOut(GameSession game, string picture)
    {
        Headless.Run(2.5f);
        game.Picture(picture);
        game.Click("@away.on");
    }

    /// <summary>
    /// Begins and ends at the Marathon's sheet, so that calls can follow one another. A question is
    /// accepted if one comes, which covers free and priced ways alike, and a report is required.
    /// </summary>
    static void Run(GameSession game, string button, string? picture = null)
    {
        game.Click(button);
        if (game.TopViewName == "CommonDialog")
            game.Click("@dialog_button_ok");
        game.Expect(game.WaitForPresenter() is ResumeResult, "the Marathon is reported");
        if (picture is not null)
            game.Picture(picture);
        game.Back();
        // Prizes may lie between the report and the sheet, so Back is repeated until the sheet is
        // on top. It must have been open at the start, or this loop would find no end.
        while (game.TopViewName != "TownBulkProduceDialog")
            game.Back();
    }
}
