namespace Korvane.Services;

static class UnitHandlers
{
    public static UnitListResponse List(UnitListRequest request, Call call) =>
        new() { sub_units = [.. call.Player.Troupe.Select(call.Player.Describe)] };

    public static UnitOpenUnitResponse Open(UnitOpenUnitRequest request, Call call)
    {
        var player = call.Player;
        if (player.IsTroupeFull)
            throw Refusal.Impossible("The troupe is full.");
        var performer = Troupes.Invite(call.Ledger, request.unit_id, call.Dice);
        return new() { updated_unit = player.Describe(performer), sub_unit_missions = [.. MissionsOf(player, performer.UnitId)] };
    }

    public static PlayerSubUnitInventoryUpgradeResponse AddRoom(PlayerSubUnitInventoryUpgradeRequest request, Call call)
    {
        var (player, count) = (call.Player, request.additional_max_unit_inventory_count);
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
        if (Achiever(player, mission) is not { } performer || !player.ReceivedUnitMissionIds.Add(mission.Id))
            throw Refusal.Impossible("There is nothing to receive for this mission.");
        call.Ledger.Give(Tables.SubUnitMissionItemReward.AllWith(row => row.RewardGroupId, mission.RewardGroupId)
            .Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity)));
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
            sub_unit_mission_id = mission.Id, is_received = isReceived, is_achieved = isReceived || Achiever(player, mission) is not null,
        };

    static Performer? Achiever(Player player, SubUnitMissionData mission) =>
        player.Troupe.Find(performer => performer.UnitId == mission.UnitId
        && Tables.SubUnitMissionCondition.AllWith(row => row.MissionId, mission.Id).All(row => row.AchievedCount <= row.MissionType switch
        {
            SubUnitMissionType.star_level => performer.Lesson.StarLevel,
            SubUnitMissionType.total_battle_point => player.Describe(performer).character.total_battle_point,
            _ => player.WornBy(performer).Count(prop => prop.Kind.IsUnitExclusive),
        }));
}

public sealed partial class Player
{
    public HashSet<int> ReceivedUnitMissionIds { get; init; } = [];
}
