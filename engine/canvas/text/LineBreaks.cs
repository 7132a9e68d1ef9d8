namespace Korvane.Engine;

/// <summary>Where a line may end: after spaces and hyphens, and between Japanese characters unless their rules forbid it.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々ー…‥〜～）〕］｝〉》」』】’”％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ♪,.:;?!)]}%";
    const string NeverLast = "（〔［｛〈《「『【‘“([{￥＄〜～";
    const string Counters = "日時月年分秒回人倍個枚位";
    const int LongestName = 12;

    public static bool IsJapanese(char character) => character is >= '\u2E80' and not RichText.SpriteMark;

    public static bool IsBlank(char character) => character is ' ' or '\t' or '\u3000';

    public static bool IsHardBreak(char character) => character is '\n' or '\r';

    /// <summary>Whether a line may begin with the character at that index.</summary>
    public static bool MayBreakBefore(ReadOnlySpan<char> text, int index)
    {
        var (before, next) = (text[index - 1], text[index]);
        if (IsBlank(next) || before is '\u00A0' or '\u2060' || next is '\u00A0' or '\u2060')
            return false;
        if (IsBlank(before))
            return true;
        if (NeverFirst.Contains(next) || NeverLast.Contains(before))
            return false;
        if (before is '-' or '—' or '–')
            return char.IsLetter(next) && index > 1 && char.IsLetter(text[index - 2]);

        // A loan word and a number with its counter each read as one word.
        if ((IsKatakana(before) && IsKatakana(next)) || (char.IsDigit(before) && (char.IsDigit(next) || Counters.Contains(next))))
            return false;
        return IsJapanese(before) || IsJapanese(next);
    }

    /// <summary>A guess where a long phrase parts best: a new script begins, and it isn't an ending in hiragana.</summary>
    public static bool MayBeTwoWords(char before, char next) =>
        !IsHiragana(next) && (IsHiragana(before) || IsKatakana(before) != IsKatakana(next));

    /// <summary>A short quotation is what somebody or something is called.</summary>
    public static bool IsInName(ReadOnlySpan<char> text, int index)
    {
        var start = text[..index].LastIndexOfAny('「', '」');
        var length = text[index..].IndexOfAny('「', '」') + index - start;
        return start >= 0 && text[start] == '「' && length <= LongestName && text[start + length] == '」';
    }

    /// <summary>A costume's title stands in brackets of its own behind the performer's name.</summary>
    public static bool IsInBrackets(ReadOnlySpan<char> text, int index) =>
        text[..index].LastIndexOfAny('［', '］') is >= 0 and var start && text[start] == '［' && text[index..].Contains('］');

    static bool IsHiragana(char character) => character is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(char character) => character is (>= 'ァ' and <= 'ヺ') or 'ー';
}
