namespace Korvane.Services;

/// <summary>Hours of shows at once.</summary>
static class MarathonHandlers
{
    const int TicketsADay = 10;

    public static ProduceStageBulkBattleResponse Play(ProduceStageBulkBattleRequest request, Call call)
    {
        var player = call.Player;
        var seconds = PayFor(request, call);
        var paid = call.Ledger.TakeChanges();
        var scene = new Scene(call.Ledger, Tables.ProduceStage.Row(player.Show?.StageId ?? 1));
        player.Count(Goal.Marathons);
        return new()
        {
            updated_items = paid,
            batch_battle_result = scene.PlayFor(seconds, isMarathon: true),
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
        var played = player.Today.Marathons.GetValueOrDefault(payment);
        player.Today.Marathons[payment] = played + 1;
        switch (payment)
        {
            case ProducePaymentType.ticket when played < TicketsADay:
                var ticket = Tables.ConsumableItem.Row(request.bulk_battle_ticket_id);
                if (ticket.EffectType != ConsumableItemEffectType.produce_bulk_battle_ticket)
                    throw Refusal.Impossible($"Item {ticket.Id} is no Marathon Ticket.");
                ItemHandlers.Use(ticket, 1, call);
                return ticket.EffectValue;
            case ProducePaymentType.coin when Tables.ProduceBulkBattleRequiredCoin.ElementAtOrDefault(played) is { } price:
                call.Ledger.Pay(Goods.SeaGlass(price.RequiredCoin));
                break;
            case ProducePaymentType.free when played < player.PassBuff(StageUpPassBuffType.produce_bulk_produce_free_count, call.Now):
            case ProducePaymentType.advertisement when played < CommonSettingType.produce_bulk_battle_with_advertisement_limit.ToValue():
                break;
            default:
                throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
        }
        return CommonSettingType.produce_default_bulk_battle_seconds.ToValue();
    }
}

public sealed partial class Today
{
    public Dictionary<ProducePaymentType, int> Marathons { get; init; } = [];
}
