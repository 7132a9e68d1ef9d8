namespace MasterData;

/// <summary>An event of any kind, as the event screens see it.</summary>
public interface IGameEvent : IMasterData
{
    string Name { get; }
    RaidType RaidType { get; }
    bool IsWithinPeriod { get; }
    int DisplayOrder { get; }

    /// <summary>Absent only for a kind that has no such date; an empty cell is the unset date.</summary>
    DateTimeOffset? StartAt { get; }

    DateTimeOffset? EndAt { get; }
    bool PresentChanceApplicable => false;

    /// <summary>A battle may begin without a look at the remaining challenges.</summary>
    bool CanSkip => false;

    /// <summary>May be narrower than the event's period.</summary>
    bool IsWithinBattlePeriod { get; }

    /// <param name="isProhibitedPeriod">The caller's word that play is barred at the moment.</param>
    GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode);
}
