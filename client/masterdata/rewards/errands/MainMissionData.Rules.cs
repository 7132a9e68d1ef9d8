/*
 * Completes IMission for main missions.
 */
namespace MasterData;

public sealed partial class MainMissionData : IMission
{
    /// <summary>
    /// Taken from the group, or 0 without one.
    /// </summary>
    public int SortOrder => Group?.SortOrder ?? 0;

    /// <summary>
    /// The sheet has no point column.
    /// </summary>
    int IMission.Point => 0;

    MainMissionGroupData? Group => field ??= Tables.MainMissionGroup.FirstOrDefaultWithErrorLog(MissionGroupId);
}
