using System.Diagnostics.CodeAnalysis;

namespace Korvane.Engine;

/// <summary>Files that are whole or absent whenever the program dies, and paths that stay where they belong.</summary>
public static class SafeFile
{
    // About a second.
    const int MostTries = 50;
    static readonly TimeSpan PauseBetweenTries = TimeSpan.FromMilliseconds(20);

    // Access denied, sharing violation and lock violation: what Windows says of a file that somebody else has open.
    static readonly int[] TakenFile = [unchecked((int)0x80070005), unchecked((int)0x80070020), unchecked((int)0x80070021)];

    /// <summary>Writes beside the file and renames. The folder is made if need be; only the user may read the file.</summary>
    /// <param name="isLasting">Whether it must outlive a power cut, which costs time.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool isLasting = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporary = path + ".tmp";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = Patiently(() => new FileStream(temporary, options)))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: isLasting);
        }
        Replace(temporary, path);
    }

    /// <summary>Renames a file, over another if there is one.</summary>
    public static void Replace(string from, string to) => Patiently(() => File.Move(from, to, overwrite: true));

    public static byte[] Read(string path) => Patiently(() => File.ReadAllBytes(path));

    public static byte[]? ReadOrNull(string path) => File.Exists(path) ? Read(path) : null;

    /// <summary>Where the second copy of a file lies without which the player would have to begin again.</summary>
    public static string SpareOf(string path) => $"{path}.spare";

    /// <summary>As <see cref="Write"/>, with a spare.</summary>
    public static void WriteWithSpare(string path, ReadOnlySpan<byte> bytes)
    {
        Write(path, bytes);
        Write(SpareOf(path), bytes, isLasting: false);
    }

    /// <summary>What the file says, or else its spare. Whichever of the two is missing or damaged is made anew from the other.</summary>
    /// <param name="read">Answers null to bytes that are damaged.</param>
    public static T? ReadEither<T>(string path, Func<byte[], T?> read) where T : class
    {
        var spare = SpareOf(path);
        if (ReadOrNull(path) is { } bytes && read(bytes) is { } value)
        {
            if (!File.Exists(spare))
                Mend(spare);
            return value;
        }
        if ((bytes = ReadOrNull(spare)) is not null && (value = read(bytes)) is not null)
        {
            Log.Warning($"{path} is damaged or gone. Its spare takes its place.");
            Mend(path);
            return value;
        }
        return null;

        // What is known does for now, if the disk is full.
        void Mend(string damaged)
        {
            try
            {
                Write(damaged, bytes);
            }
            catch (Exception exception) when (IsFailure(exception))
            {
                Log.Warning($"{damaged} could not be made anew: {exception.Message}");
            }
        }
    }

    /// <summary>
    /// Uses a file that a virus scanner, the search indexer or a backup may be looking at. Windows refuses that meanwhile, so it is tried
    /// again there for a while.
    /// </summary>
    public static T Patiently<T>(Func<T> use)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                return use();
            }
            catch (Exception exception)
                when (OperatingSystem.IsWindows() && TakenFile.Contains(exception.HResult) && tries < MostTries)
            {
                Thread.Sleep(PauseBetweenTries);
            }
        }
    }

    /// <inheritdoc cref="Patiently{T}"/>
    public static void Patiently(Action use) => Patiently(() =>
    {
        use();
        return true;
    });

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

    /// <summary>Whether another process keeps the file to itself. The numbers are those of Windows, Linux and macOS.</summary>
    public static bool IsTaken(IOException exception) => exception.HResult is unchecked((int)0x80070020) or 11 or 35;

    /// <summary>Whether the system refused a file operation, as opposed to a mistake of the program.</summary>
    public static bool IsFailure(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
