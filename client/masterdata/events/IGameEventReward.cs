namespace MasterData;

/// <summary>One line of a quest's rewards.</summary>
public interface IGameEventReward
{
    int RewardGroupId { get; }
    ItemType ItemType { get; }
    int ItemId { get; }
    bool IsFeature { get; }

    /// <summary>The quantity after the level correction of the quest's group.</summary>
    int CorrectedItemQuantity(int correctionGroupId, int promotionLevel);
}

/// <summary>A reward that belongs to no group and is never corrected.</summary>
public sealed record GameEventReward(ItemType ItemType, int ItemId, int Quantity) : IGameEventReward
{
    public int RewardGroupId => 0;
    public bool IsFeature => false;

    public int CorrectedItemQuantity(int correctionGroupId, int promotionLevel) => Quantity;
}

public static class IGameEventRewardExtensions
{
    /// <summary>The rate counts in whole percent, and the result is cut, as on the server.</summary>
    public static int Correct(this IGameEventReward self, int val, float correctionRate)
    {
        var quantity = Math.Truncate((double)MathF.Round(correctionRate * 100) * val / 100);
        return quantity is >= int.MinValue and <= int.MaxValue ? (int)quantity : int.MinValue;
    }

    internal static int Correct(this IGameEventReward self, int quantity, ILevelCorrection[] corrections, int groupId, int level) =>
        self.Correct(quantity, corrections.FindStep(groupId, level)?.CorrectClearRewardQuantityRate ?? 1);

    internal static ILevelCorrection? FindStep(this ILevelCorrection[] corrections, int groupId, int level) =>
        corrections.FirstWith(step => (step.LevelCorrectionGroupId, step.Level), (groupId, level));
}
