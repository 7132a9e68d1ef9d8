/*
 * Completes IMission with a sort order that comes from the mission's group.
 */
namespace MasterData;

public sealed partial class LimitedMissionData : IMission
{
    /// <summary>
    /// 0 when the group is missing.
    /// </summary>
    public int SortOrder => Group?.SortOrder ?? 0;

    LimitedMissionGroupData? Group => field ??= Tables.LimitedMissionGroup.FirstOrDefaultWithErrorLog(MissionGroupId);
}
