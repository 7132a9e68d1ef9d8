namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomRoomMember
{
    public long deck_total_battle_point;
    public int emblem_id;
    public bool is_owner;
    public bool is_ready;
    public string joined_at = "";
    public GameEventPlayerDeck player_deck = new();
    public string player_id = "";
    public string player_name = "";
    public int player_rank;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int world_id;
}
