/*
 * Builds the list of a box's contents by copying two template nodes, with the fixed items first
 * and the lottery items after them. Each item gets a line of its own, and a header goes ahead of
 * it where the item brings a section title.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Inventory;

/// <summary>What is in a box: first what is certain, then each draw with its chances.</summary>
public sealed class TreasureBoxContents : Component
{
    [Prototype] public Text titleTemplate = null!;
    [Below, Prototype] public UnlockTreasureBoxThumbnail lineTemplate = null!;

    public void Setup(int boxItemId)
    {
        var certainTitle = LocalizationText.Get("TownInventoryUnlockTreasureBoxDialogLayer-ConfirmTitle");
        foreach (var item in BoxItemUtility.GetFixedItems(boxItemId, certainTitle).Concat(BoxItemUtility.GetLotteryItems(boxItemId)))
        {
            // An item with an empty title belongs to the section above it, so a header appears
            // only where a new section starts.
            if (item.SectionHeaderTitle is not "")
                titleTemplate.Copy(titleTemplate.Node.Parent).Set(item.SectionHeaderTitle);
            lineTemplate.Copy(lineTemplate.Node.Parent).Setup(item);
        }
    }
}

public sealed class UnlockTreasureBoxThumbnail : Component
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text nameText = null!;
    public Text probabilityText = null!;

    public void Setup(BoxItem item)
    {
        itemThumbnail.Setup(item.ItemType, item.ItemId, item.Quantity);
        nameText.Format(item.Name, item.Quantity);
        // A chance of 0 is passed as null, so the text is hidden instead of showing a zero.
        probabilityText.SetOrHide(item.Probability > 0 ? item.Probability : null);
    }
}
