namespace Thandry.Services.Network;

/// <summary>A response record: its public fields are the members of the answer.</summary>
public abstract class ApiResponse<TRequest, TResponse> : IResponse<TRequest, TResponse>
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public TRequest Request { get; private set; } = default!;

    /// <summary>Writes the answer into the client's state. Runs once, on the main thread, before the sender sees the record.</summary>
    public virtual void OnFinishResponse() { }

    public void SetRequest(TRequest request) => Request = request;
}
