/*
 * Sends a guild's leader and members to /api/stress/raid/create_guild, naming each by player id
 * and world id; the answer adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressRaidCreateGuildRequest : ApiRequest<StressRaidCreateGuildRequest, StressRaidCreateGuildResponse>
{
    public string leader_player_id = "";
    public int leader_world_id;
    public StressRaidCreateGuildRequestMemberPlayers[] member_players = [];

    public override string GetPath => "/api/stress/raid/create_guild";
}

public sealed partial class StressRaidCreateGuildResponse : ApiResponse<StressRaidCreateGuildRequest, StressRaidCreateGuildResponse>;
