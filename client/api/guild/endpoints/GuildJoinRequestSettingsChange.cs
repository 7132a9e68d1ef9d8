/*
 * Changes the conditions for joining: whether a request is required and the least total deck
 * power. Both are sent on each call, and the answer returns both.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildJoinRequestSettingsChangeRequest
    : ApiRequest<GuildJoinRequestSettingsChangeRequest, GuildJoinRequestSettingsChangeResponse>
{
    public bool is_request_required;
    public int min_deck_total_battle_point;

    public override string GetPath => "/api/guild/join_request/settings/change";
}

public sealed partial class GuildJoinRequestSettingsChangeResponse
    : ApiResponse<GuildJoinRequestSettingsChangeRequest, GuildJoinRequestSettingsChangeResponse>
{
    public bool is_request_required;
    public int min_deck_total_battle_point;
}
