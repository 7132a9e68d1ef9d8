using Korvane.Common;
using Pellox.Town;

namespace Pellox.Common;

/// <summary>A screen that must not be interrupted holds back the dialog of the new day, or lets it go.</summary>
public sealed record SuppressCheckNextDayMessage(Component Publisher, bool IsSuppress);

/// <summary>Shows the dialog of the new day now, if one is being held back.</summary>
public readonly record struct BreakSuppressingNextDayDialogMessage;

/// <summary>
/// Watches the server's answers for the change of the <see cref="GameDay"/>, and then sends the player back through the title, since
/// only a sign-in brings the new day's state. It must exist before the sign-in.
/// </summary>
public sealed class GameDateHandler : Component
{
    public static readonly TimeSpan ChangeDayClock = GameDay.ChangeDayClock;
    public static readonly TimeSpan StartDayClock = TimeSpan.Zero;

    readonly Holders suppressors = new();
    DateTimeOffset? signedInAt;
    bool isNextDay;

    public static bool IsNowTimeZeroToFiveClock => IsZeroToFiveClock(ServerDateTime.Now);
    public DayOfWeek CurrentDayOfWeek => GameDay.Today.DayOfWeek;

    /// <summary>The dialog is due but held back.</summary>
    public bool CanOpenNextDayDialog => isNextDay && IsSuppress;

    bool IsSuppress => suppressors.Any;

    static bool IsTownAtRest => ComponentLocator.GetOrNull<TownDirector>() is not null && Presenter.OnScreen is null
        && ComponentLocator.GetOrNull<ViewDirector>() is
        { IsIdle: true, IsBlockTransition: false, HasPlayback: false, TopView.State: ViewState.Active };

    /// <summary>After midnight, but still in the game day that began the morning before.</summary>
    public static bool IsZeroToFiveClock(DateTimeOffset time) => time.TimeOfDay > StartDayClock && time.TimeOfDay < ChangeDayClock;

    public static bool IsSunday(DateTimeOffset time) => GameDay.Of(time).DayOfWeek == DayOfWeek.Sunday;

    /// <summary>Whether a stored date belongs to an earlier game day. One that cannot be read does not.</summary>
    public bool CanResetDateTime(string dateText) => DailySettings.IsStale(dateText);

    /// <summary>Whether the game day has changed since the sign-in.</summary>
    public bool IsNextDay() => signedInAt is { } then && (GameDay.Of(then) < GameDay.Today || (then - ServerDateTime.Now).TotalDays > 1);

    /// <summary>Whether the server's clock has struck that hour since then.</summary>
    public bool IsOverTargetHour(DateTimeOffset since, int targetHour)
    {
        var start = ServerDateTime.MoveToServerTimeZone(since);
        var stroke = start - start.TimeOfDay + TimeSpan.FromHours(targetHour);
        return ServerDateTime.Now >= (stroke > start ? stroke : stroke.AddDays(1));
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<ResponseApiMessage>(message => OnResponse(message.ResponseType)).AddTo(this);
        Broker.Default.Subscribe<SuppressCheckNextDayMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress))
            .AddTo(this);
        Broker.Default.Subscribe<BreakSuppressingNextDayDialogMessage>(_ => BreakSuppression()).AddTo(this);
    }

    void OnResponse(Type? type)
    {
        if (type == typeof(PlayerSigninResponse))
        {
            (signedInAt, isNextDay) = (ServerDateTime.Now, false);
            DailySettings.ResetStale();
        }
        // The chat asks every few seconds, and would interrupt a player who is doing nothing that the new day concerns.
        if (type == typeof(ChatCheckNewMessageResponse) || !IsNextDay() || !IsTownAtRest)
            return;
        isNextDay = true;
        if (IsSuppress)
            Log.Info("日付変更ダイアログの展開抑制中です。\n");
        else
            OpenNextDayDialog();
    }

    void BreakSuppression()
    {
        if (CanOpenNextDayDialog)
            OpenNextDayDialog();
    }

    void OpenNextDayDialog()
    {
        Broker.Default.Publish(new ToggleRegularlyApiRequest(IsPause: true));
        var director = ViewDirector.Current;
        director.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("GameDateHandler-DialogTitle"),
            Message = LocalizationText.Get("GameDateHandler-DialogMessage"),
            Icon = "lampout",
            AlertButton = LocalizationText.Get("dialog_button_title"),
            AlertButtonAction = BootstrapDirector.ResetApplication,
            IsLockOpened = true,
            IsDisableBgButton = true,
            // Above every tap block: a request that still waits must not keep the player in yesterday.
            SortingLayerName = nameof(SortingLayer.ErrorAndMaintenance),
        });
        (isNextDay, director.IsBlockTransition) = (false, true);
    }
}
