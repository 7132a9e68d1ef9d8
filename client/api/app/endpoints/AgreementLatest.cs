/*
 * Asks, with no parameters, for the latest agreement and receives its id and its start time as
 * text.
 */
namespace Korvane.Network.Apis;

public sealed partial class AgreementLatestRequest : ApiRequest<AgreementLatestRequest, AgreementLatestResponse>
{
    public override string GetPath => "/api/agreement/latest";
}

public sealed partial class AgreementLatestResponse : ApiResponse<AgreementLatestRequest, AgreementLatestResponse>
{
    public int id;
    public string start_at = "";
}
