using System.Collections.Concurrent;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>
/// The files of the repository that content is made from. Paths are relative to its root and written with "/". A published program has
/// those that it still needs beside it.
/// </summary>
public static class Sources
{
    static readonly ConcurrentDictionary<string, Lazy<string>> Hashes = new();

    public static string Root { get; } = FindRoot();

    public static string PathOf(string path) => Path.Combine(Root, path);

    /// <summary>The files in a folder and below it, in a fixed order; none if there is no such folder.</summary>
    public static List<string> In(string folder, string pattern = "*") => Directory.Exists(PathOf(folder))
        ? [.. Directory.EnumerateFiles(PathOf(folder), pattern, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Root, file).Replace('\\', '/')).Order(StringComparer.Ordinal)]
        : [];

    public static string ReadText(string path) => SafeFile.Patiently(() => File.ReadAllText(PathOf(path)));

    public static Product Read(string path) => Product.Of(SafeFile.Read(PathOf(path)));

    /// <summary>Changes when one of these files does, or anything in one of these folders.</summary>
    public static string Hash(params IEnumerable<string> paths) =>
        Product.Hash(paths.Select(path => Hashes.GetOrAdd(path, key => new Lazy<string>(() => HashOne(key))).Value));

    static string HashOne(string path) => Directory.Exists(PathOf(path))
        ? Product.Hash(In(path).SelectMany(file => (string[])[file, Read(file).Key]))
        : Read(path).Key;

    static string FindRoot()
    {
        if (Publication.IsRunning)
            return AppContext.BaseDirectory;
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Korvane.slnx")))
                return folder.FullName;
        }
        throw new DirectoryNotFoundException($"{Publication.ContentFolder} is missing.");
    }
}
