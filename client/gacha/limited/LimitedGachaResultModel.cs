namespace Pellox.Town.LimitedGacha;

/// <summary>What one press has drawn, and the tub that it came from.</summary>
public sealed class LimitedGachaResultModel(LimitedGachaExecuteResponse response, LimitedGachaDetailModel tub, bool isStopEmptyPickup)
{
    public IGachaExecuteReward[] Rewards { get; } = [.. response.reward_info_list.Select(reward => new ExecuteRewardModel(reward))];
    public LimitedGachaDetailModel DetailModel { get; private set; } = tub;

    public GachaPaymentItemInfo? PaidWith { get; init; }

    /// <summary>The next tub has been brought, by this draw or at the player's wish afterwards.</summary>
    public bool IsReset { get; private set; } = response.is_reseted;

    /// <summary>The draws ended with the last top prize, as the player had asked.</summary>
    public bool HasStopped =>
        isStopEmptyPickup && !response.is_reseted && DetailModel is { HasPickup: true, IsReceivedAllPickupItem: true };

    public void SetResetState(LimitedGachaDetailModel beforeDetail) => (DetailModel, IsReset) = (beforeDetail.Emptied(false), true);
}

public sealed class ExecuteRewardModel(LimitedGachaRewardInfo reward) : IGachaExecuteReward
{
    public GachaAppealEffectType EffectType => IsSpecial ? GachaAppealEffectType.rare : GachaAppealEffectType.normal;
    public GachaRewardItem Item { get; } = new(reward.gain_item);
    public GachaRewardItem? ConversionItem { get; } = reward.conversion_item.quantity > 0 ? new(reward.conversion_item) : null;
    public bool IsSpecial => reward.is_pickup;
    public int TreasureChestPoint => 0;
    public int FragmentRewardPoint => 0;
}
