using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The fog of the scene. Nothing on the flat canvas has a distance, so these values are kept but not drawn.</summary>
public readonly record struct SceneFog(SKColor Color, float StartDistance, float EndDistance)
{
    static SceneFog() => MainLoop.Resetting += () => Current = default;

    public static SceneFog Current { get; set; }
}
