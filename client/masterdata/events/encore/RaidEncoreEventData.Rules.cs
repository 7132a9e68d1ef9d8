/*
 * Gives an encore event its rules: the period it runs in, its participation conditions and its
 * normal and hard quest groups. These are joined from other tables by group id or event Id and
 * cached in the row after the first successful lookup.
 */
namespace MasterData;

public sealed partial class RaidEncoreEventData : IGameEvent, IGameEventExternalLink
{
    public RaidType RaidType => RaidType.encore_event;

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    /// <summary>
    /// Battles have no window of their own and follow the whole event period.
    /// </summary>
    public bool IsWithinBattlePeriod => IsWithinPeriod;

    public RaidEncoreEventDifficultyConditionData[] Conditions =>
        field ??= Tables.RaidEncoreEventDifficultyCondition.AllWith(row => row.DifficultyConditionGroupId, DifficultyConditionGroupId);

    /// <summary>
    /// A group that isn't found stays null and is searched for again on the next read, since ??=
    /// keeps only non-null results.
    /// </summary>
    public RaidEncoreEventQuestGroupDifficultyData? NormalDifficulty => field ??= FindGroup(RaidEncoreEventDifficulty.normal);

    public RaidEncoreEventQuestGroupDifficultyData? HardDifficulty => field ??= FindGroup(RaidEncoreEventDifficulty.hard);

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;

    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        GameEventTimeZone.PlayedAlone(RaidType, isProhibitedPeriod, raidMode);

    /// <summary>Null when the difficulty asks for no breakthroughs.</summary>
    public RaidEncoreEventDifficultyConditionData? MinBreakthroughCondition(RaidEncoreEventDifficulty difficulty) =>
        Conditions.FirstOrDefault(condition => condition.Difficulty == difficulty && condition.MinBreakthroughCount > 0);

    /// <summary>
    /// Every value other than normal gets the hard group, so a third difficulty would need its own
    /// branch here.
    /// </summary>
    public RaidEncoreEventQuestGroupDifficultyData? GetDifficultyGroup(RaidEncoreEventDifficulty difficulty) =>
        difficulty == RaidEncoreEventDifficulty.normal ? NormalDifficulty : HardDifficulty;

    RaidEncoreEventQuestGroupDifficultyData? FindGroup(RaidEncoreEventDifficulty difficulty) =>
        Tables.RaidEncoreEventQuestGroupDifficulty.FirstWith(row => (row.EncoreEventId, row.Difficulty), (Id, difficulty));
}
