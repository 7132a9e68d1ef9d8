namespace Pellox.Common;

/// <summary>A screen that fetches what its properties ask for, and keeps the device awake meanwhile.</summary>
public abstract class CommonDownloadBaseLayer : ViewLayer<DownloadProperties>
{
    protected DownloadBatch Batch { get; private set; } = new([]);

    protected override void OnLayerEnter() => Batch = new(Properties.LoadMode switch
    {
        LoadMode.All => Indexer.GetNotExistDownloadInfoList(),
        LoadMode.Required => MasterDataManager.Current.DlcRequired.ToDownloadInfoList(Properties.RequiredTimingType),
        LoadMode.MultiRequired => MasterDataManager.Current.DlcRequired
            .ToDownloadInfoListConcat(Properties.RequiredTimingType, Properties.DownloadInfomation ?? []),
        _ => [],
    });

    protected void StartDownload() => RoutineRunner.Run(Download(), this);

    /// <summary>Every frame while files are on their way.</summary>
    protected abstract void OnRenderUpdate();

    protected abstract void OnFinishDownload();

    IEnumerator Download()
    {
        AppGlobalSettings.NeverSleep(true);
        try
        {
            yield return Batch.Run(OnRenderUpdate);
        }
        finally
        {
            AppGlobalSettings.NeverSleep(false);
        }
        OnFinishDownload();
    }
}
