/*
 * Compares the folders on disk with those of the client. Each folder found below one of the Parts
 * needs a namesake under client, unless it is called endpoints or records or is listed in
 * OnlyHere.
 */
using Korvane.Content;

namespace Korvane.Tests;

/// <summary>Whatever belongs to a feature lies under its one word, and is divided as in the client, in whichever part one looks.</summary>
public sealed class FolderTests
{
    static readonly string[] Parts =
    [
        "client/api", "client/masterdata", "client/state", "content/layouts", "content/tables", "content/texts", "services/features",
        "tests/unit",
    ];

    static readonly string[] OnlyHere =
    [
        "client/masterdata/pack", "client/masterdata/texts", "client/state/messages", "content/layouts/built-in", "content/layouts/theme",
        "tests/unit/content", "tests/unit/engine", "tests/unit/month",
    ];

    [Fact]
    public void EveryPartHasTheClientsFolders()
    {
        // Depth counts from zero, so 1 reaches the children and grandchildren of a part.
        var twoDeep = new EnumerationOptions { RecurseSubdirectories = true, MaxRecursionDepth = 1 };
        // For services/features/guild/raid, word is guild/raid, and client/guild/raid must exist.
        var strange =
            from part in Parts
            from folder in Directory.EnumerateDirectories(Sources.PathOf(part), "*", twoDeep)
            let path = Path.GetRelativePath(Sources.Root, folder).Replace('\\', '/')
            let word = path[(part.Length + 1)..]
            where Path.GetFileName(word) is not ("endpoints" or "records") && !OnlyHere.Contains(path)
                && !Directory.Exists(Sources.PathOf($"client/{word}"))
            select $"{path}: there is no client/{word}";
        Assert.Equal([], strange);
    }
}
