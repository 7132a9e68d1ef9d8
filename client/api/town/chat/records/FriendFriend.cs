/*
 * Describes another player with times kept as text, and adds the block state to the profile data.
 */
namespace Korvane.Network.Apis;

public sealed partial class FriendFriend : OtherPlayerRecord
{
    public string block_updated_at = "";
    public int cleared_max_stage_id;
    public long deck_total_battle_point;
    public int emblem_id;
    public bool is_block;
    public string last_loggedin_at = "";
    public string name = "";
    public int rank;
}
