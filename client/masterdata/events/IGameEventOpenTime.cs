namespace MasterData;

/// <summary>
/// Opening hours: the same window on every day from the start to the end. Both are absent when the row names no real time.
/// </summary>
public interface IGameEventOpenTime : IMasterData
{
    DateTimeOffset? StartAt { get; }
    DateTimeOffset? EndAt { get; }
}
