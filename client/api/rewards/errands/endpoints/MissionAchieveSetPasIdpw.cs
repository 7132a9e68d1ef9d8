/*
 * Reports the set_pas_idpw mission, without parameters; the achieved missions that come back are
 * added to the instant missions by OnFinishResponse.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionAchieveSetPasIdpwRequest : ApiRequest<MissionAchieveSetPasIdpwRequest, MissionAchieveSetPasIdpwResponse>
{
    public override string GetPath => "/api/mission/achieve/set_pas_idpw";
}

public sealed partial class MissionAchieveSetPasIdpwResponse
    : ApiResponse<MissionAchieveSetPasIdpwRequest, MissionAchieveSetPasIdpwResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
}
