namespace Pellox.Common;

/// <summary>A close button that can ignore clicks at first, so that a player who is tapping does not close what has just come.</summary>
public sealed class CommonCloseButton : BackKeyButton
{
    public const float CloseDelaySeconds = 0.5f;

    IDisposable? timer;

    public bool IsEnableDisabledTimer { get; set; }

    public void DisposeTimer() => timer?.Dispose();

    protected override void OnEnabled()
    {
        if (!IsEnableDisabledTimer)
            return;
        button.IsInteractable = false;
        button.SetColor(true);
        timer = Timers.After(CloseDelaySeconds, () => button.IsInteractable = true, Clock.Unscaled);
    }

    protected override void OnDisabled() => DisposeTimer();
}
