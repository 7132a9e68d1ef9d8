/*
 * Gives each control of the developers' menu its action, from opening views to recording,
 * profiling and random input. The actions close the panel and then call the tool concerned. State
 * such as recording stays in those tools, and OnEnabled reads it back for the captions. OnCreated
 * wires the page dropdown and the two refusal switches once.
 */
using Pellox.Outside;

namespace Pellox.Development;

/// <summary>What the menu's controls set off. Whatever shows the game puts the menu away first.</summary>
public sealed class DebugMenu : Component
{
    public DebugPanel panel = null!;
    public DebugUIRedisplayObserver redisplay = null!;
    public UIToast toast = null!;
    public PostSlackDialog report = null!;
    public ReplayManager replay = null!;
    public ReplayRecordCloudDriveManager sync = null!;

    /// <summary>Holds what runs on while the menu is closed.</summary>
    public Node tools = null!;

    public Dropdown pageDropdown = null!;
    public CommonPushButton recordButton = null!;
    public CommonPushButton graphButton = null!;
    public CommonPushButton chatRefusesButton = null!;
    public CommonPushButton driveRefusesButton = null!;

    RandomClickPublisher RandomClicks => tools.Get<RandomClickPublisher>()!;
    RandomTapPublisher RandomTaps => tools.Get<RandomTapPublisher>()!;
    ProfilerLogger Profiler => tools.Get<ProfilerLogger>()!;
    PerformanceMeasurementGraph Graph => tools.Get<PerformanceMeasurementGraph>()!;

    public void OpenShortcuts()
    {
        panel.Close();
        // Pushes only onto an idle director, and not when the shortcuts are on top already, so
        // pressing twice does not stack them.
        if (ComponentLocator.GetOrNull<ViewDirector>() is { IsIdle: true, TopView.Name: not DevViewsShortcutLayer.ViewName } director)
            director.Push(DevViewsShortcutLayer.ViewName);
    }

    public void OpenGallery()
    {
        panel.Close();
        DevGalleryLayer.Toggle();
    }

    public void Report()
    {
        panel.Close();
        // The report opens in the callback, once the shot is taken. Without texture data it gets
        // null and opens with no picture.
        ComponentLocator.Get<CaptureScreen>().ShotOnMemory(0, shot =>
            report.Open(shot.TextureData is { } picture ? new(shot.FilePath, picture, "image/png") : null));
    }

    public void ToggleRecording()
    {
        panel.Close();
        replay.ReplayRecorder.IsRecordEnable = !replay.ReplayRecorder.IsRecordEnable;
        // The flag has just been flipped, so false means a recording has ended and can be shown.
        if (!replay.ReplayRecorder.IsRecordEnable)
            replay.Show(ReplayManager.Mode.Recording);
    }

    public void OpenReplay(ReplayManager.Mode mode)
    {
        panel.Close();
        replay.Show(mode);
    }

    public void OpenSync()
    {
        panel.Close();
        sync.Show();
    }

    public void ToggleGraph()
    {
        panel.Close();
        if (Graph.CurrentState == PerformanceMeasurementGraph.State.Recording)
            Graph.StopRecord();
        else
            Graph.StartRecord();
    }

    public void Profile(bool atNextScreen)
    {
        panel.Close();
        // The flag leaves the start to the profiler, at the next layer. The other branch starts at
        // once.
        if (atNextScreen)
            Profiler.IsStartProfilingOnLayerEnter = true;
        else
            Profiler.StartProfiling();
    }

    /// <summary>
    /// Needs a server address that parses as absolute and names this machine, such as localhost.
    /// Otherwise a toast says so and the menu stays open, as the return comes before Close.
    /// </summary>
    public void Soak(bool withTaps)
    {
        // They press what spends and deletes, too.
        if (!Uri.TryCreate(Deployment.ServerUrl, UriKind.Absolute, out var server) || !server.IsLoopback)
        {
            toast.Publish(LocalizationText.Get("dev.soak"), LocalizationText.Get("dev.soak.remote"));
            return;
        }
        panel.Close();
        if (withTaps)
            RandomTaps.Play();
        else
            RandomClicks.Play();
    }

    public void Hide()
    {
        panel.Close();
        redisplay.HideDebugUI();
    }

    protected override void OnCreated()
    {
        // The value is a position in Pages, which holds because OnEnabled fills the dropdown in
        // that order.
        pageDropdown.Chosen.AddListener(() => DebugBook.Create().ShowPage(DebugBook.Create().Pages[pageDropdown.Value].Name));
        // If the chat service is not a ChatFiles, the assignment is skipped and the switch has no
        // effect.
        chatRefusesButton.OnClickUp.AddListener(() => (OutsideServices.Chat as ChatFiles)?.IsRefusing = chatRefusesButton.IsOn);
        driveRefusesButton.OnClickUp.AddListener(() => (OutsideServices.Drive as DriveFolder)?.IsRefusing = driveRefusesButton.IsOn);
    }

    protected override void OnEnabled()
    {
        // Random input ends whenever the menu is enabled, so that it cannot press the menu's own
        // controls.
        RandomClicks.Stop();
        RandomTaps.Stop();
        var book = DebugBook.Create();
        pageDropdown.Setup(book.Pages.Select(CaptionOf), CaptionOf(book.CurrentPage));
        recordButton.LabelText = LocalizationText.Get(replay.ReplayRecorder.IsRecordEnable ? "dev.record.stop" : "dev.record");
        graphButton.LabelText =
            LocalizationText.Get(Graph.CurrentState == PerformanceMeasurementGraph.State.Recording ? "dev.graph.stop" : "dev.graph");
    }

    /// <summary>
    /// Only the caption is translated. Pages are still found by their own name.
    /// </summary>
    static string CaptionOf(PageInfo page) => page.Name == DebugBook.EmptyPageName ? LocalizationText.Get("dev.page.none") : page.Name;
}
