using System.Globalization;

namespace Korvane.Engine;

/// <summary>A text being edited: caret, selection and what the keys do to them. It never stands inside a character.</summary>
sealed class TextEntry
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    /// <summary>The longest beginning of at most that many 16-bit units that halves no pair.</summary>
    public static string Cut(string text, int length) =>
        text.Length <= length ? text : length <= 0 ? "" : text[..(char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];

    public void Set(string text) => (Text, Caret, Anchor) = (text, text.Length, text.Length);

    public void MoveTo(int index, bool extend)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!extend)
            Anchor = Caret;
    }

    public void Step(bool forward, bool extend) =>
        MoveTo(Start != End && !extend ? (forward ? End : Start) : forward ? Next(Caret) : Previous(Caret), extend);

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void Erase(bool forward)
    {
        if (Start == End)
            Step(forward, extend: true);
        Insert("");
    }

    /// <summary>The text as it would be with these words in place of the selection.</summary>
    public string With(string words) => Text[..Start] + words + Text[End..];

    public void Insert(string words)
    {
        (var start, Text) = (Start, With(words));
        MoveTo(start + words.Length, extend: false);
    }

    int Next(int index) => index + StringInfo.GetNextTextElementLength(Text, index);

    int Previous(int index) => StringInfo.ParseCombiningCharacters(Text).LastOrDefault(start => start < index);
}
