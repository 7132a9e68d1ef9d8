namespace Korvane.Tutorial;

/// <summary>
/// A screen of the first day. Each time it is shown it acts on the current step; and it moves on when the view that it has opened
/// closes, never for one that came unasked.
/// </summary>
public abstract class TutorialStepLayer : ViewLayer
{
    public float delaySeconds = .3f;

    readonly RoutineSlot pendingAction = new();

    protected static TutorialManager Tutorial => TutorialManager.Current;
    protected static TutorialStepType Step { get => Tutorial.CurrentStep; set => Tutorial.SetStep(value); }

    protected virtual bool IsReady => IsCurtainUp;

    // In the bag, because this layer may be unloaded meanwhile.
    string? OpenedViewName { get => Properties.Get<string>("KeyOpenedViewName"); set => Properties.Set("KeyOpenedViewName", value); }

    public static bool IsCurtainUp => !SceneTransition.IsCurrentLoading() && !ComponentLocator.Get<CommonOverlayObjects>().IsFalled;

    protected static void Focus(string id) => Broker.Default.Publish(new FocusTutorialGuideMessage(id));

    protected static void ReportUnknownStep() => Log.Error($"未実装のステップ:{Step}");

    protected abstract void StepAction();

    protected abstract void NextStep();

    protected override void OnLayerAppear() => RunStepAction();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName != OpenedViewName)
            return;

        OpenedViewName = null;
        NextStep();
    }

    protected void RunStepAction() => pendingAction.Start(this, ActWhenReady());

    protected void Open(string viewName, Properties? properties = null)
    {
        OpenedViewName = viewName;
        ViewDirector.Push(viewName, properties);
    }

    protected void Tell(TutorialAdvType story) => Open(TutorialViews.Story, story.ToStory());

    /// <summary>Moves on when it has been read.</summary>
    protected void Say(TutorialMessageType message) => Broker.Default.Publish(new ShowTutorialMessageWindowMessage((int)message, () =>
    {
        NextStep();
        RunStepAction();
    }));

    IEnumerator ActWhenReady()
    {
        yield return Wait.Until(() => IsReady);
        yield return Wait.Seconds(delaySeconds, Clock.Unscaled);
        yield return Wait.Until(() => IsReady && View is { IsTopView: true } && ViewDirector.IsIdle);
        StepAction();
    }
}
