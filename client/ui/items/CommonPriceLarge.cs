namespace Pellox.Common;

/// <summary>An item and how much of it something costs. It holds the state "short" while the player has too little.</summary>
public sealed class CommonPriceLarge : Component
{
    public CommonItemTypeThumbnail itemTypeThumbnail = null!;
    public Text quantityText = null!;

    public void Setup(ItemType itemType, int itemId, long quantity, bool isShortageColor)
    {
        itemTypeThumbnail.Setup(itemType, itemId, 0);
        quantityText.Set(quantity);
        Node.SetState("short", isShortageColor);
    }
}
