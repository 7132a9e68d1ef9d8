using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// What lies below a sheet: out of focus, under dusk. It takes its picture when it appears, or when a curtain below it has gone, and
/// holds it, so what it covers costs nothing and may be switched off.
/// </summary>
public sealed class Veil : Graphic
{
    static readonly SKColor Night = new(0x2A, 0x1B, 0x45);

    SKImage? backdrop;

    public Veil() => TakesInput = true;

    public float Dusk { get; set => Set(ref field, value); } = .52f;

    /// <summary>0 keeps a scene sharp that still plays.</summary>
    public float Blur { get; set => Set(ref field, value); } = 5;

    internal bool WantsBackdrop { get => field && Blur > 0; private set; }

    protected internal override bool IsOpaque => backdrop is not null && Blur > 0;

    /// <param name="isScreenBehind">False where the screen behind is switched off; an older picture of it is better then.</param>
    internal void TakeBackdrop(Func<float, SKImage> take, bool isScreenBehind)
    {
        WantsBackdrop = false;
        if (!isScreenBehind && backdrop is not null)
            return;
        backdrop?.Dispose();
        backdrop = take(Blur);
        Repaint();
    }

    protected override void OnEnabled() => WantsBackdrop = true;

    protected override void OnDestroyed() => backdrop?.Dispose();

    protected internal override void Draw(Brush brush)
    {
        if (IsOpaque)
            brush.DrawOverScreen(backdrop!);
        brush.Canvas.DrawRect(brush.Area, brush.Fill(Night.WithAlpha((byte)(Math.Clamp(Dusk, 0, 1) * Color.Alpha))));
    }
}
