/*
 * Sends the ids of the agreement and privacy policy being signed and receives a pair of ids under
 * the same names.
 */
namespace Korvane.Network.Apis;

public sealed partial class AgreementSignRequest : ApiRequest<AgreementSignRequest, AgreementSignResponse>
{
    public int agreement_id;
    public int privacy_policy_id;

    public override string GetPath => "/api/agreement/sign";
}

public sealed partial class AgreementSignResponse : ApiResponse<AgreementSignRequest, AgreementSignResponse>
{
    public int agreement_id;
    public int privacy_policy_id;
}
