using SkiaSharp;

namespace Korvane.Town.Battle;

/// <summary>A thin wedge that widens to the right. As a picture, long and turned, it would cost all the room between its ends.</summary>
public sealed class Streak : Graphic
{
    static readonly SKPath Wedge = SKPath.ParseSvgPathData("M0 .42 L.96 0 L1 .5 L.96 1 L0 .58 Z");

    protected override void Draw(Brush brush)
    {
        brush.Canvas.Scale(brush.Area.Width, brush.Area.Height);
        brush.Canvas.DrawPath(Wedge, brush.Fill(Color));
    }
}
