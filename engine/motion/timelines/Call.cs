namespace Korvane.Engine;

/// <summary>Runs the operations that the layout binds to it: <c>- Call at=1.2 reached=sparks.Play()</c>.</summary>
public sealed class Call : Clip
{
    public LayoutEvent Reached { get; } = new();

    protected override void OnEnter() => Reached.Invoke();
}
