/*
 * Plays the errands, the Roll Call, the tour book and the season tickets as a player would, and
 * checks both the screen and the client's entities. Each method marked [Stop] brings its
 * GameSession to a known start, with GoToTown or through GoToRollCall, and then goes from screen
 * to screen, so each click relies on the view that the clicks before it left open. Where a reward
 * changes an amount, the old value is mostly read before the click and compared afterwards, inside
 * WaitFor because the answer comes later. Some stops first edit the player's ledger through
 * game.Services, so that there is something to collect.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Member.Top;
using Korvane.Town.Mission;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class RewardsStops
{
    /// <summary>
    /// Looked up at each read and not kept in a field, so a condition that WaitFor repeats sees the
    /// entity as it is at that moment.
    /// </summary>
    static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();
    static LoginBonusEntity Bonuses => EntityRepository.Get<LoginBonusEntity>();
    /// <summary>
    /// The "!" only quiets the compiler: if there is no normal monthly bonus, Month is null and its
    /// reader fails.
    /// </summary>
    static LoginBonusMonthlyLoginBonus Month => Bonuses.GetMonthlyLoginBonus(MonthlyLoginBonusType.normal)!;

    [Stop]
    public static void Errands(GameSession game)
    {
        game.GoToTown();
        game.Click("@menu.errands");
        game.Picture();
        // Read before accepting, since the wait below can only tell that the points have come by
        // comparing with the old total.
        var points = Missions.Daily.point_info.current_point;
        game.Click("acceptButton");
        game.PutAwayUntil("TownMissionDialog");
        game.WaitFor(() => Missions.Daily.point_info.current_point > points, "the errand's points");
        game.Click("receiveButton", 5);
        game.Picture("prize");
        game.Back();

        game.Click("@errands.limited");
        game.Picture("limited");
        game.Click("detailButton", 1);
        game.Picture("steps");
        // The expected text is built from the entity, so an achieved_count of 12 asks the screen
        // for "12 / 30".
        game.Expect(game.Shows($"{Missions.Limited.mission_groups[1].entity.achieved_count} / 30"), "what was won, for the last step too");
        game.Back();

        foreach (var (tab, category) in new[] { ("@errands.main", MissionCategory.main), ("@errands.daily", MissionCategory.daily) })
        {
            game.Click(tab);
            // Collecting main errands may leave more to collect, so the loop goes round again. A
            // category with nothing to receive is skipped and gets no picture.
            while (Missions.IsReceiveReward(category))
            {
                game.Picture($"{category}");
                game.Click("@errands.all");
                game.PutAwayUntil("TownMissionDialog");
                // Main errands pass by the first half of the condition. Daily ones pass only if a
                // single press has left nothing to receive.
                game.Expect(category == MissionCategory.main || !Missions.IsReceiveReward(category), "the prizes along with the errands");
            }
        }
        game.Picture("collected");
        game.Back();
        game.WaitFor(() => !EntityRepository.Get<HomeEntity>().IsClearedMission, "the badge to go");
    }

    [Stop]
    public static void ErrandsLeadToTheirPlace(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Click("@menu.errands");
        game.Picture();
        game.Click("progressButton", 1);
        // The list pattern matches a stack of exactly one view, so an errands dialog left under
        // the Prop Room would not pass.
        game.WaitFor(() => game.Views.Views is [{ Name: "TownInventory" }], "the Prop Room as the only view");
        // The same errand again, this time with its destination already open beneath the dialog.
        game.Open("TownMissionDialog");
        game.Click("progressButton", 1);
        game.WaitFor(() => game.Views.Views is [{ Name: "TownInventory" }], "the return to the Prop Room");

        // As a tip after a lost Finale leaves it.
        game.Views.Replace(0, "TownMissionDialog", new TownMissionDialogProperties { IsFromBattle = true });
        game.Settle();
        // Published directly, without a button, while the dialog is the bottom view at index 0.
        TownBroker.Current.Publish(new MissionTransitionMessage(MissionTransitionType.raid, 0));
        game.Settle();
        // The battle list is not counted among the views, so whether it is open has to be asked
        // separately.
        game.Expect(
            game.Views.Views is [{ Name: "TownProduce" }] && Scenes.Find<BattleList>()!.IsCurrentOpen, "the contests, over the stage");
        game.Picture("contests");
    }

    /// <summary>One "Go" for each place that an errand names, and from each the way home.</summary>
    [Stop]
    public static void EveryErrandsGo(GameSession game)
    {
        game.GoToTown();
        var tables = MasterDataManager.Current;
        IMission[] errands =
        [
            .. tables.DailyMission, .. tables.LimitedMission, .. tables.MainMission, .. tables.CampaignMission, .. tables.PickupMission,
            .. tables.UnitCampaignMission,
        ];
        // Distinct leaves one try for each place, however many errands name it, and IsDefined
        // drops numbers in the tables that the enum has no name for.
        foreach (var place in errands.Select(errand => errand.TransitionType).Distinct().Where(Enum.IsDefined))
        {
            if (place == MissionTransitionType.none)
                continue;
            game.Click("@menu.errands");
            // Sending the message instead of pressing "Go" lets a place be tried even if no errand
            // for it is on the list just now.
            TownBroker.Current.Publish(new MissionTransitionMessage(place, 0));
            game.Settle();
            game.Picture($"{place}");
            game.Expect(game.TopViewName != "TownMissionDialog" && !IsHome(), $"a way to {place}");
            // Counts the presses of Back. A place two steps from home uses press 0 and 1 and the
            // loop ends; if six presses have not led home, press is 6 and the Expect fails instead
            // of going round for ever.
            for (var press = 0; !IsHome(); press++)
            {
                game.Expect(press < 6, $"a way home from {place}");
                game.Back();
            }
        }

        // TownHome can be the top view while a menu is open over it, so both are asked. A place
        // that only opens such a menu therefore counts as reached, and still needs a Back to be
        // home.
        bool IsHome() => game.TopViewName == "TownHome" && !Scenes.FindAll<MenuList>().Any(list => list.IsCurrentOpen);
    }

    [Stop]
    public static void SevenDays(GameSession game)
    {
        game.GoToTown(Preset.New);
        // Counted before the challenge is opened, so that the screen finds the drills already
        // done.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Count(Goal.Drills, 5));
        game.ClickShortcut<SevenDaysChallengeButton>();
        game.Picture("tips");
        game.PutAwayUntil("TownSevenDaysChallenge");
        game.Expect(SevenDaysTipsManager.Load().HasTips(1), "the tips being read for good");
        game.Picture();
        game.Click(game.Find("dayScroll/titleText", 2));
        game.Picture("locked");
        game.Click("acceptButton");
        game.PutAwayUntil("TownSevenDaysChallenge");
        // An exact total, which depends on the points the New preset starts with and on the worth
        // of this errand; a change to either needs another number here.
        game.WaitFor(() => Missions.Campaign.point_info.current_point == 10, "the errand's points");
        game.Picture("collected");
    }

    [Stop]
    public static void PickedErrandsAndRisingStars(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        // Both counts go in before the screens are opened: the Finales for the player as a whole,
        // the drills for performer 101, whose stubs are checked below.
        game.Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.Count(Goal.Finales, 15);
            ledger.Player.DrillsByUnitId[101] = 50;
        });
        game.ClickShortcut<MissionPickupButton>();
        game.Picture();
        game.Click("@errands.all");
        game.PutAwayUntil("TownMissionPickup");
        game.WaitFor(() => !Missions.IsReceiveReward(MissionCategory.pickup), "nothing to be left");
        game.Back();

        game.ClickShortcut(Scenes.Find<SometimesButtons>()!.growUp.Node);
        game.Picture("stars");
        var stubs = ItemType.sub_unit_fragment.ToPossession(101);
        game.Click("acceptButton");
        game.PutAwayUntil("TownMissionUnitCampaign");
        game.WaitFor(() => ItemType.sub_unit_fragment.ToPossession(101) == stubs + 20, "Neri's stubs");
        game.Click("banners/banner", 1);
        game.Picture("star");
        game.Click("progressButton");
        // Checks the page's properties and not just its name, so another performer's page fails.
        // Properties of another type make the pattern false and do not throw.
        game.Expect(
            game.Views.TopView!.Properties is TownMemberProperties { CurrentModel.SubPlayerUnit.character.unit_id: 138 }, "Tuuli herself");
    }

    [Stop]
    public static void RollCall(GameSession game)
    {
        GoToRollCall(game);
        while (game.TopViewName == "TownLoginBonus")
        {
            Headless.Run(1.2f);
            game.Picture($"{Bonuses.CurrentStep}");
            // The slip is handed in at the monthly step alone, and the Roll Call then goes on with
            // the same "nextButton" as the other steps.
            if (Bonuses.CurrentStep == LoginBonusStep.Monthly)
                HandInALateSlip(game);
            game.Click("nextButton");
        }
        game.WaitForTown();
        // received_days holds days of the month: on the 14th it must contain 14.
        game.WaitFor(() => Bonuses.CurrentStep == LoginBonusStep.None && Month.received_days.Contains(FrameClock.Day.Day), "today's stamp");
    }

    [Stop]
    public static void RollCallCutShort(GameSession game)
    {
        GoToRollCall(game);
        while (Bonuses.CurrentStep != LoginBonusStep.Monthly)
        {
            Headless.Run(1.2f);
            game.Click("nextButton");
        }
        // Set only now, so that the steps passed above run undisturbed and the error meets the
        // request that hands in the slip.
        game.Services.Faults.Add("/api/login_bonus/compensate=Korvane.Maintenance.ShopMaintenanceError:1");
        game.Click("compensateButton");
        game.Click("@rollcall.slip.hand_in");
        game.Click("@dialog_button_home");
        // Going home after the error must end the Roll Call, not start it again from its first
        // step.
        game.Expect(game.TopViewName == "TownHome" && Bonuses.CurrentStep == LoginBonusStep.None, "no second Roll Call today");
        game.Picture();
    }

    [Stop]
    public static void WholeMonth(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Click("@menu.more");
        game.Click("loginBonusButton");
        game.Picture();
        game.Click("loginBonusCountGauge/button");
        game.Picture("prize");
        game.Back();
        game.Click("@rollcall.cards");
        game.Picture("cards");
        game.Click("campaignLoginBonusTab/nameText");
        game.Picture("card");
        game.Back();
        game.WaitFor(() => game.TopViewName == "TownMonthlyLoginBonusListDialog", "the way back");
    }

    [Stop]
    public static void TourBook(GameSession game)
    {
        game.GoToTown();
        game.Services.Game.EditPlayer(ledger => ledger.Player.Count(Goal.DailyPoints, 250));
        game.ClickShortcut<MissionPassButton>();
        game.Picture();
        game.Click("paidRow/button", 2);
        game.Picture("prize");
        game.Back();
        // The number of prizes before collecting; the wait below reads the entity anew and needs a
        // larger one.
        var received = EntityRepository.Get<MissionPassEntity>().Campaign.received_reward_ids.Length;
        game.Click("@errands.all");
        game.PutAwayUntil("TownMissionPass");
        game.WaitFor(() => EntityRepository.Get<MissionPassEntity>().Campaign.received_reward_ids.Length > received, "the prizes");
        game.Click("eventButton");
        game.Back();
        game.Picture("collected");

        game.Click("eventButton");
        game.Click("@errands.limited");
        game.Click("progressButton");
        // The battle list has to lie over the town itself, so both the tour book and the errands
        // opened on the way must have closed.
        game.Expect(game.TopViewName == "TownHome" && Scenes.Find<BattleList>()!.IsCurrentOpen, "the contests, with no sheet over them");
    }

    [Stop]
    public static void SeasonTickets(GameSession game)
    {
        game.GoToTown();
        game.ClickShortcut(Scenes.Find<SometimesButtons>()!.stageUpPass.Node);
        game.Picture();
        var (seaGlass, coins) = (ItemType.hime.ToPossession(), ItemType.money.ToPossession());
        game.Click("purchaseButton");
        game.Picture("question");
        game.ExpectNothingOfEnter();
        // Two quick presses must buy only once. A second purchase would take another 600 and fail
        // the exact comparison below.
        game.DoubleClick("buy");
        game.Picture("bought");
        game.PutAwayUntil("TownStageUpPass");
        game.Click("receiveDailyBonusButton");
        game.PutAwayUntil("TownStageUpPass");
        // The price is compared exactly and the coins only from below: with 2000 sea glass and
        // 10000 coins before, there must be 1400 sea glass and at least 15000 coins.
        game.WaitFor(() =>
            ItemType.hime.ToPossession() == seaGlass - 600 && ItemType.money.ToPossession() >= coins + 5000, "price and goods");
        game.Picture("running");
        game.Click("sideMenu/banner", 1);
        game.Picture("monthly");

        // Five minutes are left on the pass when the screen is reopened, and six go by while it is
        // open, so the pass runs out before the player's eyes.
        game.Services.Game.EditPlayer(ledger =>
            ledger.Player.Passes[1] = new() { EndsAt = ledger.Now.AddMinutes(5), Purchases = 1 });
        game.Back();
        game.ClickShortcut(Scenes.Find<SometimesButtons>()!.stageUpPass.Node);
        game.Pass(TimeSpan.FromMinutes(6));
        game.Expect(!game.Pressables().Exists(node => node.Name == "receiveDailyBonusButton"), "nothing to collect any more");
        game.Picture("over");
    }

    /// <summary>
    /// Signs in and closes whatever greets the player before the Roll Call. The wait runs before
    /// the first test and again after each closing, so the top view is judged only when the next
    /// greeting is there: with two other greetings the body runs twice. On return TownLoginBonus is
    /// on top.
    /// </summary>
    static void GoToRollCall(GameSession game)
    {
        game.SignIn(Preset.Veteran);
        for (game.WaitForGreeting(); game.TopViewName != "TownLoginBonus"; game.WaitForGreeting())
        {
            game.Views.Close(game.Views.TopView!);
            game.Settle();
        }
    }

    /// <summary>
    /// Needs the monthly step on screen. The count must be exactly 1 afterwards, so this works for
    /// the first slip of the month only; with 9 days received before, it waits for 10.
    /// </summary>
    static void HandInALateSlip(GameSession game)
    {
        var days = Month.received_days.Length;
        game.Click("compensateButton");
        game.Picture("slip");
        game.Click("@rollcall.slip.hand_in");
        game.WaitFor(() => Month.received_days.Length == days + 1 && Month.compensated_count == 1, "the missed day");
    }
}
