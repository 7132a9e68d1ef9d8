/*
 * Answers the client about the tombolas: which are open, what their tubs hold, drawing, leaving a
 * tub, the history and the badges. Lineups, Draw and Reset find the tombola by Tombola.Named,
 * which refuses one that is not open, and then the player's card by CardOf. The card, with its tub
 * number and drawn counts, is the state they share. CardOf writes to it, so even a listing can
 * create a card or mark prizes as drawn. Draw and Reset change the card first and then call
 * Describe, so that the answer shows the tub as it has become.
 */
namespace Korvane.Services;

static class TombolaHandlers
{
    /// <summary>
    /// Describe sends these as payment_unit_id and Draw switches on what comes back, so the two
    /// must agree on the numbers.
    /// </summary>
    const int OneDraw = 1, ManyDraws = 2;

    public static LimitedGachaListResponse List(LimitedGachaListRequest request, Call call) =>
        new() { gacha_list = [.. Tombola.OpenTo(call).Select(tombola => Describe(tombola, call.Player))] };

    public static LimitedGachaLineupResponse Lineups(LimitedGachaLineupRequest request, Call call)
    {
        var tombola = Tombola.Named(request.limited_gacha_id, call);
        // A card can stand past the last tub of an endless tombola: with three tubs, card 5 makes
        // tub 3 the current one. The others are shown by a fresh card, and so as full, even those
        // already drawn empty.
        var card = tombola.CardOf(call.Player);
        return new()
        {
            lineups = [..
                from number in Enumerable.Range(1, tombola.Tubs.Length)
                let isCurrent = number == Math.Min(card.Tub, tombola.Tubs.Length)
                let shown = isCurrent ? card : new TombolaCard { Tub = number }
                select new LimitedGachaLineup
                {
                    count = number,
                    is_current = isCurrent,
                    is_infinity = tombola.IsEndless && number == tombola.Tubs.Length,
                    pickup_items = LotsOf(tombola, shown, isTop: true),
                    normal_items = LotsOf(tombola, shown, isTop: false),
                }],
        };
    }

    /// <summary>Only the draws that are made are paid: the player may have asked to stop at the last top prize.</summary>
    public static LimitedGachaExecuteResponse Draw(LimitedGachaExecuteRequest request, Call call)
    {
        var tombola = Tombola.Named(request.limited_gacha_id, call);
        var (card, count) = (tombola.CardOf(call.Player), request.execute_count);
        // An unknown payment unit allows 0 draws, so the next test refuses whatever count comes
        // with it.
        var most = request.payment_unit_id switch { OneDraw => 1, ManyDraws => tombola.MostDraws, _ => 0 };
        if (count < 1 || count > most)
            throw Refusal.Impossible($"{count} draws are not offered.");
        // The lineup is the card's own tub number, not capped at the last tub. As the count cannot
        // exceed what is left, the loop below does not run out of lots.
        if (request.lineup_id != card.Tub || count > LeftIn(tombola, card))
            throw GachaTill.NotAsShown("The tub holds something else by now.");
        var price = GachaTill.PriceNamed(tombola.Prices, request.redeeming_item_id);
        // The check gets the price of the whole count, but the loop pays draw by draw, because it
        // may stop early.
        GachaTill.Check(price.Times(count), request.payment_item_info, request.current_item_info, call);

        List<LimitedGachaRewardInfo> rewards = [];
        var isStopped = false;
        while (rewards.Count < count && !isStopped)
        {
            call.Ledger.Pay(price);
            // Contents is read anew on each round, as the last one changed the card. The number
            // left is the weight, and the place is still the lot's index in the full tub, which is
            // the key of Drawn.
            var (place, lot, _) = call.Dice.Draw(Array.FindAll(tombola.Contents(card), entry => entry.Left > 0), entry => entry.Left);
            card.Drawn[place] = card.Drawn.GetValueOrDefault(place) + 1;
            new Drawn(call.Now, tombola.NameKey, lot.Prize).NoteIn(call.Player.TombolaHistory);
            var (gain, conversion) = StageDoor.HandOver(lot.Prize, call);
            rewards.Add(new() { gain_item = gain, conversion_item = conversion, is_pickup = lot.IsTop });
            // Only a draw that itself brings the last top prize stops the loop: if that is the
            // fourth of ten, four are paid. Where none was left from the start, the draws go on.
            isStopped = request.is_stop_empty_pickup && lot.IsTop && !HasTopPrizeLeft(tombola, card);
        }

        // The last tub of a tombola that is not endless stays empty, and the card stays on it.
        var isRefilled = LeftIn(tombola, card) == 0 && tombola.HasTubAfter(card.Tub);
        if (isRefilled)
            card.GoToNextTub();
        return new() { reward_info_list = [.. rewards], is_reseted = isRefilled, gacha_detail = Describe(tombola, call.Player) };
    }

    public static LimitedGachaResetResponse Reset(LimitedGachaResetRequest request, Call call)
    {
        var tombola = Tombola.Named(request.limited_gacha_id, call);
        var card = tombola.CardOf(call.Player);
        // HasTopPrizeLeft is also false for a tub that never had a top prize, so the test before
        // it keeps such a tub from being left at once. Leaving clears the drawn counts, and what
        // was still in the tub is forgone.
        if (tombola.ResetCondition != ResetConditionType.pickup || !tombola.Tub(card.Tub).Any(lot => lot.IsTop)
            || HasTopPrizeLeft(tombola, card) || !tombola.HasTubAfter(card.Tub))
            throw Refusal.Outdated("This tub cannot be left yet.");
        card.GoToNextTub();
        return new() { gacha_detail = Describe(tombola, call.Player) };
    }

    public static LimitedGachaHistoryResponse History(LimitedGachaHistoryRequest request, Call call) => new()
    {
        histories = [.. call.Player.TombolaHistory.Select(drawn => new LimitedGachaHistory
        {
            executed_at = drawn.At.ToISOString(), gacha_name = call.Player.Reads(drawn.NameKey), item_entity = drawn.Goods.ToRecord(),
        })],
    };

    /// <summary>
    /// Completion is judged only by the tub that the card is on.
    /// </summary>
    public static LimitedGachaBadgeInfo[] Badges(Call call) => [.. Tombola.OpenTo(call).Select(tombola => new LimitedGachaBadgeInfo
    {
        limited_gacha_id = tombola.Id,
        start_at = Season.CurrentStart.ToISOString(),
        end_at = GachaTerm.OnTheWire(tombola.EndAt),
        is_completed = LeftIn(tombola, tombola.CardOf(call.Player)) == 0,
        // Everybody has coins; they would keep the badge on for good.
        redeeming_items = Array.FindAll(PricesOf(tombola), price => price.item_type != (int)ItemType.money),
    })];

    /// <summary>
    /// Counts the card as it stands; only CardOf marks what the player already has, so get the card
    /// from there first.
    /// </summary>
    static int LeftIn(Tombola tombola, TombolaCard card) => tombola.Contents(card).Sum(entry => entry.Left);

    static bool HasTopPrizeLeft(Tombola tombola, TombolaCard card) =>
        tombola.Contents(card).Any(entry => entry is { Lot.IsTop: true, Left: > 0 });

    static LimitedGachaDetail Describe(Tombola tombola, Player player)
    {
        var card = tombola.CardOf(player);
        var left = LeftIn(tombola, card);
        return new()
        {
            background_resource_name = left == 0 ? $"{tombola.Id}_empty" : $"{tombola.Id}",
            limited_gacha_id = tombola.Id,
            limited_gacha_name = player.Reads(tombola.NameKey),
            body_text_id = $"tombola.notes.{tombola.Id}",
            end_at = GachaTerm.OnTheWire(tombola.EndAt),
            linked_exchange_menu_id = tombola.ExchangeMenuId,
            reset_condition_type = (int)tombola.ResetCondition,
            lineup_id = card.Tub,
            item_left_count = left,
            total_appear_count = tombola.Tub(card.Tub).Sum(lot => lot.Count),
            pickup_items = LotsOf(tombola, card, isTop: true),
            payment_units =
            [
                new() { payment_unit_id = OneDraw, max_execute_count = 1, redeeming_items = PricesOf(tombola) },
                new() { payment_unit_id = ManyDraws, max_execute_count = tombola.MostDraws, redeeming_items = PricesOf(tombola) },
            ],
        };
    }

    /// <summary>
    /// The ids count from 1 and are what Draw gets back to find the price, so they follow the order
    /// of Prices. Priority runs the other way: three prices have ids 1, 2, 3 and priorities 3, 2,
    /// 1.
    /// </summary>
    static LimitedGachaRedeemingItem[] PricesOf(Tombola tombola) =>
        [.. tombola.Prices.Select((price, index) => new LimitedGachaRedeemingItem
        {
            redeeming_item_id = index + 1,
            priority = tombola.Prices.Length - index,
            item_type = (int)price.Type,
            item_id = price.Id,
            item_quantity = (int)price.Quantity,
        })];

    /// <summary>
    /// A lot that is used up stays in the list with 0 left; one of 5 with 2 drawn shows 5 and 3.
    /// </summary>
    static LimitedGachaLotItem[] LotsOf(Tombola tombola, TombolaCard card, bool isTop) => [..
        from entry in tombola.Contents(card)
        where entry.Lot.IsTop == isTop
        select new LimitedGachaLotItem
        {
            item_type = (int)entry.Lot.Prize.Type,
            item_id = entry.Lot.Prize.Id,
            item_quantity = (int)entry.Lot.Prize.Quantity,
            appear_count = entry.Lot.Count,
            left_count = entry.Left,
        }];
}
