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

    /// <summary>Finds the pictures of sprite tags; by default among the built-in icons.</summary>
    public static Func<string, Sprite?> Sprites { get; set; } = name => BuiltIn.Load<Sprite>($"Built-in/Icons/{name}");

    /// <summary>Makes what a player wrote safe to put into a text with tags. It looks the same.</summary>
    public static string Escape(string text) => text.Replace("<", "<\u2060", StringComparison.Ordinal);

    /// <summary>Answers the text without its tags, and lists where each style begins in it.</summary>
    internal static string Parse(string source, TextStyle plain, List<(int Start, TextStyle Style)> styles)
    {
        var text = new StringBuilder(source.Length);
        List<(string Name, string Value)> open = [];
        for (var i = 0; i < source.Length; i++)
        {
            var end = source[i] == '<' ? source.IndexOf('>', i) : -1;
            if (end < 0)
            {
                text.Append(source[i]);
                continue;
            }
            var tag = source[(i + 1)..end].Replace('\u00A0', ' ');
            var (name, value) = tag.Split('=', 2) is [var key, var rest] ? (key.Trim(), rest.Trim(' ', '"', '\'', '/')) : (tag, "");
            if (name == "sprite name")
            {
                styles.Add((text.Length, Combine(plain, open) with { Sprite = Sprites(value) }));
                text.Append(SpriteMark);
            }
            else if (name is "/color" or "/size" or "/b" or "/i")
                Close(name[1..], open);
            else if (Apply(plain, name, value) is not null)
                open.Add((name, value));
            else
            {
                text.Append(source[i]);
                continue;
            }
            styles.Add((text.Length, Combine(plain, open)));
            i = end;
        }
        return text.ToString();
    }

    static void Close(string name, List<(string Name, string Value)> open)
    {
        if (open.FindLastIndex(tag => tag.Name == name) is >= 0 and var index)
            open.RemoveAt(index);
    }

    static TextStyle Combine(TextStyle plain, List<(string Name, string Value)> open) =>
        open.Aggregate(plain, (style, tag) => Apply(style, tag.Name, tag.Value) ?? style);

    static TextStyle? Apply(TextStyle style, string name, string value) => name switch
    {
        "b" when value == "" => style with { Face = Face.Strong },
        "i" when value == "" => style with { IsItalic = true },
        "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and <= LargestSize =>
            style with { Size = size },
        "color" when ParseColor(value) is { } color => style with { Color = color },
        _ => null,
    };

    // Alpha comes last here, where Skia's own parser expects it first.
    static SKColor? ParseColor(string value)
    {
        if (value is not ['#', ..] || value.Length is not (7 or 9)
            || !uint.TryParse(value[1..], NumberStyles.HexNumber, null, out var bits))
            return null;
        return new SKColor(value.Length == 7 ? bits | 0xFF000000 : uint.RotateRight(bits, 8));
    }
}
