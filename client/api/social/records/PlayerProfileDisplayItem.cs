/*
 * Holds the raw records a profile can show: stage, raid score and PvP ranking.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileDisplayItem
{
    public int cleared_max_stage_id;
    public int guild_raid_best_score;
    public int pvp_ranking;
    public int pvp_ranking_type;
}
