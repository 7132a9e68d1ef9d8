/*
 * Turns this month's spending into points and gives the card rewards that those points reach. The
 * player's till for the current time holds both what was spent on each day and which reward groups
 * were received. DueIds compares the two, and Receive marks and gives what is due among the ids
 * asked for.
 */
using Korvane.Network.Entities;

namespace Korvane.Services;

/// <summary>The Regular's Card: a stamp for so much paid Sea Glass and Amber spent this month.</summary>
static class RegularsHandlers
{
    public const int PointsACoin = PlayerEntity.PointsPerPaidCoin;

    public static ChargeChargeRewardInfoResponse Info(ChargeChargeRewardInfoRequest request, Call call) => new()
    {
        consumption_point_info = SpentThisMonth(call),
        received_charge_reward_group_ids = [.. call.Player.TillOf(call.Now).ReceivedCardIds],
    };

    public static ChargeChargeRewardReceiveResponse Receive(ChargeChargeRewardReceiveRequest request, Call call)
    {
        // Ids that are not due drop out without a refusal. The array is filled before the marking
        // below, because DueIds is lazy and leaves out received ids.
        int[] ids = [.. DueIds(call).Intersect(request.charge_reward_group_ids)];
        call.Player.TillOf(call.Now).ReceivedCardIds.UnionWith(ids);
        call.Ledger.Give(Tables.ChargeReward.Where(row => ids.Contains(row.GroupId))
            .Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity)));
        return new() { charge_reward_group_ids = ids };
    }

    public static ConsumptionPointEntity SpentThisMonth(Call call)
    {
        var till = call.Player.TillOf(call.Now);
        // SpentByDay includes Amber, so Points subtracts it: 300 spent with 100 Amber counts as
        // 200 Sea Glass.
        return Points(till.SpentByDay.Values.Sum(), till.AmberSpentByDay.Values.Sum());
    }

    /// <param name="amber">The part of what was spent that was Amber.</param>
    public static ConsumptionPointEntity Points(int spent, int amber) => new()
    {
        hime_quantity = spent - amber, hime_consumption_point = (spent - amber) * PointsACoin,
        oshi_quantity = amber, oshi_consumption_point = amber * PointsACoin,
    };

    public static IEnumerable<int> DueIds(Call call)
    {
        // Amber is already in this sum and must not be added again.
        var points = PointsACoin * call.Player.TillOf(call.Now).SpentByDay.Values.Sum();
        return Tables.ChargeRewardGroup.Where(row => row.Point <= points).Select(row => row.Id)
            .Except(call.Player.TillOf(call.Now).ReceivedCardIds);
    }
}
