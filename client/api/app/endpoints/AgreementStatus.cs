/*
 * Fetches, without parameters, the latest agreement and privacy policy ids beside the player's
 * own, so that a caller can compare each pair.
 */
namespace Korvane.Network.Apis;

public sealed partial class AgreementStatusRequest : ApiRequest<AgreementStatusRequest, AgreementStatusResponse>
{
    public override string GetPath => "/api/agreement/status";
}

public sealed partial class AgreementStatusResponse : ApiResponse<AgreementStatusRequest, AgreementStatusResponse>
{
    public int latest_agreement_id;
    public int latest_privacy_policy_id;
    public int player_agreement_id;
    public int player_privacy_policy_id;
}
