namespace Korvane.Network.Apis;

public sealed partial class GuildGuildMemberDetail : OtherPlayerRecord
{
    public int current_stage_id;
    public long deck_total_battle_point;
    public int emblem_id;
    public int id;
    public string last_loggedin_at = "";
    public string name = "";
    public int rank;
    public int role;
}
