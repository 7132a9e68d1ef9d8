/*
 * Reads a gradient tag into four corner colours and paints them onto the vertices of a run of
 * letters. Read runs once for each tag, and ModifyVertices then runs over the finished mesh, where
 * each letter takes four vertices. The run goes from startIndex up to, but not including,
 * endIndex, both counted in drawn letters.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Pellox.Common;

/// <summary>
/// A run of letters between <c>&lt;:color=#RRGGBBAA#RRGGBBAA&gt;</c> and <c>&lt;:/color&gt;</c>. The colours run down each letter;
/// <c>_h</c> turns them sideways, <c>_g</c> spreads them over the run, <c>_x</c> and <c>_y</c> with a number shift them, and
/// <c>[id]</c> names a preset instead.
/// </summary>
public sealed partial class GradientTag(GradientTag.Parameter parameter, int startIndex, int endIndex)
{
    public const string TagPattern = "<:color";
    public const string EndTagPattern = "<:/color>";

    /// <summary>
    /// The length of "&lt;:color=", after which the first colour starts; "#RRGGBBAA" has nine
    /// characters.
    /// </summary>
    const int StartColorIndex = 8;
    const int ColorLength = 9;

    [GeneratedRegex(@"\[([^\]]*)\]")]
    private static partial Regex PresetId { get; }

    public static Parameter Read(string tag, TagParameters? presets)
    {
        // An id that no preset has falls through to the colours in the tag. A preset is handed out
        // itself, not a copy.
        if (PresetId.Match(tag) is { Success: true } id && presets?.GetGradientTagParameter(id.Groups[1].Value) is { } preset)
            return preset;
        var (first, second, isHorizontal) = (ColorAt(tag, 0), ColorAt(tag, 1), tag.Contains("_h", StringComparison.Ordinal));
        return new()
        {
            LeftTopColor = first,
            RightTopColor = isHorizontal ? second : first,
            LeftBottomColor = isHorizontal ? first : second,
            RightBottomColor = second,
            Offset = new(NumberAfter(tag, "_x"), NumberAfter(tag, "_y")),
            IsGroup = tag.Contains("_g", StringComparison.Ordinal),
        };
    }

    public void ModifyVertices(List<Vertex> vertices, SKColor baseColor)
    {
        // The mesh may hold fewer letters than the run, so the end is cut to what is there.
        var end = Math.Min(endIndex * 4, vertices.Count);
        for (var i = startIndex * 4; i < end; i++)
        {
            // For a group the box reaches from the first letter to the last; otherwise it is the
            // letter's own: vertex 6 belongs to the quad that starts at 4.
            var (firstQuad, lastQuad) = parameter.IsGroup ? (startIndex * 4, end - 4) : (i / 4 * 4, i / 4 * 4);
            var (topLeft, bottomRight) = (vertices[firstQuad + 1].Position, vertices[lastQuad + 3].Position);
            var place = (vertices[i].Position - topLeft) / (bottomRight - topLeft);
            // A box without width or height divides by zero; such a place counts as 0.
            place = new(float.IsFinite(place.X) ? place.X : 0, float.IsFinite(place.Y) ? place.Y : 0);
            // The vertex's former colour is not read, so of several tags over one letter the last
            // one applied wins.
            vertices[i] = vertices[i] with { Color = (GetColor(place + parameter.Offset) * baseColor.ToVector()).ToColor() };
        }
    }

    /// <summary>
    /// The second colour starts at 8 + 9 = 17. A colour that is cut short or unreadable becomes
    /// white, which leaves the text's own colour unchanged.
    /// </summary>
    static SKColor ColorAt(string tag, int slot) =>
        StartColorIndex + slot * ColorLength is var start && tag.Length >= start + ColorLength
        && HtmlColor.TryParse(tag.Substring(start, ColorLength), out var color) ? color : SKColors.White;

    /// <summary>
    /// For "_x0.5_y1&gt;" and "_x" the rest is "0.5_y1&gt;", cut at the next "_" or "&gt;" to 0.5.
    /// A missing or unreadable number is 0, and the invariant culture keeps the point a decimal
    /// point everywhere.
    /// </summary>
    static float NumberAfter(string tag, string flag) =>
        tag.Split(flag, 2) is [_, var rest] && float.TryParse(rest.Split('_', '>')[0], NumberStyles.Number, CultureInfo.InvariantCulture,
            out var number) ? number : 0;

    /// <summary>
    /// Mixes the top and the bottom pair sideways first, then the two results downwards.
    /// </summary>
    Vector4 GetColor(Vector2 place) => Vector4.Lerp(
        Vector4.Lerp(parameter.LeftTopColor.ToVector(), parameter.RightTopColor.ToVector(), place.X),
        Vector4.Lerp(parameter.LeftBottomColor.ToVector(), parameter.RightBottomColor.ToVector(), place.X), place.Y);

    public sealed class Parameter
    {
        public string Id { get; set; } = "";
        public SKColor LeftTopColor { get; set; }
        public SKColor RightTopColor { get; set; }
        public SKColor LeftBottomColor { get; set; }
        public SKColor RightBottomColor { get; set; }
        public Vector2 Offset { get; set; }
        public bool IsGroup { get; set; }
    }
}

/// <summary>Gradients that tags can name.</summary>
public sealed class TagParameters : DataAsset
{
    public List<GradientTag.Parameter> gradientTagParameter = [];

    public GradientTag.Parameter? GetGradientTagParameter(string id) => gradientTagParameter.Find(preset => preset.Id == id);
}
