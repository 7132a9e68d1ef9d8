/*
 * Sells a marathon, which is many hours of shows settled in one request, and reports how often
 * each way of paying was used today. Play first lets PayFor check and charge the chosen payment,
 * and gets back a number of seconds. It then has a Scene turn those seconds into shows and
 * rewards. The counts in Today.Marathons decide what is still allowed, and Status reads the same
 * counts for the response.
 */
namespace Korvane.Services;

/// <summary>Hours of shows at once.</summary>
static class MarathonHandlers
{
    const int TicketsADay = 10;

    public static ProduceStageBulkBattleResponse Play(ProduceStageBulkBattleRequest request, Call call)
    {
        var player = call.Player;
        var seconds = PayFor(request, call);
        // Taken before the scene pays anything, so updated_items tells of the price and not of the
        // rewards.
        var paid = call.Ledger.TakeChanges();
        var scene = new Scene(call.Ledger, call.Dice, player.CurrentScene);
        player.Count(Goal.Marathons);
        player.Busking.Gather(call.Now, seconds);
        // The initializers run from top to bottom: ShowCounts must come after PlayMarathon, which
        // adds the new wins to the counts it shows.
        return new()
        {
            updated_items = paid,
            batch_battle_result = scene.PlayMarathon(seconds, isByTicket: request.payment_type == (int)ProducePaymentType.ticket),
            earn_produce_simple_latest_data = BuskingHandlers.Latest(call),
            bulk_battle_status = Status(player),
            character_rank_unit_conditions = ArchiveHandlers.ShowCounts(player, scene.UnitIds),
        };
    }

    public static ProduceBulkBattlePlayerStatus Status(Player player) => new()
    {
        today_executed_count_with_free = player.Today.Marathons.GetValueOrDefault(ProducePaymentType.free),
        today_executed_count_with_coin = player.Today.Marathons.GetValueOrDefault(ProducePaymentType.coin),
        today_executed_count_with_ticket = player.Today.Marathons.GetValueOrDefault(ProducePaymentType.ticket),
        today_executed_count_with_advertisement = player.Today.Marathons.GetValueOrDefault(ProducePaymentType.advertisement),
        today_limit_count_with_ticket = TicketsADay,
    };

    /// <returns>The seconds that were bought.</returns>
    static int PayFor(ProduceStageBulkBattleRequest request, Call call)
    {
        var (player, payment) = (call.Player, (ProducePaymentType)request.payment_type);
        int Played(ProducePaymentType type) => player.Today.Marathons.GetValueOrDefault(type);
        // Without the pass buff the allowance is 0, so not even the first marathon of the day is
        // free by pass.
        var isFreeByPass = Played(ProducePaymentType.free) < player.PassBuff(StageUpPassBuffType.produce_bulk_produce_free_count, call.Now);
        // The number of coin marathons played today is the index into the price list. Null means
        // that no more can be bought, because either the patron's limit or the end of the list is
        // reached.
        var price = Played(ProducePaymentType.coin) < VipBonusType.produce_bulk_battle_purchase_limit.TotalBonusValue(player.PatronLevel)
            ? Tables.ProduceBulkBattleRequiredCoin.ElementAtOrDefault(Played(ProducePaymentType.coin))?.RequiredCoin
            : null;

        // The client calls a price of nothing free, but it is a step of the price list.
        if (payment == ProducePaymentType.free && !isFreeByPass && price == 0)
            payment = ProducePaymentType.coin;
        // Read only after the payment may have turned from free to coin, so that the right count
        // goes up. With no free ones left and a first price of 0, a free request raises the coin
        // count, and the next one costs the second price.
        var played = Played(payment);
        player.Today.Marathons[payment] = played + 1;
        switch (payment)
        {
            // Here played is the count before this marathon: 9 lets the tenth ticket through, and
            // 10 falls to the default refusal.
            case ProducePaymentType.ticket when played < TicketsADay:
                return UseTicket(Tables.ConsumableItem.Row(request.bulk_battle_ticket_id), call);
            // Must stand before the priced case, or coins would be taken while a free marathon is
            // left.
            case ProducePaymentType.coin when isFreeByPass:
                throw new Refusal("Korvane.Produce.RemainingBulkBattleCountWithFreeButCoinCalledError");
            case ProducePaymentType.coin when price is not null:
                call.Ledger.Pay(Goods.SeaGlass(price.Value));
                break;
            case ProducePaymentType.free when isFreeByPass:
            case ProducePaymentType.advertisement when played < CommonSettingType.produce_bulk_battle_with_advertisement_limit.ToValue():
                break;
            default:
                throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
        }
        // Reached by coin, free and advertisement. A ticket has returned its own length above.
        return CommonSettingType.produce_default_bulk_battle_seconds.ToValue();
    }

    static int UseTicket(ConsumableItemData ticket, Call call)
    {
        if (ticket.EffectType != ConsumableItemEffectType.produce_bulk_battle_ticket)
            throw Refusal.Impossible($"Item {ticket.Id} is no Marathon Ticket.");
        // The item's kind is checked before it is used up. Its effect value is in hours, so 2 buys
        // 7200 seconds.
        ItemHandlers.Use(ticket, 1, call);
        return (int)TimeSpan.FromHours(ticket.EffectValue).TotalSeconds;
    }
}

public sealed partial class Today
{
    /// <summary>
    /// Raised by PayFor for the type that is really charged; a type without an entry counts as 0.
    /// </summary>
    public Dictionary<ProducePaymentType, int> Marathons { get; init; } = [];
}
