/*
 * Asks for the earn state with a request that declares no parameters, and receives the latest
 * token power and total seconds.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnInfoRequest : ApiRequest<EarnInfoRequest, EarnInfoResponse>
{
    public override string GetPath => "/api/earn/info";
}

public sealed partial class EarnInfoResponse : ApiResponse<EarnInfoRequest, EarnInfoResponse>
{
    public EarnProduceSimpleLatestData earn_produce_simple_latest_data = new();
}
