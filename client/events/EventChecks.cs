namespace Korvane.Town.Live.GameEvent;

/// <summary>For screens that an event may close under.</summary>
public static class EventChecks
{
    /// <summary>Acts if the event is open; otherwise the player is told, and taken back to the top.</summary>
    public static void IfOpen(this GameEventRaidInfo? gameEvent, Action action)
    {
        if (gameEvent?.RaiseIfNotOpenOrNotActive() != true)
            action();
    }

    /// <summary>The same happens if the server finds it closed.</summary>
    public static void SendToEvent<TRequest, TResponse>(
        this Component owner, IRequest<TRequest, TResponse> request, Action<TResponse> onResponse, Action? onGivenUp = null)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        var isClosed = false;
        owner.Send(request, onResponse, OnError, () => (isClosed ? null : onGivenUp)?.Invoke());

        void OnError(ErrorData error)
        {
            isClosed = GameEventErrorHandler.IsClosure(error);
            new GameEventErrorHandler().Handle(error);
        }
    }

    /// <summary>Opens the result of a battle, if that is what has ended above. True if it has.</summary>
    public static bool OpenResultIfFought(this Properties? answer)
    {
        if (answer is PopGameEventCorpsChoiceProperties unwatched)
            unwatched.OpenResult();
        else if (answer is Battle.PopRaidBattleProperties watched)
        {
            ComponentLocator.Get<BgmSwitcher>().SetupBgm(GameEventTopProperties.ViewName);
            watched.OpenResult();
        }
        else
            return false;
        return true;
    }
}
