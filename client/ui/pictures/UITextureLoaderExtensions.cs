namespace Pellox.Common;

public static class UITextureLoaderExtensions
{
    /// <summary>Loads the picture unless it is there or on its way, so that refreshing a list does not make it blink.</summary>
    public static void Show(this UITextureLoader loader, string path, bool isResumeReload = true, bool isFadeAnimation = true)
    {
        if (path is "")
            loader.Clear();
        else if (loader.Holds(path))
            return;
        else if (path.EndsWith(".image", StringComparison.Ordinal))
            loader.LoadRawAsset(path, isResumeReload, isFadeAnimation);
        else
            loader.LoadAssetBundle(path, isResumeReload, isFadeAnimation);
    }

    /// <inheritdoc cref="Show(UITextureLoader, string, bool, bool)"/>
    public static void Show(
        this UITextureLoader loader, PathType type, object id, bool isResumeReload = true, bool isFadeAnimation = true) =>
        loader.Show(ResourcePaths.Format(type, id), isResumeReload, isFadeAnimation);

    /// <summary>The same for a path that may also be that of a plain file, which it tells by the extension.</summary>
    public static void ShowFile(this UITextureLoader loader, string path)
    {
        if (!Path.HasExtension(path))
            loader.Show(path);
        else if (!loader.Holds(path))
            loader.LoadRawAsset(path);
    }

    /// <summary>False after a failed load, so that the next request tries again.</summary>
    public static bool Holds(this UITextureLoader loader, string path) =>
        loader.CurrentCallPath == path && (loader.HasLoading || loader.IsFinished);
}
