/*
 * Carries a ranking tab and a sub unit id, both stored in Properties under fixed string keys.
 */
namespace Korvane;

public enum RankingTabType { Player, Guild, Unit }

public sealed class TownRankingProperties : Properties
{
    public RankingTabType RankingTabType { get => Get<RankingTabType>("KeyRankingTabType"); set => Set("KeyRankingTabType", value); }
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
}
