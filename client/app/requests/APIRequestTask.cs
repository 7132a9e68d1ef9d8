namespace Pellox.Common;

/// <summary>For callers that are no component and outlive every screen. All others use <see cref="Requests"/>.</summary>
public static class APIRequestTask
{
    public static APIRequestTask<TRequest, TResponse> ToTask<TRequest, TResponse>(
        this IRequest<TRequest, TResponse> request, bool isBlockTap = true)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() => new(request, isBlockTap);
}

/// <summary>
/// One queued request, with the loading indicator and the tap block while it is under way. When it fails it stays at the head of the
/// queue, where the supervisor of failures finds it.
/// </summary>
public sealed class APIRequestTask<TRequest, TResponse>(IRequest<TRequest, TResponse> request, bool isBlockTap, Component? owner = null)
    : ITask
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : class, IResponse<TRequest, TResponse>, new()
{
    readonly WebInternalOrder<TRequest, TResponse> order = WebRoutine.Create(request, AppService.GetDeviceId());
    readonly ApiRequestTaskProperty property = new();
    readonly List<Hold> holds = [];
    State state;
    Routine exchange = Routine.Ended;
    IDisposable? errorSubscription;
    Hold? blockInQueue;
    bool mayBeCarriedOut;

    enum State { Initial, Requesting, Ok, Failed }

    public bool IsBlockTap { get; set; } = isBlockTap;
    public TRequest Request => order.Request;
    public TResponse? Response => IsSuccess ? order.Response : null;
    public Action<TResponse>? OnSuccessResponse { get; set; }

    /// <summary>Hears only of failures whose code stands in the table of errors.</summary>
    public Action<ErrorData>? OnErrorResponse { get; set; }

    /// <summary>The request has left the queue without success, for whatever reason.</summary>
    public Action? OnGivenUp { get; set; }

    /// <summary>It has left the queue, answered or given up.</summary>
    public bool IsOver { get; private set; }

    public bool IsDone => state is State.Ok or State.Failed;
    public bool IsSuccess => state == State.Ok;
    public TaskResult TaskResult => IsSuccess ? TaskResult.Success : TaskResult.Failure;
    public ITaskProperty TaskProperty => property;

    static CommonOverlayObjects? Curtain => ComponentLocator.GetOrNull<CommonOverlayObjects>();

    bool IsOwnerGone => owner is { IsDestroyed: true };

    public APIRequestTask<TRequest, TResponse> OnResponse(
        Action<TResponse>? onResponse, Action<ErrorData>? onErrorResponse = null, Action? onGivenUp = null)
    {
        (OnSuccessResponse, OnErrorResponse, OnGivenUp) = (onResponse, onErrorResponse, onGivenUp);
        return this;
    }

    /// <summary>The hold ends when the request does, whichever way, and before the callback that tells of it.</summary>
    public APIRequestTask<TRequest, TResponse> Holding(Hold hold)
    {
        if (IsOver)
            hold.Dispose();
        else
            holds.Add(hold);
        return this;
    }

    /// <summary>Behind a slow poll, which blocks nothing, a second click would otherwise send the request again.</summary>
    internal APIRequestTask<TRequest, TResponse> BlockingTapsBehindAPoll()
    {
        if (IsBlockTap && owner is not null && TaskQueue.Current.ExecutedTask?.TaskProperty is ApiRequestTaskProperty)
            holds.Add(blockInQueue = owner.BlockTaps());
        return this;
    }

    public IEnumerator WaitUntilOver()
    {
        while (!IsOver)
            yield return null;
    }

    public IEnumerator WaitSuccess()
    {
        while (!IsSuccess)
            yield return null;
    }

    public void Execute()
    {
        if (state == State.Initial)
            Send(isRetry: false);
    }

    /// <summary>
    /// Sends the same body again. Where an answer was lost on the way, the id stays as well: under a new one the server could not tell
    /// that it has carried the request out already, and would do so twice.
    /// </summary>
    public void Retry()
    {
        if (state != State.Failed)
            return;
        order.Reset();
        if (property.IsResetRequestId && !mayBeCarriedOut)
            order.ResetRequestId();
        property.IsResetRequestId = false;
        Send(isRetry: true);
    }

    public void OnSuccess()
    {
        End();
        if (Response is { } response && !IsOwnerGone)
            OnSuccessResponse?.Invoke(response);
    }

    public void OnAbandoned()
    {
        exchange.Stop();
        errorSubscription?.Dispose();
        End();
        if (!IsOwnerGone)
            OnGivenUp?.Invoke();
    }

    void End()
    {
        IsOver = true;
        holds.ForEach(static hold => hold.Dispose());
    }

    void Send(bool isRetry)
    {
        errorSubscription?.Dispose();
        state = State.Requesting;
        exchange = RoutineRunner.Run(Exchange(isRetry));
        blockInQueue?.Dispose();
    }

    IEnumerator Exchange(bool isRetry)
    {
        Curtain?.SetTapBlock(IsBlockTap);
        Curtain?.ShowIndicatorOnly();
        try
        {
            yield return order;
            // A retry that fails at once must still be seen to have begun.
            if (isRetry)
                yield return null;
            Complete();
        }
        finally
        {
            Curtain?.SetTapBlock(false);
            Curtain?.HideIndicatorOnly();
        }
    }

    void Complete()
    {
        property.SetResultDetail(order.Result, order.Result == WebApiResult.Success ? "" : order.ErrorResponse?.ErrorCode ?? "");
        state = order.Result == WebApiResult.Success ? State.Ok : State.Failed;
        mayBeCarriedOut |= order.Result is WebApiResult.ServerError or WebApiResult.ParseError or WebApiResult.UnknownError;
        if (order.Result == WebApiResult.MustErrorHandle)
            Log.Info($"{request.GetUrl} => {order.StatusCode}, {order.Result}, {property.InquireMessage}");
        if (state == State.Failed)
            errorSubscription = Broker.Default.Subscribe<ErrorMessageApiRequestTask>(OnError);
    }

    void OnError(ErrorMessageApiRequestTask message)
    {
        errorSubscription?.Dispose();
        var isLeftToCaller = message.Error.Logic == ErrorLogicType.UniqueHandle;
        if (isLeftToCaller)
            End();
        if (!IsOwnerGone)
            Guard.Run(OnErrorResponse, message.Error, this);
        var queue = TaskQueue.Current;
        if (isLeftToCaller && queue.ExecutedTask?.TaskProperty == property)
            queue.ClearFailureTask();
    }
}
