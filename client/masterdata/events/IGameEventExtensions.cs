namespace MasterData;

public static class IGameEventExtensions
{
    public static string NameOneliner(this IGameEvent self) => self.Name.Replace('\n', ' ');

    /// <summary>A ranking event links through its current term; regular raids and elemental events link nowhere.</summary>
    public static IGameEventExternalLink? GetExternalLink(this IGameEvent self) =>
        self is RaidRankingEventData ranking ? ranking.FindCurrentTerm() : self as IGameEventExternalLink;

    /// <summary>The tries that come back at each reset.</summary>
    public static int FreeChallengeCount(this IGameEvent self) => self switch
    {
        RaidEventData raid => raid.MaxClearCount,
        RaidRankingEventData ranking => ranking.MaxClearCount,
        TowerData tower => tower.MaxClearCount,
        AreaEventData => 5,
        _ => 3,
    };

    public static RaidRegularData? AsRaidRegular(this IGameEvent? self) => self as RaidRegularData;

    public static RaidEventData? AsRaidEvent(this IGameEvent? self) => self as RaidEventData;

    public static RaidRankingEventData? AsRankingEvent(this IGameEvent? self) => self as RaidRankingEventData;

    public static TowerData? AsTower(this IGameEvent? self) => self as TowerData;

    public static RaidGuildEventData? AsRaidGuildEvent(this IGameEvent? self) => self as RaidGuildEventData;

    public static RaidEncoreEventData? AsRaidEncoreEvent(this IGameEvent? self) => self as RaidEncoreEventData;

    public static AreaEventData? AsAreaEvent(this IGameEvent? self) => self as AreaEventData;

    public static ElementalEventData? AsElementalEvent(this IGameEvent? self) => self as ElementalEventData;

    public static RaidBossData? AsRaidBoss(this IGameEvent? self) => self as RaidBossData;

    /// <summary>For the kinds whose end instant no longer belongs to them. An unset bound is open.</summary>
    internal static bool IsBeforeStartOrAtEnd(this IGameEvent self) =>
        ServerDateTime.Now < self.StartAt || self.EndAt != default(DateTimeOffset) && self.EndAt <= ServerDateTime.Now;
}
