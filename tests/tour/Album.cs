/*
 * Writes a picture's bytes to the folder, creating it if missing and replacing a file of the same
 * name, then prints the path.
 */
namespace Korvane.Tour;

/// <summary>Where the pictures of a walk go, as NAME-DETAIL.LANGUAGE.png.</summary>
public sealed record Album(string Folder, bool KeepsOnlyFailures = false)
{
    public const string Failure = "failed";

    public string Name { get; init; } = "";

    /// <summary>
    /// Save doesn't ask this itself, so its callers have to.
    /// </summary>
    internal bool Keeps(string? detail) => !KeepsOnlyFailures || detail == Failure;

    internal void Save(byte[] png, string? detail, string language)
    {
        var name = detail is null ? Name : $"{Name}-{detail}";
        var path = Path.Combine(Directory.CreateDirectory(Folder).FullName, $"{name}.{language}.png");
        File.WriteAllBytes(path, png);
        Console.WriteLine(path);
    }
}
