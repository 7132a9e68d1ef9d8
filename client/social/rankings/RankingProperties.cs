/*
 * Holds the ranking screen's tabs and the values passed between it and the performer dialog. Each
 * property reads and writes one key of the underlying Properties.
 */
namespace Korvane;

/// <summary>
/// The order matters: button indexes are cast straight to these values.
/// </summary>
public enum RankingTabType { Player, Guild, Unit }
/// <summary>
/// Value plus one is cast to WorldGroupRankingType, so PlayerRank, 1, asks for type 2. Reordering
/// would request another ranking.
/// </summary>
public enum RankingPlayerTabType { TotalBattlePoint, PlayerRank, ProduceStage }
public enum RankingUnitTabType { SubUnit, AllUnit }
/// <summary>
/// Also cast after adding one, to GuildRankingType.
/// </summary>
public enum RankingGuildTabType { TotalBattlePoint, GuildRank }

/// <summary>Where the rankings open. The screen writes its tabs back as they change.</summary>
public sealed class TownRankingProperties : Properties
{
    const string PlayerKey = "KeyRankingPlayerTabType", UnitKey = "KeyRankingUnitTabType", GuildKey = "KeyRankingGuildTabType";

    /// <summary>
    /// 0 means that no performer is chosen yet, which makes the performer tab open the dialog.
    /// </summary>
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
    public RankingTabType RankingTabType { get => Get<RankingTabType>("KeyRankingTabType"); set => Set("KeyRankingTabType", value); }
    public RankingPlayerTabType RankingPlayerTabType { get => Get<RankingPlayerTabType>(PlayerKey); set => Set(PlayerKey, value); }
    public RankingUnitTabType RankingUnitTabType { get => Get<RankingUnitTabType>(UnitKey); set => Set(UnitKey, value); }
    public RankingGuildTabType RankingGuildTabType { get => Get<RankingGuildTabType>(GuildKey); set => Set(GuildKey, value); }
}

public class RankingMemberSelectProperties : Properties
{
    /// <summary>0 for none.</summary>
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
}

/// <summary>
/// Adds no members; its type alone tells the ranking screen that the dialog has answered.
/// </summary>
public sealed class PopRankingMemberSelectProperties : RankingMemberSelectProperties;
