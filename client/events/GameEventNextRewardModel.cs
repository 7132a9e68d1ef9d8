namespace Korvane.Town.Live.GameEvent;

/// <summary>Where a total stands on a prize track.</summary>
public readonly struct GameEventNextRewardModel
{
    /// <param name="models">The lowest first.</param>
    public GameEventNextRewardModel(IPointRewardCellModel[] models, long point)
    {
        LastGotReward = Array.FindLast(models, model => model.Point <= point);
        NextReward = Array.Find(models, model => point < model.Point);
        if (NextReward is null)
            return;
        var start = LastGotReward?.Point ?? 0;
        NextRestRequiredPoint = NextReward.Point - point;
        NextRewardFillAmount = (point - start) / (float)(NextReward.Point - start);
    }

    public IPointRewardCellModel? LastGotReward { get; }
    public IPointRewardCellModel? NextReward { get; }
    public bool IsGetAll => NextReward is null;
    public long NextRestRequiredPoint { get; }

    /// <summary>From the last prize to the next, 0 to 1.</summary>
    public float NextRewardFillAmount { get; }
}
