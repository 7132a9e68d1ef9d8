/*
 * Turns rows of required assets into lists of files to download. Rows are picked by moment or by
 * group, MissingFiles asks the Indexer for the files of each, and InDownloadOrder arranges those
 * picked by moment.
 */
namespace MasterData;

public static class DlcRequiredExtension
{
    /// <summary>
    /// A new DlcAssetType needs a case here, or listing its files throws.
    /// </summary>
    public static AssetType ToWarehouseType(this DlcAssetType type) => type switch
    {
        DlcAssetType.Bundle => AssetType.AssetInBundle,
        DlcAssetType.Scene => AssetType.SceneInBundle,
        DlcAssetType.Raw => AssetType.RawAsset,
        DlcAssetType.Scrambled => AssetType.ScrambledAsset,
        _ => throw new InvalidDataException("Invalid DlcAssetType"),
    };

    /// <summary>What is still to be downloaded for those moments: by priority first, then the rest in random order.</summary>
    public static DownloadInformation[] ToDownloadInfoList(this DlcRequiredData[] data, params DlcRequiredTimingType[] types) =>
        InDownloadOrder([.. data.Where(row => types.Contains(row.DlcRequiredTimingType))], []);

    /// <summary>The caller's further files are mixed into the part without priority.</summary>
    public static DownloadInformation[] ToDownloadInfoListConcat(
        this DlcRequiredData[] data, DlcRequiredTimingType type, IEnumerable<DownloadInformation> moreDownloadInformation) =>
        InDownloadOrder(data.AllWith(row => row.DlcRequiredTimingType, type), moreDownloadInformation);

    /// <summary>
    /// Keeps row order and does not copy the row's Priority into the files.
    /// </summary>
    public static List<DownloadInformation> ToDownloadInfoList(this DlcRequiredData[] data, DlcGroupType type) =>
        [.. data.Where(row => row.DlcGroupType == type).SelectMany(MissingFiles).Distinct()];

    public static long GetTotalSizeInBytes(this IEnumerable<DownloadInformation> data) => data.Sum(file => file.Size);

    static DownloadInformation[] InDownloadOrder(DlcRequiredData[] rows, IEnumerable<DownloadInformation> more)
    {
        // Rows with priorities 5, 0 and 9 give the files of 9, then of 5, and the 0 row joins the
        // shuffled rest. Any value but 0 counts, so -1 still precedes the rest. The priority is
        // also written into each file's entry.
        var first = rows.Where(row => row.Priority != 0)
            .OrderByDescending(row => row.Priority)
            .SelectMany(MissingFiles, (row, file) => file with { Priority = row.Priority });
        var rest = rows.Where(row => row.Priority == 0).SelectMany(MissingFiles).Concat(more).Shuffle();
        return [.. first.Concat(rest).Distinct()];
    }

    static IEnumerable<DownloadInformation> MissingFiles(DlcRequiredData row) =>
        Indexer.GetDownloadInfoList(row.Path, row.DlcAssetType.ToWarehouseType());
}
