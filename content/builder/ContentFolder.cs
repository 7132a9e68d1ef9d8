using Korvane.Engine;

namespace Korvane.Content;

/// <summary>
/// The folder of the content that a program plays, which stays its own until disposed. A game day other than today's has one to itself, so
/// that a game that is running keeps its content. It goes at the next start, once nobody plays in it any more.
/// </summary>
public sealed class ContentFolder : IDisposable
{
    readonly IDisposable use;

    /// <param name="usual">Where today's content lies.</param>
    public ContentFolder(DateOnly day, string? usual = null)
    {
        usual ??= ContentBuilder.DefaultFolder;
        Path = day == ContentBuilder.Today ? usual : $"{usual}-{day:yyyyMMdd}";
        // One at a time, or somebody could move into a folder that is being deleted.
        using var turn = FileLock.Take($"{usual}.lock");
        var name = System.IO.Path.GetFileName(usual);
        foreach (var other in Directory.GetDirectories(System.IO.Path.GetDirectoryName(usual)!, $"{name}-*"))
            DeleteIfUnused(other);
        use = FileLock.Share(UseOf(Path));
    }

    public string Path { get; }

    public void Dispose() => use.Dispose();

    void DeleteIfUnused(string folder)
    {
        if (folder == Path || FileLock.TryTake(UseOf(folder)) is not { } unused)
            return;
        unused.Dispose();
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Info($"{folder} is no longer needed, but cannot be deleted: {exception.Message}");
        }
    }

    static string UseOf(string folder) => System.IO.Path.Combine(folder, "in-use");
}
