/*
 * Sends a user id and user secret for registration; the response type declares no fields of its
 * own here.
 */
namespace Korvane.Network.Apis;

public sealed partial class IdpwRegisterRequest : ApiRequest<IdpwRegisterRequest, IdpwRegisterResponse>
{
    public string user_id = "";
    public string user_secret = "";

    public override string GetPath => "/dasc/idpw/v1/register";
}

public sealed partial class IdpwRegisterResponse : ApiResponse<IdpwRegisterRequest, IdpwRegisterResponse>;
