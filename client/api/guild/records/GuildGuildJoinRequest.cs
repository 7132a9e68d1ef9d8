namespace Korvane.Network.Apis;

public sealed partial class GuildGuildJoinRequest : OtherPlayerRecord
{
    public long deck_total_battle_point;
    public int join_request_id;
    public string name = "";
    public int rank;
}
