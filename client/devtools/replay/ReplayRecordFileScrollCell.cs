/*
 * Shows one recording in a grid and lets the user transfer or play it. Setup fills the cell and
 * stores both actions, and the listeners added in OnCreated read those fields at click time, so
 * Setup can run again for another file without adding listeners. The displayed text doubles as the
 * argument of both actions, so it must stay the exact file name.
 */
using Pellox.Outside;

namespace Pellox.Development;

public sealed class ReplayRecordFileScrollCell : InfiniteGridCell
{
    public Text fileNameText = null!;
    public Text fileInfoText = null!;
    public Node indicator = null!;
    public CommonPushButton button = null!;
    public CommonPushButton goPlayerButton = null!;

    Action<string>? onTransfer;
    Action<string>? onPlay;

    /// <param name="remote">None for a file of this machine.</param>
    public void Setup(string fileName, DriveFile? remote, bool isBusy, bool canClick, Action<string> transfer, Action<string> play)
    {
        (fileNameText.Value, onTransfer, onPlay) = (fileName, transfer, play);
        // A change made today at 15:30 reads "15:30" and the modifier, an earlier one shows its
        // date instead, and without a time the modifier stands alone.
        fileInfoText.Value = remote?.ModifiedTime?.ToLocalTime() is { } time
            ? time.Date < DateTime.Today ? $"{time:yyyy/MM/dd} {remote.ModifiedBy}" : $"{time:HH:mm} {remote.ModifiedBy}"
            : remote?.ModifiedBy ?? "";
        button.LabelText = remote is null ? "Upload" : "Download";
        button.IsInteractable = goPlayerButton.IsInteractable = canClick;
        goPlayerButton.Node.SetActive(remote is null);
        indicator.SetActive(isBusy);
    }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => onTransfer?.Invoke(fileNameText.Value));
        goPlayerButton.OnClickUp.AddListener(() => onPlay?.Invoke(fileNameText.Value));
    }
}
