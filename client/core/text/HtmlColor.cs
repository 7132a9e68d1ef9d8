using System.Reflection;
using SkiaSharp;

namespace Korvane;

/// <summary>Colours as game data and web texts write them: #RGB, #RGBA, #RRGGBB, #RRGGBBAA or a name.</summary>
public static class HtmlColor
{
    public static bool TryParse(string text, out SKColor color)
    {
        if (text is ['#', .. var digits])
        {
            // HTML puts the alpha last, Skia first.
            var alphaLength = digits.Length is 4 or 8 ? digits.Length / 4 : 0;
            return SKColor.TryParse($"#{digits[^alphaLength..]}{digits[..^alphaLength]}", out color);
        }
        var named = typeof(SKColors).GetField(text, BindingFlags.Public | BindingFlags.Static | BindingFlags.IgnoreCase);
        color = named?.GetValue(null) as SKColor? ?? default;
        return named is not null;
    }
}
