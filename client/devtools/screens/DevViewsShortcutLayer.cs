/*
 * Shows a dialog of shortcuts and pushes the view that is chosen. A shortcut calls
 * ConfirmDownload, which may ask, then downloads, and at last hands the movie's path to the
 * callback; the callback calls TransitionView. An empty path stands for "no movie" all the way
 * through, and gives the view no properties. Closing the dialog closes the layer too.
 */
namespace Pellox.Development;

/// <summary>Opens the test screens, and screens of the game that are hard to get to.</summary>
public sealed class DevViewsShortcutLayer : ViewLayer
{
    public const string ViewName = "DevViewsShortcut";

    public CommonUniqueDialog dialog = null!;

    /// <summary>For an entry with a movie, asks before it fetches one that is not here.</summary>
    public void ConfirmDownload(string rawAssetPath, Action<string> onDownloaded)
    {
        if (rawAssetPath is "")
            onDownloaded("");
        else if (RawAsset.GetFileInfo(rawAssetPath) is (Exists: false, var size, _))
            this.Ask(Question(size), () => StartDownload(rawAssetPath, onDownloaded));
        else
            StartDownload(rawAssetPath, onDownloaded);
    }

    public void TransitionView(string viewName, string path) =>
        ViewDirector.Push(viewName, path is "" ? null : new MoviePlayerProperties { MoviePath = path, IsLoopMovie = true });

    protected override void InitializeOnce() => dialog.OnClosed.AddListener(() => CloseView());

    protected override void OnLayerAppearOnce() => dialog.Open();

    static CommonDialogProperties Question(long size) => new()
    {
        Title = LocalizationText.Get("dev.movie.title"),
        Message = LocalizationText.Format("dev.movie", FileEntry.ReadableFormatSize(size, 2)),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
        Icon = "film",
        ViewName = ViewName,
    };

    /// <summary>
    /// Touches stay blocked while the download runs, so no second shortcut can be pressed
    /// meanwhile. The block and the indicator are lifted before the result is looked at, so a
    /// download that fails frees the screen as well.
    /// </summary>
    void StartDownload(string rawAssetPath, Action<string> onDownloaded)
    {
        BlockTouch();
        ComponentLocator.GetOrNull<CommonOverlayObjects>()?.ShowIndicatorOnly();
        RawAsset.DownloadIfNeeded(rawAssetPath, path =>
        {
            UnblockTouch();
            ComponentLocator.GetOrNull<CommonOverlayObjects>()?.HideIndicatorOnly();
            // Without a path there is nothing to play, and a layer destroyed in the meantime must
            // not push a view.
            if (path is not null && !IsDestroyed)
                onDownloaded(path);
        });
    }
}
