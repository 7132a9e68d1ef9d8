/*
 * One sequence, built on first use and then kept, serves both directions: Play restarts it and
 * PlayBackwards reverses it. Build inserts a fade for each group and a flight for each pennant at
 * time 0, so they run together. The random starts are drawn while building, so later plays repeat
 * the same paths.
 */
namespace Korvane.Town.Battle;

/// <summary>Pennants that tumble in from beyond the corners, each from its own side, to where the layout has them.</summary>
public sealed class TriangleAnimation : Component
{
    /// <summary>Each fades in as a whole; its children are the pennants.</summary>
    public List<Node> groups = [];

    public float duration;
    public float positionRange;
    public float rotateRange;
    public float scaleRange = 1;
    public Ease moveEase;

    Tweener Flight => field ??= Build().Keep().Pause();

    public void Play() => Flight.Restart();

    public void PlayBackwards() => Flight.PlayBackward();

    Sequence Build()
    {
        var (sequence, dice) = (new Sequence(this), new Random());
        foreach (var group in groups)
        {
            sequence.Insert(0, Tweens.FromTo(this, 0, group.Alpha, duration, alpha => group.Alpha = alpha).SetEase(Ease.Linear));
            foreach (var triangle in group.Children)
                sequence.Insert(0, FlyIn(triangle.Rect, dice));
        }
        return sequence;
    }

    Tweener FlyIn(Rect triangle, Random dice)
    {
        // Only the signs of the distance between the centres count: (-30, 12) gives (-1, 1).
        var side = Vector2.CopySign(Vector2.One, triangle.CanvasBounds.Center - Node.Rect.CanvasBounds.Center);
        // With a size of 400 by 200, a draw of 10 and the side (-1, 1), the flight starts at
        // (-210, 110).
        var away = side * (Node.Rect.Size / 2 + new Vector2(Within(-positionRange, positionRange)));
        // The resting rotation is read before the tween first writes to it, since a later reading
        // could find the pennant half turned.
        var (rest, rotation, scale) = (triangle.Rotation, Within(-rotateRange, rotateRange), Within(1, scaleRange));
        return Tweens.Progress(this, duration, share => (triangle.Offset, triangle.Rotation, triangle.Scale) =
            (away * (1 - share), float.Lerp(rotation, rest, share), new Vector2(float.Lerp(scale, 1, share)))).SetEase(moveEase);

        float Within(float least, float most) => float.Lerp(least, most, dice.NextSingle());
    }
}
