/*
 * Covers the auditions: their odds, prices, coupons, free calls, tiers, shared boxes and
 * remembered choices. Most tests sign in with exact holdings, fetch a detail through Switching,
 * Rankup or Shared, and let that model build the request, as the client would. The server compares
 * the request with its own state, so a model kept across a change yields a refused request;
 * several tests rely on this. Others call the server's drawing or the client's discount and save
 * code directly.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Korvane.Services;
using Korvane.Town.Gacha;
using Call = Korvane.Services.Call;

namespace Korvane.Tests;

public sealed class AuditionTests : PlayerTest
{
    const int Featured = 1, Open = 2, TownTombola = 4, Rising = 6, FirstCast = 8;
    /// <summary>
    /// Payment units, not menus: the first three are used on the featured audition, Daily on the
    /// open one.
    /// </summary>
    const int One = 11, Ten = 12, Video = 13, Daily = 21;
    const int Ticket = 19, Coupon = 32;
    const string NotAsShown = "Korvane.Gacha.NotMeetConditionsError";

    [Fact]
    public void EveryPoolAddsUpToAHundred() => Assert.All(Audition.All, audition =>
        Assert.Equal(100, audition.Odds.Sum(row => row.Number("Percent")) + audition.Boxes.Sum(box => box.Percent), precision: 6));

    [Fact]
    public void TheOddsThatAreShownAreTheOnesThatAreDrawn()
    {
        const int Calls = 30_000;
        SignIn(Preset.New);
        var page = Ask(new GachaSwitchingGachaRateRequest { menu_item_id = Featured, lineup_id = 1 }).html;
        // Only the first table is read. Each row lists several names and one percentage that holds
        // for each of them, so every name gets its own share.
        var rows = Regex.Matches(
            page[..page.IndexOf("</table>", StringComparison.Ordinal)], @"<br>(?<names>.*?)</td><td[^>]*>(?<each>[\d.]+)%");
        var shown = rows.SelectMany(row => row.Groups["names"].Value.Split(", ")
            .Select(name => (Name: name, Share: double.Parse(row.Groups["each"].Value, CultureInfo.InvariantCulture) / 100))).ToList();

        List<int> drawn = [];
        // The calls are played inside the server's game without requests or payment, which makes
        // 30,000 of them practical.
        Services.Game.Edit(game =>
        {
            var (player, audition) = (game.Players[0], Audition.All[0]);
            var call = new Call
            {
                Game = game, Devices = new(), Now = Services.Clock.Now, DeviceId = player.AccountId, Dice = new(1),
                WorldId = player.WorldId, Services = Services,
            };
            for (var count = 0; count < Calls; count++)
                drawn.Add(
                    new Calling(audition, audition.FeaturedIn(1), call).Play(audition.OfferNamed(One)).reward_info_list[0].gain_item.id);
        });

        // Prizes are counted by English name, since the page shows names and not ids.
        var counts = drawn
            .CountBy(id => LocalizationText.In(LanguageType.english, () => GachaPrize.NameOf(ItemType.sub_unit_fragment, id)))
            .ToDictionary();
        // Comparing the names first proves that each prize shown was drawn at least once, so the
        // lookup below cannot miss a key.
        Assert.Equal(shown.Select(line => line.Name).Order(), counts.Keys.Order());
        Assert.All(shown, line => Assert.InRange(counts[line.Name] - Calls * line.Share, -Leeway(line.Share), Leeway(line.Share)));

        // Four standard deviations of a binomial count. A share of 0.01 expects 300 draws and may
        // stray by about 69.
        static double Leeway(double share) => 4 * Math.Sqrt(Calls * share * (1 - share));
    }

    [Fact]
    public void TenBringGoldAndAHundredEveryAttendancePrize()
    {
        SignInWith(Goods.SeaGlass(30_000));
        // Ten presses of ten calls use up 30,000 sea glass, so each costs 3,000. The detail is
        // fetched anew for each press, because a request has to state the current holdings.
        var results = Enumerable.Range(0, 10).Select(_ => Ask(Switching(Featured).GetRequest(Ten)).result_info).ToList();

        Assert.All(results, result => Assert.Contains(result.reward_info_list, reward => reward.EffectType >= GachaAppealEffectType.rare));
        Assert.Equal([5, 1, 1, 0], [Quantity(11), Quantity(42), Quantity(43), ItemType.hime.ToPossession()]);
        Assert.Equal(0, Switching(Open).PointRewardModel!.CurrentPoint);
        var rewards = results.SelectMany(result => result.reward_info_list).ToList();
        Assert.All(rewards, reward => Assert.Equal(reward.is_special ? 60 : 20, reward.gain_item.quantity));
        Assert.Distinct(rewards.Where(reward => reward.is_special).Select(reward => reward.gain_item.id));
    }

    [Fact]
    public void OnlyThePriceThatWasShownIsTaken()
    {
        // The purse holds exactly the price of one ten-call, so no forgery is refused merely for
        // lack of means. There is no coupon either, so 2,400 with a discount must fail.
        SignInWith(Goods.SeaGlass(3000), Goods.Item(Coupon, 0));
        Action<GachaSwitchingGachaExecuteRequest>[] forgeries =
        [
            request => request.payment_item_info.item_quantity = 300,
            request => request.payment_item_info.item_quantity = -3000,
            request => request.current_item_info.quantity++,
            request => request.is_freeplay = true,
            request => (request.use_discount_ticket, request.payment_item_info.item_quantity) = (true, 2400),
            request => request.lineup_id = 4,
            request => request.redeeming_item_detail_id = 2,
            request => request.payment_unit_id = Daily,
        ];
        foreach (var forge in forgeries)
        {
            // Each forgery starts from a fresh, honest request, so only one thing is wrong at a
            // time.
            var request = Switching(Featured).GetRequest(Ten);
            forge(request);
            Refused(request);
        }
        // An empty history shows that none of the requests slipped through as a call.
        Assert.Empty(Ask(new GachaHistoryRequest()).histories);
        AssertBothSidesAgree();
    }

    [Fact]
    public void AButtonFollowsThePurseAndTheCoupon()
    {
        SignInWith(Goods.SeaGlass(500), Goods.Item(Ticket, 1), Goods.Item(Coupon, 2));
        var detail = Switching(Featured);
        var one = detail.FindPayment(One)!;
        // The coupon is chosen at once, but the first call is paid with the ticket and leaves both
        // coupons untouched.
        detail.CouponModel!.SetUseCouponItemId(Coupon);
        Assert.Equal((Ticket, 1, true), (one.ItemId, one.Quantity, one.IsRedeemingItemDetailIdLinkedToLineup));
        Assert.Equal((ItemType.hime, true), (detail.FindPayment(Ten)!.ItemType, detail.FindPayment(Ten)!.IsShort));

        Ask(detail.GetRequest(One));
        // The ticket is spent, so the button has to switch to sea glass before the next request is
        // built.
        Assert.True(one.IsChangePaymentItem());
        one.UpdatePaymentModel();
        var after = Ask(detail.GetRequest(One)).gacha_detail;

        // The second call took 240 of the 500 sea glass and one of the two coupons; the one left
        // keeps the discount active.
        Assert.Equal((260, 1), (ItemType.hime.ToPossession(), Quantity(Coupon)));
        Assert.True(after.ticket_info.discount_ticket_info.is_active);
    }

    [Theory]
    [InlineData(150, 10, 135)]
    [InlineData(500, 9, 454)]
    [InlineData(300, 33, 200)]
    public void ADiscountIsCutOffInSinglePrecision(int price, int rate, int expected) =>
        Assert.Equal(expected, CouponModel.Discounted(price, rate));

    [Fact]
    public void TheFreeCallAndTheVideoComeOnceADay()
    {
        SignIn(Preset.New);
        // Both models are kept for the whole test: their requests are accepted, refused on the
        // same day, and accepted again a day later.
        var (open, featured) = (Switching(Open), Switching(Featured));
        AskBoth();
        Assert.Equal(NotAsShown, Refused(open.GetRequest(Daily)));
        Assert.Equal(NotAsShown, Refused(featured.GetRequestForAdvertisement(Video)));
        Assert.False(Ask(new HomeRequest()).gacha.has_free_playable);

        Wait(TimeSpan.FromDays(1));
        AskBoth();

        void AskBoth()
        {
            Ask(open.GetRequest(Daily));
            Ask(featured.GetRequestForAdvertisement(Video));
        }
    }

    [Fact]
    public void TheLastTierIsCertainAndAPrizeOrAnotherChoiceBeginsAnew()
    {
        SignInWith(Goods.SeaGlass(20_000));
        // Four presses must be enough, since the last tier is certain; the loop stops as soon as
        // the 40 fragments are there.
        for (var press = 0; press < 4 && ItemType.equipment_fragment.ToPossession(29) < 40; press++)
            Ask(Rankup().GetRequest(1));
        Assert.True(ItemType.equipment_fragment.ToPossession(29) >= 40);

        var stale = Rankup();
        // Winning the prize has already put the audition back to the first tier with no calls
        // counted.
        Assert.Equal((1, 0), (stale.CurrentTierNumber, stale.TotalPlayedCount));
        Ask(stale.GetRequest(0));
        var changed = Ask(new GachaRankupGachaChangeLineupGroupRequest { menu_item_id = Rising, to_lineup_group_id = 2 }).gacha_list[0];
        Assert.Equal((2, 0), (changed.selected_lineup_group_id, changed.total_played_count));
        // The request was built for the former lineup group, so it no longer matches what the
        // server would show.
        Assert.Equal(NotAsShown, Refused(stale.GetRequest(0)));
    }

    [Fact]
    public void TheTownDrawsTooAndAnEmptyBoxLeavesTheOdds()
    {
        SignInWith(Goods.SeaGlass(3000));
        // The request is built now and sent only 18 hours later, after the box has been reset.
        var (noon, request) = (Shared(FirstCast).Detail, Shared(TownTombola).GetRequest(41));
        Assert.Contains("Mama Zuri", Odds());

        Wait(TimeSpan.FromHours(6));
        // This player draws nothing in between, so the higher counts come from the rest of the
        // town.
        Assert.All(
            noon.shared_boxes.Zip(Shared(FirstCast).Detail.shared_boxes),
            box => Assert.True(box.Second.current_count > box.First.current_count));
        // Once a box has run out, its prize must disappear from the page of odds.
        Assert.DoesNotContain("Mama Zuri", Odds());

        Wait(TimeSpan.FromHours(12));
        Assert.Equal("Korvane.Gacha.SharedBoxResetError", Refused(request));

        string Odds() => Ask(new GachaSharedBoxGachaRateRequest { menu_item_id = FirstCast }).html;
    }

    [Fact]
    public void SeasonalAuditionsBeginAnewWithTheNextSeason()
    {
        SignInWith(Goods.SeaGlass(3000));
        Ask(Rankup().GetRequest(Rankup().PaymentModels[^1].UnitId));
        Assert.NotEqual(1, Tier());
        // Fourteen days lead into the next season, where the raised tier is back at 1.
        Wait(TimeSpan.FromDays(14));
        Assert.Equal(1, Tier());

        int Tier() => Ask(new GachaRankupGachaDetailRequest { menu_group_id = Rising }).gacha_list[0].tier_number;
    }

    [Fact]
    public void TheLastChoiceIsRememberedUntilItsAuditionIsGone()
    {
        // A new manager each time has nothing in memory, so whatever it returns was read from
        // storage.
        static GachaSaveManager Restarted() => new Node("Saves").Add<GachaSaveManager>();
        SignIn(Preset.New);
        foreach (var (group, lineup) in new[] { (1, 11), (2, 25), (1, 12) })
            Restarted().SaveLineup(30, 3001, group, lineup);

        var saves = Restarted();
        Assert.Equal((1, 12), (saves.GetSelectLineupGroupId(30, 3001), saves.GetSelectLineupId(30, 3001)));
        // Only menu 31 is kept, so the choice for menu 30 is dropped and reads as 0.
        saves.Remove(keepMenuIds: [31]);
        Assert.Equal(0, saves.GetSelectLineupId(30, 3001));
    }

    void SignInWith(params Goods[] holdings)
    {
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger =>
        {
            // All spendable sea glass is paid away first, so the player holds exactly what the
            // test names.
            ledger.Pay(Goods.SeaGlass(ledger.Spendable(ItemType.hime, 0)));
            ledger.Give(holdings);
        });
        // The second sign-in brings the edited ledger to the client, which still has the old
        // holdings.
        SignIn();
    }

    SwitchingGachaDetailModel Switching(int menuId) =>
        new(Ask(new GachaSwitchingGachaDetailRequest { menu_group_id = menuId }).gacha_list[0]);

    RankupGachaDetailModel Rankup() => new(Ask(new GachaRankupGachaDetailRequest { menu_group_id = Rising }).gacha_list[0]);

    SharedBoxGachaDetailModel Shared(int menuId) => new(Ask(new GachaSharedBoxGachaDetailRequest { menu_group_id = menuId }).gacha_list[0]);
}
