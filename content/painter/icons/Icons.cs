using System.Reflection;

namespace Korvane.Painter;

/// <summary>
/// Painted icons, each in a box of 100 around the origin. Every public method of a class named "…Icons" is one, under its name with a
/// small first letter.
/// </summary>
static class Icons
{
    const float Box = 104;

    static readonly Dictionary<string, MethodInfo> ByName = typeof(Icons)
        .Assembly.GetTypes()
        .Where(type => type != typeof(Icons) && type.Name.EndsWith(nameof(Icons), StringComparison.Ordinal))
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
        .ToDictionary(method => Uncapitalised(method.Name));

    public static IEnumerable<string> Names => ByName.Keys;

    public static bool Exists(string name) => ByName.ContainsKey(name);

    public static string Uncapitalised(string name) => char.ToLowerInvariant(name[0]) + name[1..];

    /// <summary>The file that paints an icon.</summary>
    public static string SourceOf(string name) => $"icons/{ByName[name].DeclaringType!.Name}.cs";

    /// <summary>The files that paint the icons and classes of icons among these words, with all that those call in turn.</summary>
    public static IEnumerable<string> SourcesOf(IEnumerable<string> words)
    {
        List<string> files = [.. FilesOf(words).Distinct()];
        for (int i = 0; i < files.Count; i++)
            files.AddRange([.. FilesOf(SourceText.Of(files[i]).Names).Except(files)]);
        return files.Append("icons/Icons.cs").Order(StringComparer.Ordinal);

        static IEnumerable<string> FilesOf(IEnumerable<string> words) => words
            .Where(word => Exists(word) || word.EndsWith(nameof(Icons), StringComparison.Ordinal))
            .Select(word => Exists(word) ? SourceOf(word) : $"icons/{word}.cs");
    }

    /// <summary>An icon on a sheet of its own. One that reaches beyond its box is painted smaller, so that nothing is cut off.</summary>
    public static SKBitmap Paint(string name, float size, float density)
    {
        float side = size / MathF.Max(1, ReachOf(name)),
            margin = (size - side) / 2;
        return Sheet.ByHand(
            size, size, density, new Hand(.5f, .5f, size / Box), brush => Draw(brush, name, SKRect.Create(margin, margin, side, side)));
    }

    /// <summary>An icon as part of a larger picture.</summary>
    public static void Draw(Gouache brush, string name, SKRect place)
    {
        var before = (brush.LineWidth, brush.Streak);
        (brush.LineWidth, brush.Streak) = (Math.Clamp(690 / place.Width, 1.8f, 4.8f), .06f);
        using (brush.At(place.MidX, place.MidY, scale: place.Width / Box))
            ByName[name].Invoke(null, [brush]);
        (brush.LineWidth, brush.Streak) = before;
    }

    public static void Draw(Gouache brush, string name, float x, float y, float size, float degrees = 0)
    {
        using (brush.At(x, y, degrees))
            Draw(brush, name, SKRect.Create(-size / 2, -size / 2, size, size));
    }

    /// <summary>How far an icon goes from the middle of its box, whose edge is at 1. Glows may go further.</summary>
    static float ReachOf(string name)
    {
        const int Middle = (int)Box;
        using var sheet = Sheet.Plain(2 * Middle, 2 * Middle, 1, brush => Draw(brush, name, Middle, Middle, Box));
        var pixels = Pixels.Of(sheet);
        int reach = 0;
        for (int y = -Middle, i = 0; y < Middle; y++)
        for (int x = -Middle; x < Middle; x++, i++)
            if (pixels[i] >> 24 > 127)
                reach = Math.Max(reach, Math.Max(Math.Abs(x), Math.Abs(y)));
        return (reach + 2) / (Box / 2);
    }
}
