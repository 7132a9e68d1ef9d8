namespace Pellox.Common;

/// <summary>How a screen or a widget calls the server.</summary>
public static class Requests
{
    /// <summary>Queues the request. The answer reaches the entities in any case, and the callbacks while their owner lives.</summary>
    /// <param name="onError">Hears only of failures whose code stands in the table of errors.</param>
    /// <param name="onGivenUp">The request has left the queue without success, for whatever reason.</param>
    public static APIRequestTask<TRequest, TResponse> Send<TRequest, TResponse>(
        this Component owner,
        IRequest<TRequest, TResponse> request,
        Action<TResponse>? onResponse = null,
        Action<ErrorData>? onError = null,
        Action? onGivenUp = null,
        bool isBlockTap = true)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() =>
        new APIRequestTask<TRequest, TResponse>(request, isBlockTap, owner)
            .OnResponse(onResponse, onError, onGivenUp).BlockingTapsBehindAPoll().AddToTaskQueue();

    /// <summary>For the request without which a view has nothing to show: the view closes if it is given up.</summary>
    public static APIRequestTask<TRequest, TResponse> SendFirst<TRequest, TResponse>(
        this ViewLayer layer,
        IRequest<TRequest, TResponse> request,
        Action<TResponse> onResponse,
        Action<ErrorData>? onError = null,
        Properties? answer = null)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() =>
        layer.Send(request, onResponse, onError, () => layer.CloseViewWhenOnTop(answer));
}
