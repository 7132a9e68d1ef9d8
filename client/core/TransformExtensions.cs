namespace Thandry.Services.Core;

public static class TransformExtensions
{
    /// <summary>Turns the object so that its <paramref name="forward"/> side, up or right, points at a sibling.</summary>
    public static void LookAt2D(this Node self, Node target, Vector2 forward) => self.LookAt2D(target.Rect.AnchoredPosition, forward);

    public static void LookAt2D(this Node self, Vector2 target, Vector2 forward)
    {
        var way = target - self.Rect.AnchoredPosition;
        self.Rect.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - GetForwardDiffPoint(forward);
    }

    public static float GetForwardDiffPoint(Vector2 forward) => forward == Vector2.UnitY ? 90 : 0;
}
