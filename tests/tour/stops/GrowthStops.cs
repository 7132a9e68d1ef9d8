/*
 * Plays through the drill and lesson screens of single performers and checks what they cost, what
 * they bring and what a failed or refused report leaves behind. A stop opens a screen from a
 * preset player, notes coins, items or Presence, clicks through the dialogs and then reads the
 * same values again. Coins, DrillPrice, Unit and Presence look their value up at every use, so old
 * values must be copied before anything is clicked. Some stops also change the world beneath the
 * open screen, by adding request faults or editing the player's ledger.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Member.Lesson;
using Korvane.Town.Member.Training;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class GrowthStops
{
    /// <summary>
    /// Follows the "=" after a request's path in Faults.Add. Unlike the 500 used for the home
    /// request, it leaves no dialog to answer, so the stops click on at once.
    /// </summary>
    const string OnlyAToast = "Korvane.Player.SameNameError:1";

    static long Coins => ItemType.money.ToPossession();
    /// <summary>
    /// At rank 10 one drill costs 1400 coins, and three cost 4200. The rank is read at each use, so
    /// a price check holds only while the rank stays the same.
    /// </summary>
    static long DrillPrice => 140 * EntityRepository.Get<PlayerEntity>().Player.rank;

    [Stop]
    public static void DrillOnce(GameSession game)
    {
        var id = OpenDrills(game, Preset.Mid);
        var (coins, presence) = (Coins, Presence(id));
        game.Picture();
        game.Click("@drills.start");
        game.Picture("price");
        game.Click("@dialog_button_ok");
        game.Click("@drills.put_back");
        game.Expect(Presence(id) == presence, "a drill that is put back changes nothing");

        // The drill put back above is paid too, and coins was read before it, hence the 1. If the
        // second drill in the helper goes well, it returns 2 and three prices must be gone.
        var drills = 1 + DrillUntilOneGoesWell(game);
        game.Picture("result");
        game.Click("@drills.keep");
        game.Expect(Presence(id) > presence && Coins == coins - drills * DrillPrice, "the kept drill counts, and all are paid");
        game.Picture("kept");
        ExpectTheSameAfterARestart(game, id);
    }

    [Stop]
    public static void DrillMany(GameSession game)
    {
        var id = OpenDrills(game, Preset.Mid);
        var (layer, presence, scrolls) =
            (game.Layer<TownMemberTrainingDialogLayer>(), Presence(id), ItemType.consumable_item.ToPossession(3));
        game.Click(layer.itemButtons.trainingItemButtons[3]);
        game.Picture("locked");
        game.Click(layer.itemButtons.trainingItemButtons[1]);
        game.Click("@drills.ten");
        game.Click("@drills.start");
        game.Click("@dialog_button_ok");
        // Luck decides how long the run lasts, so the stop waits for the state to leave Auto
        // instead of counting drills.
        game.WaitFor(() => layer.State != TrainingState.Auto, "a drill to go badly, or the scrolls to run out");
        game.Picture("ten");
        if (layer.State == TrainingState.Save)
            game.Click("@drills.keep");
        // Presence may have moved either way, as the run can end on a drill that went badly.
        game.Expect(ItemType.consumable_item.ToPossession(3) < scrolls && Presence(id) != presence, "the drills count");
        CloseParameterBox(game);

        // Read again, so that whatever the run above has cost stays out of the price of the
        // skipped drills.
        var coins = Coins;
        game.Click(layer.itemButtons.trainingItemButtons[0]);
        game.Click("@drills.count");
        // Leaves the count without choosing, so that the next click must open it afresh. One press
        // of plus then makes two drills, 2800 coins at rank 10.
        game.Back();
        game.Click("@drills.count");
        game.Click("plusButton");
        game.Picture("count");
        game.Click("okButton");
        game.Click("@drills.start");
        game.Click("@dialog_button_ok");
        game.Picture("skip");
        game.Click("@dialog_button_ok");
        game.Picture("skipped");
        game.Expect(Coins == coins - 2 * DrillPrice, "two skipped drills are paid");
        game.Back();
        CloseParameterBox(game);

        // Left while it runs.
        game.Click("@drills.auto");
        game.Click("@drills.start");
        game.Click("@dialog_button_ok");
        (coins, layer.trainingSpanMilliseconds) = (Coins, 1);
        game.Press(game.Find("@dialog_button_ok"));
        game.WaitFor(() => layer.State == TrainingState.Auto, "the run");
        layer.dialog.Close();
        game.Settle();
        game.Expect(game.TopViewName != "TownMemberTrainingDialog", "the drills close");
        // Timing decides how many drills fit in before the sheet closes. None, one or two may be
        // paid; with a pause of one millisecond between drills, a run that outlived the sheet
        // would soon go beyond that.
        game.Expect(Coins >= coins - 2 * DrillPrice, "the run ends when the sheet begins to close");
        ExpectTheSameAfterARestart(game, id);
    }

    /// <summary>
    /// Takes two kinds of spending that go on by themselves, a held lesson button and an automatic
    /// run of drills, and checks that both stand still while an error question is open.
    /// </summary>
    [Stop]
    public static void NothingIsSpentBehindAQuestion(GameSession game)
    {
        OpenFromHub(game, Preset.Mid, "lessonButton", unit => !unit.IsMaxStarLevel);
        var notes = game.Layer<TownMemberLessonDialogLayer>().items[0];
        var place = PointerScript.CenterOf(notes.Node);
        // The finger goes down here and is lifted only after ExpectAPause, so the button is still
        // held while the question is up.
        Input.Press(place);
        Headless.Run(1);
        ExpectAPause(() => notes.PossessionCount);
        Input.Release(place);
        game.Click("@dialog_button_retry");
        game.Back();

        game.Click("trainingButton");
        var drills = game.Layer<TownMemberTrainingDialogLayer>();
        drills.trainingSpanMilliseconds = 1000;
        game.Click("@drills.auto");
        game.Click("@drills.start");
        game.Click("@dialog_button_ok");
        game.Press(game.Find("@dialog_button_ok"));
        game.WaitFor(() => drills.State == TrainingState.Auto, "the run");
        // What was left during the pause is kept, because a smaller amount after the retry shows
        // that the run has resumed and not just ended.
        var coins = ExpectAPause(() => drills.itemButtons.SelectedItem.Possession);
        game.Press(game.Find("@dialog_button_retry"));
        game.WaitFor(() => drills.itemButtons.SelectedItem.Possession < coins, "the run to go on");

        // As when a request of the shows, which go on behind every screen, has failed.
        long ExpectAPause(Func<long> purse)
        {
            game.Services.Faults.Add("/api/home/=500:1");
            ComponentLocator.Get<AppTasksSupervisor>().Send(new HomeRequest(), isBlockTap: false);
            game.WaitFor(() => game.TopViewName == "CommonDialog", "the question");
            // The first reading waits for the question, so what was spent before it opened does
            // not count.
            var held = purse();
            Headless.Run(2);
            game.Expect(purse() == held, "nothing is spent behind the question");
            return held;
        }
    }

    /// <summary>
    /// The player gets the price of one coin drill and has none of items 3 and 4. Two kept drills
    /// use up what there is, so the selection must move to what costs Sea Glass, and neither Enter
    /// nor one click on start may spend that.
    /// </summary>
    [Stop]
    public static void DrillWithTheLastCoins(GameSession game)
    {
        game.GoToTroupe("@menu.performers", arrange: ledger =>
        {
            ledger.Player.Holdings.RemoveAll(held => held.Type == ItemType.money || held is { Type: ItemType.consumable_item, Id: 3 or 4 });
            ledger.Give(Goods.Coins(140 * ledger.Player.Rank));
        });
        game.Pick(unit => !unit.character.IsLockedBreed);
        game.Click("trainingButton");
        var items = game.Layer<TownMemberTrainingDialogLayer>().itemButtons;
        // The coin drill, button 0, comes last because it takes the single price given above.
        foreach (var rank in (int[])[2, 0])
        {
            game.Click(items.trainingItemButtons[rank]);
            game.Click("@drills.start");
            game.Confirm();
            game.Click("@drills.keep");
        }
        var glass = ItemType.hime.ToPossession();
        game.Expect(items.SelectedItem.ItemType.IsHime(), "the choice has moved to what costs Sea Glass");
        game.ExpectNothingOfEnter();
        game.Click("@drills.start");
        game.Picture();
        game.ExpectNothingOfEnter();
        game.Expect(ItemType.hime.ToPossession() == glass && game.TopViewName == "CommonCoinConfirmDialog", "the player is asked again");
    }

    /// <summary>
    /// Loses one report on its way and has another refused because the seeds in the ledger have
    /// changed. Both must leave coins and Presence as they were, and drilling must work again
    /// afterwards.
    /// </summary>
    [Stop]
    public static void DrillReportLost(GameSession game)
    {
        var id = OpenDrills(game, Preset.Mid);
        var (coins, presence) = (Coins, Presence(id));
        DrillUntilOneGoesWell(game);
        game.Services.Faults.Add($"/api/unit/training/submit={OnlyAToast}");
        game.Click("@drills.keep");
        // Drills that were put back on the way are unpaid as well, since coins was read before the
        // first of them and the report that settles them was lost.
        game.Expect((Coins, Presence(id)) == (coins, presence) && game.Shows(coins.ToDigitSeparatorString()),
            "nothing is paid or gained");
        DrillUntilOneGoesWell(game);
        game.Click("@drills.keep");
        game.Expect(Presence(id) > presence, "a drill from the new seeds counts");
        CloseParameterBox(game);

        // As after drills on another device.
        (coins, presence) = (Coins, Presence(id));
        game.Services.Game.EditPlayer(ledger => ledger.Player.DrillSeeds.ForEach(seed => seed.seed = [1, 2, 3, 4]));
        DrillUntilOneGoesWell(game);
        game.Click("@drills.keep");
        game.Picture("refused");
        game.Click("@dialog_button_back");
        game.Expect((Coins, Presence(id)) == (coins, presence), "the report has changed nothing");
        DrillUntilOneGoesWell(game);
        game.Click("@drills.keep");
        game.Expect(Presence(id) > presence, "the drills go on from the new seeds");
    }

    [Stop]
    public static void Rehearse(GameSession game)
    {
        OpenFromHub(game, Preset.Veteran, "lessonButton",
            unit => unit is { IsMaxBreakthrough: false, character: { breakthrough: 1, star_level: < 15 } });
        var layer = game.Layer<TownMemberLessonDialogLayer>();
        // Unit(id) looks the performer up again later, while before has to keep the old level and
        // Presence.
        var (id, before) = (layer.Properties.PlayerSubUnitId, layer.Properties.Unit!.character);
        game.Press(layer.items[0].Node);
        Headless.Run(0.3f);
        game.Picture();
        PointerScript.Hold(PointerScript.CenterOf(layer.items[0].Node), 2.5f);
        game.Settle();
        game.Expect(Unit(id).character.star_level > before.star_level && Presence(id) > before.total_battle_point,
            "the held button brings a level");
        CloseParameterBox(game);

        game.Click("@rehearsal.all_levels");
        game.Picture("batch-question");
        game.Click("@rehearsal.begin");
        game.Picture("batch");
        game.Back();
        CloseParameterBox(game);
        game.Picture("billing");
        game.Press(game.Find("topBilling"));
        game.WaitFor(() => game.TopViewName == "TownMemberBreakthrough");
        Headless.Run(1.4f);
        game.Picture("painting");
        game.Click("hurry");
        game.Picture("painted");
        game.Click("@away.on");
        game.Expect(Unit(id).character is { breakthrough: 2, BattleSkillLevels.Length: 2 }, "the next Billing brings its song");
        CloseParameterBox(game);

        // Points that make no level are reported on leaving.
        var points = Unit(id).character.total_lesson_point;
        game.Click(layer.items[0]);
        CloseParameterBox(game);
        // Leaving sends the points, so the total can be compared only after this step.
        game.Back();
        game.Expect(Unit(id).character.total_lesson_point > points, "the last points count");
        ExpectTheSameAfterARestart(game, id);
    }

    [Stop]
    public static void BillingBringsAFlair(GameSession game)
    {
        // Set inside the arrange function, which has to run before Pick looks for this id.
        var id = 0;
        game.GoToTroupe("@menu.performers", Preset.Veteran, ledger =>
        {
            var performer = ledger.Player.Troupe.First(each => each.Billing == 4);
            (id, performer.Billing, performer.Talent) = (performer.Id, 2, UnitTalentType.normal);
            // Full lesson points make the next Billing available without any rehearsing first.
            performer.LessonPoints = performer.Lessons.Last().TotalLessonPoint;
            ledger.Player.Props.RemoveAll(prop => prop.player_sub_unit_id == id);
        });
        game.Pick(unit => unit.id == id);
        game.Click("lessonButton");
        game.Picture();
        game.Click("topBilling");
        game.Click("hurry");
        game.Picture("painted");
        game.Expect(Unit(id).character.TalentType != UnitTalentType.normal, "the third Billing brings a Flair");
        game.Click("@away.on");
        CloseParameterBox(game);

        // A full level this high up is worth a Lucky Find, which comes before the batch's result.
        game.Services.Game.EditPlayer(ledger => ledger.Player.LuckyFinds.Clear());
        game.Click("@rehearsal.all_levels");
        game.Click("@rehearsal.begin");
        // The offer interrupts the batch and must be ready before Back can dismiss it; the batch's
        // own result follows and is skipped.
        game.WaitFor(() => ComponentLocator.Get<Hotdeal>().IsShowing, "the offer");
        game.WaitForPresenter();
        game.Picture("offer");
        game.Back();
        game.Click("skipButton");
        CloseParameterBox(game);
        game.Expect(game.Shows("@billing.title"), "the next Billing is offered");
    }

    [Stop]
    public static void RehearsalReportLost(GameSession game)
    {
        OpenFromHub(game, Preset.Mid, "lessonButton", unit => !unit.IsMaxStarLevel);
        var layer = game.Layer<TownMemberLessonDialogLayer>();
        var (id, notes) = (layer.Properties.PlayerSubUnitId, layer.items[0].PossessionCount);
        var level = Unit(id).character.star_level;
        game.Services.Faults.Add($"/api/unit/lesson/execution={OnlyAToast}");
        game.Click("@rehearsal.one_level");
        game.Click("skipTodayCheck");
        game.Click("@rehearsal.begin");
        game.Expect(layer.items[0].PossessionCount == notes && Unit(id).character.star_level == level, "nothing is paid or gained");
        // No click on begin follows: the box ticked during the failed try must still hold,
        // although its report was lost.
        game.Click("@rehearsal.one_level");
        game.Expect(Unit(id).character.star_level > level, "the second try counts, unasked");
    }

    [Stop]
    public static void FullyGrown(GameSession game)
    {
        OpenFromHub(game, Preset.Veteran, "lessonButton", unit => unit is { IsMaxBreakthrough: true, IsMaxStarLevel: true });
        game.Picture("rehearsal");
        game.Back();
        game.Click("trainingButton");
        game.Click("@drills.start");
        game.Picture("drills");
    }

    /// <summary>From the home screen to the troupe, to the first performer who fits, and on through one of their buttons.</summary>
    public static void OpenFromHub(GameSession game, Preset preset, string button, Func<UnitPlayerSubUnit, bool> fits)
    {
        game.GoToTroupe("@menu.performers", preset);
        game.Pick(fits);
        game.Click(button);
    }

    /// <summary>
    /// The id must belong to a performer of the troupe, as the ! only quiets the compiler and
    /// checks nothing.
    /// </summary>
    public static UnitPlayerSubUnit Unit(int id) => Troupe.Performers.GetSubUnit(id)!;

    static int Presence(int id) => Unit(id).character.total_battle_point;

    static int OpenDrills(GameSession game, Preset preset)
    {
        OpenFromHub(game, preset, "trainingButton", unit => !unit.character.IsLockedBreed);
        return game.Layer<TownMemberTrainingDialogLayer>().Properties.PlayerSubUnitId;
    }

    /// <summary>
    /// Counts a double click as one drill, so the price check in DrillOnce would fail if the second
    /// tap started another. A result that is not good is put back to make room for the next. The
    /// rounds have no limit, and the good result is left open for the caller to keep.
    /// </summary>
    static int DrillUntilOneGoesWell(GameSession game)
    {
        for (var drills = 1; ; drills++)
        {
            game.DoubleClick("@drills.start");
            if (game.TopViewName == "CommonDialog")
                game.Click("@dialog_button_ok");
            if (game.Layer<TownMemberTrainingDialogLayer>().columns.Node.HasState("good"))
                return drills;
            game.Click("@drills.put_back");
        }
    }

    /// <summary>
    /// Clicks nothing: it waits until the box has gone by itself, so that the next step does not
    /// meet it.
    /// </summary>
    static void CloseParameterBox(GameSession game) =>
        game.WaitFor(() => ComponentLocator.Get<CommonParameterBox>().IsStandby, "the box of changes to go");

    /// <summary>
    /// Compares the performer as written text, so a difference in any written field shows, not just
    /// one in Presence. The stops call it last, when they no longer need the layers they took
    /// before the restart.
    /// </summary>
    static void ExpectTheSameAfterARestart(GameSession game, int id)
    {
        var known = RecordJson.Inert.Write(Unit(id));
        game.Restart();
        game.Expect(RecordJson.Inert.Write(Unit(id)) == known, "a restart changes nothing");
    }
}
