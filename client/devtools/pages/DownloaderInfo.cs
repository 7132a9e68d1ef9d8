/*
 * Shows the downloader's settings and its running downloads as a live page, read anew from the
 * static Downloader in each frame.
 */
using System.Text;

namespace Pellox.Development;

public static class DownloaderInfo
{
    public static PageInfo Page => PageInfo.Live(nameof(DownloaderInfo), Write);

    static void Write(StringBuilder text)
    {
        text.AppendLine($"Downloader.IsFast = {Downloader.IsFast}");
        text.AppendLine($"DownloadingCount = {Downloader.All.Count}");
        text.AppendLine($"MaxParallels = {Downloader.MaxParallels}");
        text.Append("DownloadingPaths...");
        foreach (var file in Downloader.Downloading)
        {
            // The cast makes this a float division, so 50 of 200 gives 0.25; a length of 0 gives 0
            // without dividing.
            var share = file.FileLength > 0 ? (float)file.Progress / file.FileLength : 0;
            text.Append($"\n{Path.GetFileName(file.Path)}\n{FileEntry.ReadableFormatSize(file.FileLength, 2)}[{share:P1}]");
        }
    }
}
