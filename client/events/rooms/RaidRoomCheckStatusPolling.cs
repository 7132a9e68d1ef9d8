namespace Korvane.Town.Live.GameEvent;

/// <summary>Asks after a room every few seconds, beside the task queue. Only the end of the event stops it by itself.</summary>
public sealed class RaidRoomCheckStatusPolling(Component owner, Func<IGameEventRoom> room, Action<RaidCheckStatus, IGameEventRoom> onStatus)
{
    // What the answer leads to must not meet a question that is just opening. Once that covers the room, the polling has ended.
    static readonly WaitCondition UntilAtRest = Wait.Until(static () => ViewDirector.Current.IsIdle);

    readonly RoutineSlot polling = new();
    IDisposable? pauses;
    bool isPauseRegularlyApiRequest;

    public void Start(bool immediate)
    {
        pauses ??= Broker.Default.Subscribe<ToggleRegularlyApiRequest>(message => isPauseRegularlyApiRequest = message.IsPause)
            .AddTo(owner);
        polling.Start(owner, Poll(immediate));
    }

    public void Stop() => polling.Stop();

    IEnumerator Poll(bool immediate)
    {
        for (var waits = !immediate; ; waits = true)
        {
            yield return waits ? Wait.Seconds(GameEventConstants.RaidRoomCheckStatusInterval) : null;
            yield return UntilAtRest;
            if (isPauseRegularlyApiRequest)
                continue;
            yield return room() switch
            {
                IGameEventRaidBossRoom boss => Check(
                    new GameEventRaidBossRoomCheckStatusRequest { room_id = boss.RoomId, room_key = boss.RoomKey, version = boss.Version },
                    answer => onStatus((RaidCheckStatus)answer.status, answer.room)),
                var plain => Check(
                    new GameEventRoomCheckStatusRequest { room_id = (int)plain.RoomId, last_updated_at = plain.LastUpdatedAt ?? "" },
                    answer => onStatus((RaidCheckStatus)answer.status, answer.room)),
            };
        }
    }

    // The supervisor renews a session that has run out; the next check then goes through.
    IEnumerator Check<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        var order = WebRoutine.Create(request, AppService.GetDeviceId());
        yield return order;
        yield return UntilAtRest;
        if (order.Result == WebApiResult.Success)
        {
            onResponse(order.Response!);
            yield break;
        }
        var handling = ComponentLocator.Get<AppTasksSupervisor>().AsyncApiErrorHandle(order.ErrorResponse?.ErrorCode);
        yield return Wait.Until(() => handling.IsDone || handling.IsError);
        if (handling.Result is not { } error || !GameEventErrorHandler.IsClosure(error))
            yield break;
        new GameEventErrorHandler { IsToastRoomDissolutionOnTop = true }.Handle(error);
        Stop();
    }
}
