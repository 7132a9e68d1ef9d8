/*
 * Deletes cached content, either in a background sweep of what the catalogue does not list or on
 * request by folder or file. The sweep compares bare file names with the catalogue it started from
 * and stops once another is adopted. Requested paths first pass through Inside, which refuses
 * those outside the given root. Both ways end in TryDelete, so one file that cannot be deleted
 * does not stop the rest.
 */
namespace Thandry.Services.Assets;

public static partial class Indexer
{
    /// <summary>
    /// Setting AttributesToSkip replaces its default, so hidden and system files are found too,
    /// while links are not followed out of the cache.
    /// </summary>
    static readonly EnumerationOptions WholeTreeWithoutLinks =
        new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };

    static Job? cleaning;

    public static bool IsCleaning => cleaning is { IsDone: false };

    /// <summary>Deletes, in the background, what the catalogue in use does not list and what earlier processes left half done.</summary>
    public static void StartCleaner()
    {
        if (IsCleaning || catalogue == Catalogue.Empty)
            return;
        var listed = catalogue;
        (string Folder, IEnumerable<string>? Kept)[] folders =
        [
            (IndexDataPath, []),
            (AssetBundleDataPath, listed.BundleSizes.Keys),
            (RawsDataPath, listed.Raws?.Values.Select(entry => entry.Name)),
            (ScrambledDataPath, listed.Scrambles?.Values.Select(entry => entry.Name)),
        ];
        // A null list means the document says nothing of that folder, which is left alone; an
        // empty one, as for the indexes, clears it.
        cleaning = Job.Run(() => folders.Sum(folder => folder.Kept is null ? 0 : Clean(folder.Folder, [.. folder.Kept], listed)));
    }

    /// <summary>Deletes all content. The catalogue in use stays.</summary>
    public static void ClearDownloadCacheAll()
    {
        foreach (var folder in (string[])[IndexDataPath, AssetBundleDataPath, RawsDataPath, ScrambledDataPath])
            DeleteDlcDirectory(folder);
    }

    /// <summary>The path comes from game data, so it must lie below the raw files.</summary>
    public static void ClearDlcRawDirectory(string dlcRawUnderPath)
    {
        if (Inside(RawsDataPath, dlcRawUnderPath) is { } folder)
            DeleteDlcDirectory(folder);
    }

    /// <summary>Files that are still arriving stay, and so do the folders, into which the next may come at any moment.</summary>
    public static void DeleteDlcDirectory(string targetDirectory)
    {
        if (Inside(DataPrefixPath, targetDirectory) is not { } folder || !Directory.Exists(folder))
            return;
        foreach (var file in WholeFiles(folder))
            TryDelete(file, DeleteFile);
    }

    public static void ClearDownloadFileCache(string targetFilePath)
    {
        if (Inside(DataPrefixPath, targetFilePath) is { } file && File.Exists(file))
            TryDelete(file, DeleteFile);
    }

    static int Clean(string folder, HashSet<string> kept, Catalogue listed)
    {
        if (!Directory.Exists(folder))
            return 0;
        // The catalogue is checked again before each deletion, since a newer one may list files
        // that this one does not. Files deleted by then stay deleted.
        return WholeFiles(folder).Where(file => !kept.Contains(Path.GetFileName(file)))
            .TakeWhile(_ => catalogue == listed)
            .Count(file => TryDelete(file, DeleteFile));
    }

    /// <summary>
    /// GetFiles returns a finished array, so deleting while walking it is harmless. Temporary files
    /// of another process normally carry another extension and are therefore included.
    /// </summary>
    static IEnumerable<string> WholeFiles(string folder) => Directory.GetFiles(folder, "*", WholeTreeWithoutLinks)
        .Where(file => Path.GetExtension(file) != Downloader.TempExtension);

    static string? Inside(string root, string path)
    {
        var resolved = SafeFile.Below(root, path);
        if (resolved is null)
            Log.Warning($"\"{path}\" is not below {root} and is not deleted.");
        return resolved;
    }

    static void DeleteFile(string file)
    {
        // On Windows a read-only file cannot be deleted until the attribute is cleared.
        File.SetAttributes(file, FileAttributes.Normal);
        File.Delete(file);
    }

    static bool TryDelete(string path, Action<string> delete)
    {
        try
        {
            delete(path);
            return true;
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Warning($"File.Delete.Failed.\n{path}");
            return false;
        }
    }
}
