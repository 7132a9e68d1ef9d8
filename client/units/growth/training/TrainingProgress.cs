namespace Korvane.Town.Member.Training;

/// <summary>A unit's training value against its most, with a mark where breeding opens and perhaps one for the drill's aim.</summary>
public sealed class TrainingProgress : Component
{
    public Meter meter = null!;
    public Node requiredMark = null!;
    public Node requiredLegend = null!;
    public Text requiredTrainingValueText = null!;
    public Node? targetMark;

    /// <summary>Holds the state "short" below the required value.</summary>
    /// <param name="required">None for a unit that cannot breed yet.</param>
    public void Setup(int current, int max, int? required, float targetRate = 0)
    {
        meter.valueText.Format(current, max);
        meter.gauge.Run((float)current / max);
        targetMark?.MarkAt(targetRate);
        requiredMark.SetActive(required is not null);
        requiredLegend.SetActive(required is not null);
        requiredMark.MarkAt((float)(required ?? 0) / max);
        requiredTrainingValueText.Set(required);
        Node.SetState("short", current < required);
    }
}
