/*
 * Pages through stills at full size, with the name and description of the one in front. Initialize
 * puts the chosen still first, and the carousel then calls OnUpdateCell to draw pages and
 * OnUpdateView to update the texts. One orientation flag is shared by the pages.
 */
namespace Korvane.Town.Archive;

/// <summary>Stills, one to a page and without end. Each counts as seen once it is in front.</summary>
public sealed class ArchiveStillFullScreenScroll : CommonCarouselBase<ArchiveStillFullScreenCell>
{
    public Text titleText = null!;
    public Text descriptionText = null!;

    PhotoData[] models = [];
    bool isPortraitOrientation;

    public PhotoData Current => models[CurrentIndex];

    public void Initialize(PhotoData[] stills, int selectId)
    {
        // An unknown id gives -1, which becomes 0. With ids 5, 6, 7, 8 and 7 chosen, first is 2
        // and the pages run 7, 8, 5, 6.
        var first = Math.Max(0, Array.FindIndex(stills, still => still.Id == selectId));
        models = [.. stills[first..], .. stills[..first]];
        Set(models.Length);
    }

    public void ChangeStillOrientation()
    {
        isPortraitOrientation = !isPortraitOrientation;
        infiniteGridScroll.Refresh(isAllCell: true);
    }

    protected override void OnUpdateCell(ArchiveStillFullScreenCell cell) => cell.UpdateCell(models[cell.Index], isPortraitOrientation);

    protected override void OnUpdateView(int index)
    {
        (titleText.Value, descriptionText.Value) = (Current.Name, Current.Description);
        ArchiveBadgeManager.AddStillId(Current.Id);
    }
}

public sealed class ArchiveStillFullScreenCell : InfiniteGridCell
{
    public UITextureLoader textureLoader = null!;

    public void UpdateCell(PhotoData still, bool isPortrait)
    {
        var (path, picture) = (ResourcePaths.Format(PathType.Still, still.ResourceId), textureLoader.Node.Rect);
        // Turning redraws the cells with the same path, so the picture is not loaded again.
        if (!textureLoader.Holds(path))
            textureLoader.LoadRawAsset(path);
        picture.Rotation = isPortrait ? 90 : 0;
        // Turned, the width stands upright and must fit the height: 1600 by 900 gives 900 / 1600 =
        // 0.5625, and 1600 shrinks to 900.
        picture.Scale = new(isPortrait ? picture.Size.Y / picture.Size.X : 1);
    }
}
