/*
 * Shows one login bonus item and plays the bonus animation the first time a bonus model is set up.
 * The mark of having played is on the model, so setting it up again, even in another cell, does
 * not replay it.
 */
namespace Korvane.Town.Guild;

public sealed record GuildLoginBonusModel(ItemType ItemType, int ItemId, long ItemQuantity, bool IsBonus)
{
    public bool IsPlayBonusAnimation { get; set; }
}

public sealed class GuildLoginBonusCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node goBonus = null!;
    public List<Tween> animations = [];

    public void Setup(GuildLoginBonusModel model)
    {
        thumbnail.Setup(model.ItemType, model.ItemId, model.ItemQuantity);
        goBonus.SetActive(model.IsBonus);
        if (!model.IsBonus || model.IsPlayBonusAnimation)
            return;
        animations.ForEach(animation => animation.PlayAnimation());
        model.IsPlayBonusAnimation = true;
    }
}
