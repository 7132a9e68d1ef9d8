/*
 * Shows one find in the grid: Setup fills the cell in its finished look, and PopIn plays it in for
 * cells that the result has rewound.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>One find of the result.</summary>
public sealed class GameEventLiveResultRewardIcon : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node bonusMarker = null!;
    public Text bonusLabelText = null!;
    public Node goRareGlow = null!;
    public Tween popIn = null!;

    /// <param name="mark">What is special about it, if anything.</param>
    public void Setup(ItemUpdatedItem find, string? mark, bool isRare)
    {
        thumbnail.Setup(find.ItemType, find.id, find.Gain, roundQuantity: find.ItemType == ItemType.money);
        bonusMarker.SetActive(mark is not null);
        bonusLabelText.Value = mark ?? "";
        goRareGlow.SetActive(isRare);
        // A cell that is not rewound afterwards stays fully shown.
        popIn.SkipAnimation();
    }

    public void PopIn()
    {
        popIn.PlayAnimation();
        // The glow that Setup switched on for a rare find also chooses the sound.
        UISounds.Play(goRareGlow.ActiveSelf ? "star" : "tick");
    }
}
