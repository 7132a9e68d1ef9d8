/*
 * Founds a guild from a name, an icon with its background, two policies and the conditions for
 * joining. The answer brings the guild with a role, plus changed items and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildCreateRequest : ApiRequest<GuildCreateRequest, GuildCreateResponse>
{
    public int guild_raid_policy_id;
    public int icon_background_id;
    public int icon_id;
    public int interaction_policy_id;
    public bool is_request_required;
    public int min_deck_total_battle_point;
    public string name = "";

    public override string GetPath => "/api/guild/create";
}

public sealed partial class GuildCreateResponse : ApiResponse<GuildCreateRequest, GuildCreateResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GuildGuildBasicWithRole guild = new();
    public ItemUpdatedItem[] updated_items = [];
}
