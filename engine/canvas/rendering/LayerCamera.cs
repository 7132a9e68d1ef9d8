using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Draws the canvases of one render layer, as far as they lie within its own object's rectangle, into a texture.</summary>
public sealed class LayerCamera : Component
{
    static readonly List<LayerCamera> Running = [];
    static readonly Painter Painter = new();

    readonly DrawList list = new();
    readonly DamageTracker changes = new();
    (RenderTexture? Target, SKColor Background) painted;

    /// <summary>See <see cref="Canvas.RenderLayer"/>.</summary>
    [Main] public string RenderLayer { get; set; } = "";

    public RenderTexture? Target { get; set; }
    public SKColor Background { get; set; } = SKColors.Transparent;

    /// <summary>Draws now, also while it is switched off. While it is on, every frame does.</summary>
    public void Render()
    {
        if (Target is not { IsReleased: false } target || Node.Rect.CanvasBounds is not { Size.Y: > 0 } view)
            return;
        var scale = target.Size.Height / view.Size.Y;
        var corner = new Vector2(target.Size.Width, target.Size.Height) / 2 - Display.CanvasToPage(view.Center) * scale;
        list.Collect(target.Size, scale, Matrix3x2.CreateTranslation(Vector2.Round(corner)), RenderLayer);
        changes.Clear();
        if (painted != (target, Background))
            changes.Add(list.Target);
        painted = (target, Background);
        changes.Compare(list);
        if (!changes.Regions.IsEmpty)
            target.Paint(Painter, list, changes.Regions, Background);
    }

    internal static void RenderAll()
    {
        for (var i = 0; i < Running.Count; i++)
        {
            if (Running[i].IsActiveAndEnabled)
                Running[i].Render();
        }
    }

    protected override void OnEnabled() => Running.Add(this);

    protected override void OnDisabled() => Running.Remove(this);
}
