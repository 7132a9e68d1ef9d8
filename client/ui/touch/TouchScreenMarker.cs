namespace Pellox.Common;

/// <summary>A mark that asks for a touch. Its tween runs only while it can be seen.</summary>
public sealed class TouchScreenMarker : Component
{
    [Below] public Tween tweener = null!;

    public void Show()
    {
        Node.IsConcealed = false;
        tweener.PlayAnimation();
    }

    public void Hide()
    {
        Node.IsConcealed = true;
        tweener.StopAnimation();
    }

    protected override void OnCreated() => Hide();

    protected override void OnEnabled()
    {
        if (!Node.IsConcealed)
            Show();
    }

    protected override void OnDisabled() => tweener.StopAnimation();
}
