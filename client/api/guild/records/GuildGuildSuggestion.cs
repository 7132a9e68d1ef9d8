namespace Korvane.Network.Apis;

public sealed partial class GuildGuildSuggestion
{
    public GuildGuildInfo guild_info = new();
    public string invite_message = "";
    public bool is_request_required;
    public bool is_requested;
    public int min_deck_total_battle_point;
}
