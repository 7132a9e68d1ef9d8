/*
 * Calls /api/stress/player_profile/initialize without fields of its own and receives the ids of an
 * emblem, a profile icon and an icon frame.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressPlayerProfileInitializeRequest
    : ApiRequest<StressPlayerProfileInitializeRequest, StressPlayerProfileInitializeResponse>
{
    public override string GetPath => "/api/stress/player_profile/initialize";
}

public sealed partial class StressPlayerProfileInitializeResponse
    : ApiResponse<StressPlayerProfileInitializeRequest, StressPlayerProfileInitializeResponse>
{
    public int emblem_id;
    public int profile_icon_frame_id;
    public int profile_icon_id;
}
