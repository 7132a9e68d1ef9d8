namespace Pellox.Common;

public sealed class CommonPointRewardItemThumbnail : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;

    /// <summary>For a thumbnail that does not show the amount itself.</summary>
    public Text? quantityText;

    public void Setup(IReward item)
    {
        quantityText?.Set(item.ItemQuantity);
        thumbnail.Setup(item);
    }
}
