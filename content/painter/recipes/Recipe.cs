namespace Korvane.Painter;

/// <summary>How one picture is made.</summary>
/// <param name="Path">The asset path that the game asks for.</param>
/// <param name="Sources">
/// The painter's files and folders that it depends on, besides the paint box. "icons" stands for those icons only which the subject or
/// the other sources name.
/// </param>
/// <param name="Subject">Whatever else decides the picture, such as a performer's look; it is compared as text.</param>
public sealed record Recipe(string Path, string[] Sources, object? Subject, Func<Painting> Paint)
{
    const string NamedIcons = "icons";

    /// <summary>For lists; null if there is none.</summary>
    public Thumbnail? Thumbnail { get; init; }

    /// <summary>Changes whenever the picture might.</summary>
    public string Key => $"{Path} {Subject} {string.Join(' ', Dependencies.Select(source => SourceText.Of(source).Hash))}";

    IEnumerable<string> Dependencies =>
        Sources.Append("paint").SelectMany(source => source == NamedIcons ? Icons.SourcesOf(IconWords) : [source]).Distinct();

    // A list of recipes names the icons of all its pictures, so it is passed over where the subject is this picture's own icon.
    IEnumerable<string> IconWords => Sources
        .Where(source => source != NamedIcons)
        .Where(source => !(Subject is string name && Icons.Exists(name) && source.StartsWith("recipes/", StringComparison.Ordinal)))
        .SelectMany(source => SourceText.Of(source).Names)
        .Concat(SourceText.WordsOf($"{Subject}"));
}
