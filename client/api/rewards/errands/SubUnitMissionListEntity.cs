/*
 * Links a sub unit mission to its game data and passes its state to PlayerSubUnitMissionEntity,
 * one by one or for a whole array.
 */
namespace Korvane.Network.Apis;

public partial class SubUnitMissionListEntity
{
    /// <summary>
    /// Caches the row once found, so a later change of sub_unit_mission_id is not followed.
    /// </summary>
    public SubUnitMissionData? Mission =>
        field ??= MasterDataManager.Current.SubUnitMission.FirstOrDefaultWithErrorLog(sub_unit_mission_id);

    public void ToUpdateEntity() => EntityRepository.Get<PlayerSubUnitMissionEntity>()?.Update(this);
}

public static class SubUnitMissionListEntityExtensions
{
    public static void ToUpdateEntity(this SubUnitMissionListEntity[] missions)
    {
        // An empty array updates nothing.
        foreach (var mission in missions)
            mission.ToUpdateEntity();
    }
}

public static class SubUnitMissionConstants
{
    public const int EmptyMissionId = 0;
}
