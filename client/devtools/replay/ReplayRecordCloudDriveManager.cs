/*
 * Lists recordings in two tabs, the local ones to upload and those in the drive folder to
 * download, and moves them across. Show starts the drive, and OnUpdate watches its state and calls
 * Refresh when it has changed. Refresh rebuilds the rows and all that is drawn from them. Each
 * transfer is framed by Begin and End, which keep the set of names under way, and CanClickButton
 * stays false until that set is empty again. A cell can also close this panel and open the replay
 * panel on its file.
 */
using Pellox.Outside;

namespace Pellox.Development;

/// <summary>Exchanges recordings with a folder of the team's drive. Transfers go on after the panel has closed.</summary>
public sealed class ReplayRecordCloudDriveManager : Component
{
    public const string CloudDriveFolderPath = "Engineer/Client/Aging";

    public Node goRootUI = null!;
    public CommonPushButtonGroup tabButtonGroup = null!;
    public InfiniteGridScroll scrollView = null!;
    public Node emptyNote = null!;
    public CommonPushButton allButton = null!;
    public Text stateText = null!;
    public Text pathInfoText = null!;
    public UIToast toast = null!;

    /// <summary>
    /// Names include the extension, as they do in the rows, so a cell can look up whether its own
    /// file is under way.
    /// </summary>
    readonly HashSet<string> transfers = [];
    (string Name, DriveFile? Remote)[] rows = [];
    /// <summary>
    /// The drive state last drawn. Refresh sets it, which keeps OnUpdate from refreshing again
    /// until the state moves on.
    /// </summary>
    CloudDriveHandler.InitializeState shownState;

    public bool IsVisibleUI => goRootUI.ActiveSelf;
    public bool CanClickButton => Drive.IsInitialized && transfers.Count == 0;

    static CloudDriveHandler Drive => ComponentLocator.Get<CloudDriveHandler>();

    /// <summary>
    /// The second tab is for downloads; with no tab selected the local files are listed.
    /// </summary>
    bool IsDownload => tabButtonGroup.SelectButton?.Index == 1;

    public void Show()
    {
        goRootUI.SetActive(true);
        pathInfoText.Value = LocalizationText.Format("dev.sync.path", CloudDriveHandler.TeamDriveName, CloudDriveFolderPath);
        Drive.Initialize();
        Refresh();
    }

    public void Close() => goRootUI.SetActive(false);

    protected override void OnCreated()
    {
        tabButtonGroup.OnUpdateSelectButton.AddListener(_ => Refresh());
        // ForEach keeps the array it was given, so it reaches each row even though Download calls
        // Refresh, which replaces the field in the meantime.
        allButton.OnClickUp.AddListener(() => Array.ForEach(rows, row => Download(row.Name)));
        scrollView.Fill<ReplayRecordFileScrollCell>(cell =>
        {
            // Only rows of the drive carry a remote file, so a null marks a local one and makes
            // the cell's action an upload.
            var (name, remote) = rows[cell.Index];
            cell.Setup(name, remote, transfers.Contains(name), CanClickButton, remote is null ? Upload : Download, OpenPlayer);
        });
    }

    protected override void OnUpdate()
    {
        if (IsVisibleUI && shownState != Drive.CurrentInitializeState)
            Refresh();
    }

    void Refresh()
    {
        // Local names get their extension added here, so that transfers and GoPlayer receive the
        // same form from both tabs.
        rows = IsDownload
            ? [.. Drive.GetFilesInFolder(CloudDriveFolderPath)
                .Where(file => Path.GetExtension(file.Name) == ReplayRecordFileUtility.FileExtension).Select(file => (file.Name, file))]
            : [.. ReplayRecordFileUtility.GetRecordFiles()
                .Select(name => (name + ReplayRecordFileUtility.FileExtension, (DriveFile?)null))];
        shownState = Drive.CurrentInitializeState;
        stateText.Value = LocalizationText.Get($"dev.sync.{shownState}");
        scrollView.Setup(rows.Length);
        scrollView.Refresh(isAllCell: true);
        emptyNote.SetActive(rows is []);
        allButton.Node.SetActive(IsDownload && rows is not []);
        allButton.IsInteractable = CanClickButton;
    }

    void OpenPlayer(string fileName)
    {
        Close();
        Broker.Default.Publish(new GoPlayer(fileName));
    }

    // What cannot be read here must not replace a good copy there.
    void Upload(string fileName)
    {
        Begin(fileName);
        if (ReplayRecordFileUtility.LoadToByte(fileName) is { } bytes)
            Drive.UploadFile($"{CloudDriveFolderPath}/{fileName}", bytes, isSuccess => End(fileName, isSuccess));
        else
            End(fileName, isSuccess: false);
    }

    void Download(string fileName)
    {
        // Must come before the request: if the answer came at once, End would remove a name not
        // yet added, and that name would then keep the buttons off.
        Begin(fileName);
        // The bytes are used only after a success. A file that arrives but cannot be written here
        // counts as a failed transfer too.
        Drive.DownloadFile($"{CloudDriveFolderPath}/{fileName}", (isSuccess, bytes) =>
            End(fileName, isSuccess && ReplayRecordFileUtility.Save(fileName, bytes!)));
    }

    void Begin(string fileName)
    {
        transfers.Add(fileName);
        Refresh();
    }

    void End(string fileName, bool isSuccess)
    {
        // The name goes before the refresh, so that the last transfer to end turns the buttons on
        // again, whether it succeeded or not.
        transfers.Remove(fileName);
        Refresh();
        if (!isSuccess)
            toast.Publish(LocalizationText.Get("dev.failed"), fileName);
    }
}
