using System.Globalization;

namespace Korvane.Town.Profile;

/// <summary>What may be written on a card. Limits count UTF-16 units, but no character is ever cut in two.</summary>
public static class ProfileWords
{
    public const int InputNameMaxQuantity = 20;
    public const int InputDescriptionMaxQuantity = 140;
    public const int InputLineCountLimit = 3;

    /// <summary>The name to ask for, or none if it is blank or the one that the player has.</summary>
    public static string? NewName(string typed, string current) =>
        Cut(typed.Trim(), InputNameMaxQuantity).Trim() is { Length: > 0 } name && name != current ? name : null;

    /// <summary>As much of it as the card has room for, or none if it is blank.</summary>
    public static string? Comment(string typed, Func<string, int> countLines)
    {
        var comment = Cut(typed, InputDescriptionMaxQuantity);
        while (comment.Length > 0 && countLines(comment) > InputLineCountLimit)
            comment = Cut(comment, comment.Length - 1);
        return string.IsNullOrWhiteSpace(comment) ? null : comment.ToNoBreakingSpace();
    }

    static string Cut(string text, int limit) =>
        text.Length <= limit ? text : text[..StringInfo.ParseCombiningCharacters(text).Last(start => start <= limit)];
}
