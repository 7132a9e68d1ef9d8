namespace Korvane.Tutorial;

public sealed class TutorialDownloadProperties : CommonDownloadProperties
{
    public const string ViewName = "TutorialDownload";

    public bool IsSelectedSkipTutorial { get => Get<bool>("IsSelectedSkipTutorialKey"); set => Set("IsSelectedSkipTutorialKey", value); }

    /// <summary>The least that the Town needs, or none if that is all here. Only who skips the first day may decline it.</summary>
    public static TutorialDownloadProperties? ForWhatIsMissing(bool isSkip = false, DownloadInformation[]? others = null) =>
        DlcUtility.CheckDlc([DlcRequiredTimingType.Title, DlcRequiredTimingType.TutorialMinimum], others) is (IsNeeded: true, var files)
            ? new()
            {
                LoadMode = LoadMode.MultiRequired,
                RequiredTimingType = DlcRequiredTimingType.Title,
                DownloadInfomation = files,
                IsSelectedSkipTutorial = isSkip,
                IsHideBackButton = !isSkip,
                ConfirmDialogMessageLocalization = "firstday.download",
            }
            : null;
}

/// <summary>The usual download screen, which also reports how far the newcomer has come.</summary>
public sealed class TutorialDownloadLayer : CommonDownloadLayer
{
    bool IsSkip => Properties is TutorialDownloadProperties { IsSelectedSkipTutorial: true };

    protected override void Begin()
    {
        if (IsSkip)
            TutorialManager.Current.SendPassingPointLog(TutorialLogPassingPointType.SelectDownloadMinimumIfSkipTutorial);
        base.Begin();
    }

    protected override void OnFinishDownload()
    {
        if (IsSkip)
            TutorialManager.Current.SendPassingPointLog(TutorialLogPassingPointType.FinishDownloadMinimumIfSkipTutorial);
        else
            TutorialManager.Current.Report(TutorialLogPassingPointType.DownloadMinimum, EventStatus.TutorialDL2);
        base.OnFinishDownload();
    }
}
