/*
 * Fetches the members of the present party given by its id, each with a member id and current
 * point.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentPartyTopRequest : ApiRequest<PresentPartyTopRequest, PresentPartyTopResponse>
{
    public int present_party_id;

    public override string GetPath => "/api/present_party/top";
}

public sealed partial class PresentPartyTopResponse : ApiResponse<PresentPartyTopRequest, PresentPartyTopResponse>
{
    public PresentPartyMember[] members = [];
}
