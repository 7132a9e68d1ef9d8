/*
 * Works out the roll call's prizes from the login bonus effects that the trees have reached, and
 * shows them with the totals of guild experience and medals. It is all computed once, on first
 * appearance. Closing hands Properties back, from which TownGuildTopLayer reads whether a rank-up
 * is still to be shown.
 */
namespace Korvane.Town.Guild;

/// <summary>What the guild's roll call brings today. All that the trees have added to the first prizes is a bonus.</summary>
public sealed class TownGuildLoginBonusLayer : ViewLayer<GuildLoginBonusProperties>
{
    public InfiniteGridScroll scroll = null!;
    public Text guildExpText = null!;
    public Text guildPointText = null!;
    public float scrollAnimationSpeed = 100;
    public float scrollAnimationDelay = 0.5f;

    public void OnClickClose() => CloseView(Properties);

    protected override void OnLayerAppearOnce()
    {
        var trees = EntityRepository.Get<GuildFlowerStandEntity>();
        // An effect's Value is a reward group. If groups 3 and 7 are reached in that order, the
        // rows of 3 are plain and those of 7 are bonus.
        GuildLoginBonusModel[] models = [..
            from grown in FlowerStand.UnlockEffects.Reached(FlowerStandUnlockEffectType.guild_login_bonus).Index()
            from prize in MasterDataManager.Current.FlowerStandBonusPlayerReward.AllWith(row => row.RewardGroupId, grown.Item.Value)
            select new GuildLoginBonusModel(prize.ItemType, prize.ItemId, prize.ItemQuantity, IsBonus: grown.Index > 0)];
        guildExpText.Set(GuildUtility.RollCallExpPerLevel * trees.FlowerStands.Sum(tree => tree.Level));
        guildPointText.Set(models.Where(model => model.ItemType == ItemType.medal).Sum(model => model.ItemQuantity));
        scroll.Fill<GuildLoginBonusCell>(cell => cell.Setup(models[cell.Index]));
        scroll.Setup(models.Length);
        Timers.After(scrollAnimationDelay, () =>
        {
            if (scroll.IsScroll)
                scroll.AnimateScrollToViewIndex(models.Length - 1, scroll.ViewportSize.Y / scrollAnimationSpeed);
        }).AddTo(this);
        SeType.InLoginBonus.Play();
    }
}
