namespace Pellox.Common;

/// <summary>Lets what scrolls melt away at each edge beyond which there is more.</summary>
public sealed class ScrollFade : Component
{
    public ScrollArea area = null!;
    [Below] public RectMask mask = null!;
    public float start = 14;
    public float end = 40;

    protected override void OnCreated() => area.ValueChanged.AddListener(Follow);

    void Follow()
    {
        var passed = area.Position * new Vector2(-1, 1);
        var before = Vector2.Clamp(passed, default, new(start));
        var after = Vector2.Clamp(area.Range - passed, default, new(end));
        mask.Fade = area.Vertical ? new Edges(0, before.Y, 0, after.Y) : new Edges(before.X, 0, after.X, 0);
    }
}
