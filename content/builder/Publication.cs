using Korvane.Engine;

namespace Korvane.Content;

/// <summary>
/// The folder that "dotnet publish" makes. It holds the content ready made, and the sheets from which the <see cref="Almanac"/> makes game
/// data for the present week, season and month. Nothing is written to it when it is played.
/// </summary>
public static class Publication
{
    const string Content = "content";
    const string Fonts = "fonts";

    static readonly string ListFile = Path.Combine(Content, "files");

    /// <summary>Whether the program lies in such a folder, and not in the repository.</summary>
    public static bool IsRunning { get; } = Directory.Exists(ContentFolder);

    /// <inheritdoc cref="ContentBuilder.DefaultFolder"/>
    public static string ContentFolder => Path.Combine(AppContext.BaseDirectory, Content);

    /// <summary>Adds the content to a program that has just been published there.</summary>
    public static BuildResult Write(string folder)
    {
        var result = ContentBuilder.Build(Path.Combine(folder, Content), progress: Console.WriteLine);
        foreach (var sheet in TableSource.Files)
        {
            var copy = Path.Combine(folder, sheet);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(Sources.PathOf(sheet), copy, overwrite: true);
        }
        foreach (var sheets in TableSource.Folders)
            Work.DeleteOthers(Path.Combine(folder, sheets), TableSource.Files.Select(sheet => Path.Combine(folder, sheet)));

        var list = Path.Combine(folder, ListFile);
        File.Delete(list);
        List<string> files = [.. from part in new[] { Content, Fonts }
                                 from file in Directory.GetFiles(Path.Combine(folder, part), "*", SearchOption.AllDirectories)
                                 let path = Path.GetRelativePath(folder, file).Replace('\\', '/')
                                 select $"{new FileInfo(file).Length} {path}"];
        File.WriteAllLines(list, files);
        return result;
    }

    /// <summary>
    /// A file of the running program that is missing or has another size than when it was published, as after a broken download; null if
    /// there is none.
    /// </summary>
    public static string? FindDamagedFile()
    {
        var list = Path.Combine(AppContext.BaseDirectory, ListFile);
        return File.Exists(list)
            ? SafeFile.Patiently(() => File.ReadAllLines(list)).FirstOrDefault(line => !IsWhole(line))?.Split(' ', 2)[^1]
            : ListFile;
    }

    static bool IsWhole(string line) =>
        line.Split(' ', 2) is [var size, var path]
        && new FileInfo(Path.Combine(AppContext.BaseDirectory, path)) is { Exists: true } file
        && size == $"{file.Length}";
}
