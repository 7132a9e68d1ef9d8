/*
 * Presents a unit campaign mission as an IMission by borrowing what its own row lacks from the
 * shared group.
 */
namespace MasterData;

public sealed partial class UnitCampaignMissionData : IMission
{
    public UnitCampaignMissionGroupData? MissionGroup =>
        field ??= Tables.UnitCampaignMissionGroup.FirstOrDefaultWithErrorLog(MissionGroupId);

    /// <summary>
    /// Without a group, text is empty, numbers are 0 and the transition is none.
    /// </summary>
    string IMission.Title => MissionGroup?.Title ?? "";
    int IMission.AchievedCount => MissionGroup?.AchievedCount ?? 0;
    int IMission.Point => 0;
    MissionTransitionType IMission.TransitionType => MissionGroup?.TransitionType ?? MissionTransitionType.none;
    int IMission.TransitionOptionId => MissionGroup?.TransitionOptionId ?? 0;
    int IMission.SortOrder => MissionGroup?.SortOrder ?? 0;
}
