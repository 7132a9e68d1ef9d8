namespace Korvane.Town.Member.Training;

/// <summary>One parameter before and after. Its states are "waiting" without a result, "main" for the style, and "max".</summary>
public sealed class TrainingMemberStatus : Component
{
    public ParameterChange change = null!;
    public Gauge gauge = null!;

    /// <param name="after">None while no result is on show.</param>
    public void Setup(int before, int? after, int max, bool isMain)
    {
        change.Setup(before, after ?? before, max);
        gauge.Run((float)(after ?? before) / max);
        Node.SetState("waiting", after is null);
        Node.SetState("main", isMain);
        Node.SetState("max", (after ?? before) >= max);
    }
}
