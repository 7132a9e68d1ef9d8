/*
 * Calls the verify path with no fields of its own; NorsaSession.Verify queues it and reads no
 * answer.
 */
namespace Thandry.Services.Network;

public sealed class AccessTokenVerifyRequest : ApiRequest<AccessTokenVerifyRequest, AccessTokenVerifyResponse>
{
    public override string GetPath => "/das/verify";
}

public sealed class AccessTokenVerifyResponse : ApiResponse<AccessTokenVerifyRequest, AccessTokenVerifyResponse>;
