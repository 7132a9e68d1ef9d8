/*
 * Serves the troupe's list, invitations, more room, and the missions tied to a unit. MissionsOf
 * and ReceiveMission both judge progress through IsAchieved, which measures against HeightOf and
 * the worn props. A received mission is remembered in ReceivedUnitMissionIds, which bars a second
 * reward and keeps the mission shown as achieved.
 */
namespace Korvane.Services;

static class UnitHandlers
{
    public static UnitListResponse List(UnitListRequest request, Call call) =>
        new() { sub_units = [.. call.Player.Troupe.Select(call.Player.Describe)] };

    public static UnitOpenUnitResponse Open(UnitOpenUnitRequest request, Call call)
    {
        var player = call.Player;
        if (player.IsTroupeFull)
            throw new Refusal(ErrorCodes.NoRoom, "The troupe is full.");
        var performer = Troupes.Invite(call.Ledger, request.unit_id, call.Dice);
        return new() { updated_unit = player.Describe(performer), sub_unit_missions = [.. MissionsOf(player, performer.UnitId)] };
    }

    public static PlayerSubUnitInventoryUpgradeResponse AddRoom(PlayerSubUnitInventoryUpgradeRequest request, Call call)
    {
        var (player, count) = (call.Player, request.additional_max_unit_inventory_count);
        // PayForMore is given the room added so far, so the new count is added after paying.
        call.Ledger.PayForMore(Tables.PlayerSubUnitInventoryLimit, player.AddedTroupeRoom, count);
        player.AddedTroupeRoom += count;
        return new()
        {
            updated_max_unit_inventory_count = player.TroupeRoom, updated_add_max_unit_inventory_count = player.AddedTroupeRoom,
        };
    }

    public static SubUnitMissionReceiveResponse ReceiveMission(SubUnitMissionReceiveRequest request, Call call)
    {
        var (player, mission) = (call.Player, Tables.SubUnitMission.Row(request.sub_unit_mission_id));
        // Of several copies, the sheet shows the strongest.
        var performer = player.Troupe.Where(one => one.UnitId == mission.UnitId).MaxBy(player.PresenceOf)
            ?? throw new Refusal(ErrorCodes.PerformerGone);
        // The order matters: Add marks the mission as received, and the short circuit keeps it
        // from running while the mission is unachieved. Add returns false for a mission already
        // received, which refuses a second reward.
        if (!IsAchieved(player, mission) || !player.ReceivedUnitMissionIds.Add(mission.Id))
            throw Refusal.Outdated("There is nothing to receive for this mission.");
        call.Ledger.Give(Tables.SubUnitMissionItemReward.AllWith(row => row.RewardGroupId, mission.RewardGroupId)
            .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)));
        // The knacks go to this one copy, not to the others of the same unit.
        performer.LearntKnackIds.AddRange(
            Tables.SubUnitMissionUnitParameterReward.AllWith(row => row.RewardGroupId, mission.RewardGroupId)
                .Select(row => row.PassiveSkillId));
        return new() { updated_unit = player.Describe(performer) };
    }

    public static IEnumerable<SubUnitMissionListEntity> MissionsOf(Player player, int unitId) =>
        from mission in Tables.SubUnitMission.AllWith(row => row.UnitId, unitId)
        let isReceived = player.ReceivedUnitMissionIds.Contains(mission.Id)
        select new SubUnitMissionListEntity
        {
            sub_unit_mission_id = mission.Id, is_received = isReceived, is_achieved = isReceived || IsAchieved(player, mission),
        };

    static bool IsAchieved(Player player, SubUnitMissionData mission)
    {
        var (level, presence) = player.HeightOf(mission.UnitId);
        var conditions = Tables.SubUnitMissionCondition.AllWith(row => row.MissionId, mission.Id);
        // Each condition row must be met, so a mission without rows counts as achieved. A row
        // asking for star level 3 fails at level 2. For exclusive props the best single copy
        // decides: copies wearing 1 and 2 give 2, not 3, and no copy gives 0.
        return conditions.All(row => row.AchievedCount <= row.MissionType switch
        {
            SubUnitMissionType.star_level => level,
            SubUnitMissionType.total_battle_point => presence,
            _ => player.Troupe.Where(one => one.UnitId == mission.UnitId)
                .Max(one => (int?)player.WornBy(one).Count(prop => prop.Kind.IsUnitExclusive)) ?? 0,
        });
    }
}

public sealed partial class Player
{
    public HashSet<int> ReceivedUnitMissionIds { get; init; } = [];
}
