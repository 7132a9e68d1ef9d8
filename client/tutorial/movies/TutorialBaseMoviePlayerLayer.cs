/*
 * Runs a movie with its player controls hidden and the background music muted. The end of the
 * movie, a playback error and a confirmed skip all lead to OnSkip, where the subclass decides what
 * comes next. Subclasses start it with PlayMovie.
 */
namespace Korvane.Tutorial;

/// <summary>Plays a movie without controls, and asks before it is skipped.</summary>
public abstract class TutorialBaseMoviePlayerLayer<T> : ViewLayer<T> where T : Properties, new()
{
    /// <summary>
    /// Marks the dialog this layer pushes, so that OnLayerResumeFrom can tell its answer from that
    /// of any other dialog.
    /// </summary>
    const string SkipConfirmViewName = nameof(SkipConfirmViewName);

    public CommonMoviePlayer moviePlayer = null!;
    public CommonPushButton skipButton = null!;

    protected static void SetBgmVolume(float volume) => SoundManager.Current.SetSubVolume(SoundType.Bgm, (int)volume);

    /// <summary>The movie has ended, was skipped, or cannot be played.</summary>
    protected abstract void OnSkip();

    protected override void InitializeOnce()
    {
        moviePlayer.fadeAnimations.ForEach(static controls => controls.Node.SetActive(false));
        moviePlayer.moviePlayer.onError.AddListener(OnSkip);
        skipButton.OnClickUp.AddListener(OnClickSkip);
    }

    /// <summary>
    /// Undoes the pause from OnClickSkip unless the skip was confirmed; cancelling lets the movie
    /// run on.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopCommonDialogProperties { ViewName: SkipConfirmViewName, ClickButtonType: ViewButtonType.Primary })
            OnSkip();
        else
            moviePlayer.IsPause = false;
    }

    /// <summary>
    /// The music comes back however the layer goes away. The sound manager may already be gone by
    /// then, hence GetOrNull.
    /// </summary>
    protected override void OnDestroyed() =>
        ComponentLocator.GetOrNull<SoundManager>()?.SetSubVolume(SoundType.Bgm, SoundSettings.MaxVolume);

    protected void PlayMovie(string path)
    {
        SetBgmVolume(0);
        moviePlayer.Node.SetActive(true);
        moviePlayer.Play(path, isLoop: false, OnSkip);
    }

    void OnClickSkip()
    {
        moviePlayer.IsPause = true;
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = SkipConfirmViewName,
            Icon = "film",
            Title = LocalizationText.Get("ConfirmSkip"),
            Message = LocalizationText.Get("ConfirmSkipMessage"),
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            PrimaryButton = LocalizationText.Get("Skip"),
        });
    }
}
