/*
 * Describes one step of a points reward for a row to show, and offers a ready model that compares
 * a total with the step's points.
 */
namespace Pellox.Common;

public enum PointRewardIconDisplayType { Clear, Get }

/// <summary>What is granted at a number of points.</summary>
public interface IPointRewardCellModel
{
    IReward[] Rewards { get; }
    int Point { get; }

    /// <summary>Reached, or received.</summary>
    bool IsClearOrGet { get; }

    IReward? FeatureReward { get; }
}

public sealed class CommonPointRewardCellModel(IReward[] rewards, int point, long totalPoint, IReward? featureReward = null)
    : IPointRewardCellModel
{
    public IReward[] Rewards => rewards;
    public int Point => point;
    /// <summary>
    /// Reaching the number exactly is enough: 100 of 100 gives true, 99 gives false.
    /// </summary>
    public bool IsClearOrGet => totalPoint >= point;
    public IReward? FeatureReward => featureReward;
}
