/*
 * Runs the replay panel, which plays, saves or deletes recordings depending on its mode. Show sets
 * the mode, the visible parts and the recording at hand, then calls Select, which refills the
 * dropdown and goes on to Load. Load reads the chosen file into the fields, and SetupButton
 * derives the buttons' states from the result. The handlers wired in OnCreated pass the work to
 * the player and to ReplayRecordFileUtility, and report how it went through ShowMessage.
 */
namespace Pellox.Development;

/// <summary>Opens the replay panel on a recording.</summary>
public readonly record struct GoPlayer(string FileName);

/// <summary>The panel that saves, plays and deletes recordings. It is small, so that a replay can be watched beside it.</summary>
public sealed class ReplayManager : Component
{
    const float DeleteHoldSeconds = 3;
    const float NoticeSeconds = 3;

    public ReplayPlayer replayPlayer = null!;
    public ReplayRecorder replayRecorder = null!;
    public Node goRootUI = null!;
    public Node goPlayParts = null!;
    public Node goSaveParts = null!;
    public Text title = null!;
    public Text startViewName = null!;
    public Text message = null!;
    public Dropdown fileSelectDropdown = null!;
    public TextField fileNameInputField = null!;
    public TextField memoInputField = null!;
    public CommonPushButton saveButton = null!;
    public CommonPushButton playButton = null!;
    public CommonPushButton stopButton = null!;
    public CommonPushButton repeatToggle = null!;
    public CommonPushButton deleteButton = null!;

    Mode mode;
    /// <summary>
    /// What Play and Save act on: the chosen file in Player mode, the recorder's recording in
    /// Recording mode, and null in DeleteFile mode.
    /// </summary>
    ReplayRecord? replayRecord;
    IDisposable? deleteTimer;
    Tweener? messageTweener;

    public enum Mode { Player, Recording, DeleteFile }

    public ReplayRecorder ReplayRecorder => replayRecorder;
    public bool IsVisibleUI => goRootUI.ActiveSelf;

    public void Show(Mode shown)
    {
        goRootUI.SetActive(true);
        (mode, title.Value) = (shown, LocalizationText.Get($"dev.replay.{shown}"));
        goPlayParts.SetActive(mode == Mode.Player);
        goSaveParts.SetActive(mode != Mode.DeleteFile);
        deleteButton.Node.SetActive(mode == Mode.DeleteFile);
        replayRecord = mode == Mode.Recording ? replayRecorder.ReplayRecord : null;
        // Player mode comes back to the file chosen before, the others start blank. This has to be
        // last, since Load depends on the mode and on the recording set above.
        Select(mode == Mode.Player ? fileSelectDropdown.Caption : "");
    }

    public void ShowPlayer(string fileName)
    {
        Show(Mode.Player);
        // The message carries a file name with its extension, while the dropdown lists bare names.
        Select(Path.GetFileNameWithoutExtension(fileName));
    }

    public void Close() => goRootUI.SetActive(false);

    public void OpenFolder() => ReplayRecordFileUtility.OpenSaveDirectory();

    string SelectedFile => fileSelectDropdown.Caption + ReplayRecordFileUtility.FileExtension;

    protected override void OnCreated()
    {
        replayPlayer.OnFinished.AddListener(isSound => ShowMessage(isSound ? "finished" : "failed"));
        fileNameInputField.ValueChanged.AddListener(SetupButton);
        fileSelectDropdown.Chosen.AddListener(Load);
        saveButton.OnClickUp.AddListener(Save);
        // The recording is not null here, because SetupButton makes the button interactable only
        // when there is one.
        playButton.OnClickUp.AddListener(() => ShowMessage(replayPlayer.Play(replayRecord!) ? "started" : "failed"));
        stopButton.OnClickUp.AddListener(Stop);
        repeatToggle.OnClickUp.AddListener(() => replayPlayer.IsRepeat = repeatToggle.IsOn);
        // Deleting takes a hold of three seconds: the press starts a timer, and a release or a
        // cancel disposes of it before DeleteFile is due.
        deleteButton.OnClickDown.AddListener(BeginDeleting);
        deleteButton.OnClickUp.Merge(deleteButton.OnClickCancel).Subscribe(_ => deleteTimer?.Dispose()).AddTo(this);
        Broker.Default.Receive<GoPlayer>().Subscribe(wanted => ShowPlayer(wanted.FileName)).AddTo(this);
    }

    void Select(string name)
    {
        // The blank entry in front stands for no file, so the list can be left without a choice;
        // Load then clears the name and memo.
        fileSelectDropdown.Setup(ReplayRecordFileUtility.GetRecordFiles().Prepend(""), name);
        Load();
    }

    void Load()
    {
        var stored = fileSelectDropdown.Caption is "" ? null : ReplayRecordFileUtility.Load(SelectedFile);
        // Only Player mode swaps the recording at hand. In Recording mode a chosen file merely
        // lends its name and memo, so that the new recording can be saved under them.
        if (mode == Mode.Player)
            replayRecord = stored;
        (fileNameInputField.Value, memoInputField.Value) = (fileSelectDropdown.Caption, stored?.Memo ?? "");
        startViewName.Set((replayRecord ?? stored)?.StartViewName ?? "–");
        SetupButton();
    }

    /// <summary>
    /// Nothing follows these states by itself, so this has to be called after a change to the
    /// recording, the file name, the choice or the player.
    /// </summary>
    void SetupButton()
    {
        saveButton.IsInteractable = replayRecord is not null && fileNameInputField.Value is not "";
        playButton.IsInteractable = replayRecord is not null;
        deleteButton.IsInteractable = fileSelectDropdown.Caption is not "";
        playButton.Node.SetActive(!replayPlayer.IsPlaying);
        stopButton.Node.SetActive(replayPlayer.IsPlaying);
    }

    void Save()
    {
        replayRecord!.Memo = memoInputField.Value;
        var isSaved = ReplayRecordFileUtility.Save(fileNameInputField.Value, replayRecord);
        // The list is read again and the new file chosen in it. After a failed save it is left
        // alone, and the typed name and memo stay for another try.
        if (isSaved)
            Select(ReplayRecordFileUtility.NameOf(fileNameInputField.Value));
        ShowMessage(isSaved ? "saved" : "unwritten");
    }

    void Stop()
    {
        replayPlayer.Stop();
        ShowMessage("stopped");
    }

    void BeginDeleting()
    {
        // A timer that is still pending is dropped first, so that two presses cannot lead to two
        // deletions.
        deleteTimer?.Dispose();
        deleteTimer = Timers.After(DeleteHoldSeconds, DeleteFile, Clock.Unscaled).AddTo(this);
    }

    void DeleteFile()
    {
        var isDeleted = ReplayRecordFileUtility.DeleteFile(SelectedFile);
        Select("");
        ShowMessage(isDeleted ? "deleted" : "unwritten");
    }

    void ShowMessage(string what)
    {
        // Messages accompany changes in the player, so this is where Play and Stop change places
        // when a replay starts, stops or ends.
        SetupButton();
        // The fade of the message before would otherwise go on lowering the alpha that is set back
        // to 1 here.
        messageTweener?.Kill();
        (message.Value, message.Node.Alpha) = (LocalizationText.Get($"dev.replay.{what}"), 1);
        messageTweener = message.Node.FadeTo(0, NoticeSeconds);
    }
}
