namespace Thandry.Services.Core;

public static class DownloadInformationExtensions
{
    /// <summary>Whether the first of these files is on the device.</summary>
    public static bool HasAsset(this IEnumerable<DownloadInformation> downloads) =>
        downloads.FirstOrDefault() is { ReferencePath.Length: > 0, IsPresent: true };
}
