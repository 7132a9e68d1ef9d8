namespace Pellox.Common;

/// <summary>Tells a tap on a button from a hold, and repeats while it is held.</summary>
public sealed class CommonHoldButton : Component
{
    public CommonPushButton button = null!;
    public float delaySeconds = 0.5f;
    public float frequencySeconds = 0.2f;

    readonly RoutineSlot hold = new();
    bool isHolding;

    public CommonPushButton Button => button;

    /// <summary>Released before the hold began.</summary>
    public LayoutEvent OnClicked { get; } = new();

    public LayoutEvent OnHoldOnce { get; } = new();
    public LayoutEvent OnHold { get; } = new();

    /// <summary>Released after a hold.</summary>
    public LayoutEvent OnReleased { get; } = new();

    public void ResetState()
    {
        hold.Stop();
        isHolding = false;
    }

    protected override void OnCreated()
    {
        button.OnClickDown.AddListener(Press);
        button.OnClickUp.AddListener(Release);
        button.OnClickCancel.AddListener(ResetState);
    }

    protected override void OnDisabled()
    {
        if (hold.IsRunning)
            button.ClearWorkingInstance();
        ResetState();
    }

    void Press()
    {
        ResetState();
        if (IsActiveAndEnabled)
            hold.Start(this, Hold());
    }

    void Release()
    {
        var wasHolding = isHolding;
        ResetState();
        if (IsActiveAndEnabled)
            (wasHolding ? OnReleased : OnClicked).Invoke();
    }

    // A list that takes the drag, or a stepper at its limit, ends the press without a word.
    IEnumerator Hold()
    {
        yield return Wait.Seconds(delaySeconds, Clock.Unscaled);
        if (!button.IsPressed || !button.Contains(Input.Primary))
            yield break;
        isHolding = true;
        OnHoldOnce.Invoke();
        while (isHolding && button.IsPressed)
        {
            OnHold.Invoke();
            yield return Wait.Seconds(frequencySeconds, Clock.Unscaled);
        }
        isHolding = false;
    }
}
