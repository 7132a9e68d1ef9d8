/*
 * Runs the opening once and reports its end through CompletedHandler. A click, the timeline's own
 * stop and a restored start all end in OnSkip, which jumps to the last frame.
 */
namespace Pellox.Title;

/// <summary>Plays the title's opening, which a click skips. The controls answer only once it is over.</summary>
public sealed class TitleEffector : Component
{
    public Timeline titlePlayableDirector = null!;
    public ClickArea skipButton = null!;
    public Image logo = null!;

    public bool IsCompleted { get; private set; }

    /// <summary>Raised once.</summary>
    public event Action? CompletedHandler;

    public void PlayStart(bool isRestored)
    {
        if (IsCompleted)
            return;
        ComponentLocator.Get<BgmSwitcher>().SetupBgm("TitleTop");
        titlePlayableDirector.Play();
        if (isRestored)
            OnSkip();
    }

    protected override void OnCreated()
    {
        logo.Sprite = BuiltIn.Load<Sprite>($"Built-in/Art/logo_{Locale.Current.LanguageShort}");
        // Puts the first frame on screen before PlayStart is called.
        titlePlayableDirector.Evaluate();
        titlePlayableDirector.Stopped.AddListener(OnSkip);
        skipButton.OnClick.AddListener(OnSkip);
    }

    void OnSkip()
    {
        if (IsCompleted)
            return;
        // Set before the timeline is moved and the event raised, so a further call, such as the
        // timeline's stop after a click, returns at the check above.
        IsCompleted = true;
        titlePlayableDirector.Time = titlePlayableDirector.Duration;
        titlePlayableDirector.Evaluate();
        skipButton.Node.SetActive(false);
        CompletedHandler?.Invoke();
    }
}
