/*
 * Carries a raid's guild-event state: recruiting flag, rank, ranking status, points.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventExtraInfo
{
    public bool is_recruiting;
    public int rank;
    public int ranking_status;
    public int total_guild_point;
}
