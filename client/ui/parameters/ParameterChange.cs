namespace Pellox.Common;

/// <summary>A value as it is, as it would be, and the difference. Unless it rises, it is in the state "same" or "down".</summary>
public sealed class ParameterChange : Component
{
    public Text nameText = null!;
    public Text nowText = null!;
    public Text limitText = null!;
    public Text thenText = null!;
    public Text differenceText = null!;

    public void Setup(long now, long then, long? limit = null)
    {
        nowText.Set(now);
        limitText.SetOrHide(limit);
        thenText.Set(then);
        differenceText.Set(then - now);
        Node.SetState("same", then == now);
        Node.SetState("down", then < now);
    }
}
