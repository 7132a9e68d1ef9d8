namespace Thandry.Services.Network;

/// <summary>
/// Sends one request record and evaluates the answer; yield it from a routine. It never throws and never retries:
/// <see cref="Reset"/> it and yield it again to send the same bytes with the headers of that moment.
/// </summary>
public abstract class WebRoutine(IRequest request) : IEnumerator
{
    readonly string url = request.GetUrl;
    readonly byte[] payload = request.GetPayload();
    (HttpCall Call, Job<HttpAnswer> Answer)? exchange;

    public bool IsDone { get; private set; }
    public WebApiResult Result { get; private set; }

    /// <summary>0 when no answer arrived.</summary>
    public int StatusCode { get; private set; }

    /// <summary>Set when the server answered with an error object.</summary>
    public IErrorResponse? ErrorResponse { get; protected set; }

    public object? Current => exchange?.Answer;

    /// <param name="deviceId">Part of the answer's key; none for the environment request and the session's own.</param>
    public static WebInternalOrder<TRequest, TResponse> Create<TRequest, TResponse>(IRequest<TRequest, TResponse> request, string? deviceId)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse> => new((TRequest)request, deviceId);

    public bool MoveNext()
    {
        if (IsDone)
            return false;
        var (call, answer) = exchange ??= Send();
        if (!answer.IsDone)
            return true;
        exchange = null;
        var response = new WebInternalResponse(call, answer.Result!);
        StatusCode = response.StatusCode;
        Result = ProcessResponse(response);
        IsDone = true;
        return false;
    }

    public void Reset() => IsDone = false;

    /// <summary>Makes the next send a new request to the server, which otherwise repeats its earlier answer.</summary>
    public void ResetRequestId() => request.CustomHeaders.ResetRequestId();

    protected abstract WebApiResult ProcessResponse(WebInternalResponse response);

    (HttpCall, Job<HttpAnswer>) Send()
    {
        var call = new HttpCall(request.GetMethod, url) { Body = payload };
        request.CustomHeaders.Dispatch((name, value) => call.Headers[name] = value);
        return (call, call.Send());
    }
}
