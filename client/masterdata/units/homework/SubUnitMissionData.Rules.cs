/*
 * Works out a sub-unit mission's state on the client and gathers its conditions and rewards.
 * GetState reads the server's record first, then tests owned units through IsMetBy, which puts the
 * conditions to IsInProgress. The gathered rows are kept after the first read, while the state is
 * worked out on each call.
 */
namespace MasterData;

public sealed partial class SubUnitMissionData
{
    public SubUnitMissionConditionData[] Conditions => field ??= Tables.SubUnitMissionCondition.AllWith(row => row.MissionId, Id);

    public SubUnitMissionItemRewardData[] ItemRewards =>
        field ??= [.. Tables.SubUnitMissionItemReward.Where(row => row.RewardGroupId == RewardGroupId).OrderBy(row => row.Order)];

    public SubUnitMissionUnitParameterRewardData[] ParameterRewards =>
        field ??= [.. Tables.SubUnitMissionUnitParameterReward.Where(row => row.RewardGroupId == RewardGroupId).OrderBy(row => row.Order)];

    public static bool IsBadge(SubUnitMissionState state) => state == SubUnitMissionState.Achieved;

    /// <summary>
    /// Reaching the count completes a condition: with AchievedCount 5, star_level 4 is in progress
    /// and 5 is not. The default arm negates the report, so a false from it keeps an unknown type
    /// in progress.
    /// </summary>
    public static bool IsInProgress(UnitPlayerSubUnit unit, SubUnitMissionConditionData condition) => condition.MissionType switch
    {
        SubUnitMissionType.total_battle_point => unit.character.total_battle_point < condition.AchievedCount,
        SubUnitMissionType.star_level => unit.character.star_level < condition.AchievedCount,
        // Only the server can tell.
        SubUnitMissionType.personal_equipment => true,
        _ => !DataFault.Report<bool>($"クライアント未実装、もしくはサーバーで判定するSubUnitMissionType({condition.MissionType})"),
    };

    /// <summary>Achieved as soon as an owned unit of this kind meets every condition, even before the server says so.</summary>
    public SubUnitMissionState GetState()
    {
        // With no entity or no record, the mission counts as not received, and the units alone
        // decide.
        var record = EntityRepository.Get<PlayerSubUnitMissionEntity>()?.GetMissionOrNull(Id);
        if (record is { is_received: true })
            return SubUnitMissionState.Received;
        var units = EntityRepository.Get<PlayerUnitEntity>()?.SubUnits ?? [];
        // The conditions must all be met by the same unit; two units can't share them.
        return record is { is_achieved: true } || units.Any(unit => unit.character.unit_id == UnitId && IsMetBy(unit))
            ? SubUnitMissionState.Achieved
            : SubUnitMissionState.InProgress;
    }

    /// <summary>
    /// Without the length check, a mission with no conditions would count as met, because Any is
    /// false on an empty array.
    /// </summary>
    bool IsMetBy(UnitPlayerSubUnit unit) => Conditions.Length > 0
        ? !Conditions.Any(condition => IsInProgress(unit, condition))
        : DataFault.Report<bool>("育成ミッション条件が存在しない");
}
