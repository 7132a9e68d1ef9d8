/*
 * Changes a member's role. The target is named by player id and world id together, and the answer
 * also gives self_role, the caller's own role afterwards.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildMemberRoleChangeRequest : ApiRequest<GuildMemberRoleChangeRequest, GuildMemberRoleChangeResponse>
{
    public string target_player_id = "";
    public int target_role;
    public int target_world_id;

    public override string GetPath => "/api/guild/member/role/change";
}

public sealed partial class GuildMemberRoleChangeResponse : ApiResponse<GuildMemberRoleChangeRequest, GuildMemberRoleChangeResponse>
{
    public int self_role;
    public string target_player_id = "";
    public int target_role;
    public int target_world_id;
}
