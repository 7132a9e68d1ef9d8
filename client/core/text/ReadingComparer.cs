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
        var order = string.CompareOrdinal(Fold(x), Fold(y));
        return order != 0 ? order : string.CompareOrdinal(x, y);
    }

    static string Fold(string? reading) => string.Concat((reading ?? "").Select(Fold));

    static char Fold(char letter)
    {
        var kana = letter is >= 'ァ' and <= 'ヴ' ? (char)(letter - 'ァ' + 'ぁ') : char.ToLowerInvariant(letter);
        return Marked.IndexOf(kana) is >= 0 and var index ? Plain[index] : kana;
    }
}
