/*
 * Changes the raid and interaction policies in one call, so both ids must be filled; the answer
 * adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildPolicyChangeRequest : ApiRequest<GuildPolicyChangeRequest, GuildPolicyChangeResponse>
{
    public int guild_raid_policy_id;
    public int interaction_policy_id;

    public override string GetPath => "/api/guild/policy/change";
}

public sealed partial class GuildPolicyChangeResponse : ApiResponse<GuildPolicyChangeRequest, GuildPolicyChangeResponse>;
