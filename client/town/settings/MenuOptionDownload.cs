namespace Pellox.Town.Home;

/// <summary>Fetches all content ahead of its use, or throws it away.</summary>
public sealed class MenuOptionDownload : MenuOptionTabBase
{
    const string DownloadViewName = "CommonDownload";

    public CommonPushButton downloadAllButton = null!;
    public Text remainingText = null!;
    public CommonPushButton cacheClearButton = null!;

    public override void Initialize()
    {
        downloadAllButton.OnClickUp.AddListener(DownloadAll);
        cacheClearButton.OnClickUp.AddListener(BootstrapDirector.PushCacheClearConfirmDialog);
    }

    public override void Refresh()
    {
        var missing = MasterDataManager.Current.DlcRequired.ToDownloadInfoList(DlcRequiredTimingType.All);
        Log.Info($"DownloadInfoLength:{missing.Length}");
        downloadAllButton.IsInteractable = missing is [_, ..];
        remainingText.Set(missing is []
            ? LocalizationText.Get("settings.fetch.done")
            : LocalizationText.Format("settings.fetch.note", FileEntry.ReadableFormatSize(missing.GetTotalSizeInBytes(), 1)));
    }

    public override void LayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName != DownloadViewName)
            return;
        SuppressOverlays(false);
        Refresh();
    }

    void DownloadAll()
    {
        SuppressOverlays(true);
        ViewDirector.Current.Push(DownloadViewName, new CommonDownloadProperties
        {
            LoadMode = LoadMode.Required,
            RequiredTimingType = DlcRequiredTimingType.All,
            ConfirmDialogTitleLocalization = "TownHomeMenuOptionDialogLayer-09",
            ConfirmDialogMessageLocalization = "DownloadAllConfirmMessage",
        });
    }

    void SuppressOverlays(bool isSuppress)
    {
        Broker.Default.Publish(new ResumeResultSuppressMessage(this, isSuppress));
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(this, isSuppress));
    }
}
