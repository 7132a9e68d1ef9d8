/*
 * Builds the detail record that a player is shown for one audition, with one public method for
 * each type of audition. The caller picks the method that fits the audition's type. All of them
 * draw on the audition's sheets and on the player's card, which is fetched once when the bill is
 * made, while the step, the round and whether the audition is used up are worked out from that
 * card at each reading. Small helpers below turn prices, links, pickups and displays into records,
 * and give an empty record where there is nothing to show.
 */
namespace Korvane.Services;

/// <summary>An audition as one player is shown it: the detail record of its type.</summary>
sealed class AuditionBill(Audition audition, Call call)
{
    readonly Player player = call.Player;
    readonly AuditionCard card = call.Player.CardOf(audition, call.Now);

    /// <summary>The step that is next, or the last one once all are taken.</summary>
    public Offer Step => audition.Offers[StepIndex];

    /// <summary>
    /// Once all is used up, one play is taken off so that the step stays on the last one instead of
    /// wrapping round to the first. With 5 offers and 5 plays, a used-up card gives 4, which is
    /// step 5 of round 1; otherwise it gives 5, which is step 1 of round 2.
    /// </summary>
    int Plays => IsUsedUp ? card.Plays - 1 : card.Plays;
    /// <summary>
    /// Counts from 0 and wraps after the last offer. The audition needs at least one offer, or the
    /// remainder throws.
    /// </summary>
    int StepIndex => Plays % audition.Offers.Length;
    bool IsUsedUp => Calling.IsUsedUp(audition, card);
    string Name => player.Reads(audition.NameKey);
    /// <summary>
    /// Goes by the menu and not by the audition, so auditions under one menu share their notes.
    /// </summary>
    string NotesId => $"gacha.notes.{audition.MenuId}";
    GachaTreasureChestInfo Chest => Attendance.Describe(audition, player);

    /// <param name="keepsCoupon">The player has just used a coupon, and goes on doing so while they have any.</param>
    public GachaSwitchingGachaDetail Switching(bool keepsCoupon = false) => new()
    {
        menu_item_id = audition.Id,
        switching_gacha_name = Name,
        body_text_id = NotesId,
        ticket_info = Coupon(keepsCoupon),
        play_limit_info = new() { is_limited = audition.Limit > 0, remaining_play_count = Math.Max(0, audition.Limit - card.Plays) },
        treasure_chest_info = Chest,
        shop_link_info = Link(GachaLinkType.shop, audition.ShopMenuId),
        exchange_link_info = Link(GachaLinkType.exchange, audition.ExchangeMenuId),
        lineup_groups = [.. audition.Lineups.Select(SwitchingGroup)],
    };

    /// <inheritdoc cref="Switching"/>
    public GachaStepupGachaDetail Stepup(bool keepsCoupon = false) => new()
    {
        menu_item_id = audition.Id,
        stepup_gacha_name = Name,
        body_text_id = NotesId,
        ticket_info = Coupon(keepsCoupon),
        treasure_chest_info = Chest,
        shop_link_info = Link(GachaLinkType.shop, audition.ShopMenuId),
        exchange_link_info = Link(GachaLinkType.exchange, audition.ExchangeMenuId),
        current_round = Plays / audition.Offers.Length + 1,
        current_step_number = StepIndex + 1,
        max_step_number = audition.Offers.Length,
        is_loop_limit = IsUsedUp,
        payment_unit = new() { play_count = Step.Calls, redeeming_items = PricesOf(Step) },
        lineup_groups =
            [.. audition.Lineups.Select(lineup => new GachaStepupGachaLineupGroup { id = lineup, lineups = [StepLineup(lineup)] })],
    };

    /// <summary>
    /// The Calls of the tiers are totals from the start and must rise from row to row. With tiers
    /// at 10, 30 and 60 and 12 calls made, the second is current: tier_number is 2, tier_count is
    /// 30 - 10 = 20 and played_count is 12 - 10 = 2.
    /// </summary>
    public GachaRankupGachaDetail Rankup()
    {
        // A tier is left as soon as its total is reached, so 10 calls already stand in the second
        // of those tiers. The card's TierCalls must stay below the last tier's total, because
        // FindIndex gives -1 otherwise and the lookups below throw.
        var index = Array.FindIndex(audition.Tiers, tier => tier.Calls > card.TierCalls);
        var passed = index > 0 ? audition.Tiers[index - 1].Calls : 0;
        return new()
        {
            menu_item_id = audition.Id,
            body_text_id = NotesId,
            treasure_chest_info = Chest,
            background_display_info = Displays(null),
            selected_lineup_group_id = card.Lineup,
            lineup_groups = [.. audition.Lineups.Select(lineup =>
                new GachaRankupGachaLineupGroup { lineup_group_id = lineup, lineup_id = lineup, pickup = Pickup(lineup) })],
            payment_units = [.. audition.Offers.Select(offer =>
                new GachaRankupGachaPaymentUnit { play_count = offer.Calls, redeeming_items = PricesOf(offer) })],
            tiers = [.. audition.Tiers.Select(Describe)],
            tier_number = index + 1,
            tier_count = audition.Tiers[index].Calls - passed,
            played_count = card.TierCalls - passed,
            total_played_count = card.TierCalls,
            pickup_appearance_rate = (float)(audition.Tiers[index].Percent / 100),
        };
    }

    /// <summary>
    /// The step comes from the adjusted Plays, but play_count is the card's true number. Each step
    /// needs at least one price, since only the first is shown, and its Extra is read as a range:
    /// Least is the lower end and the quantity of the Extra the upper.
    /// </summary>
    public GachaDuplicationGachaDetail Duplication() => new()
    {
        menu_item_id = audition.Id,
        body_text_id = NotesId,
        background_display_info = Displays(null),
        step_id = Step.Id,
        current_step_number = StepIndex + 1,
        is_limit = IsUsedUp,
        play_count = card.Plays,
        payment_unit = new() { require_item = Step.Prices[0].ToRecord() },
        duplication_info = Step.Extra is not { } most ? new() : new()
        {
            item_type = (int)most.Type, item_id = most.Id, minimum_quantity = Step.Least, maximum_quantity = (int)most.Quantity,
        },
    };

    /// <summary>
    /// The revision and the count taken from each box are both worked out for this call.
    /// </summary>
    public GachaSharedBoxGachaDetail Shared() => new()
    {
        menu_item_id = audition.Id,
        shared_box_gacha_name = Name,
        body_text_id = NotesId,
        treasure_chest_info = Chest,
        background_display_info = Displays(null),
        is_genesis_gacha = audition.PickupType == GachaPickupType.member,
        shared_box_revision = SharedBox.RevisionAt(call.Now),
        next_reset_at = Tomorrow,
        game_event_link_info = Link(GachaLinkType.game_event, audition.EventId, $"{(int)RaidType.event_raid}"),
        payment_units = [.. audition.Offers.Select(offer =>
            new GachaSharedBoxGachaPaymentUnit
            {
                payment_unit_id = offer.Id, play_count = offer.Calls, redeeming_items = PricesOf(offer),
            })],
        shared_boxes = [.. audition.Boxes.Select(box => new GachaSharedBoxGachaSharedBox
        {
            shared_box_id = box.Id,
            item_type = (int)box.Prize.Type,
            item_id = box.Prize.Id,
            current_count = box.Taken(call),
            max_count = box.Count,
        })],
    };

    /// <summary>
    /// Counted from the start of the day and not from now, so it is the same moment for every call
    /// of one day. It serves both the reset of the boxes and the next daily free play.
    /// </summary>
    string Tomorrow => call.Now.DayStart.AddDays(1).ToISOString();

    /// <summary>
    /// An id of 0 stands for no link, and gives a record that is not enabled.
    /// </summary>
    static GachaLinkInfo Link(GachaLinkType type, int id, string parameter = "") =>
        id == 0 ? new() : new() { is_enabled = true, link_type = (int)type, menu_id = id, param1 = parameter };

    /// <summary>
    /// The group holds a single lineup with the same number. The bonus and the promise shown for it
    /// are those of the offer with the most calls, and the first such offer wins a tie.
    /// </summary>
    GachaSwitchingGachaLineupGroup SwitchingGroup(int lineup)
    {
        var (featured, largest) = (audition.FeaturedIn(lineup), audition.Offers.MaxBy(offer => offer.Calls)!);
        var odds = new OddsPage(call);
        return new()
        {
            gacha_pr_text = audition.IsCertain || audition.PickupType != GachaPickupType.member ? new() : new()
            {
                text1 = featured is { } star ? player.Reads("gacha.takes_stage", player.NameOf(star)) : "",
                text2 = odds.Summary(Lot.AllOf(audition, featured, call)),
            },
            lineups = [new()
            {
                lineup_id = lineup,
                pickup = Pickup(lineup),
                is_exist_treasure_chest = audition.CountsAttendance,
                background_display_info = Displays(featured),
                bonus_item_entity = largest.Extra?.ToRecord() ?? new(),
                scenario = largest.Promise == Promise.None
                    ? new()
                    : new() { is_freetext = true, remaining_count = largest.Calls, freetext = player.Reads("gacha.promise.Gold") },
                payment_units = [.. audition.Offers.Select(SwitchingUnit)],
            }],
        };
    }

    /// <summary>
    /// OwnPrices and Prices go out as separate lists, each numbered from 1 by place, so a change of
    /// order in the sheet changes the numbers.
    /// </summary>
    GachaSwitchingGachaPaymentUnit SwitchingUnit(Offer offer) => new()
    {
        payment_unit_id = offer.Id,
        play_count = offer.Calls,
        redeeming_items = PricesOf(offer),
        lineup_redeeming_items = [.. offer.OwnPrices.Select((price, index) => new GachaSwitchingGachaLineupRedeemingItem
        {
            lineup_redeeming_item_detail_id = index + 1,
            item_type = (int)price.Type,
            item_id = price.Id,
            item_quantity = (int)price.Quantity,
        })],
        freeplay_info = new()
        {
            remaining_count = player.HasGratis(offer) ? offer.Calls : 0,
            next_playable_at = offer.Gratis == Gratis.Daily && !player.HasGratis(offer) ? Tomorrow : "",
            advertisement_reward_id = offer.Gratis != Gratis.Video ? 0
                : Tables.AdvertisementReward.First(row => row.AdvertisementRewardType == AdvertisementRewardType.gacha_freeplay).Id,
        },
    };

    /// <summary>
    /// Only the current step is shown, with its Extra as Ledger.Becomes turns it out for this
    /// player's call. Once all steps are used up, the closing text takes the place of the last
    /// step's promise.
    /// </summary>
    GachaStepupGachaLineup StepLineup(int lineup) => new()
    {
        lineup_id = lineup,
        pickup = Pickup(lineup),
        is_exist_treasure_chest = audition.CountsAttendance,
        background_display_info = Displays(audition.FeaturedIn(lineup)),
        bonus_item_entity = Step.Extra is { } extra ? call.Ledger.Becomes(extra).ToRecord() : new(),
        appeal_text = IsUsedUp ? "gacha.steps.done" : $"gacha.promise.{Step.Promise}",
    };

    /// <summary>
    /// total_tier_count is the total from the start, unlike the tier_count in Rankup, which covers
    /// one tier alone. The bonus quantity follows the lineup on the card and is the same for each
    /// tier. Something must be featured there, or reading its value throws.
    /// </summary>
    GachaRankupGachaTier Describe(Tier tier, int index) => new()
    {
        tier_number = index + 1,
        total_tier_count = tier.Calls,
        bonus_appearance_rate = (float)(tier.Percent / 100),
        bonus_item_entity = new()
        {
            is_lineup_pickup_replace = true, bonus_item_quantity = audition.FeaturedIn(card.Lineup)!.Value.Quantity,
        },
        consolation_item_entity = tier.Consolation?.ToRecord() ?? new(),
        tier_fixed_rewards = Array.ConvertAll(tier.Always, prize => prize.ToRecord()),
    };

    GachaPickup Pickup(int lineup) =>
        audition.FeaturedIn(lineup) is { } featured ? new() { item_type = (int)featured.Type, item_id = featured.Id } : new();

    /// <summary>
    /// The place in the sheet, from 1, becomes the detail id. Whether a coupon can lower a price is
    /// asked of GachaTill for each price by itself.
    /// </summary>
    GachaRedeemingItem[] PricesOf(Offer offer) => [.. offer.Prices.Select((price, index) => new GachaRedeemingItem
    {
        redeeming_item_detail_id = index + 1,
        item_type = (int)price.Type,
        item_id = price.Id,
        item_quantity = (int)price.Quantity,
        is_discount = GachaTill.TakesCoupon(audition, price),
    })];

    /// <summary>
    /// The coupon shows as active only if the caller says it is in use and the player still holds
    /// one, so it goes off by itself when the last is spent.
    /// </summary>
    GachaTicketInfo Coupon(bool isInUse) => new()
    {
        discount_ticket_info = new()
        {
            item_id = audition.CouponId, is_active = isInUse && player.Quantity(ItemType.consumable_item, audition.CouponId) > 0,
        },
    };

    /// <summary>
    /// A row whose picture is the featured word shows the id of what is featured. With null, as
    /// Rankup, Duplication and Shared pass, such a row gets an empty display_id, and
    /// skeleton_unit_id is 0.
    /// </summary>
    GachaBackgroundDisplayInfo[] Displays(Goods? featured) => [.. audition.Displays.Select(row => new GachaBackgroundDisplayInfo
    {
        background_display_type = (int)Enum.Parse<GachaBackgroundDisplayType>(row["Kind"]),
        display_id = row["Picture"] == Lot.FeaturedWord ? $"{featured?.Id}" : row["Picture"],
        bg_image_id = row["Background"],
        bonus_image_id = row["Bonus"],
        recommend_guide_ids = [.. row.Ids("Recommend")],
        skeleton_unit_id = featured?.Id ?? 0,
    })];
}
