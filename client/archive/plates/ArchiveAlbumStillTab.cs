namespace Korvane.Town.Archive;

/// <summary>Some plates in a list, beside a preview of the chosen one. Those that are owned open at full size.</summary>
public sealed class ArchiveAlbumStillTab : Component
{
    public InfiniteGridScroll gridScroll = null!;
    public UITextureLoader stillArea = null!;
    public Text characterName = null!;
    public Text title = null!;
    public Text descriptionText = null!;
    public Text stillCountText = null!;
    public CommonPushButton zoomButton = null!;

    int selectId;

    public ArchiveStillModel[] Models { get; private set; } = [];

    /// <summary>Begins with the first that is owned, which stays new until the player chooses it.</summary>
    /// <param name="totalStillCount">How many there are to be had, listed or not.</param>
    public void Setup(ArchiveStillModel[] models, int totalStillCount, string? name = null)
    {
        Models = models;
        characterName.SetOrHide(name);
        stillCountText.Format(models.Count(model => model.IsPossession), totalStillCount);
        gridScroll.Setup(models.Length);
        gridScroll.ScrollToTop();
        if (models.MaxBy(model => model.IsPossession) is { } first)
            Show(first);
    }

    protected override void OnCreated()
    {
        gridScroll.Fill<ArchiveAlbumStillCell>(cell => cell.UpdateCell(Models[cell.Index], selectId));
        this.WhileShown<AlbumStillOnSelectMessage>(TownBroker.Current, message => OnSelect(message.SelectId));
        zoomButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "TownArchiveStillFullScreen",
            new TownArchiveStillFullScreenProperties
            {
                SelectId = selectId,
                Models = [.. Models.Where(model => model.IsPossession).Select(model => model.Still)],
            }));
    }

    void OnSelect(int stillId)
    {
        if (Array.Find(Models, model => model.Still.Id == stillId) is not { } chosen)
            return;
        if (chosen.IsPossession)
            ArchiveBadgeManager.AddStillId(stillId);
        Show(chosen);
    }

    void Show(ArchiveStillModel model)
    {
        (selectId, title.Value, descriptionText.Value) = (model.Still.Id, model.Still.Name, model.Still.Description);
        stillArea.LoadRawAsset(ResourcePaths.Format(PathType.StillMiddle, model.Still.ResourceId));
        zoomButton.IsInteractable = model.IsPossession;
        gridScroll.Refresh();
    }
}
