namespace Pellox.Common;

public static class WidgetRectExtensions
{
    /// <summary>Moves it just far enough to lie inside the other. If it is too large, its left and lower edges do.</summary>
    public static void FitInReferenceRect(this Rect target, Rect reference)
    {
        var (own, room) = (target.CanvasBounds, reference.CanvasBounds);
        target.CanvasPosition += Vector2.Max(room.Min - own.Min, Vector2.Min(room.Max - own.Max, Vector2.Zero));
    }
}
