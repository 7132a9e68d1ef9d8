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

    /// <summary>The longest beginning of at most that many 16-bit units that halves no pair; 0 means no limit.</summary>
    public static string Cut(string text, int limit) =>
        limit <= 0 || text.Length <= limit ? text : text[..(char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];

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
        Insert("", 0);
    }

    /// <summary>Replaces the selection with as much of <paramref name="text"/> as the limit leaves room for.</summary>
    public void Insert(string text, int limit)
    {
        var room = limit - (Text.Length - (End - Start));
        text = limit > 0 && room <= 0 ? "" : Cut(text, limit > 0 ? room : 0);
        var start = Start;
        Text = Text[..start] + text + Text[End..];
        MoveTo(start + text.Length, extend: false);
    }

    int Next(int index) => index + StringInfo.GetNextTextElementLength(Text, index);

    int Previous(int index) => StringInfo.ParseCombiningCharacters(Text).LastOrDefault(start => start < index);
}
