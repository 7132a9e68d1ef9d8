namespace Korvane.Services;

/// <summary>A mission, and where the player stands with it.</summary>
sealed record Errand(MissionCategory Category, int ScheduleId, int GroupId, IMission Mission, Goal Goal, int Progress, Tally Deeds)
{
    public bool IsLocked { get; init; }
    public bool IsReceived { get; } = Deeds.ReceivedErrands.Contains(KeyOf(Category, Mission));
    public string Key => KeyOf(Category, Mission);

    /// <summary>Presence may fall again, when props change hands. What the client has been told of stays reached.</summary>
    public bool IsReached => IsReceived || Progress >= Mission.AchievedCount || Deeds.AnnouncedErrands.Contains(Key);

    public bool IsReceivable => !IsLocked && !IsReceived && IsReached;

    public MissionListEntity ToRecord() => new()
    {
        mission_category = (int)Category,
        mission_group_id = GroupId,
        mission_id = Mission.Id,
        achieved_count = IsReached ? Mission.AchievedCount : Progress,
        is_received = IsReceived,
    };

    internal static string KeyOf(MissionCategory category, IMission mission) => $"{category} {mission.Id}";
}

/// <summary>A campaign as it runs for one player: the beginners' from their sign-up, the comeback from their return.</summary>
sealed record Term(int Id, DateTimeOffset StartsAt, DateTimeOffset EndsAt, Tally Deeds)
{
    const int BeginnerDays = 60;
    const int ComebackDays = 14;

    public static Term? Of(int id, CampaignMissionType type, DateTimeOffset startsAt, DateTimeOffset endsAt, Player player,
        DateTimeOffset now)
    {
        Term? term = type switch
        {
            CampaignMissionType.beginner => new(id, player.StartedAt, player.StartedAt.EndOfDays(BeginnerDays), player.Ever),
            CampaignMissionType.comeback =>
                player.ReturnedAt is { } at ? new(id, at, at.EndOfDays(ComebackDays), player.SinceReturn) : null,
            _ => player.SeesEvents ? new(id, startsAt, endsAt, player.Season.Deeds) : null,
        };
        return term is not null && now.IsWithin(term.StartsAt, term.EndsAt) ? term : null;
    }
}

public sealed partial class Tally
{
    public HashSet<string> ReceivedErrands { get; init; } = [];

    /// <summary>Those whose achievement the client has been told.</summary>
    public HashSet<string> AnnouncedErrands { get; init; } = [];
}

public sealed partial class Player
{
    /// <summary>The drills that each performer has had.</summary>
    public Dictionary<int, int> DrillsByUnitId { get; init; } = [];
}
