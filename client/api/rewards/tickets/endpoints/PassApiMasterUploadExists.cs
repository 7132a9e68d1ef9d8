/*
 * Asks whether a master upload exists. The flag starts as false, so false means "no" only once a
 * reply has been read.
 */
namespace Korvane.Network.Apis;

public sealed partial class PassApiMasterUploadExistsRequest
    : ApiRequest<PassApiMasterUploadExistsRequest, PassApiMasterUploadExistsResponse>
{
    public override string GetPath => "/pass/api/master/upload_exists";
}

public sealed partial class PassApiMasterUploadExistsResponse
    : ApiResponse<PassApiMasterUploadExistsRequest, PassApiMasterUploadExistsResponse>
{
    public bool exists;
}
