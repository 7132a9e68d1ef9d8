namespace Korvane.Town.Gacha;

/// <summary>The steps of the prizes for drawing often, the highest first.</summary>
public sealed class PointRewardModel(GachaTreasureChestInfo info)
{
    public int CurrentPoint => info.current_point;
    public bool IsLoop => info.is_loop;

    public Reward[] Rewards { get; } = [.. info.steps.OrderByDescending(step => step.required_point)
        .Select(step => new Reward(step.is_received, step.required_point, step.reward_list))];

    public sealed record Reward(bool IsReceived, int RequiredPoint, ItemEntity[] Items);
}
