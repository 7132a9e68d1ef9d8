/*
 * Draws stills as small plates, alone or in rows, and publishes the id of a pressed plate on
 * TownBroker. The click listener is added once, when the cell is created, and reads the id that
 * UpdateCell stored last. A cell can therefore be given another still without touching its
 * listener.
 */
namespace Korvane.Town.Archive;

public sealed record ArchiveStillModel(PhotoData Still, bool IsPossession);

public readonly record struct AlbumStillOnSelectMessage(int SelectId);

/// <summary>A plate in small. It holds the state "unowned" for one that is still to be earned.</summary>
public sealed class ArchiveAlbumStillCell : InfiniteGridCell
{
    public CommonPushButton selectButton = null!;
    public CommonBadge badge = null!;
    public UITextureLoader textureLoader = null!;

    int id;

    public void UpdateCell(ArchiveStillModel model, int selectId)
    {
        id = model.Still.Id;
        // A still that is not owned shows no badge, even if the manager lists its id.
        badge.SetActive(model.IsPossession && ArchiveBadgeManager.IsStillBadgeInfoList(id));
        selectButton.SetStateOn(id == selectId, isIgnoreEvent: true);
        textureLoader.Show(PathType.StillThumbnail, model.Still.ResourceId);
        Node.SetState("unowned", !model.IsPossession);
    }

    protected override void OnCreated() =>
        selectButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new AlbumStillOnSelectMessage(id)));
}

/// <summary>A row of plates, for lists that keep each character's together.</summary>
public sealed class ArchiveSpecialStillCell : InfiniteGridCell
{
    [Below] public List<ArchiveAlbumStillCell> cells = [];

    public void UpdateCell(ArchiveStillModel[] stills, int selectId)
    {
        foreach (var (index, cell) in cells.Index())
        {
            // With four cells and three stills the fourth cell is hidden. Stills beyond the last
            // cell are not drawn, so a row must be cut to fit.
            cell.Node.SetActive(index < stills.Length);
            if (index < stills.Length)
                cell.UpdateCell(stills[index], selectId);
        }
    }
}
