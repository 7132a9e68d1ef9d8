namespace Korvane.Services;

/// <summary>The Regular's Card: a stamp for so much paid Sea Glass spent this month.</summary>
static class RegularsHandlers
{
    public static ChargeChargeRewardInfoResponse Info(ChargeChargeRewardInfoRequest request, Call call) => new()
    {
        consumption_point_info = SpentThisMonth(call),
        received_charge_reward_group_ids = [.. call.Player.TillOf(call.Now).ReceivedCardIds],
    };

    public static ChargeChargeRewardReceiveResponse Receive(ChargeChargeRewardReceiveRequest request, Call call)
    {
        int[] ids = [.. DueIds(call).Intersect(request.charge_reward_group_ids)];
        call.Player.TillOf(call.Now).ReceivedCardIds.UnionWith(ids);
        call.Ledger.Give(Tables.ChargeReward.Where(row => ids.Contains(row.GroupId))
            .Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity)));
        return new() { charge_reward_group_ids = ids };
    }

    public static ConsumptionPointEntity SpentThisMonth(Call call) => Points(call.Player.TillOf(call.Now).SpentByDay.Values.Sum());

    public static ConsumptionPointEntity Points(int spent) => new() { hime_quantity = spent, hime_consumption_point = spent };

    public static IEnumerable<int> DueIds(Call call)
    {
        var points = SpentThisMonth(call).hime_consumption_point;
        return Tables.ChargeRewardGroup.Where(row => row.Point <= points).Select(row => row.Id)
            .Except(call.Player.TillOf(call.Now).ReceivedCardIds);
    }
}
