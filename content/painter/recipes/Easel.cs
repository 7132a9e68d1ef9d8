using System.Runtime.CompilerServices;

namespace Korvane.Painter;

/// <summary>The usual kinds of recipe. Each depends on the file that asks for it as well.</summary>
static class Easel
{
    /// <summary>Pixels to a unit: small pictures stay sharp in any window, and large ones stay affordable in memory.</summary>
    public const float Fine = 2,
        Broad = 1.5f;

    public static Recipe Drawn(
        string path,
        SKSize size,
        string[] sources,
        object? subject,
        Action<Gouache> draw,
        [CallerFilePath] string file = "")
    {
        float density = size.Width > 600 ? Broad : Fine;
        return Of(path, sources, subject, () => new(Sheet.Plain(size.Width, size.Height, density, draw), density), file);
    }

    public static Recipe Icon(string path, string icon, float size = 128, [CallerFilePath] string file = "") =>
        Of(path, ["icons"], icon, () => new(Icons.Paint(icon, size, Fine), Fine), file);

    /// <summary>A living place, with something painted over it.</summary>
    public static Recipe Scene(
        string path,
        Place place,
        string[] sources,
        object? subject = null,
        Action<Gouache>? over = null,
        [CallerFilePath] string file = ""
    ) =>
        Of(
            path,
            [.. place.Sources, .. sources],
            (place.Air, place.Seed, subject),
            () =>
            {
                var painting = Backlot.Fetch(place, Broad);
                if (over == null)
                    return painting;
                Sheet.Over(painting.Pixels, Broad, over);
                // Whoever stands before the water hides its glints.
                return painting with { Notes = Array.FindAll((Life[])painting.Notes!, spot => spot.Kind != LifeKind.Glint) };
            },
            file);

    public static Recipe Of(string path, string[] sources, object? subject, Func<Painting> paint, [CallerFilePath] string file = "") =>
        new(path, [.. sources, "recipes/Easel.cs", $"recipes/{Path.GetFileName(file)}"], subject, paint);
}
