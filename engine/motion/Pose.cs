namespace Korvane.Engine;

/// <summary>
/// How an object is displaced from where its layout puts it. Across and down are positive, and clockwise; unset means at rest.
/// </summary>
public readonly record struct Pose(float? X, float? Y, float? Alpha, float? Scale, float? Turn)
{
    /// <summary>Writes only what one of the two poses names, so that motions of different properties can share an object.</summary>
    public static void Show(Node node, in Pose from, in Pose to, float share)
    {
        var rect = node.Rect;
        var (x, y) = (Mix(from.X, to.X, 0, share), Mix(from.Y, to.Y, 0, share));
        if ((x ?? y) is not null)
            rect.Offset = new Vector2(x ?? rect.Offset.X, -y ?? rect.Offset.Y);
        if (Mix(from.Alpha, to.Alpha, 1, share) is { } alpha)
            node.Alpha = Math.Clamp(alpha, 0, 1);
        if (Mix(from.Scale, to.Scale, 1, share) is { } scale)
            rect.Scale = new Vector2(scale);
        if (Mix(from.Turn, to.Turn, 0, share) is { } turn)
            rect.Turn = turn;
    }

    static float? Mix(float? from, float? to, float rest, float share) =>
        (from ?? to) is null ? null : float.Lerp(from ?? rest, to ?? rest, share);
}
