/*
 * Builds a batch from the load mode when the layer is entered, runs it, and hands the outcome to a
 * subclass. The subclass decides when to call StartDownload; from then on the batch calls
 * OnRenderUpdate, and OnFinishDownload follows if no file failed. After a failure a dialog leads
 * either back to StartDownload with the same batch or to OnGiveUpDownload.
 */
namespace Pellox.Common;

/// <summary>A screen that fetches what its properties ask for, and keeps the device awake meanwhile.</summary>
public abstract class CommonDownloadBaseLayer : ViewLayer<DownloadProperties>
{
    protected DownloadBatch Batch { get; set; } = new([]);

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

    /// <summary>Nothing is missing any more.</summary>
    protected abstract void OnFinishDownload();

    /// <summary>Something could not be had, and the player would rather not try again.</summary>
    protected abstract void OnGiveUpDownload();

    IEnumerator Download()
    {
        // Undone in the finally block, so an error in the run does not leave the device awake, and
        // it may sleep while the question below waits.
        AppGlobalSettings.NeverSleep(true);
        try
        {
            yield return Batch.Run(OnRenderUpdate);
        }
        finally
        {
            AppGlobalSettings.NeverSleep(false);
        }
        if (!Batch.HasFailed)
        {
            OnFinishDownload();
            yield break;
        }
        yield return Wait.Until(() => View!.IsTopView && ViewDirector.IsIdle);
        AskToRetry();
    }

    void AskToRetry()
    {
        var mustFinish = Properties.As<CommonDownloadProperties>().IsHideBackButton;
        // Without a back button, closing the dialog in whatever way means another try; otherwise
        // only the primary button does.
        var retries = mustFinish;
        // The disk check counts only what is still missing: of 100 MB with 70 MB in finished
        // files, it looks for 30 MB of room.
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("download.title"),
            Message = LocalizationText.Get("download.failed"),
            Icon = "lampout",
            BackButton = mustFinish ? null : LocalizationText.Get("dialog_button_cancel"),
            IsDisableBgButton = mustFinish,
            PrimaryButton = LocalizationText.Get("dialog_button_retry"),
            PrimaryButtonAction = () => retries = true,
            OnClosed = () =>
            {
                if (retries)
                    StartDownload();
                else
                    OnGiveUpDownload();
            },
        }.NameFullDisk(Batch.MissingBytes));
    }
}
