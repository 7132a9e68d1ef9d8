namespace Korvane.Painter;

/// <summary>Grey pictures that say in which order the parts of the screen are covered or wiped: dark first, light last.</summary>
static class Masks
{
    const int Width = 448,
        Height = 252;

    /// <summary>Each gives the order for a point whose coordinates go from 0 to 1.</summary>
    public static readonly Dictionary<string, Func<float, float, float>> Patterns = new()
    {
        ["SolidWhite"] = (_, _) => 1,
        ["Curtain"] = (x, y) => .03f + y * .9f + MathF.Abs(MathF.Sin(x * MathF.PI * 12)) * -.03f + .04f,
        ["Drapes"] = (x, y) => (1 - MathF.Abs(x - .5f) * 2) * .85f + y * y * .15f,
        ["Iris"] = (x, y) => 1 - float.Hypot((x - .5f) * 1.7f, (y - .5f) * .96f),
        ["Tide"] = (x, y) => .05f + (1 - y) * .9f + MathF.Sin(x * 19) * .035f,
        ["Brush"] = (x, y) => .08f + x * .7f + y * .14f + Grain.At((int)(x * 500), (int)(y * 330)).Streak * .16f,
        ["BrushBack"] = (x, y) => Patterns!["Brush"](1 - x, y),
        ["Fog"] = (x, y) => .5f + Grain.At((int)(x * 1000), (int)(y * 560)).Blotch,
    };

    public static SKBitmap Paint(string pattern)
    {
        var mask = Pixels.Blank(Width, Height);
        var pixels = Pixels.Of(mask);
        for (int i = 0; i < pixels.Length; i++)
        {
            float order = Patterns[pattern](i % Width / (float)Width, i / Width / (float)Height);
            pixels[i] = 0xFF000000 | (uint)(255 * Math.Clamp(order, 0, 1)) * 0x010101;
        }
        return mask;
    }
}
