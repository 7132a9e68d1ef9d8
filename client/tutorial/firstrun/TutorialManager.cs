/*
 * Keeps the player's place in the tutorial for each world, and moves it on, back to a return
 * point, or to its end. Steps and names are read from and written to TutorialProgressInformation,
 * so this component itself remembers little more than whether a download is running. RestartStep
 * resumes at the last return point and may start the background download, whose finish message is
 * handled in OnCreated. EndTutorial stores the last step and runs SignUp, which initializes the
 * real player, fetches required content and queues the way to the Town.
 */
using Pellox.SceneLoaders;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

/// <summary>Owns the step of the first day. All that must last is in the saved progress, so any scene may have its own.</summary>
public sealed class TutorialManager : Component
{
    const string LoggerTag = "cs.Tutorial";

    static ClientLogsTutorialLogger? logger;

    /// <summary>
    /// The logger is static and so outlives a single manager. Dropping it on a reset makes the next
    /// log build a new one with the URL that holds then.
    /// </summary>
    static TutorialManager() => MainLoop.Resetting += () => logger = null;

    public static TutorialManager Current => ComponentLocator.Get<TutorialManager>();

    /// <summary>
    /// A world without a saved entry counts as being at Start.
    /// </summary>
    public TutorialStepType CurrentStep => Entry?.step ?? Start;
    public bool IsBackgroundDownloading { get; private set; }
    public bool AnyUserAccount => Entries.Count > 0;

    /// <summary>Only what was finished in another world may be skipped, and only before it has properly begun.</summary>
    public bool CanTutorialSkip => GetReturnPointStep() == Start && !IsFirstUser;

    public string? CurrentTutorialPlayerName
    {
        get => Entry?.playerName;
        // Null is stored as an empty string, so a name that was cleared reads back as empty, not
        // as null.
        set => TutorialProgressInformation.Change(WorldId, entry => entry.playerName = value ?? "");
    }

    /// <summary>The row of the last return point that has been passed.</summary>
    public TutorialStepData? ReturnPoint
    {
        get
        {
            var step = CurrentStep;
            // The last match in table order wins, so the rows must stand in the order of their
            // steps. With return points A and C and the player at B between them, this gives A;
            // before the first return point it gives null, which GetReturnPointStep turns into
            // Start.
            return MasterDataManager.Current.TutorialStep.LastOrDefault(row => row.IsReturnPoint && row.StepType <= step);
        }
    }

    static int WorldId => WorldSettings.CurrentWorldId;
    static List<ProgressInformation> Entries => TutorialProgressInformation.Load().informationList;
    static ProgressInformation? Entry => TutorialProgressInformation.Load().Find(WorldId);
    /// <summary>
    /// True while no world has been finished, also when nothing is saved at all. With world 1
    /// finished and world 2 still at Start it is false, and CanTutorialSkip allows the skip in
    /// world 2.
    /// </summary>
    static bool IsFirstUser => !Entries.Exists(entry => entry.IsTutorialEnd);

    public bool IsTutorialEnd() => IsTutorialEnd(WorldId);

    /// <summary>
    /// A world without an entry counts as not finished.
    /// </summary>
    public bool IsTutorialEnd(int worldId) => TutorialProgressInformation.Load().Find(worldId) is { IsTutorialEnd: true };

    public TutorialStepType GetReturnPointStep() => ReturnPoint?.StepType ?? Start;

    public List<ProgressInformation> GetProgressInformationsIgnoreFinishedTutorial() => Entries.FindAll(entry => !entry.IsTutorialEnd);

    public void ClearProgressInformation() => TutorialProgressInformation.Clear();

    public void SetStep(TutorialStepType step)
    {
        TutorialProgressInformation.Change(WorldId, entry => entry.step = step);
        Log.Info($"SetStep:{step}");
    }

    /// <summary>Falls back to the last return point, and opens its view.</summary>
    public void RestartStep()
    {
        var (step, viewName) = (GetReturnPointStep(), ReturnPoint?.ReturnPointViewName);
        // The step is put back and saved before the view's name is checked, so the progress stands
        // at the return point even if the reboot dialog opens. The time is set here and not in
        // SetStep.
        TutorialProgressInformation.Change(WorldId, entry => (entry.step, entry.lastUpdateAt) = (step, ServerDateTime.Now.ToISOString()));
        if (string.IsNullOrEmpty(viewName))
        {
            Log.Error($"TutorialStepType[{step}]にReturnPointViewNameが設定されていません");
            ComponentLocator.Get<AppTasksSupervisor>().OpenRebootDialog(LocalizationText.Get("firstday.broken"));
            return;
        }

        ViewDirector.Current.Replace(0, viewName);
        // The flag is raised before the download is announced, and stays up until the finish
        // message comes.
        IsBackgroundDownloading = DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).IsNeeded;
        if (IsBackgroundDownloading)
            Broker.Default.Publish(new StartBackgroundDownloadMessage(DlcRequiredTimingType.Tutorial));
    }

    public void UpdateResidentView()
    {
        // Before DemoProduce the background movie is turned off; from that step on it is the
        // resident background that is hidden.
        if (CurrentStep < DemoProduce)
            Broker.Default.Publish(new InactiveBgMovie());
        else
            Broker.Default.Publish(new ActiveBackgroundMessage(IsActive: false));
    }

    /// <summary>In the boot scene, behind the curtain: signs the player up, and goes to the Town.</summary>
    public void EndTutorial()
    {
        // End is stored before the sign-up has succeeded, and SignUp does not take it back if it
        // fails.
        SetStep(End);
        StartRoutine(SignUp());
    }

    public void SendPassingPointLog(TutorialLogPassingPointType type)
    {
        // Created with the first log, so that a session which logs nothing here builds none.
        logger ??= new(Environment.LogModuleUrl);
        logger.Info(LoggerTag, RecordJson.Wire.Write(new LogInfo
        {
            passingPointId = (int)type, worldId = $"{WorldId}", isFirstUser = IsFirstUser,
        }));
        Log.Info($"Tutorial.SendPassingPointLog >>> {type}");
    }

    /// <summary>Tells both the log service and the attribution service.</summary>
    public void Report(TutorialLogPassingPointType point, EventStatus status)
    {
        SendPassingPointLog(point);
        AttributionEventTracker.SendEvent(status);
    }

    protected override void OnCreated() => Broker.Default.Subscribe<FinishBackgroundDownloadMessage>(_ =>
    {
        IsBackgroundDownloading = false;
        // The finish message alone is not enough: the point is reported only if a new check finds
        // nothing left to download.
        if (!DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).IsNeeded)
            Report(TutorialLogPassingPointType.DownloadTutorialDlc, EventStatus.TutorialDL1);
    }).AddTo(this);

    static IEnumerator SignUp()
    {
        new PlayerInitializeTask().AddToTaskQueue();
        yield return Wait.While(() => PlayerInitializeTask.HasProcess);

        // Whatever has been said about the failure, the boot scene has no screen to stay on.
        if (!PlayerInitializeTask.IsInitialized)
        {
            // Waits until the last dialog is closed and no view is left, so that a reset does not
            // tear away a message the player is reading.
            yield return Wait.Until(() => ViewDirector.Current is { IsIdle: true, TopView: null });
            // Queued tasks or disabled input mean that something else is still under way, and then
            // no reset is started from here.
            if (!TaskQueue.Current.HasTasks() && Input.IsEnabled)
                BootstrapDirector.ResetApplication();
            yield break;
        }

        // This content is required, so the routine waits for the download view to close, without a
        // back button, before it queues the move to the Town.
        if (DlcUtility.CheckDlc(DlcRequiredTimingType.Title).IsNeeded)
        {
            ComponentLocator.Get<CommonOverlayObjects>().ManualRising();
            yield return TutorialViews.Show("CommonDownload", new CommonDownloadProperties
            {
                LoadMode = LoadMode.Required, RequiredTimingType = DlcRequiredTimingType.Title, IsHideBackButton = true,
            });
        }

        new SceneTransitionTask(new TownLoader()).AddToTaskQueue();
    }

    public sealed class LogInfo
    {
        public int passingPointId;
        public string worldId = "";
        public bool isFirstUser;
    }
}
