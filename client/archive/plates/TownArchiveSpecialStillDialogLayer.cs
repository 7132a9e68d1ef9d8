/*
 * Lists the owned special stills that pass the saved filter, in an ArchiveAlbumStillTab. Setup
 * reads filter and ownership afresh and shows either the album or one of two messages. It runs on
 * first appearance and again when the filter dialog reports a change.
 */
namespace Korvane.Town.Archive;

/// <summary>The plates that belong to the whole town, as far as the player owns them and the filter lets them pass.</summary>
public sealed class TownArchiveSpecialStillDialogLayer : ViewLayer
{
    const string FilterViewName = "TownArchiveSpecialStillFilterDialog";

    public CommonUniqueDialog dialog = null!;
    public ArchiveAlbumStillTab album = null!;
    public Node alertMessage = null!;
    public Node noMatchMessage = null!;
    public CommonPushButton filterButton = null!;

    protected override void OnLayerAppearOnce()
    {
        filterButton.OnClickUp.AddListener(() => ViewDirector.Push(FilterViewName));
        Setup();
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Coming back without a changed filter only redraws the cells, which keeps the chosen
        // still and lets badges follow what was seen at full size. A hidden album has nothing to
        // redraw.
        if (properties is ListDialogExitProperties { IsChanged: true })
            Setup();
        else if (album.Node.ActiveSelf)
            album.gridScroll.Refresh();
    }

    void Setup()
    {
        var filter = ComponentLocator.Get<SortFilterDataManager>().GetFilterData(FilterViewName);
        var owned = EntityRepository.Get<ArchiveEntity>().GetPossessionStills(PhotoType.Special, characterId: 0);
        PhotoData[] passing = [.. SpecialStillFilterManager.ExecuteFilter(filter)];
        // Intersect keeps the order of the filtered stills. If 20 pass and the player owns 8 of
        // them, the album lists 8 and its count gets 8 and 20.
        ArchiveStillModel[] shown = [.. passing.Intersect(owned).Select(still => new ArchiveStillModel(still, IsPossession: true))];
        filterButton.Node.SetActive(owned.Length > 0);
        filterButton.SetStateOn(filter.UseFilter(), isIgnoreEvent: true);
        alertMessage.SetActive(owned.Length == 0);
        noMatchMessage.SetActive(owned.Length > 0 && shown.Length == 0);
        album.Node.SetActive(shown.Length > 0);
        if (shown.Length > 0)
            album.Setup(shown, passing.Length);
    }
}
