/*
 * Shows one enhancement item with its experience, medals and cost, and publishes it on the Town's
 * broker when clicked. TownFlowerStandGrowLayer receives the message and checks the conditions
 * again before it sends anything.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.FlowerStand;

/// <summary>On the Town's broker.</summary>
public readonly record struct FlowerStandGrowMessage(FlowerStandEnhanceItemData EnhanceItem);

/// <summary>One thing that a tree can be fed with.</summary>
public sealed class FlowerStandGrowItemCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text itemNameText = null!;
    public Text expText = null!;
    public CommonItemIcon medalIcon = null!;
    public Text medalText = null!;
    public Price cost = null!;
    public CommonPushButton button = null!;

    FlowerStandEnhanceItemData item = null!;

    public void Setup(FlowerStandEnhanceItemData enhanceItem, bool isLock, bool canEnhance)
    {
        item = enhanceItem;
        var possession = item.ItemType.ToPossession(item.ItemId);
        itemThumbnail.Setup(item.ItemType, item.ItemId, possession, roundQuantity: true);
        itemNameText.Value = item.ItemType.ToName(item.ItemId);
        expText.Set(item.FlowerStandExp);
        medalIcon.Setup(ItemType.medal, Guild.GuildUtility.MedalId);
        medalText.Set(item.GuildMedalQuantity);
        cost.SetupCost(item.ItemQuantity, item.ItemType, item.ItemId);
        // The colour needs all three: an unlocked tree, a feeding left, and enough of the item.
        // Holding 5 at a cost of 5 suffices.
        button.SetColor(!isLock && canEnhance && possession >= item.ItemQuantity);
    }

    /// <summary>
    /// Registered once and reads item at the click, so a reused cell sends the item of its latest
    /// Setup.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new FlowerStandGrowMessage(item)));
}
