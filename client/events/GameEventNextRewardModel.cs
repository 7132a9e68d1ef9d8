namespace Korvane.Town.Live.GameEvent;

/// <summary>Where a total stands on a prize track.</summary>
public sealed class GameEventNextRewardModel
{
    public GameEventNextRewardModel(IEnumerable<IPointRewardCellModel> models, long point)
    {
        var track = models.OrderBy(model => model.Point).ToList();
        LastGotReward = track.LastOrDefault(model => model.IsClearOrGet);
        NextReward = track.FirstOrDefault(model => !model.IsClearOrGet);
        if (NextReward is null)
            return;
        var start = LastGotReward?.Point ?? 0;
        NextRestRequiredPoint = (int)(NextReward.Point - point);
        NextRewardFillAmount = (point - start) / (float)(NextReward.Point - start);
    }

    public IPointRewardCellModel? LastGotReward { get; }
    public IPointRewardCellModel? NextReward { get; }
    public bool IsGetAll => NextReward is null;
    public int NextRestRequiredPoint { get; }

    /// <summary>From the last prize to the next, 0 to 1.</summary>
    public float NextRewardFillAmount { get; }
}
