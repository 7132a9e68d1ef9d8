namespace Thandry.Services.Core;

public static class StringExtensions
{
    public const string NoBreakingSpace = "\u00A0";

    /// <summary>So that a label does not break its lines at spaces.</summary>
    public static string ToNoBreakingSpace(this string text) => text.Replace(" ", NoBreakingSpace);
}
