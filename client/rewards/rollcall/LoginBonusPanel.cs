namespace Korvane.Town.LoginBonus;

/// <summary>One page of Roll Call. It stands for a moment before the player can go on, unless it is only being looked at again.</summary>
public abstract class LoginBonusPanel : Component
{
    public CommonPushButton nextButton = null!;

    /// <summary>A click anywhere goes on too.</summary>
    public CommonPushButton? screenButton;

    public float minimumShowDuration = 1;

    IDisposable? waiting;

    protected bool CanClose { get; private set; }

    protected override void OnCreated()
    {
        foreach (var button in new[] { nextButton, screenButton }.OfType<CommonPushButton>())
            button.OnClickUp.Where(_ => CanClose).Subscribe(_ => OnClickNext()).AddTo(this);
    }

    protected virtual void OnClickNext() => this.PublishInTown(new NextLoginBonusMessage());

    /// <param name="sound">None shows it at once.</param>
    /// <param name="onShown">Called when the player may go on.</param>
    protected void Begin(SeType? sound, bool isClose = false, Action? onShown = null)
    {
        nextButton.LabelText = LocalizationText.Get(isClose ? "button.close" : "rollcall.next");
        waiting?.Dispose();
        CanClose = sound is null;
        if (CanClose)
            return;
        sound!.Value.Play();
        waiting = Timers.After(minimumShowDuration, () =>
        {
            CanClose = true;
            onShown?.Invoke();
        }).AddTo(this);
    }
}
