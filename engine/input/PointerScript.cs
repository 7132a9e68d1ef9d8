/*
 * Queues the reports a window would send and runs frames so that Input reads them. Each pointer
 * gesture ends in Lift, which leaves the pointer away for the next one.
 */
namespace Korvane.Engine;

/// <summary>A player's hand for tests and the tour: it goes through the real input, and steps the loop meanwhile.</summary>
public static class PointerScript
{
    public static Vector2 CenterOf(Node node) => node.Rect.ToCanvas(node.Rect.Bounds.Center);

    public static void Click(Node node) => Click(CenterOf(node));

    public static void Click(Vector2 point) => Hold(point, 0.05f);

    public static void Hold(Vector2 point, float seconds)
    {
        Input.Press(point);
        Headless.Run(seconds);
        Lift(point);
    }

    public static void Drag(Vector2 from, Vector2 to, int frames = 12)
    {
        Input.Press(from);
        for (var frame = 0; frame <= frames; frame++)
        {
            Input.Move(Vector2.Lerp(from, to, (float)frame / frames));
            Headless.Step();
        }
        Lift(to);
    }

    public static void Press(Key key)
    {
        // Both are read in one frame, yet the key counts as pressed, since KeyUp clears only the
        // held bit.
        Input.KeyDown(key);
        Input.KeyUp(key);
        Headless.Step();
    }

    static void Lift(Vector2 point)
    {
        Input.Release(point);
        Input.Leave();
        // Two frames, because Input stops reading at the release and takes the leave in the next.
        Headless.Step(2);
    }
}
