namespace Korvane.Town.Gacha;

/// <summary>What each tier of a rank-up gacha brings, and with which odds.</summary>
public sealed class TownGachaLotteryRewardListDialogLayer : ViewLayer<GachaLotteryRewardListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    protected override void InitializeOnce()
    {
        var model = Properties.DetailModel;
        GachaRankupGachaTier[] tiers = [.. (model?.Tiers ?? []).OrderBy(tier => tier.bonus_appearance_rate)];
        scroll.Fill<GachaLotteryRewardListCell>(cell => cell.Setup(model?.PickUpListModel.SelectPickUpModel, tiers[cell.Index]));
        scroll.Setup(tiers.Length);
        this.OpenUntilClosed(dialog);
    }
}

public sealed class GachaLotteryRewardListProperties : Properties
{
    public RankupGachaDetailModel? DetailModel
    {
        get => Get<RankupGachaDetailModel>("KeyDetailModel");
        set => Set("KeyDetailModel", value);
    }
}

public sealed class GachaLotteryRewardListCell : InfiniteGridCell
{
    const int MaxPercentage = 100;

    public Text countText = null!;
    public GachaLotteryRewardThumbnail bonus = null!;
    public GachaLotteryRewardThumbnail consolation = null!;
    public List<GachaLotteryRewardThumbnail> fixedRewards = [];

    public void Setup(PickUpModel? pickup, GachaRankupGachaTier tier)
    {
        var (prize, percentage) = (tier.bonus_item_entity, GachaLottery.Percentage(tier.bonus_appearance_rate));
        var (type, id) = prize.is_lineup_pickup_replace && pickup is not null
            ? ((int)pickup.ItemType, pickup.ItemId)
            : (prize.bonus_item_type, prize.bonus_item_id);
        countText.Set(tier.total_tier_count);
        bonus.Setup(new() { type = type, id = id, quantity = prize.bonus_item_quantity }, percentage);
        consolation.Setup(percentage < MaxPercentage ? tier.consolation_item_entity : null, MaxPercentage - percentage);
        foreach (var (index, slot) in fixedRewards.Index())
            slot.Setup(tier.tier_fixed_rewards.ElementAtOrDefault(index));
        if (tier.tier_fixed_rewards.Length > fixedRewards.Count)
            Log.Error("確定報酬の方がrewardThumbnailsより多いのでインスペクターで増やしてください");
    }
}

public sealed class GachaLotteryRewardThumbnail : Component
{
    public CommonItemTypeThumbnail itemTypeThumbnail = null!;
    public Text itemProbabilityText = null!;

    /// <summary>It hides for no item.</summary>
    public void Setup(ItemEntity? item, int? probabilityPercentage = null)
    {
        Node.SetActive(item is { type: not 0 });
        if (item is not { type: not 0 })
            return;
        itemTypeThumbnail.Setup(item.ItemType, item.id, item.quantity);
        itemProbabilityText.SetOrHide(probabilityPercentage);
    }
}
