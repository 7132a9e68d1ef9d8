namespace Korvane.Network.Apis;

public partial class MissionAchievedEntity
{
    public MissionCategory Category => (MissionCategory)mission_category;
    public int Id => mission_id;
}

public static class MissionAchievedEntityExtentions
{
    /// <summary>Notes missions that a call achieved, so that their badges light without asking for the lists.</summary>
    public static MissionAchievedEntity[] ToInstantMissionEntity(this MissionAchievedEntity[] achievements)
    {
        if (EntityRepository.GetOrNull<PlayerInstantMissionEntity>() is { } entity)
            entity.Add(achievements);
        else
            EntityRepository.Set(new PlayerInstantMissionEntity(achievements));
        return achievements;
    }
}
