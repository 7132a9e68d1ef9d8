namespace Pellox.Common;

/// <summary>Files that are fetched together, and how far they are.</summary>
public sealed class DownloadBatch(IReadOnlyCollection<DownloadInformation> files)
{
    Downloader[] downloaders = [];

    public long TotalBytes { get; } = files.GetTotalSizeInBytes();
    public float Progress => TotalBytes == 0 ? 0 : Math.Min(1, (float)ReceivedBytes / TotalBytes);

    /// <summary>The last run had to give up on a file.</summary>
    public bool HasFailed => Array.Exists(downloaders, downloader => downloader.IsError);

    /// <summary>Of files that are not there, however much of them has arrived.</summary>
    public long MissingBytes =>
        TotalBytes - downloaders.Where(downloader => downloader.IsDone).Sum(downloader => (long)downloader.FileLength);

    public long ReceivedBytes
    {
        get
        {
            long sum = 0;
            foreach (var downloader in downloaders)
                sum += downloader.Progress;
            return sum;
        }
    }

    /// <summary>
    /// Calls back every frame, and ends when no download at all is left, whoever started it. Run again, it fetches what failed.
    /// </summary>
    public IEnumerator Run(Action onProgress)
    {
        downloaders = [.. files.Select((file, index) => downloaders.ElementAtOrDefault(index) is { IsDone: true } done
            ? done
            : Indexer.Download(file))];
        while (Downloader.IsRunning)
        {
            onProgress();
            yield return null;
        }
    }
}
