/*
 * Pairs the sign-up request, which sends a name and language, with a response giving three
 * identifiers: player_id as text, the friend and short ids as 64-bit numbers.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerSignupRequest : ApiRequest<PlayerSignupRequest, PlayerSignupResponse>
{
    public string adjust_id = "";
    public int language;
    public string name = "";

    public override string GetPath => "/api/player/signup";
}

public sealed partial class PlayerSignupResponse : ApiResponse<PlayerSignupRequest, PlayerSignupResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public long player_friend_id;
    public string player_id = "";
    public long player_short_id;
}
