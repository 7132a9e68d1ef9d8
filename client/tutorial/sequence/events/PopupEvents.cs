namespace Korvane.Tutorial.Sequences.Events;

// Views over the screen. The cover gives way to them by itself.
public abstract class PopupEvent : BaseEvent
{
    /// <summary>The screen below is left to come in and be seen first.</summary>
    public float delaySeconds = .5f;

    public sealed override IEnumerator OnDoing()
    {
        HoldTaps();
        yield return Engine.Wait.Seconds(delaySeconds, Clock.Unscaled);
        yield return TutorialEventList.WaitForRest("");
        yield return Show();
    }

    protected abstract IEnumerator Show();
}

public sealed class TextDialog : PopupEvent
{
    public TutorialDialogType dialogType;

    protected override IEnumerator Show() => TutorialViews.Show(dialogType);
}

public sealed class TipsDialog : PopupEvent
{
    public TutorialTipsType tipsType;

    protected override IEnumerator Show() => TutorialViews.Show(tipsType);
}

public sealed class Adv : PopupEvent
{
    public TutorialAdvType advType;

    protected override IEnumerator Show() => TutorialViews.Show(advType);
}

/// <summary>Asks once in a world whether the player wants to see such movies.</summary>
public sealed class Movie : PopupEvent
{
    public TutorialMovieType movieType = TutorialMovieType.Tutorial;

    protected override IEnumerator Show()
    {
        if (TutorialMoviePlaybackConfirmDialogLayer.Answer == MovieSkipState.None)
            yield return TutorialViews.Show("TutorialMoviePlaybackConfirmDialog");

        var (path, isPreInstall) = movieType.ToPathInfo();
        if (TutorialMoviePlaybackConfirmDialogLayer.Answer == MovieSkipState.Play && path is not "")
            yield return TutorialViews.Visit(() => MovieUtility.PlayMovie(path, isPreInstall, isTutorial: true));
    }
}
