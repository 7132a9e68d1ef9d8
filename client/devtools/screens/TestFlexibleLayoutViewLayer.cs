/*
 * Applies typed numbers to a wrapping layout when the update button is clicked. Each row of fields
 * is read as a whole by Read, and the list patterns accept it only with the right count of
 * numbers. An unreadable size leaves the old one, while unreadable spacing or padding becomes
 * zero.
 */
namespace Pellox.Development;

/// <summary>The wrapping layout with a typed size, spacing and padding.</summary>
public sealed class TestFlexibleLayoutViewLayer : TestScreen
{
    public HorizontalFlexibleGridLayoutGroup flexibleLayoutGroup = null!;
    public List<TextField> sizeFields = [];
    public List<TextField> spacingFields = [];
    public List<TextField> paddingFields = [];
    public Dropdown childAlignmentDropdown = null!;
    public CommonPushButton autoAdjustHeightToggle = null!;

    public void OnClickUpdateButton()
    {
        var (group, rect) = (flexibleLayoutGroup, flexibleLayoutGroup.Node.Rect);
        if (Read(sizeFields) is [var width, var height])
            (rect.Width, rect.Height) = (width, height);
        // Comes after the typed size, so that the toggle wins over a typed height.
        if (autoAdjustHeightToggle.IsOn)
            rect.Height = null;
        (group.Gap, group.GapDown) = Read(spacingFields) is [var across, var down] ? (across, down) : (0, 0);
        // The fields run left, right, top, bottom, but the constructor is given left, top, right,
        // bottom.
        group.Pad = Read(paddingFields) is [var left, var right, var top, var bottom] ? new(left, top, right, bottom) : default;
        (group.Place, group.Align) = ((Stand)(childAlignmentDropdown.Value % 3), (Stand)(childAlignmentDropdown.Value / 3));
    }

    protected override void InitializeOnce() => childAlignmentDropdown.Setup(TextAnchors.Names);

    /// <summary>All of them, or none.</summary>
    static float[] Read(List<TextField> fields)
    {
        // NaN marks a field that is no number. One such field, or an infinite value, makes the
        // whole result empty, so no pattern matches.
        float[] numbers = [.. fields.Select(field => field.Value.TryParseToFloat(out var number) ? number : float.NaN)];
        return Array.TrueForAll(numbers, float.IsFinite) ? numbers : [];
    }
}

/// <summary>
/// Index modulo 3 is the column and index divided by 3 the row: MiddleRight is 5, so column 2 and
/// row 1. Code that splits an index this way relies on the order of the names.
/// </summary>
static class TextAnchors
{
    /// <summary>Three rows of three.</summary>
    public static readonly string[] Names =
        ["UpperLeft", "UpperCenter", "UpperRight", "MiddleLeft", "MiddleCenter", "MiddleRight", "LowerLeft", "LowerCenter", "LowerRight"];
}
