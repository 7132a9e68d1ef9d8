namespace Korvane.Common.GlobalMenu;

/// <summary>Keeps each poster's picture once it has come, so that a carousel turns without loading.</summary>
public sealed class PosterPictures : Component
{
    [Prototype] public InstantUrlImageLoader pictureLoader = null!;

    readonly Dictionary<string, InstantUrlImageLoader> loaders = [];

    public event Action? Arrived;

    /// <summary>Null while it is on its way, or if it could not be had.</summary>
    public Sprite? Of(string url)
    {
        if (url is "")
            return null;
        if (!loaders.TryGetValue(url, out var loader))
        {
            loader = loaders[url] = pictureLoader.Copy(Node);
            loader.Node.IsConcealed = true;
            loader.Get(url, () => Arrived?.Invoke());
        }
        return loader.image.Sprite;
    }

    /// <summary>Those that are missing will be asked for again.</summary>
    public void ForgetMissing()
    {
        foreach (var (url, loader) in loaders.Where(kept => kept.Value.image.Sprite is null).ToArray())
        {
            loaders.Remove(url);
            loader.Node.Destroy();
        }
    }
}
