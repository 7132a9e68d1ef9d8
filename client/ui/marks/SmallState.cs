namespace Pellox.Common;

/// <summary>Holds the state "small" while its object is narrow, so that a template can leave out what would be too tiny to read.</summary>
public sealed class SmallState : Component
{
    public float below = 70;

    protected override void OnEnabled() => OnSizeChanged();

    protected override void OnSizeChanged() => Node.SetState("small", Node.Rect.Size.X < below);
}
