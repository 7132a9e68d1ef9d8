using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>How a stretch of text is set. Without a colour it has the text's.</summary>
readonly record struct TextStyle(Face Face, float Size, SKColor? Color = null, bool IsItalic = false, Sprite? Sprite = null);

/// <summary>
/// The tags of a text: <c>color=#RRGGBB[AA]</c>, <c>size=n</c>, <c>b</c>, <c>i</c> and <c>sprite name="x"</c>. Others show as text.
/// </summary>
public static class RichText
{
    internal const char SpriteMark = '\uFFFC';

    const float LargestSize = 500;

    // Texts are shaped one at a time, and a fight writes a line with every blow.
    static readonly StringBuilder Shown = new();
    static readonly List<Tag> Open = [];

    /// <summary>Finds the pictures of sprite tags; by default among the built-in icons.</summary>
    public static Func<string, Sprite?> Sprites { get; set; } = name => BuiltIn.Load<Sprite>($"Built-in/Icons/{name}");

    /// <summary>Makes what a player wrote safe to put into a text with tags. It looks the same.</summary>
    public static string Escape(string text) => text.Replace("<", "<\u2060", StringComparison.Ordinal);

    /// <summary>Answers the text without its tags, and lists where each style begins in it.</summary>
    internal static string Parse(string source, TextStyle plain, List<(int Start, TextStyle Style)> styles)
    {
        Shown.Clear();
        Open.Clear();
        for (var i = 0; i < source.Length; i++)
        {
            var end = source[i] == '<' ? source.IndexOf('>', i) : -1;
            if (end < 0)
            {
                Shown.Append(source[i]);
                continue;
            }
            var tag = Tag.Read(source, i + 1, end);
            var name = source.AsSpan()[tag.Name];
            if (name is "sprite name" or "sprite\u00A0name")
            {
                styles.Add((Shown.Length, Combine(plain, source) with { Sprite = Sprites(source[tag.Value]) }));
                Shown.Append(SpriteMark);
            }
            else if (name is "/color" or "/size" or "/b" or "/i")
                Close(name[1..], source);
            else if (Apply(plain, name, source.AsSpan()[tag.Value]) is not null)
                Open.Add(tag);
            else
            {
                Shown.Append(source[i]);
                continue;
            }
            styles.Add((Shown.Length, Combine(plain, source)));
            i = end;
        }
        return Shown.ToString();
    }

    static void Close(ReadOnlySpan<char> name, string source)
    {
        var last = Open.Count - 1;
        while (last >= 0 && !name.SequenceEqual(source.AsSpan()[Open[last].Name]))
            last--;
        if (last >= 0)
            Open.RemoveAt(last);
    }

    static TextStyle Combine(TextStyle plain, string source)
    {
        foreach (var tag in Open)
            plain = Apply(plain, source.AsSpan()[tag.Name], source.AsSpan()[tag.Value]) ?? plain;
        return plain;
    }

    static TextStyle? Apply(TextStyle style, ReadOnlySpan<char> name, ReadOnlySpan<char> value) => name switch
    {
        "b" when value is "" => style with { Face = Face.Strong },
        "i" when value is "" => style with { IsItalic = true },
        "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and <= LargestSize =>
            style with { Size = size },
        "color" when ParseColor(value) is { } color => style with { Color = color },
        _ => null,
    };

    // Alpha comes last here, where Skia's own parser expects it first.
    static SKColor? ParseColor(ReadOnlySpan<char> value)
    {
        if (value is not ['#', ..] || value.Length is not (7 or 9)
            || !uint.TryParse(value[1..], NumberStyles.HexNumber, null, out var bits))
            return null;
        return new SKColor(value.Length == 7 ? bits | 0xFF000000 : uint.RotateRight(bits, 8));
    }

    /// <summary>Where in the source it says what. A tag without a value has an empty one.</summary>
    readonly record struct Tag(Range Name, Range Value)
    {
        public static Tag Read(string source, int start, int end)
        {
            var equals = source.IndexOf('=', start, end - start);
            return equals < 0
                ? new(start..end, end..end)
                : new(Trimmed(source, start, equals, ""), Trimmed(source, equals + 1, end, "\"'/"));
        }

        static Range Trimmed(string source, int start, int end, string marks)
        {
            while (start < end && IsMargin(source[start]))
                start++;
            while (start < end && IsMargin(source[end - 1]))
                end--;
            return start..end;

            bool IsMargin(char letter) => char.IsWhiteSpace(letter) || marks.Contains(letter);
        }
    }
}
