namespace Pellox.Common;

// The server gives a reward only once the video network has confirmed the viewing, which may take a moment longer than the client.
public sealed partial class AdvertisementHandler
{
    public const int MaxRequestCount = 5;
    public const float RequestInterval = 2;

    readonly RoutineSlot requestRewardReceiveTask = new();

    public bool IsReceivingReward => requestRewardReceiveTask.IsRunning;

    /// <summary>Sends the request behind the connecting popup, and again while the server still waits for the confirmation.</summary>
    public void RequestRewardReceive<TRequest, TResponse>(
        IRequest<TRequest, TResponse> request, Action<TResponse> onResponse, Action<ErrorData>? onError = null)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        if (requestRewardReceiveTask.IsRunning)
            Log.Error("実行中の報酬受け取りの通信があります");
        else
            requestRewardReceiveTask.Start(this, RunRequestRewardReceive());

        IEnumerator RunRequestRewardReceive()
        {
            Broker.Default.Publish(new ConnectingPopupActiveMessage(true));
            for (var attempt = 0; attempt < MaxRequestCount; attempt++)
            {
                var (isGivenUp, isTooEarly) = (false, false);
                var task = request.ToTask(isBlockTap: false).OnResponse(
                    onResponse,
                    error =>
                    {
                        isTooEarly = error.NameType == ErrorNameType.KorvaneAdvertisementNotReceivedCallbackError;
                        onError?.Invoke(error);
                    },
                    () => isGivenUp = true);
                task.AddToTaskQueue();
                yield return Wait.Until(() => task.IsSuccess || isGivenUp);
                if (!isTooEarly)
                    break;
                yield return Wait.Seconds(RequestInterval);
            }
            Broker.Default.Publish(new ConnectingPopupActiveMessage(false));
        }
    }

    /// <summary>Makes no further attempt. One that is under way still delivers its reward.</summary>
    public void Clear() => requestRewardReceiveTask.Stop();
}
