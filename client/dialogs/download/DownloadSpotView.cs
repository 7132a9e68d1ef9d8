/*
 * Gathers the download entries for items or asset paths and fetches them behind a cover, without a
 * change of screen. The overloads lead to Fetch, which calls back directly for an empty list and
 * otherwise starts the Download routine. That routine waits for its turn, asks if it must, and
 * runs the batch again as long as files fail and the player confirms. A reboot message stops the
 * routines and closes the dialog.
 */
namespace Pellox.Common;

/// <summary>
/// Fetches the few files that one moment needs, in place. With nothing missing it calls back at once; where the server refuses a file,
/// once the player has been told and would rather go on without it.
/// </summary>
public sealed class DownloadSpotView : Component
{
    const string ItemsMessageKey = "DownloadSpotView-ConfirmMessage";

    public CommonDownloadConfirmDialog dialog = null!;
    public Node bgImage = null!;
    public Node veil = null!;

    static CommonOverlayObjects Overlay => ComponentLocator.GetOrNull<CommonOverlayObjects>()!;

    public void DownloadIfNeeded(IEnumerable<ItemUpdatedItem> updatedItems, Action? finishAction) =>
        DownloadIfNeeded(updatedItems.Select(item => (item.id, item.ItemType)), finishAction);

    public void DownloadIfNeeded(IEnumerable<(int Id, ItemType Type)> items, Action? finishAction) =>
        Fetch(items.SelectMany(item => item.Type.ToDownloadInfoList(item.Id)), ItemsMessageKey, canSkip: true, finishAction);

    public void DownloadIfNeeded(
        IEnumerable<(DlcAssetType Type, string Path)> assets, string dialogMessageLocalization, Action? finishAction,
        bool canSkipDownloadConfirm = true) =>
        Fetch(assets.SelectMany(asset => Indexer.GetDownloadInfoList(asset.Path, asset.Type.ToWarehouseType())),
            dialogMessageLocalization, canSkipDownloadConfirm, finishAction);

    protected override void OnCreated() => Broker.Default.Subscribe<PreparationRebootMessage>(_ =>
    {
        StopAllRoutines();
        dialog.dialog.Close(isPlayCloseSe: false);
    }).AddTo(this);

    void Fetch(IEnumerable<DownloadInformation> files, string messageKey, bool canSkip, Action? finishAction)
    {
        // Several items can name the same file, which is to be counted and fetched once.
        if (files.Distinct().ToList() is [_, ..] missing)
            StartRoutine(Download(new(missing), messageKey, canSkip, finishAction));
        else
            finishAction?.Invoke();
    }

    IEnumerator Download(DownloadBatch batch, string messageKey, bool canSkip, Action? finishAction)
    {
        // What they belong to is about to be shown on a sheet.
        using var quiet = this.SuppressStillNotice();
        // The cover doubles as a busy flag. Nothing yields between this wait and Cover(true), so
        // of two waiting routines one goes on and the other keeps waiting, and they do not share
        // the dialog.
        yield return Wait.While(() => bgImage.ActiveSelf);
        // A batch of 5 MB passes without a question if the caller allows it and the player has
        // chosen to skip; one of 20 MB or more is asked about.
        var asks = !canSkip || !DlcUtility.IsSkipDownloadConfirm(batch.TotalBytes);
        veil.SetActive(asks);
        Cover(true);
        try
        {
            if (asks)
                yield return Ask(batch, messageKey, canDecline: false);
            // IsConfirmed is read only after a failure, when Ask has just renewed it, so a yes to
            // the first question does not cause a retry.
            do
            {
                yield return batch.Run(() => Overlay.indicator.ShowWithProgress(batch.Progress));
                Overlay.HideIndicatorOnly(isForce: true);
                if (batch.HasFailed)
                    yield return Ask(batch, "download.failed", canDecline: true);
            }
            while (batch.HasFailed && dialog.IsConfirmed);
        }
        finally
        {
            Cover(false);
            Overlay?.HideIndicatorOnly(isForce: true);
        }
        // Reached after a refusal too, so the caller cannot take it as proof that the files are
        // there.
        finishAction?.Invoke();
    }

    IEnumerator Ask(DownloadBatch batch, string messageKey, bool canDecline)
    {
        veil.SetActive(true);
        dialog.SetMessageLocalization(messageKey);
        dialog.Open(batch.TotalBytes, isHideBackButton: !canDecline, LocalizationText.Get("dialog_title_confirm"));
        // Waits for the closing and not for the confirmation, since a no must end the wait as
        // well.
        yield return Wait.Until(() => dialog.dialog.DialogState == DialogState.Closed);
    }

    void Cover(bool isCovered)
    {
        bgImage.SetActive(isCovered);
        this.TakeBackKey(isCovered, Decline);
    }

    // Only the question after a refusal has that answer.
    void Decline()
    {
        // Clicking the dialog's own button gives key and button the same path; where there is none
        // to reach, the key does nothing.
        if (dialog.dialog.GetCommonDialogButton(ButtonType.Back)?.Button is { IsReachable: true } button)
            button.Click();
    }
}
