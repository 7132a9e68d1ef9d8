namespace Korvane.Network.Apis;

public sealed partial class GuildGuildJoinSetting
{
    public string invite_message = "";
    public bool is_request_required;
    public int min_deck_total_battle_point;
}
