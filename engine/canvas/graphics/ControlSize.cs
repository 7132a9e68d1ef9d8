namespace Korvane.Engine;

/// <summary>Letters, signs and icons without a size follow the height of the button they stand on.</summary>
static class ControlSize
{
    const float Usual = 46;
    const float Tallest = 100;

    public static float HeightAround(Node node) =>
        node.GetAbove<Surface>()?.Rect.Height is { } height and <= Tallest ? height : Usual;

    public static float LettersIn(Node node) => HeightAround(node) switch
    {
        >= 68 => 28,
        >= 54 => 22,
        >= 44 => 19,
        _ => 17,
    };
}
