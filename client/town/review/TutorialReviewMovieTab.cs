namespace Pellox.Town;

/// <summary>A movie of the tutorial; it is open once the player has come to it.</summary>
public sealed record TutorialReviewMovie(TutorialMovieData Movie, bool IsOpen);

// These travel on the Town's broker.
public readonly record struct TutorialReviewMovieSelectMessage(int MovieId, bool IsPreInstall);
public readonly record struct PlayMovieMessage(int MovieId, IMovie[] Movies, bool IsPreInstallMovie);
public readonly record struct ClickTrashMessage(Action OnTrash);

/// <summary>The tutorial's movies and the room they take. Its owner plays them, and asks before they are deleted.</summary>
public sealed class TutorialReviewMovieTab : Component
{
    public InfiniteGridScroll gridScroll = null!;
    public Text movieCountText = null!;
    public Text downloadSizeText = null!;
    public CommonPushButton trashButton = null!;

    TutorialReviewMovie[] models = [];

    static IEnumerable<string> StoredPaths =>
        MasterDataManager.Current.TutorialMovie.Select(row => row.FilePath).Distinct().Where(path => RawAsset.GetFileInfo(path).Exists);

    IMovie[] OpenMovies => [.. models.Where(model => model.IsOpen).Select(model => model.Movie)];

    public void Initialize(TutorialReviewMovie[] entries)
    {
        models = entries;
        movieCountText.Format(OpenMovies.Length, models.Length);
        gridScroll.Setup(models.Length);
        ShowSize();
    }

    protected override void OnCreated()
    {
        gridScroll.Fill<TutorialReviewMovieCell>(cell => cell.UpdateCell(models[cell.Index]));
        trashButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickTrashMessage(DeleteFiles)));
        TownBroker.Current.Subscribe<TutorialReviewMovieSelectMessage>(chosen =>
            TownBroker.Current.Publish(new PlayMovieMessage(chosen.MovieId, OpenMovies, chosen.IsPreInstall))).AddTo(this);
    }

    void DeleteFiles()
    {
        RawAsset.ClearRawFiles([.. StoredPaths.Select(RawAsset.GetRealPath)]);
        ShowSize();
    }

    void ShowSize()
    {
        var bytes = StoredPaths.Sum(path => RawAsset.GetFileInfo(path).Size);
        downloadSizeText.Set(FileEntry.ReadableFormatSize(bytes, rounding: 0));
        trashButton.IsInteractable = bytes > 0;
    }
}
