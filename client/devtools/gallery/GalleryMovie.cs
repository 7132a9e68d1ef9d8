namespace Pellox.Development;

/// <summary>Fetches a movie and plays it in the widget on its object.</summary>
public sealed class GalleryMovie : Component
{
    public CommonMoviePlayer player = null!;
    [Main] public string path = "";

    protected override void OnStart() => RawAsset.DownloadIfNeeded(path, file =>
    {
        if (!IsDestroyed && file is not null)
            player.Play(file);
    });
}
