namespace Pellox.Common;

/// <summary>A button that shows a consumable item with its name and an amount.</summary>
public sealed class CommonItemSelectButton : Component
{
    public CommonPushButton button = null!;
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text quantityText = null!;

    public CommonPushButton Button => button;

    public void Setup(ConsumableItemData item, long quantity)
    {
        thumbnail.Setup(ItemType.consumable_item, item.Id, ItemType.consumable_item.ToPossession(item.Id));
        nameText.Value = item.Name;
        quantityText.Set(quantity);
    }
}
