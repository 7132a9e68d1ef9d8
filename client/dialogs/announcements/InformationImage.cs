namespace Korvane.Common.Information;

/// <summary>A picture from the web, at its own size unless that is too wide. One that cannot be had leaves no gap.</summary>
public sealed class InformationImage : Component
{
    public InstantUrlImageLoader imageLoader = null!;

    /// <summary>Takes the picture's size.</summary>
    public Node mount = null!;

    public void Set(string url, float maxWidth) => imageLoader.Get(url, () =>
    {
        if (imageLoader.image.Sprite is { Size: var size })
            (mount.Rect.Width, mount.Rect.Height) = (Math.Min(size.X, maxWidth), size.Y * Math.Min(1, maxWidth / size.X));
        else
            Node.SetActive(false);
    });
}
