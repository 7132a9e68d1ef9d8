namespace Korvane.Tutorial;

/// <summary>Dims all that is not pointed at, and keeps clicks from it. It never lies over a view that opened unexpectedly.</summary>
public sealed class TutorialGuideCover : Component
{
    public Node blockImage = null!;

    IView? keptView;
    bool isActive = true;

    public bool IsFocusGuide { get; set; }
    public bool IsKeepDisplay => keptView is not null;
    public bool IsShow => IsFocusGuide || Covers(keptView);

    /// <summary>Whether guidance that was meant for this view can be shown now.</summary>
    public bool Covers(IView? view) => isActive && view is not null && ViewDirector.Current.IsIdle && ViewDirector.Current.TopView == view;

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<ActiveTutorialGuideMessage>(message => isActive = message.IsActive).AddTo(this);
        Broker.Default.Subscribe<KeepDisplayTutorialGuideCoverMessage>(message =>
            keptView = message.IsKeepDisplay ? ViewDirector.Current.TopView : null).AddTo(this);
    }

    protected override void OnLateUpdate() => blockImage.SetActive(IsShow);
}
