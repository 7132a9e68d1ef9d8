namespace Pellox.Common;

/// <summary>What must be downloaded, whether to ask first, and whether there is room for it.</summary>
public static class DlcUtility
{
    public const long DownloadConfirmBytes = 20 * 1024 * 1024;

    /// <summary>With less room than this, not even the saved game is safe.</summary>
    public const long LeastBytes = 10 * 1024 * 1024;

    public static long AvailableSpaceInBytes => new DriveInfo(DataFolder.Root).AvailableFreeSpace;

    public static bool IsDiskFull => AvailableSpaceInBytes < LeastBytes;

    /// <summary>The player does not want to be asked about small downloads.</summary>
    public static bool IsSkipConfirmed
    {
        get => Settings.GetInt(PlayerPrefsKeys.SkipDlcConfirm, 1) != 0;
        set => Settings.SetInt(PlayerPrefsKeys.SkipDlcConfirm, value ? 1 : 0);
    }

    public static bool IsSkipDownloadConfirm(long downloadBytes) => IsSkipConfirmed && downloadBytes < DownloadConfirmBytes;

    public static (bool IsNeeded, DownloadInformation[] Files) CheckDlc(
        DlcRequiredTimingType requiredTimingType, DownloadInformation[]? otherDownloadInformation = null) =>
        CheckDlc([requiredTimingType], otherDownloadInformation);

    public static (bool IsNeeded, DownloadInformation[] Files) CheckDlc(
        DlcRequiredTimingType[] requiredTimingTypes, DownloadInformation[]? otherDownloadInformation = null)
    {
        var required = MasterDataManager.Current.DlcRequired.ToDownloadInfoList(requiredTimingTypes);
        DownloadInformation[] files = [.. required.Union(otherDownloadInformation ?? [])];
        return (files.Length > 0, files);
    }

    /// <summary>If there is too little, it tells the player so.</summary>
    public static bool CheckAvailableSpace(long downloadBytes)
    {
        if (AvailableSpaceInBytes >= downloadBytes)
            return true;
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            IsFrontTop = true,
        }.NameFullDisk(downloadBytes));
        return false;
    }

    /// <summary>Where there is too little room, the dialog says so in place of what has come of it.</summary>
    public static CommonDialogProperties NameFullDisk(this CommonDialogProperties dialog, long neededBytes = LeastBytes)
    {
        if (AvailableSpaceInBytes < neededBytes)
        {
            dialog.Title = LocalizationText.Get("dialog_title_confirm");
            dialog.Message = LocalizationText.Format("StorageNotAvairableMessage", FileEntryHelper.WithUnitString(neededBytes));
        }
        return dialog;
    }
}
