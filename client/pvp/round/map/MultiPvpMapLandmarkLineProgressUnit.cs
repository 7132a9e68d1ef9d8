namespace Korvane.Town.MultiPvp;

/// <summary>A team on its way, with the time that it still needs.</summary>
public sealed class MultiPvpMapLandmarkLineProgressUnit : Component
{
    public Graphic walkers = null!;
    public Text timerText = null!;

    /// <summary>How far from either lamp it begins and ends, so that it hides neither.</summary>
    public float margin = 46;

    Vector2 start, end;

    public MultiPvpSiteEntry Entry { get; private set; } = null!;

    public void Setup(MultiPvpSiteEntry entry, Vector2 from, Vector2 to)
    {
        var step = Vector2.Normalize(to - from) * margin;
        (Entry, start, end) = (entry, from + step, to - step);
        walkers.Color = MultiPvpPlayerDisplayInformation.TintOf(this, LampRound.Map.GetPlayer(entry.player_id, entry.world_id));
        UpdateUnit();
    }

    /// <summary>It hides itself on arrival.</summary>
    public void UpdateUnit()
    {
        var left = MultiPvpUtility.GetRemainingTimeSpanUntilArrival(Entry.ArrivalScheduleAt);
        Node.Rect.Offset = Vector2.Lerp(start, end, Entry.GetProgress(left.TotalSeconds));
        timerText.ShowClock(left);
        Node.SetActive(!Entry.IsArrived);
    }
}
