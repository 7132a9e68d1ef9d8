/*
 * Asks for the player's next evolution without fields of its own; the reply gives the counts
 * before and after, and only the latter is stored on finishing.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerEvolutionRequest : ApiRequest<PlayerEvolutionRequest, PlayerEvolutionResponse>
{
    public override string GetPath => "/api/player/evolution";
}

public sealed partial class PlayerEvolutionResponse : ApiResponse<PlayerEvolutionRequest, PlayerEvolutionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int after_evolution_count;
    public int before_evolution_count;
}
