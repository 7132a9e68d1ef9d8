using Korvane.Common.Item;

namespace Korvane.Common.Shop;

/// <summary>Looks into a box without opening it.</summary>
public sealed class CommonPackItemDetailDialogLayer : ViewLayer<CommonPackItemDetailDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ItemSummary summary = null!;
    public PackScroll scroll = null!;

    protected override void OnLayerAppearOnce() => this.OpenUntilClosed(dialog);

    // At each return, since a screen above may have changed how many the player has.
    protected override void OnLayerAppear()
    {
        if (MasterDataManager.Current.ConsumableItem.FirstOrDefaultWithErrorLog(Properties.ItemId) is not { } box)
            return;
        summary.Setup(ItemType.consumable_item, box.Id, box.Description + BoxItemUtility.GetPackAddDescription(box));
        scroll.Setup(BoxItemUtility.CreateModels(box));
    }
}
