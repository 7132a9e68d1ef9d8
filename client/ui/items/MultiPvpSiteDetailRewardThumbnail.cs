/*
 * Switches between a known reward and a mark for an unknown one. Both methods set both nodes, so
 * they may be called in any order and any number of times.
 */
namespace Pellox.Common;

/// <summary>A reward that may be taken already, or not yet known.</summary>
public sealed class MultiPvpSiteDetailRewardThumbnail : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node unknownObject = null!;

    public void Setup(ItemType itemType, int itemId, long quantity, bool isStamp)
    {
        thumbnail.Node.SetActive(true);
        thumbnail.Setup(itemType, itemId, quantity);
        thumbnail.SetEnableOverlay(isStamp);
        unknownObject.SetActive(false);
    }

    public void SetupForUnknown()
    {
        thumbnail.Node.SetActive(false);
        unknownObject.SetActive(true);
    }
}
