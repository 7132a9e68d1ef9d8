namespace Korvane.Engine;

/// <summary>A point of view on the stage of a <see cref="CameraBrain"/>. Displacing its object, as a shake does, moves it too.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>An object on the stage that it keeps in the middle.</summary>
    public Node? Follow { get; set; }

    /// <summary>The dolly's rails: points from the middle of the stage, or from what it follows, across and down.</summary>
    public Vector2[] Path { get; set; } = [];

    /// <summary>From 0 at the first point of the path to 1 at the last.</summary>
    public float PathPosition { get; set; }

    public float Zoom { get; set; } = 1;

    /// <summary>What it looks at, from the middle of the stage, y up.</summary>
    public Vector2 PositionOn(Rect stage)
    {
        var followed = Follow.OrNull() is { } target ? stage.ToLocal(target.Rect.CanvasBounds.Center) - stage.Bounds.Center : default;
        return followed + PointOnPath() * new Vector2(1, -1) + Node.Rect.Offset;
    }

    Vector2 PointOnPath()
    {
        if (Path.Length < 2)
            return Path.Length == 0 ? default : Path[0];
        var along = Math.Clamp(PathPosition, 0, 1) * (Path.Length - 1);
        var leg = Math.Min((int)along, Path.Length - 2);
        return Vector2.Lerp(Path[leg], Path[leg + 1], along - leg);
    }
}
