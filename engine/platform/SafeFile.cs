using System.Diagnostics.CodeAnalysis;

namespace Korvane.Engine;

/// <summary>Files that are whole or absent whenever the program dies, and paths that stay where they belong.</summary>
public static class SafeFile
{
    // About a second.
    const int MostTries = 50;
    static readonly TimeSpan PauseBetweenTries = TimeSpan.FromMilliseconds(20);

    /// <summary>Writes beside the file and renames. The folder is made if need be; only the user may read the file.</summary>
    /// <param name="isLasting">Whether it must outlive a power cut, which costs time.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool isLasting = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporary = path + ".tmp";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(temporary, options))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: isLasting);
        }
        Replace(temporary, path);
    }

    /// <summary>
    /// Renames a file, over another if there is one. Windows refuses that while a virus scanner, the search indexer or a backup looks at
    /// either of them, so it is tried again there for a while.
    /// </summary>
    public static void Replace(string from, string to)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                File.Move(from, to, overwrite: true);
                return;
            }
            catch (Exception exception)
                when (OperatingSystem.IsWindows() && IsFailure(exception) && tries < MostTries && File.Exists(from))
            {
                Thread.Sleep(PauseBetweenTries);
            }
        }
    }

    public static byte[]? ReadOrNull(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    /// <summary>Whether a name from outside names a file and nothing more: no folder, no drive, no "..".</summary>
    public static bool IsPlainName([NotNullWhen(true)] string? name) =>
        !string.IsNullOrWhiteSpace(name) && name is not ("." or "..") && name.AsSpan().IndexOfAny("/\\:\0") < 0;

    /// <summary>The full path, or null if it is not below <paramref name="root"/> or leads through a link.</summary>
    public static string? Below(string root, string path)
    {
        if (path.Contains('\0'))
            return null;
        root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(root));
        var full = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path, root));
        if (!full.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            return null;
        for (var step = full; step.Length > root.Length; step = Path.GetDirectoryName(step)!)
        {
            if (new FileInfo(step).LinkTarget is not null)
                return null;
        }
        return full;
    }

    /// <summary>Whether the system refused a file operation, as opposed to a mistake of the program.</summary>
    public static bool IsFailure(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
