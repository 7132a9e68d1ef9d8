namespace Korvane.Common.GlobalMenu;

/// <summary>A shortcut that stands only until its offer ends, and says how long that is.</summary>
public abstract class SometimesLeftButtonBase : MenuComponent
{
    const int TickSeconds = 60;

    public CommonPushButton button = null!;
    public Text remainingTime = null!;
    public CommonBadge badge = null!;

    /// <summary>For the kinds whose picture comes with their data.</summary>
    public UITextureLoader? icon;

    public DateTimeOffset EndAt { get; private set; }

    /// <summary>In the largest unit that fits, rounded down, and never less than a minute.</summary>
    public static string RemainingText(TimeSpan remaining) => remaining switch
    {
        { TotalHours: < 1 } => LocalizationText.Format("GlobalMenuHotdealButton-Minutes", Math.Max(1, (int)remaining.TotalMinutes)),
        { TotalDays: < 1 } => LocalizationText.Format("GlobalMenuHotdealButton-Hour", (int)remaining.TotalHours),
        _ => LocalizationText.Format("GlobalMenuHotdealButton-Days", (int)remaining.TotalDays),
    };

    /// <summary>Until it is set up again.</summary>
    public void Hide()
    {
        EndAt = default;
        Node.SetActive(false);
    }

    protected abstract void OnClickButton();

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(OnClickButton);
        Timers.Every(TickSeconds, UpdateRemainingText, Clock.Unscaled).AddTo(this);
    }

    protected void Setup(bool isNew, DateTimeOffset endAt)
    {
        EndAt = endAt;
        badge.SetActive(isNew);
        UpdateRemainingText();
    }

    protected void ShowIcon(PathType type, int resourceId) => icon?.Show(type, resourceId, isResumeReload: false);

    void UpdateRemainingText()
    {
        var now = ServerDateTime.Now;
        Node.SetActive(EndAt > now);
        if (EndAt > now)
            remainingTime.Value = RemainingText(EndAt - now);
    }
}
