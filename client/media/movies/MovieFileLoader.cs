namespace Pellox.Movies;

/// <summary>Downloads a movie if need be and gets it ready to start.</summary>
public sealed class MovieFileLoader : Component
{
    public MovieImage movieMaterial = null!;

    Routine? loading;

    /// <param name="path">In the catalogue.</param>
    /// <param name="onComplete">Gets the player, which is ready or in error. A later download takes the place of this one.</param>
    public void Download(string path, Action<Projector>? onComplete)
    {
        loading?.Stop();
        loading = RoutineRunner.Run(Load(path, onComplete), movieMaterial);
    }

    IEnumerator Load(string path, Action<Projector>? onComplete)
    {
        string? file = null;
        yield return RawAsset.DownloadIfNeeded(path, downloaded => file = downloaded);
        var player = movieMaterial.Player;
        player.SetFiles(file is null ? [] : [file]);
        player.Prepare();
        while (player.Status == MovieStatus.Preparing)
            yield return null;
        onComplete?.Invoke(player);
    }
}
