namespace Korvane.Engine;

/// <summary>How much is shown of what is only there to please, each from 0 to 1.</summary>
public static class Ornaments
{
    static Ornaments() => MainLoop.Resetting += () => Particles = Glimmers = 1;

    public static float Particles { get; set; } = 1;

    /// <summary>The living spots of a <see cref="Scenery"/>.</summary>
    public static float Glimmers { get; set; } = 1;
}
