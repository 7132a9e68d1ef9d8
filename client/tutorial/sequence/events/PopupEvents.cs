using Korvane.Common;

namespace Korvane.Tutorial.Sequences.Events;

// Views over the screen. The cover gives way to them by itself.
public sealed class TextDialog : BaseEvent
{
    public TutorialDialogType dialogType;

    public override IEnumerator OnDoing() => TutorialViews.Show(dialogType);
}

public sealed class TipsDialog : BaseEvent
{
    public TutorialTipsType tipsType;

    public override IEnumerator OnDoing() => TutorialViews.Show(tipsType);
}

public sealed class Adv : BaseEvent
{
    public TutorialAdvType advType;

    public override IEnumerator OnDoing() => TutorialViews.Show(advType);
}

/// <summary>Asks once in a world whether the player wants to see such movies.</summary>
public sealed class Movie : BaseEvent
{
    public TutorialMovieType movieType = TutorialMovieType.Tutorial;

    public override IEnumerator OnDoing()
    {
        if (TutorialMoviePlaybackConfirmDialogLayer.Answer == MovieSkipState.None)
            yield return TutorialViews.Show("TutorialMoviePlaybackConfirmDialog");

        if (TutorialMoviePlaybackConfirmDialogLayer.Answer == MovieSkipState.Play && movieType.ToPathInfo() is (not "" and var path, var isPreInstall))
            yield return TutorialViews.Visit(() => MovieUtility.PlayMovie(path, isPreInstall, isTutorial: true));
    }
}
