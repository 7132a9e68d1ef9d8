/*
 * Draws one line of a pack or box, and tells the scroll how tall that line will be. PackScroll
 * calls GetCellSize on the prototype for each item and OnUpdate on the cells it fills, so both
 * must agree on what counts as a buff and when a heading shows.
 */
namespace Korvane.Common.Shop;

/// <summary>A thing in a pack or a box, or a benefit of a pass; perhaps under the heading of its section.</summary>
public sealed class ShopPackItemDetailCell : InfiniteGridCell
{
    public Node sectionHeader = null!;
    public Text sectionHeaderLabel = null!;
    public Node goItemDetail = null!;
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text itemDetailText = null!;
    public Text itemPossessionText = null!;
    public Text itemQuantityText = null!;
    public Node probability = null!;
    public Text probabilityText = null!;
    public Node goBuff = null!;
    public Text buffText = null!;
    public float headerHeight;
    public float itemHeight;
    public float buffHeight;

    /// <summary>
    /// With an item height of 100 and a header height of 40, the first line of a section takes 140
    /// and the next 100.
    /// </summary>
    public Vector2 GetCellSize(IConfirmItem item) =>
        new(0, (IsBuff(item) ? buffHeight : itemHeight) + (item.SectionHeaderTitle is "" ? 0 : headerHeight));

    public void OnUpdate(IConfirmItem item, int purchases)
    {
        sectionHeader.SetActive(item.SectionHeaderTitle is not "");
        sectionHeaderLabel.Set(item.SectionHeaderTitle);
        goBuff.SetActive(IsBuff(item));
        goItemDetail.SetActive(!IsBuff(item));
        // A buff has only a name. The item fields keep their old content, hidden by the inactive
        // detail node.
        if (IsBuff(item))
        {
            buffText.Set(item.Name);
            return;
        }
        itemThumbnail.Setup(item.ItemType, item.ItemId, 0);
        itemDetailText.Set(item.HasLevel ? LocalizationText.Format("things.name_level", item.Level, item.Name) : item.Name);
        itemPossessionText.SetOrHide(item.ItemType.ToPossessionText(item.ItemId, isTooltip: false));
        itemQuantityText.Set(item.QuantityFor(purchases));
        // Contents that are certain carry 0 and show no chance.
        probability.SetActive(item.Probability > 0);
        probabilityText.Set(item.Probability);
    }

    static bool IsBuff(IConfirmItem item) => item.ItemType == ItemType.stage_up_pass;
}
