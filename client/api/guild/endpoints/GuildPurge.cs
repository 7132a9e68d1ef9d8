/*
 * Removes a member from the guild, named by player id plus world id; the answer repeats that pair.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildPurgeRequest : ApiRequest<GuildPurgeRequest, GuildPurgeResponse>
{
    public string target_player_id = "";
    public int target_world_id;

    public override string GetPath => "/api/guild/purge";
}

public sealed partial class GuildPurgeResponse : ApiResponse<GuildPurgeRequest, GuildPurgeResponse>
{
    public string target_player_id = "";
    public int target_world_id;
}
