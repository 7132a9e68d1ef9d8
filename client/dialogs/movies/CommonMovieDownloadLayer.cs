/*
 * Opens the dialog, keeps the pressed button in clicked, and acts on it only when the dialog has
 * closed: Normal1 starts Download, anything else goes to Decline. The result travels to the view
 * below as PopMovieDownloadProperties, with a path only on success. In the tutorial, a success
 * replaces this view with the player instead.
 */
namespace Pellox.Common;

/// <summary>Asks whether a movie is to be fetched, and fetches it. A download that fails counts as declined.</summary>
public sealed class CommonMovieDownloadLayer : ViewLayer<CommonMovieDownloadProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text dialogMessage = null!;
    public DownloadBar downloadBar = null!;
    public float afterFinishWaitTime = 0.5f;

    ButtonType clicked;

    string MoviePath => Properties.MoviePath ?? "";

    protected override void InitializeOnce()
    {
        if (Properties.IsTutorial)
            dialogMessage.SetLocalizationKey("TutorialMovieDownloadConfirmDialog-Message");
        dialogMessage.Set(FileEntry.ReadableFormatSize(RawAsset.GetFileInfo(MoviePath).Size, rounding: 0));
        dialog.IsDisableBgButton = Properties.IsTutorial;
        dialog.OnClickButton.AddListener(type =>
        {
            clicked = type;
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() =>
        {
            if (clicked == ButtonType.Normal1)
                StartRoutine(Download());
            else
                Decline();
        });
        dialog.Open(Properties.IsTutorial ? TutorialQuestion() : null);
    }

    static Parameters TutorialQuestion() => new(LocalizationText.Get("TutorialMovieDownloadConfirmDialog-Title"),
    [
        new(ButtonType.Back, LocalizationText.Get("TutorialMovieDownloadConfirmDialog-Button-Skip")),
        new(ButtonType.Normal1, LocalizationText.Get("dialog_button_ok")),
    ]);

    IEnumerator Download()
    {
        downloadBar.Node.SetActive(true);
        downloadBar.SetDownloadState(isComplete: false);
        downloadBar.UpdateProgress(0);
        var (isOver, file) = (false, default(string));
        // A null path means failure. The callback sets both values in one go, so once isOver is
        // true the loop below ends and file can be judged; if it has run before the loop, no frame
        // is waited.
        RawAsset.DownloadIfNeeded(MoviePath, path => (isOver, file) = (true, path));
        while (!isOver)
        {
            yield return null;
            downloadBar.UpdateProgress(RawAsset.Progress());
        }
        if (file is null)
        {
            this.ShowLocalizedToast("movie.not_fetched");
            Decline();
            yield break;
        }
        downloadBar.UpdateProgress(1);
        downloadBar.SetDownloadState(isComplete: true);
        // The full bar stays for a moment, on the unscaled clock so that a changed time scale does
        // not stretch the wait.
        yield return Wait.Seconds(afterFinishWaitTime, Clock.Unscaled);
        if (Properties.IsTutorial)
            ViewDirector.Replace(MovieUtility.TutorialViewName, new CommonMoviePlayerProperties { MovieRealPath = file });
        else
            CloseView(new PopMovieDownloadProperties { ClickButtonType = ButtonType.Normal1, MovieRealPath = file });
    }

    /// <summary>
    /// The path stays unset, which is how the view below tells a refusal from a finished download.
    /// </summary>
    void Decline() => CloseView(new PopMovieDownloadProperties { ClickButtonType = ButtonType.Back });
}
