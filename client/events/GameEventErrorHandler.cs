namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// Tells the player, once, that the event has closed under them, and takes them back to the event top.
/// Give a request <c>onError: new GameEventErrorHandler().Handle</c>.
/// </summary>
public class GameEventErrorHandler
{
    const string DialogTag = "GameEventNotOpen";

    /// <summary>The player sat in a room, which is gone with the event.</summary>
    public bool IsToastRoomDissolutionOnTop { get; init; }

    /// <summary>As if the server had answered so.</summary>
    public static void Raise(ErrorNameType name)
    {
        if (name.ToErrorData() is { } error)
            new GameEventErrorHandler().Handle(error);
    }

    public static bool IsClosure(ErrorData error) =>
        error.NameType is ErrorNameType.KorvaneGameEventRaidNotActiveError or ErrorNameType.KorvaneGameEventRaidNotOpenError;

    /// <summary>Says what is wrong, and goes on once that has been read.</summary>
    public static CommonDialogProperties Notice(string title, string message, Action onClose, string icon = "lampout") => new()
    {
        Title = title, Message = message, Icon = icon, BackButton = LocalizationText.Get("dialog_button_close"), BackButtonAction = onClose,
    };

    /// <summary>An error that the supervisor leaves to the screen is at least said in a toast.</summary>
    public void Handle(ErrorData error)
    {
        if (IsClosure(error))
            SendBackToTop(error);
        else if (ReactionTo(error.NameType) is { } react)
            react(error);
        else if (error.Logic == ErrorLogicType.UniqueHandle)
            ViewDirector.Current.ShowToast(error.Message);
    }

    protected virtual Action<ErrorData>? ReactionTo(ErrorNameType name) => null;

    // The dialog goes in one move with the screens below it, so that none of them wakes up and asks again.
    void SendBackToTop(ErrorData error)
    {
        if (ViewDirector.Current.Views.Any(view => view.Properties is CommonDialogProperties { ViewName: DialogTag }))
            return;
        var answer =
            new PopGameEventNotOpenErrorProperties { ErrorData = error, IsToastRoomDissolutionOnTop = IsToastRoomDissolutionOnTop };
        var notice = Notice(error.Title, error.Message, () =>
            ViewDirector.Current.PopTo(GameEventTopProperties.ViewName, includes: false, answer));
        notice.ViewName = DialogTag;
        notice.Push();
    }
}

/// <summary>Adds a reaction for each thing that can go wrong with a room.</summary>
public sealed class GameEventRoomErrorHandler : GameEventErrorHandler
{
    public Action<ErrorData>? OnErrorDissolution { get; init; }
    public Action<ErrorData>? OnErrorDismissed { get; init; }
    public Action<ErrorData>? OnErrorBattleExecuted { get; init; }
    public Action<ErrorData>? OnErrorDeckTotalBattlePointNotEnough { get; init; }
    public Action<ErrorData>? OnErrorRoomInBattle { get; init; }
    public Action<ErrorData>? OnErrorRoomNotExited { get; init; }
    public Action<ErrorData>? OnErrorReachedRoomCapacity { get; init; }
    public Action<ErrorData>? OnErrorPasswordNotMatchError { get; init; }

    protected override Action<ErrorData>? ReactionTo(ErrorNameType name) => name switch
    {
        ErrorNameType.KorvaneGameEventRoomDissolutionError => OnErrorDissolution,
        ErrorNameType.KorvaneGameEventDismissedError => OnErrorDismissed,
        ErrorNameType.KorvaneGameEventRoomBattleExecutedError => OnErrorBattleExecuted,
        ErrorNameType.KorvaneGameEventDeckTotalBattlePointNotEnoughError => OnErrorDeckTotalBattlePointNotEnough,
        ErrorNameType.KorvaneGameEventRoomInBattleError => OnErrorRoomInBattle,
        ErrorNameType.KorvaneGameEventRoomNotExitedError => OnErrorRoomNotExited,
        ErrorNameType.KorvaneGameEventEntryCountReachedRoomCapacityError => OnErrorReachedRoomCapacity,
        ErrorNameType.KorvaneGameEventPasswordNotMatchError => OnErrorPasswordNotMatchError,
        _ => null,
    };
}

public static class GameEventRaidInfoErrors
{
    /// <summary>Looks at the clock. True if the event is closed, which the player is then told.</summary>
    public static bool RaiseIfNotOpenOrNotActive(this GameEventRaidInfo gameEvent)
    {
        gameEvent.Refresh();
        if (gameEvent.GameEvent?.IsWithinBattlePeriod != true)
            GameEventErrorHandler.Raise(ErrorNameType.KorvaneGameEventRaidNotActiveError);
        else if (!gameEvent.IsOpenTime)
            GameEventErrorHandler.Raise(ErrorNameType.KorvaneGameEventRaidNotOpenError);
        else
            return false;
        return true;
    }
}
