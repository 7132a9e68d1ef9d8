/*
 * Maps a kind of event, usually with an id, to the tables and rules that serve it. ToGameEvent
 * finds the event's own row, while Choose picks among the tower, area, elemental and shared raid
 * tables for quests, settings, rewards and level corrections. The memoria methods build on each
 * other, from mode groups to skills to their effects. Lookups use the current master data, except
 * GameEventOf, which takes the tables as an argument.
 */
namespace MasterData;

public static class RaidTypeExtensions
{
    /// <summary>
    /// Last resort when neither the event nor the default row sets a limit; 3 stands for 300%.
    /// </summary>
    const float FallbackDropBonusRateLimit = 3;

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Null when the kind is unknown or no row has the id, so callers must check.
    /// </summary>
    public static IGameEvent? ToGameEvent(this RaidType type, int raidId) => Tables.GameEventOf(type, raidId);

    /// <summary>Null for a kind whose challenges cannot be added to, and for a ranking event between its terms.</summary>
    public static IGameEventChallengeCountAddable? GetChallengeCountAddable(this RaidType type, int raidId) => type switch
    {
        RaidType.ranking_event => Tables.RaidRankingEventTerm.FindTermFromNow(raidId),
        RaidType.event_raid or RaidType.tower or RaidType.area_event or RaidType.raid_boss =>
            type.ToGameEvent(raidId) as IGameEventChallengeCountAddable,
        _ => null,
    };

    /// <summary>
    /// The range covers the values 6 to 9, so a kind added between encore_event and raid_boss is
    /// exempt too. In multi mode event_raid (2) gives true and area_event (7) false; single mode
    /// gives false for each kind.
    /// </summary>
    public static bool IsLimitedOpenTime(this RaidType raidType, RaidMode raidMode) =>
        raidMode == RaidMode.multi && raidType is not (RaidType.tower or >= RaidType.encore_event and <= RaidType.raid_boss);

    /// <summary>The whole table that serves the kind, as with the next three.</summary>
    public static IGameEventQuest[] Quests(this RaidType raidType) =>
        raidType.Choose<IGameEventQuest>(Tables.TowerStage, Tables.AreaEventQuest, Tables.ElementalEventQuest, Tables.RaidQuest);

    public static IGameEventQuestSetting[] QuestSettings(this RaidType raidType) =>
        raidType.Choose<IGameEventQuestSetting>(
            Tables.TowerStage, Tables.AreaEventQuest, Tables.ElementalEventQuest, Tables.RaidQuestSetting);

    public static IEnumerable<IGameEventReward> ClearRewardsAll(this RaidType raidType) => raidType.Choose<IGameEventReward>(
        Tables.TowerStageRewardDetail, Tables.AreaEventClearReward, Tables.ElementalEventClearReward, Tables.RaidClearReward);

    /// <summary>
    /// CalculateRecommendedBattlePoint searches this table by correction group and promotion level.
    /// </summary>
    public static ILevelCorrection[] LevelCorrections(this RaidType raidType) => raidType.Choose<ILevelCorrection>(
        Tables.TowerLevelCorrection, Tables.AreaEventLevelCorrection, Tables.ElementalEventLevelCorrection,
        Tables.RaidQuestLevelCorrection);

    /// <summary>The groups of memoria game modes that name the event.</summary>
    public static int[] ToMemoriaGameModeGroupIds(this RaidType type, int id) =>
    [
        .. Tables.MemoriaModeSetting
            .Where(mode => mode.EventSettings.Any(setting => setting.RaidType == type && setting.RaidId == id))
            .Select(mode => mode.GameModeGroupId),
    ];

    public static IEnumerable<MemoriaSkillData> MemoriaBonusSkills(this RaidType raidType, int raidId)
    {
        // Fetched before the query, so that the settings are not searched again for each skill.
        // Without a matching group the result is empty.
        var groupIds = raidType.ToMemoriaGameModeGroupIds(raidId);
        return Tables.MemoriaSkill.Where(skill => groupIds.Contains(skill.GameModeGroupId));
    }

    /// <summary>
    /// OfType also drops the skills whose effect is null.
    /// </summary>
    public static IEnumerable<MemoriaSkillEffectData> MemoriaBonusSkillEffects(this RaidType raidType, int raidId) =>
        raidType.MemoriaBonusSkills(raidId).Select(skill => skill.SkillEffect).OfType<MemoriaSkillEffectData>();

    /// <summary>
    /// The kind is not consulted: hime is the answer for each of them.
    /// </summary>
    public static ItemType ToAddingChallengeCountNeedItemType(this RaidType raidType) => ItemType.hime;

    /// <summary>The event's own limit, else that of the row for kind 0 and id 0.</summary>
    public static float ToDropBonusRateLimit(this RaidType raidType, int raidId)
    {
        // Tries the event's own row, then the default row, and reports only when both are missing.
        // No kind is numbered 0, so the default key cannot clash with a named kind's row.
        var limit = FindLimit(raidType, raidId) ?? FindLimit(0, 0)
            ?? DataFault.Report<RaidDropBonusRateLimitData>("RaidDropBonusRateLimitにデフォルト値が定義されていません。Maxで300%が使用されます");
        return limit?.RateLimit ?? FallbackDropBonusRateLimit;

        static RaidDropBonusRateLimitData? FindLimit(RaidType type, int id) =>
            Tables.RaidDropBonusRateLimit.FirstWith(row => (row.RaidType, row.RaidId), (type, id));
    }

    /// <summary>
    /// Takes the tables as an argument so that a caller can search a set other than the current
    /// one. A new kind needs a case here, or it is reported and gives null.
    /// </summary>
    internal static IGameEvent? GameEventOf(this MasterDataManager tables, RaidType type, int raidId) => type switch
    {
        RaidType.regular_raid => tables.RaidRegular.FirstOrDefaultWithErrorLog(raidId),
        RaidType.event_raid => tables.RaidEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.ranking_event => tables.RaidRankingEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.tower => tables.Tower.FirstOrDefaultWithErrorLog(raidId),
        RaidType.guild_event => tables.RaidGuildEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.encore_event => tables.RaidEncoreEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.area_event => tables.AreaEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.elemental_event => tables.ElementalEvent.FirstOrDefaultWithErrorLog(raidId),
        RaidType.raid_boss => tables.RaidBoss.FirstOrDefaultWithErrorLog(raidId),
        _ => DataFault.Report<IGameEvent>($"未実装のRaidType({type})"),
    };

    /// <summary>
    /// Kinds without a table of their own, such as regular_raid or guild_event, fall to the raid
    /// tables, and so does an unknown value, without a report. The chosen array itself is returned,
    /// not a copy, so callers must not change it.
    /// </summary>
    static T[] Choose<T>(this RaidType type, T[] tower, T[] area, T[] elemental, T[] raids) => type switch
    {
        RaidType.tower => tower,
        RaidType.area_event => area,
        RaidType.elemental_event => elemental,
        _ => raids,
    };
}
