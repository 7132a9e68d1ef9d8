/*
 * Opens the stills from its properties at full size, beginning with SelectId. The buttons only
 * close the view or turn the picture; paging and marking as seen happen in the scroll.
 */
namespace Korvane.Town.Archive;

public sealed class TownArchiveStillFullScreenLayer : ViewLayer<TownArchiveStillFullScreenProperties>
{
    public ArchiveStillFullScreenScroll scroll = null!;
    public CommonPushButton rotateButton = null!;
    public CommonPushButton closeButton = null!;

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        rotateButton.OnClickUp.AddListener(scroll.ChangeStillOrientation);
        scroll.Initialize(Properties.Models, Properties.SelectId);
    }
}
