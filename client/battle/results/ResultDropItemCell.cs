/*
 * Shows one found item in the grid, with a mark for rare ones and a pop-in. Setup leaves the cell
 * fully visible, so a cell filled later by scrolling needs no animation; InitializeEffect then
 * hides those that are to pop in.
 */
namespace Korvane.Town.Battle;

public sealed class ResultDropItemCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail commonItemTypeThumbnail = null!;
    public Node rareDropItemEffect = null!;
    public Tween popIn = null!;

    public void Setup(Parameter parameter)
    {
        commonItemTypeThumbnail.Setup(parameter.ItemType, parameter.ItemId, parameter.Quantity, roundQuantity: true);
        rareDropItemEffect.SetActive(parameter.IsRare);
        popIn.SkipAnimation();
    }

    /// <summary>Is unseen until <see cref="PlayEffect"/>.</summary>
    public void InitializeEffect() => popIn.Rewind();

    public void PlayEffect()
    {
        popIn.PlayAnimation();
        // Reads the mark that Setup switched on or off, so Setup must come first.
        UISounds.Play(rareDropItemEffect.ActiveSelf ? "star" : "tick");
    }

    public sealed record Parameter(ItemType ItemType, int ItemId, long Quantity, bool IsRare = false);
}
