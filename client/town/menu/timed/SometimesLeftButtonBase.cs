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
    public static ReadOnlySpan<char> RemainingText(TimeSpan remaining)
    {
        var (key, count) = remaining switch
        {
            { TotalHours: < 1 } => ("GlobalMenuHotdealButton-Minutes", Math.Max(1, remaining.Minutes)),
            { TotalDays: < 1 } => ("GlobalMenuHotdealButton-Hour", remaining.Hours),
            _ => ("GlobalMenuHotdealButton-Days", remaining.Days),
        };
        return LiveFormat.Write(LocalizationText.Get(key), count);
    }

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
            remainingTime.SetLive(RemainingText(EndAt - now));
    }
}
