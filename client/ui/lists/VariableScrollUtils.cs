namespace Pellox.Common;

public static class VariableScrollUtils
{
    /// <summary>How much higher a cell must be for a wrapping text, before the cell exists.</summary>
    /// <param name="variableLine">The first line, counted from 1, that needs more room.</param>
    /// <param name="sample">The text of the prototype that will show it.</param>
    public static float GetPreCalcTextHeightDiff(string text, int variableLine, float lineDiff, Text sample) =>
        Math.Max(0, sample.Measure(text, sample.Rect.Size.X).LineCount - variableLine + 1) * lineDiff;
}
