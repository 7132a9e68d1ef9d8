/*
 * Binds the advertisement check path to its response type; neither class declares data fields of
 * its own here.
 */
namespace Korvane.Network.Apis;

public sealed partial class AdvertisementCheckRequest : ApiRequest<AdvertisementCheckRequest, AdvertisementCheckResponse>
{
    public override string GetPath => "/api/advertisement/check";
}

public sealed partial class AdvertisementCheckResponse : ApiResponse<AdvertisementCheckRequest, AdvertisementCheckResponse>;
