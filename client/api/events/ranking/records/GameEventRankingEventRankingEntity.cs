/*
 * One row of an event ranking, joining score and rank to the player's profile; player_rank is a
 * separate figure.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventRankingEntity
{
    public int emblem_id;
    public string player_id = "";
    public string player_name = "";
    public int player_rank;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public long score;
    public int world_id;
}
