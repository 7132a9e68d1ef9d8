/*
 * Lets WebInternalOrder give a parsed answer its request before it has the answer finish.
 */
namespace Thandry.Services.Network;

public interface IResponse;

public interface IResponse<TRequest, TResponse> : IResponse
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    void OnFinishResponse();

    void SetRequest(TRequest request);
}
