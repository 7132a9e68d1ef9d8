using Korvane.Common;

namespace Korvane.Town.Gacha;

/// <summary>The prizes for drawing often, in the sheet that all prizes by points share.</summary>
public sealed class TownGachaPointRewardDialogLayer : CommonPointRewardDialogLayer
{
    protected override void InitializeOnce()
    {
        var model = Properties.As<TownGachaPointRewardProperties>().PointRewardModel ?? new(new());
        Properties.TotalPoint = model.CurrentPoint;
        Properties.Models = [.. model.Rewards.Select(reward => new Step(reward))];
        Properties.IconDisplayType = PointRewardIconDisplayType.Get;
        Properties.PointLabelLocalizationKey = "gacha.attendance.so_far";
        Properties.OverrideRequiredPointValueLocalization = "gacha.calls";
        Properties.CommentLocalizationKey = model.IsLoop ? "gacha.attendance.loop" : "gacha.attendance.once";
        base.InitializeOnce();
    }

    sealed class Step(PointRewardModel.Reward reward) : IPointRewardCellModel
    {
        public IReward[] Rewards { get; } = [.. reward.Items.Select(item => new Prize(item.ItemType, item.id, (int)item.quantity))];
        public int Point => reward.RequiredPoint;
        public bool IsClearOrGet => reward.IsReceived;
        public IReward? FeatureReward => null;
    }

    sealed record Prize(ItemType ItemType, int ItemId, int ItemQuantity) : IReward;
}

public sealed class TownGachaPointRewardProperties : Properties
{
    public PointRewardModel? PointRewardModel
    {
        get => Get<PointRewardModel>("KeyPointRewardModel");
        set => Set("KeyPointRewardModel", value);
    }
}
