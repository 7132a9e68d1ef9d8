namespace Pellox.Common;

/// <summary>Shrinks an entry of a list a little while it is pressed.</summary>
public sealed class CommonListPress : Component, IPressHandler
{
    /// <summary>Its own object unless given.</summary>
    public Node? animationRoot;

    public float scaleOffset = 0.95f;

    Vector2 defaultScale;

    Rect Root => (animationRoot ?? Node).Rect;

    public void OnPointerDown(Pointer pointer) => Root.Scale = defaultScale * scaleOffset;

    public void OnPointerUp(Pointer pointer) => Root.Scale = defaultScale;

    protected override void OnCreated() => defaultScale = Root.Scale;

    protected override void OnDisabled() => Root.Scale = defaultScale;
}
