/*
 * Readies the downloaded content in stages that build on each other: the catalogue, the game data,
 * the files which that data lists for the boot, and then the sound. Unreadable game data refuses
 * the task, which holds up the start-up behind a dialog.
 */
namespace Pellox.Common;

/// <summary>Fetches the catalogue, the game data and what else the title needs.</summary>
public sealed class DlcInitializeTask : BootTask
{
    protected override IEnumerator Run()
    {
        Downloader.InitializePerformance(DeviceChecker.IsHighSpec);
        yield return Indexer.Ready();

        var pack = ScrambledAsset.ReadBytesAsync(MasterDataHelper.PackedAllDataPath);
        yield return pack;
        var bytes = pack.Result;
        // A missing file throws inside the job, just as broken data does, so both come out as a
        // null Result with an Error and end in the same dialog.
        var loading = Job.Run(() => MasterDataManager.Load(bytes ?? throw new FileNotFoundException("The file could not be fetched.")));
        yield return loading;
        if (loading.Result is not { } tables)
        {
            Refuse().OpenBrokenGameDataDialog(loading.Error!.Message);
            yield break;
        }
        tables.MakeCurrent();

        yield return Downloader.Create(tables.DlcRequired.ToDownloadInfoList(DlcRequiredTimingType.Boot).Select(Indexer.Download));
        NetworkSupervisor.SetCustomHeader(HeaderNames.DlcVersion, LaunchInformation.IndexVersion!);
        ComponentLocator.GetOrNull<CrashReportHandler>()?.AddAttribute("IndexVersion", LaunchInformation.IndexVersion);

        var sound = SoundManager.Current;
        sound.SetDlcBasePath();
        sound.LoadGlobalSettings(ResourcePaths.Get(PathType.SoundAcf));
        sound.LoadSEAsync(ResourcePaths.Get(PathType.SoundSe));
    }
}
