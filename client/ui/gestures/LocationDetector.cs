namespace Pellox.Common;

/// <summary>Tells whether the content of a scroll area has passed set borders; its y grows toward the bottom.</summary>
public sealed class LocationDetector : Component
{
    public Node? trans;

    public float LeftBorder { get; set; }
    public float RightBorder { get; set; }
    public float TopBorder { get; set; }
    public float BottomBorder { get; set; }

    public bool IsLeft => trans?.Rect.Offset.X <= LeftBorder;
    public bool IsRight => trans?.Rect.Offset.X >= RightBorder;
    public bool IsTop => trans?.Rect.Offset.Y <= TopBorder;
    public bool IsBottom => trans?.Rect.Offset.Y >= BottomBorder;
}
