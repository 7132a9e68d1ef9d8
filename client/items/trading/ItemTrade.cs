/*
 * Shows both sides of an exchange for the count on a slider. Setup gives the slider a callback
 * that updates CanGive, both sides and the "short" mark for each count. The owner's onChanged
 * comes last, so it can already read the CanGive of the new count.
 */
namespace Korvane.Common.Equipment;

/// <summary>So many of one item for so many of another, times what a slider says.</summary>
public sealed class ItemTrade : Component
{
    public ItemTradeSide given = null!;
    public ItemTradeSide gained = null!;
    public AmountSlider amount = null!;

    public int Count => amount.Value;

    /// <summary>The player has what the chosen count takes.</summary>
    public bool CanGive { get; private set; }

    /// <summary>Starts at one.</summary>
    public void Setup(ItemThumbnailData give, ItemThumbnailData gain, long most, Action<int>? onChanged = null) =>
        amount.Setup(most, 1, count =>
        {
            // At 3 a time and a count of 4 the trade takes 12; a player who holds 10 is short by
            // 2, so CanGive is false.
            CanGive = give.ItemType.ToShortage(give.Quantity * count, give.ItemId) == 0;
            given.Setup(give, count);
            given.Node.SetState("short", !CanGive);
            gained.Setup(gain, count);
            onChanged?.Invoke(count);
        });
}

public sealed class ItemTradeSide : Component
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text nameText = null!;
    public Text countText = null!;
    public Text possessionText = null!;

    public void Setup(ItemThumbnailData each, int count)
    {
        // The amount goes into countText, multiplied by the count; the thumbnail gets a quantity
        // of zero.
        itemThumbnail.Setup(each.ItemType, each.ItemId, 0);
        nameText.Set(each.ItemType.ToName(each.ItemId));
        countText.Set(each.Quantity * count);
        possessionText.Set(each.ItemType.ToPossession(each.ItemId).ToRoundString());
    }
}
