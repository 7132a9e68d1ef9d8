using Korvane.Engine;
using Thandry.Services.Network;

namespace Korvane.Content;

/// <summary>
/// Notes beside a build what it was made from and what it left, so that the next one sees at a glance whether there is anything to do.
/// </summary>
sealed class BuildNote
{
    readonly string folder;
    readonly string inputs;

    public BuildNote(string folder, DateOnly today)
    {
        this.folder = folder;
        inputs = Product.Hash([
            today.ToString("O"), Convert.ToHexString(WireSettings.ContentKey),
            .. CodeVersion.OfAllBehind(typeof(BuildNote).Assembly), .. FilesIn(Sources.PathOf("content")),
        ]);
    }

    string FilePath => Path.Combine(folder, "last-build");

    /// <summary>The version of the last build, if nothing has been touched since.</summary>
    public string? FindVersion() =>
        File.Exists(FilePath) && SafeFile.Patiently(() => File.ReadAllLines(FilePath)) is [var version, var key] && key == Key()
            ? version
            : null;

    public void Write(string version)
    {
        string[] lines = [version, Key()];
        SafeFile.Patiently(() => File.WriteAllLines(FilePath, lines));
    }

    string Key() => Product.Hash([inputs, .. Directory.GetDirectories(folder).Order(StringComparer.Ordinal).SelectMany(FilesIn)]);

    // Reading them all would take a second or two.
    static IEnumerable<string> FilesIn(string folder) => new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories)
        .Select(file => $"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}").Order(StringComparer.Ordinal);
}
