/*
 * Holds the player's mission records by mission id and answers whether a unit kind, or any unit
 * the player has, deserves a badge. Records enter through Update, from the constructor as well.
 */
namespace Korvane.Network.Entities;

/// <summary>How far the player is with the missions that belong to each kind of unit.</summary>
public sealed class PlayerSubUnitMissionEntity : Entity<PlayerSubUnitMissionEntity>
{
    readonly Dictionary<int, SubUnitMissionListEntity> missions = [];

    public PlayerSubUnitMissionEntity(SubUnitMissionListEntity[] records) => Array.ForEach(records, Update);

    public SubUnitMissionListEntity? GetMissionOrNull(int missionId) => missions.GetValueOrDefault(missionId);

    public void Update(SubUnitMissionListEntity mission)
    {
        // The empty id and ids without master data are skipped silently; a later record with the
        // same id replaces the earlier one.
        if (mission.sub_unit_mission_id != SubUnitMissionConstants.EmptyMissionId && mission.Mission is not null)
            missions[mission.sub_unit_mission_id] = mission;
    }

    public void UpdateReceivedMission(int missionId)
    {
        // Changes the stored record itself, so whoever holds it sees the mark.
        if (GetMissionOrNull(missionId) is { } mission)
            mission.is_received = true;
        else
            Log.Error($"存在しないミッション({missionId})を受け取ったことにはできません");
    }

    /// <summary>
    /// Goes through the master rows, not the stored records, and stops at the first match.
    /// </summary>
    public bool IsBadge(int subUnitId) => MasterDataManager.Current.SubUnitMission.Any(row =>
        row.UnitId == subUnitId && ServerDateTime.IsValidStartAt(row.StartAt) && row.GetState() == SubUnitMissionState.Achieved);

    public bool IsBadge() => EntityRepository.Get<PlayerUnitEntity>().SubUnits.Any(unit => IsBadge(unit.character.unit_id));
}
