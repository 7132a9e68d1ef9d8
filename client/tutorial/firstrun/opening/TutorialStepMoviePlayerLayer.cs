/*
 * Plays the opening as one routine: it waits for the curtain, makes sure the movie file is there,
 * plays it, tells the story and replaces the view with the first show. The movie arrives through a
 * background download, so each wait for data goes through WaitAtTheQuay, which shows a download
 * picture only while it is needed. The routine learns that the movie is over from isMovieOver,
 * which OnSkip sets.
 */
namespace Korvane.Tutorial;

public sealed class TutorialStepMoviePlayerProperties : Properties;

/// <summary>The opening: its movie, its story, and then the first show, once that has been downloaded.</summary>
public sealed class TutorialStepMoviePlayerLayer : TutorialBaseMoviePlayerLayer<TutorialStepMoviePlayerProperties>
{
    public float bgmVolumeDuration = 1;
    public SkiaSharp.SKColor darkness;

    /// <summary>
    /// Set when the movie ends, fails or is skipped after confirmation, since the base class sends
    /// all three to OnSkip.
    /// </summary>
    bool isMovieOver;
    Tweener? musicFade;
    float musicVolume = SoundSettings.MaxVolume;

    static TutorialManager Tutorial => TutorialManager.Current;

    // Not on this object, which is switched off under the story.
    protected override void OnLayerAppearOnce() => RoutineRunner.Run(Play(), this);

    protected override void OnSkip() => isMovieOver = true;

    /// <summary>
    /// No skipping while the download still runs or before the movie is on screen.
    /// </summary>
    protected override void OnUpdate() => skipButton.Node.SetActive(moviePlayer.Node.ActiveSelf && !Tutorial.IsBackgroundDownloading);

    static IEnumerator WaitAtTheQuay(Func<bool> isWaiting)
    {
        // With nothing to wait for, the download picture is not even flashed.
        if (!isWaiting())
            yield break;

        Broker.Default.Publish(new ActiveDownloadBackgroundImage(IsActive: true));
        yield return Wait.While(isWaiting);
        Broker.Default.Publish(new ActiveDownloadBackgroundImage(IsActive: false));
    }

    IEnumerator Play()
    {
        yield return Wait.Until(() => TutorialStepLayer.IsCurtainUp);

        var path = TutorialMovieType.Tutorial.ToPath();
        yield return Fetch(path);
        Broker.Default.Publish(new ActiveBackgroundColorMessage(IsActive: true, darkness));
        if (RawAsset.GetFileInfo(path) is (Exists: true, _, var file))
        {
            PlayMovie(file);
            FadeMusicTo(0);
            yield return Wait.Until(() => isMovieOver);
            moviePlayer.Node.SetActive(false);
            FadeMusicTo(SoundSettings.MaxVolume);
            // As long as the fade itself, so the story starts with the music back at full volume.
            yield return Wait.Seconds(bgmVolumeDuration);
        }

        SetBgmVolume(SoundSettings.MaxVolume);
        yield return TutorialViews.Show(TutorialAdvType.StartTutorial);
        Tutorial.SetStep(TutorialStepType.DemoProduce);
        yield return WaitAtTheQuay(() => Tutorial.IsBackgroundDownloading);
        ViewDirector.Replace("TutorialProduce");
    }

    /// <summary>
    /// Starts from musicVolume, the last level a fade has set, so a movie skipped halfway through
    /// the fade-out brings the music back from there without a jump. The old fade is killed first,
    /// or both would write the volume.
    /// </summary>
    void FadeMusicTo(float volume)
    {
        musicFade?.Kill();
        musicFade = Tweens.FromTo(this, musicVolume, volume, bgmVolumeDuration, now => SetBgmVolume(musicVolume = now));
    }

    /// <summary>The download in the background brings the movie. If that ends without it, the player may try again or go without.</summary>
    static IEnumerator Fetch(string path)
    {
        yield return WaitAtTheQuay(() => Tutorial.IsBackgroundDownloading && !RawAsset.GetFileInfo(path).Exists);

        // Starts true so that a missing file is asked about at least once. After that only the
        // retry button sets it again; any other way out ends the loop, and Play goes on without
        // the movie.
        for (var retries = true; retries && !RawAsset.GetFileInfo(path).Exists;)
        {
            retries = false;
            yield return TutorialViews.Show("CommonDialog", new CommonDialogProperties
            {
                Title = LocalizationText.Get("download.title"),
                Message = LocalizationText.Get("firstday.no_movie"),
                Icon = "film",
                BackButton = LocalizationText.Get("Skip"),
                PrimaryButton = LocalizationText.Get("dialog_button_retry"),
                PrimaryButtonAction = () => retries = true,
            });
            if (retries && RawAsset.DownloadIfNeeded(path) is var download)
                yield return WaitAtTheQuay(() => !download.IsDone);
        }
    }
}
