/*
 * Pairs a request that reports tutorial_id as progress with an answer that carries a tutorial_id
 * of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerTutorialProgressRequest : ApiRequest<PlayerTutorialProgressRequest, PlayerTutorialProgressResponse>
{
    public int tutorial_id;

    public override string GetPath => "/api/player/tutorial/progress";
}

public sealed partial class PlayerTutorialProgressResponse : ApiResponse<PlayerTutorialProgressRequest, PlayerTutorialProgressResponse>
{
    public int tutorial_id;
}
