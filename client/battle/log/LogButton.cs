namespace Korvane.Town.Battle;

/// <summary>Opens and closes the log. It holds the state "open" meanwhile.</summary>
public sealed class LogButton : Component
{
    public CommonPushButton button = null!;

    public CommonPushButton Button => button;

    public void ChangeIcon(bool isOpen) => Node.SetState("open", isOpen);
}
