namespace Korvane.Town.Battle;

/// <summary>How many wait in one side's Wings. It is hidden for a side that began without any.</summary>
public sealed class SupportAvatarCounter : Component
{
    /// <summary>One marker for each who waits. Played, it leaves.</summary>
    [Below] public List<Tween> animations = [];

    public Text countText = null!;

    int maxCount;

    public int CurrentCount { get; private set; }

    public void Setup(int currentCount, int max)
    {
        (CurrentCount, maxCount) = (currentCount, max);
        Node.SetActive(max > 0);
        foreach (var (index, marker) in animations.Index())
        {
            marker.Node.SetActive(index < currentCount);
            marker.Rewind();
        }
        countText.Format(CurrentCount, maxCount);
    }

    public void Sub(int subCount)
    {
        for (; subCount > 0 && CurrentCount > 0; subCount--)
            animations.ElementAtOrDefault(--CurrentCount)?.PlayAnimation();
        countText.Format(CurrentCount, maxCount);
    }
}
