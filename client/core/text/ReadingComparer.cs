namespace Thandry.Services.Core;

/// <summary>Orders names by their reading, as a Japanese dictionary does, the same on every device.</summary>
public sealed class ReadingComparer : IComparer<string>
{
    const string Marked = "ぁぃぅぇぉっゃゅょゎゔがぎぐげござじずぜぞだぢづでどばびぶべぼぱぴぷぺぽ";
    const string Plain = "あいうえおつやゆよわうかきくけこさしすせそたちつてとはひふへほはひふへほ";

    public static ReadingComparer Instance { get; } = new();

    /// <summary>Script, case, size and voicing marks only break ties.</summary>
    public int Compare(string? x, string? y)
    {
        if (x == y)
            return 0;
        ReadOnlySpan<char> left = x, right = y;
        for (var index = 0; index < Math.Min(left.Length, right.Length); index++)
        {
            if (Fold(left[index]) - Fold(right[index]) is not 0 and var order)
                return order;
        }
        return left.Length != right.Length ? left.Length - right.Length : string.CompareOrdinal(x, y);
    }

    static char Fold(char letter)
    {
        var kana = letter is >= 'ァ' and <= 'ヴ' ? (char)(letter - 'ァ' + 'ぁ') : char.ToLowerInvariant(letter);
        return Marked.IndexOf(kana) is >= 0 and var index ? Plain[index] : kana;
    }
}
