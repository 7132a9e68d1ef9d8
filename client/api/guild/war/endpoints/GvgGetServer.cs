namespace Korvane.Network.Apis;

public sealed partial class GvgGetServerRequest : ApiRequest<GvgGetServerRequest, GvgGetServerResponse>
{
    public int battle_group_id;

    public override string GetPath => "/api/gvg/get_server";
}

public sealed partial class GvgGetServerResponse : ApiResponse<GvgGetServerRequest, GvgGetServerResponse>
{
    public bool allowed;
    public GuildMinimumGuildInfo[] guild_list_in_battle_group = [];
    public string ipv4_address = "";
    public bool is_matching_current_guild_equals;
    public string last_guild_msg = "";
    public string last_guild_msg_sender_name = "";
    public int server_level;
    public int site_group_id;
    public int tcp_port;
    public string token = "";
}
