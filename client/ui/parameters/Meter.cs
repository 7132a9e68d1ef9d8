namespace Pellox.Common;

/// <summary>A gauge with its numbers. It is in the state "low" while little is left.</summary>
public sealed class Meter : Component
{
    public Gauge gauge = null!;
    public Text valueText = null!;
    public float lowShare = 0.35f;

    public void Setup(long value, long most)
    {
        gauge.Value = most > 0 ? (float)value / most : 0;
        valueText.Format(value, most);
        Node.SetState("low", gauge.Value < lowShare);
    }
}
