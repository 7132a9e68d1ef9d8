namespace Korvane.Town.Archive;

/// <summary>The plates that belong to the whole town, with a preview of the chosen one.</summary>
public sealed class TownArchiveSpecialStillDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node alertMessage = null!;
    public Node possessionRoot = null!;
    public UITextureLoader stillArea = null!;
    public Text titleText = null!;
    public Text descriptionText = null!;
    public Text specialCountText = null!;
    public CommonPushButton zoomButton = null!;

    PhotoData[] owned = [];
    int selectId;

    protected override void OnLayerAppearOnce()
    {
        owned = EntityRepository.Get<ArchiveEntity>().GetPossessionStills(PhotoType.Special, characterId: 0);
        alertMessage.SetActive(owned.Length == 0);
        possessionRoot.SetActive(owned.Length > 0);
        specialCountText.Format(owned.Length, SpecialStillFilterManager.All.Count());
        gridScroll.Fill<ArchiveAlbumStillCell>(cell => cell.UpdateCell(owned[cell.Index], owned[cell.Index].Id == selectId));
        zoomButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownArchiveStillFullScreen",
                new TownArchiveStillFullScreenProperties { SelectId = selectId, Models = owned }));
        TownBroker.Current.Subscribe<AlbumStillOnSelectMessage>(message =>
        {
            ArchiveBadgeManager.AddStillId(message.Still.Id);
            Select(message.Still);
        }).AddTo(this);
        if (owned.Length > 0)
            Select(owned[0]);
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerResume() => gridScroll.Refresh();

    void Select(PhotoData still)
    {
        (selectId, titleText.Value, descriptionText.Value) = (still.Id, still.Name, still.Description);
        stillArea.LoadRawAsset(ResourcePaths.Format(PathType.StillMiddle, still.ResourceId));
        gridScroll.Setup(owned.Length);
    }
}
