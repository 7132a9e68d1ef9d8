/*
 * Paints one lamp, glint, smoke trail, bird or mote over a place's picture, in the picture's own
 * units. Scenery calls Show once the node is made, which must come before painting because Extent
 * and Draw divide by the place's size. OnUpdate turns running time into coarse steps, and
 * Position, Extent and Draw all go by that stepped time, so they agree with each other.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// One living spot of a <see cref="Scenery"/>. Slow things move only a few times a second, and not all in the same frame.
/// </summary>
sealed class Glimmer : Graphic
{
    const int Puffs = 3;

    /// <summary>
    /// Shared by all glimmers and painted once; Shine stretches it to size.
    /// </summary>
    static readonly SKImage Glow = PaintGlow();

    LifeSpot spot;
    Vector2 placeSize;
    float seconds,
        shown;

    /// <summary>
    /// The index sets the clock ahead, 7.37 seconds for the second spot, so that neighbours differ
    /// in phase and step at different moments.
    /// </summary>
    public void Show(LifeSpot lifeSpot, Vector2 size, int index) => (spot, placeSize, seconds) = (lifeSpot, size, index * 7.37f);

    protected override void OnUpdate()
    {
        // At 12 steps a second, 7.37 seconds is shown as 88/12, about 7.33, until 89/12 is
        // reached.
        var rate = spot.Kind is LifeKind.Bird or LifeKind.Mote ? 30 : 12;
        Set(ref shown, MathF.Floor((seconds += Time.Delta) * rate) / rate);
    }

    protected internal override SKRect Extent(SKRect area)
    {
        // Has to cover what Draw paints. A bird's wing tips are 12 out plus half the stroke,
        // whatever its Size, which sets only how far it roams.
        var reach = spot.Kind switch
        {
            LifeKind.Bird => 14,
            LifeKind.Smoke => spot.Size * 2.6f,
            _ => spot.Size,
        };
        // Smoke of size 10 ends 32 up with a radius of 15, so 47 above its spot; this box reaches
        // 48, plus the margin of 1.
        var middle = Position + (spot.Kind == LifeKind.Smoke ? new Vector2(.6f, -2.2f) * spot.Size : Vector2.Zero);
        return SKMatrix.CreateScale(area.Width / placeSize.X, area.Height / placeSize.Y).MapRect(Around(middle, new(reach + 1)));
    }

    protected internal override void Draw(Brush brush)
    {
        brush.Canvas.Scale(brush.Area.Width / placeSize.X, brush.Area.Height / placeSize.Y);
        switch (spot.Kind)
        {
            case LifeKind.Lamp:
                // Stays between .03 and .57, within the 0 to 1 that Shine needs.
                Shine(brush, Position, new(spot.Size), .3f + .2f * MathF.Sin(shown * 1.7f) + .07f * MathF.Sin(shown * 7.3f));
                break;
            case LifeKind.Glint:
                // Dark for half of each round of about 4.2 seconds.
                var flash = MathF.Max(0, MathF.Sin(shown * 1.5f));
                Shine(brush, Position, new(spot.Size * flash, 3), flash);
                Shine(brush, Position, new(2.5f, spot.Size * flash * flash * .6f), flash);
                break;
            case LifeKind.Smoke:
                for (var i = 0; i < Puffs; i++)
                {
                    // Each puff lives 5 seconds, a third of a life apart. The sine below makes it
                    // invisible at both ends, hiding the jump from 1 back to 0.
                    var age = (shown / 5 + (float)i / Puffs) % 1;
                    var rise = new Vector2(age * age * 1.5f, age * -3.2f) * spot.Size;
                    Shine(brush, Position + rise, new(spot.Size * (.5f + age)), .55f * MathF.Sin(age * MathF.PI));
                }
                break;
            case LifeKind.Bird:
                Fly(brush);
                break;
            case LifeKind.Mote:
                Shine(brush, Position, new(spot.Size * .6f), .6f + .4f * MathF.Sin(shown * 2.1f));
                break;
        }
    }

    /// <summary>
    /// The bird bobs twice for each sweep from side to side.
    /// </summary>
    Vector2 Position =>
        spot.Point
        + spot.Kind switch
        {
            LifeKind.Bird => new Vector2(MathF.Sin(shown * .16f) * 2.4f, MathF.Sin(shown * .32f + 1) * .3f) * spot.Size,
            LifeKind.Mote => new(MathF.Sin(shown * .45f) * 30, MathF.Sin(shown * .31f) * 24),
            _ => Vector2.Zero,
        };

    void Fly(Brush brush)
    {
        // Bursts of full wingbeats alternate with near gliding at a quarter of the strength.
        var (at, beat) = (Position, MathF.Sin(shown * 7) * MathF.Max(.25f, MathF.Sin(shown * .9f)));
        var paint = brush.Fill(spot.Color);
        (paint.StrokeWidth, paint.StrokeCap) = (2.4f, SKStrokeCap.Round);
        for (var side = -1; side <= 1; side += 2)
        {
            var elbow = new SKPoint(at.X + side * 5, at.Y - 4 - beat * 2.5f);
            brush.Canvas.DrawLine(at.X, at.Y, elbow.X, elbow.Y, paint);
            brush.Canvas.DrawLine(elbow.X, elbow.Y, at.X + side * 12, at.Y - 2 - beat * 7, paint);
        }
    }

    /// <summary>
    /// The strength replaces the color's own alpha, and must lie from 0 to 1 to fit a byte.
    /// </summary>
    void Shine(Brush brush, Vector2 middle, Vector2 reach, float strength) =>
        brush.DrawPart(Glow, Glow.Info.Rect, Around(middle, reach), spot.Color.WithAlpha((byte)(255 * strength)));

    static SKRect Around(Vector2 middle, Vector2 reach) =>
        new(middle.X - reach.X, middle.Y - reach.Y, middle.X + reach.X, middle.Y + reach.Y);

    static SKImage PaintGlow()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        SKColor[] rings = [SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)];
        // Clear at the rim, and Clamp carries that into the corners, so no square edge shows.
        using var shader = SKShader.CreateRadialGradient(new(32, 32), 32, rings, [0, .35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
