/*
 * Ties a slider to one present of a gift, with PresentPartyGift deciding how many may be given.
 * The slider offers all that the player holds, and the callback brings it back to the quantity
 * accepted.
 */
namespace Korvane.Town.PresentParty;

/// <summary>Chooses how many of one present to give. It holds the state "bonus" for what the guest likes best.</summary>
public sealed class PresentPartySelectSlider : InfiniteGridCell
{
    public CommonItemTypeThumbnail itemTypeThumbnail = null!;
    public CommonSlider slider = null!;
    public Text nameText = null!;
    public Text pointValueText = null!;
    public Text useCountText = null!;

    public void Setup(PresentPartyGift gift, PresentPartyGiftItem item, Action onChanged)
    {
        itemTypeThumbnail.Setup(ItemType.medal, item.MedalId, item.Possession);
        nameText.Value = ItemType.medal.ToName(item.MedalId);
        pointValueText.Set(item.PointUnit);
        useCountText.Set(item.Quantity);
        Node.SetState("bonus", item.HasBonus);
        slider.Initialize(0, item.Possession, item.Quantity, () =>
        {
            gift.Choose(item, slider.Value);
            // With 100 points missing and 30 per present, 4 are of use, so a slider dragged to 7
            // returns to 4. If that sets off the callback again, the values agree and it stops
            // there.
            if (slider.Value != item.Quantity)
                slider.SetSliderValue(item.Quantity);
            useCountText.Set(item.Quantity);
            onChanged();
        });
    }
}
