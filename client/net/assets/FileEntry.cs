using System.Globalization;

namespace Thandry.Services.Assets;

/// <summary>A raw or scrambled file of the catalogue.</summary>
/// <param name="Name">Its name on the server and on the device.</param>
/// <param name="Path">What callers ask for.</param>
public sealed record FileEntry(string Name, string Path, long OriginalSize)
{
    static readonly string[] Units = ["B", "KB", "MB", "GB", "TB", "PB", "EB"];

    /// <summary>A size as the player reads it, with at most <paramref name="rounding"/> decimals: "1.5KB".</summary>
    public static string ReadableFormatSize(long byteCount, int rounding)
    {
        var (value, place) = ((double)byteCount, 0);
        for (; Math.Abs(value) >= 1024; place++)
            value /= 1024;
        return Math.Round(value, rounding).ToString(CultureInfo.InvariantCulture) + Units[place];
    }
}

public static class FileEntryHelper
{
    public static string WithUnitString(long sizeInBytes) => FileEntry.ReadableFormatSize(sizeInBytes, 0);
}
