/*
 * Plays through the audition screens as a player would and checks what they leave behind. A stop
 * first sets up its player with one of the GoToTown moves, then reaches an audition by its menu
 * number, presses buttons, saves pictures and compares purse, troupe or view name with Expect,
 * which throws on a difference. After a call SkipToCards has to run before buttons on the cards
 * can be pressed, unless the stop follows the play itself with WaitFor. Amounts add up from step
 * to step within a stop, so moving or adding a call changes the later sums.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Gacha;
using Korvane.Town.Member.Top;
using Thandry.Services.Network;
using static Korvane.Tour.GachaHand;

namespace Korvane.Tour;

static class GachaStops
{
    /// <summary>
    /// These are menu numbers counted from one; GoToAudition subtracts one to find the cell.
    /// TownGachaTop loops from Open to Letter, so they must stay without gaps, and that loop's end
    /// must move if one is added after Letter.
    /// </summary>
    const int Featured = 1, Open = 2, StepUp = 3, TownTombola = 4, PropsDay = 5, Rising = 6, DoubleBill = 7, FirstCast = 8, Letter = 9;

    [Stop]
    public static void TownGachaTop(GameSession game)
    {
        game.GoToTown();
        game.Click("@menu.auditions");
        game.Picture();
        game.Click("@gacha.odds");
        Expect(true, game.Shows("0.8%"), "the odds of the featured one being shown");
        game.Picture("odds");
        game.Click("@TownGachaTopLayer-Information-Tab-Title01");
        game.Picture("notes");
        game.Back();
        game.Click("@gacha.history");
        game.Picture("no-history");
        game.Back();
        game.Click("pointRewardButton");
        game.Picture("attendance");
        game.Back();
        game.Click("changeButton");
        game.Picture("featuring");
        game.Back();
        for (var menu = Open; menu <= Letter; menu++)
        {
            game.GoToAudition(menu);
            game.Picture($"menu-{menu}");
            game.Click("detailButton");
            // "&#" begins a numeric character reference, so finding it on screen means that the
            // text was shown without being decoded.
            Expect(false, game.Shows("&#"), "markup showing among the odds");
            if (menu is TownTombola or PropsDay)
                game.Picture($"odds-{menu}");
            game.Back();
        }
        // The loop ends on Letter, so both auditions needed from here on are chosen again by
        // number.
        game.GoToAudition(Open);
        game.Click("leftButton");
        game.Picture("movie");
        game.GoToAudition(Featured);
        game.Click("changeButton");
        game.Click("FeaturedChoice", 1);
        // A single Back after the choice has to reach TownHome, which means that the choice must
        // already have closed its own dialog. Entering again then shows whether performer 106 was
        // kept after leaving.
        game.Back();
        Expect("TownHome", game.TopViewName, "the view after Esc");
        game.GoToAudition(Featured);
        ExpectFeatured(game, 106);
    }

    [Stop]
    public static void GachaPlay(GameSession game)
    {
        game.GoToTownWith(Preset.New, Goods.SeaGlass(20_000));
        game.GoToAudition(StepUp);
        // Runs for steps 1 to 4. The fifth is played by hand below, because CallAndReturn would
        // skip the very moments that are to be pictured.
        for (var step = 1; step < 5; step++)
            game.CallAndReturn("rightGachaButton");
        game.ExpectNothingOfEnter();
        game.Click("rightGachaButton");
        game.Picture("question");
        game.ExpectNothingOfEnter();
        // Answers the question without SkipToCards after it, so that the play runs on and the
        // waits below can follow it.
        game.Press(game.Layer<CommonConsumptionConfirmDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!.Node);

        var result = game.Layer<TownGachaResultLayer>();
        // Both timelines are taken once and then polled by the waits. Their thresholds must keep
        // to the order of the play: a wait asks for a time greater than its mark, so one placed
        // too late is met at once and pictures a later moment.
        var (play, entrance) = (result.gachaResultAnimation.playableDirector, result.gachaResultAnimation.entrance.timeline);
        game.WaitFor(() => play is { IsPlaying: true, Time: > .7 }, "the curtain");
        game.Picture("curtain");
        game.WaitFor(() => play.Time > 3.4, "the lamps");
        game.Picture("light");
        game.WaitFor(() => entrance is { IsPlaying: true, Time: > .7 }, "a silhouette");
        game.Picture("silhouette");
        game.Press(result.skipScreenButton.Node);
        game.WaitFor(() => entrance.Time > 1.7, "an entrance");
        game.Picture("entrance");
        // The time alone could be met by another entrance that is past 1.9; the text narrows the
        // wait to one where the Lantern is announced.
        game.WaitFor(() => game.Shows("@gacha.lantern") && entrance.Time > 1.9, "the Lantern");
        game.Picture("lantern");
        game.WaitFor(() => result.Properties.IsEffectEnd, "the cards");
        game.Settle();
        // The effects are over by now, but views may still lie above the cards; this closes them
        // until one of its end views is on top.
        game.SkipToCards();
        game.Picture("cards");

        // The five steps cost 450, 1200, 2400, 3000 and 3000, together 10,050, which leaves 9,950
        // of the 20,000.
        Expect(20_000 - 450 - 1200 - 2400 - 3000 - 3000, SeaGlass, "the Sea Glass after five steps");
        Expect(true, EntityRepository.Get<PlayerSubUnitFragmentEntity>().IsEverOpenedSubUnit(115), "the featured one having joined");
        game.Back();
        game.Click("rightGachaButton");
        // With the five steps used up, the button must open no question, so the audition screen
        // itself stays on top.
        Expect("TownGachaTop", game.TopViewName, "the view after a sixth step");
        game.Picture("played-out");
    }

    [Stop]
    public static void GachaInMotion(GameSession game)
    {
        game.GoToTownWith(Preset.Veteran, Goods.SeaGlass(3000));
        game.GoToAudition(Featured);
        game.Click("rightGachaButton");
        game.Press(game.Layer<CommonConsumptionConfirmDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!.Node);
        // The strips follow straight on from the answer. A SkipToCards before them would leave
        // nothing of the door or the entrances to record.
        game.Strip("door", .4f, 4, 3);
        game.Strip("entrance", .16f, 4, 3);
        var result = game.Layer<TownGachaResultLayer>();
        game.WaitFor(() => result.gachaResultAnimation.playableDirector.Time > 3.6, "the last entrance to end");
        game.Strip("cards", .17f, 4, 3);
        game.Settle();
        game.SkipToCards();
        // Pressed by its node and followed at once by a strip, so that the way back is recorded
        // while it happens.
        game.Press(result.closeButton.Node);
        game.Strip("back", .05f);
    }

    [Stop]
    public static void GachaWaysOut(GameSession game)
    {
        game.GoToTown();
        (int Menu, string Button, string View)[] links =
        [
            (Featured, "itemDetailButton", "TownMemberSubUnitDetail"), (Rising, "catalogButton", "TownMemberCatalogDialog"),
            (FirstCast, "genesisBonusButton", "CommonGenesisBonus"), (StepUp, "shopButton", "TownShopTop"),
            (Featured, "exchangeButton", "TownShopTop"), (FirstCast, "chargeRewardButton", "CommonChargeReward"),
        ];
        // Back must end on the audition screen or the home screen in each round, since
        // GoToAudition starts from one of these. Two rows expect TownShopTop, reached by different
        // buttons from different auditions.
        foreach (var (menu, button, view) in links)
        {
            game.GoToAudition(menu);
            game.Click(button);
            Expect(view, game.TopViewName, $"the view behind {button}");
            game.Picture(button);
            game.Back();
        }
        game.GoToAudition(Featured);
        game.Pay("leftGachaButton");
        game.SkipToCards();
        // Read while the result layer is still there, before the next click leaves it. The check
        // below compares this item id with a unit_id, so it depends on both using the same
        // numbers.
        var called = game.Layer<TownGachaResultLayer>().Properties.ResultModel!.Rewards[0].Item.Id;
        game.Click("@gacha.see_them");
        Expect(called, game.Layer<TownMemberLayer>().Properties.CurrentModel!.SubPlayerUnit.character.unit_id, "whom the troupe shows");
        Expect("TownMember", game.TopViewName, "the view after the cards");
        game.Picture("troupe");

        // TownMember is on top here, and GoToAudition can't start from it.
        game.Restart();
        game.GoToAudition(TownTombola);
        game.Click("eventBanner");
        Expect("TownGameEventTop", game.TopViewName, "the view behind the event's poster");
    }

    [Stop]
    public static void GachaWaysToPay(GameSession game)
    {
        game.GoToTownWith(Preset.Mid, Goods.SeaGlass(9000), Goods.Item(Ticket, 1), Goods.Item(Coupon, 1));
        game.GoToAudition(Open);
        // No Confirm follows, because the free call is expected to ask nothing. The ticket in the
        // purse must stay untouched.
        game.Click("leftGachaButton");
        game.SkipToCards();
        game.Picture("free");
        Expect((9000, 1), (SeaGlass, Held(Ticket)), "the purse after the free call");
        game.Click("leftGachaButton");
        game.Click("checkBox");
        game.Confirm();
        game.SkipToCards();
        Expect((9000, 0), (SeaGlass, Held(Ticket)), "the purse after a ticket");

        // What was agreed to for tickets isn't agreed to for Sea Glass.
        game.Click("leftGachaButton");
        game.Click("checkBox");
        game.Confirm();
        game.SkipToCards();
        // Goes without Confirm, since the box ticked for the single call must cover ten as well.
        // Should a question open after all, SkipToCards would meet it with Escape and the sum
        // below would show that nothing was paid.
        game.Click("rightGachaButton");
        game.SkipToCards();
        // 9000 less 5700 is 3300, the price of one call and of ten together.
        Expect(5700, SeaGlass, "the Sea Glass after one and, unasked, ten");
        game.Picture("ten");
        game.Click("@gacha.next");

        game.GoToAudition(Featured);
        game.Click("changeButton");
        game.Click("FeaturedChoice", 1);
        // Chosen before the video call on purpose: that call must neither spend the coupon nor
        // drop the choice of it.
        game.Click("@gacha.coupon.choose");
        game.Picture("coupon");
        game.Click("useButton");
        game.Picture("discounted");
        // This player's pass spares them the video.
        game.Click("advertisementRewardGachaButton");
        game.SkipToCards();
        game.Click("@gacha.next");
        game.CallAndReturn("rightGachaButton");
        // 5700 less 3300 is 2400 for the ten calls, where GachaLostAnswer pays 3000 for the same
        // button at full price. The coupon is gone only after this paid call.
        Expect((3300, 0), (SeaGlass, Held(Coupon)), "the purse after a coupon that was chosen before the video");
        ExpectFeatured(game, 106);
        game.Click("@gacha.history");
        game.Picture("history");
        var history = EntityRepository.Get<GachaHistoryEntity>().Get();
        // One line for each performer: free 1, ticket 1, Sea Glass 1, ten, video 1 and ten more
        // make 24.
        Expect(24, history.Count(line => line.AppearanceSourceType == GachaAppearanceSourceType.normal),
            "the calls in the history");
    }

    [Stop]
    public static void GachaOtherKinds(GameSession game)
    {
        game.GoToTownWith(Preset.Veteran, Goods.Item(Penny, 5), new Goods(ItemType.stamp, 24, 1));
        game.GoToAudition(TownTombola);
        game.Click("rightGachaButton");
        game.Picture("boxes");
        game.Confirm();
        game.SkipToCards();
        // The five pennies given at the start pay for exactly five draws.
        Expect(0, Held(Penny), "the pennies after five draws");
        game.Picture("things");
        game.Click("@gacha.next");

        game.GoToAudition(Rising);
        game.Pay("rightGachaButton");
        game.SkipToCards();
        game.Picture("tiers");
        game.Click("@gacha.next");
        game.Click("lotteryDetailButton");
        game.Picture("tier-prizes");
        game.Back();
        game.Click("changeButton");
        game.Picture("prize-choice");
        game.Click("FeaturedChoice", 2);
        game.Click("@gacha.choose.change");
        // The name is looked up from type and id, so the check holds in whatever language the game
        // runs.
        Expect(true, game.Shows(ItemType.equipment_fragment.ToName(37)), "the new prize being shown");

        game.GoToAudition(PropsDay);
        // Read before the draw, because this stop sets no coins of its own and can check only the
        // difference of 20,000.
        var coins = ItemType.money.ToPossession();
        game.Click("leftGachaButton", 1);
        game.Confirm();
        game.WaitFor(() => game.Layer<TownGachaResultLayer>().gachaResultAnimation.entrance.timeline.Time > 1.6, "the prize");
        game.Picture("carried-in");
        game.SkipToCards();
        Expect(coins - 20_000, ItemType.money.ToPossession(), "the coins after the plain shelf");
        game.Click("@gacha.next");

        game.GoToAudition(DoubleBill);
        var before = SeaGlass;
        game.Pay("rightGachaButton");
        game.SkipToCards();
        Headless.Run(1);
        game.Picture("refund");
        // Checks the net cost alone, with 50 and 150 themselves allowed; it doesn't tell the price
        // from the refund.
        Expect(true, before - SeaGlass is >= 50 and <= 150, "the price less the refund");
        game.Back();
        game.Click("@gacha.next");

        game.GoToAudition(FirstCast);
        game.Click("leftGachaButton");
        game.Picture("first-cast");
        game.Back();
    }

    [Stop]
    public static void GachaVideo(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.GoToAudition(Featured);
        game.Picture();
        game.Press(game.Find("@gacha.video"));
        game.WaitFor(() => game.Shows("@video.stop"), "the video");
        Headless.Run(1);
        // Stopped before its end, the video must earn no call. The second round below relies on
        // the button being offered again.
        game.Click("@video.stop");
        game.Back();

        game.Press(game.Find("@gacha.video"));
        game.WaitFor(() => game.Shows("@video.thanks"), "the end of the video");
        game.Click("@video.done");
        game.SkipToCards();
        game.Picture("watched");
        // The 300 of a new player are untouched, and the result holds a single reward.
        Expect((300, 1), (SeaGlass, game.Layer<TownGachaResultLayer>().Properties.ResultModel!.Rewards.Length), "a call for nothing");
    }

    [Stop]
    public static void GachaAttendancePrize(GameSession game)
    {
        // Set before the game starts again, so that it loads with 99 attended calls and the one
        // free call below is enough to bring the prize.
        game.GoToTownAfter(Preset.New, ledger => ledger.Player.AttendedCalls = 99);
        game.GoToAudition(Open);
        game.Click("leftGachaButton");
        game.SkipToCards();
        game.Click("bonusConfirmButton");
        game.Picture();
        Expect(1, Held(43), "the invitations for a Lantern");
    }

    [Stop]
    public static void GachaLostAnswer(GameSession game)
    {
        game.GoToTownWith(Preset.New, Goods.SeaGlass(6000));
        game.GoToAudition(Featured);
        game.Services.Faults.Add("/api/gacha/switching_gacha/execute=broken:1");
        game.Pay("rightGachaButton");
        game.TakeProblems();
        game.Click("@dialog_button_retry");
        // The player begins with 6000 and the call costs 3000. If the request and its retry had
        // both been charged, nothing would be left.
        Expect(3000, SeaGlass, "the Sea Glass after asking twice");

        var result = game.Layer<TownGachaResultLayer>().Properties.ResultModel!;
        // The troupe is counted while the cards are up, and the newcomers are added by hand. The
        // sum fits only if that count doesn't include them yet; after the restart the loaded
        // troupe must.
        var (before, newcomers) = (TroupeSize, result.Rewards.Count(reward => reward.IsSpecial));
        game.Start();
        game.GoToTown();
        Expect((3000, before + newcomers), (SeaGlass, TroupeSize), "the Sea Glass and the troupe after a restart");
    }

    [Stop]
    public static void GachaShortages(GameSession game)
    {
        game.GoToTownAfter(Preset.New, ledger =>
        {
            // Welcomes the same performer again and again, so the loop ends only because each
            // repeat takes up a place.
            while (!ledger.Player.IsTroupeFull)
                ledger.Player.Welcome(101, ledger.Now);
        });
        game.GoToAudition(Featured);
        game.Pay("rightGachaButton");
        // The purse isn't quite empty: GachaVideo finds 300 with the same preset, against a price
        // of 3000 here.
        Expect("CommonShortageDialog", game.TopViewName, "the view for an empty purse");
        game.Picture("purse");
        game.Back();
        game.Back();

        game.GoToAudition(Letter);
        game.Pay("rightGachaButton");
        game.Click("skipButton");
        // SkipToCards won't do here, as it would close the awaited dialog with Escape. This
        // condition acts while it is polled: it presses Enter on each newcomer's view until the
        // dialog is on top.
        game.WaitFor(() =>
        {
            if (game.TopViewName == OpenUnitAvatar.ViewName)
                PointerScript.Press(Key.Enter);
            return game.TopViewName == "CommonUnitPossessionExceeded";
        }, "the word that the troupe is full");
        game.Settle();
        game.Picture("troupe");
    }

    [Stop]
    public static void GachaRefusals(GameSession game)
    {
        game.GoToTown();
        game.GoToAudition(TownTombola);
        // Read once for all three rounds, since a refused call may cost nothing and the number
        // must stay the same throughout.
        var pennies = Held(Penny);
        foreach (var code in new[] { "SharedBoxMaxError", "SharedBoxResetError", "OutOfTermError" })
        {
            game.Services.Faults.Add($"/api/gacha/shared_box_gacha/execute=Korvane.Gacha.{code}:1");
            game.Pay("leftGachaButton");
            Expect(("TownGachaTop", pennies), (game.TopViewName, Held(Penny)), $"the view and the pennies after {code}");
        }
        game.Picture();
        // Has to be in place before the audition is chosen, for that is when its details are asked
        // for.
        game.Services.Faults.Add("/api/gacha/stepup_gacha/detail=Korvane.Gacha.OutOfTermError:2");
        game.GoToAudition(StepUp);
        game.Picture("shut");
        game.Click("retryButton");
        // The 3 in the key is the menu number of StepUp.
        Expect(true, game.Shows("@gacha.summary.3"), "the audition being back");

        // Opened directly with made-up properties, which spares the stop from having to collect
        // the stubs first.
        game.Open("TownGachaFragmentCompleteDialog", new TownGachaFragmentCompleteDialogProperties { EnableCheckBox = true });
        game.Picture("all-stubs");
    }

    /// <summary>As the ways through the menu may leave them. The covered one must not call as well.</summary>
    [Stop]
    public static void AuditionsOverAuditions(GameSession game)
    {
        game.GoToTownWith(Preset.Mid, Goods.Item(Ticket, 30));
        game.Open("TownGachaTop");
        // Opened twice, so that one audition screen lies covered by another with the same buttons.
        game.Open("TownGachaTop");
        game.GoToAudition(Open);
        game.GoToAudition(Featured);
        game.CallAndReturn("rightGachaButton");
        // A call takes ten tickets, so 30 become 20. Had the covered screen called too, 10 would
        // be left.
        Expect(20L, Held(Ticket), "the tickets after one call");
        game.Back();
        // Back has uncovered the lower screen, which must now answer for itself and take the next
        // ten.
        game.CallAndReturn("rightGachaButton");
        Expect(10L, Held(Ticket), "the tickets after a call on the screen below");
    }

    /// <summary>
    /// Compares the name on the open audition screen with the one looked up for the performer, so
    /// the TownGachaTop layer must be there when this is called.
    /// </summary>
    static void ExpectFeatured(GameSession game, int performer) => Expect(
        GachaPrize.NameOf(ItemType.sub_unit_fragment, performer),
        game.Layer<TownGachaTopLayer>().pickUpInformation.prize.nameText.Value,
        "who is still featured");
}
