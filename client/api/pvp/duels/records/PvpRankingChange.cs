/*
 * Records the attacker's ranking before and after a fight, each value with its own ranking type.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpRankingChange
{
    public int after_attacker_ranking;
    public int after_attacker_ranking_type;
    public int before_attacker_ranking;
    public int before_attacker_ranking_type;
    public bool is_vs_npc;
}
