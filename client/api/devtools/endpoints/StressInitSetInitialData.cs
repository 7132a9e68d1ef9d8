/*
 * Sends a list of players, each named by player id and world id together, to
 * /api/stress/init/set_initial_data; the answer adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressInitSetInitialDataRequest : ApiRequest<StressInitSetInitialDataRequest, StressInitSetInitialDataResponse>
{
    public StressInitSetInitialDataRequestPlayerIdAndWorldIdList[] player_id_and_world_id_list = [];

    public override string GetPath => "/api/stress/init/set_initial_data";
}

public sealed partial class StressInitSetInitialDataResponse
    : ApiResponse<StressInitSetInitialDataRequest, StressInitSetInitialDataResponse>;
