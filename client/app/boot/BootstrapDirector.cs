/*
 * Takes the player from program start to the title, and back again, as one routine held in a
 * static field. The first load of the boot scene starts Booting from OnStart; ResetApplication
 * later starts Reboot, which loads the same scene in the middle of its own steps. Both pass their
 * steps one at a time through Run, which returns only after success, and both end in
 * OnInitialized, which queues the title. The static flags carry over from one load of the scene to
 * the next and tell OnStart which case it is in.
 */
using Korvane.Tutorial;
using Pellox.Development;
using Pellox.SceneLoaders;

namespace Pellox.Common;

/// <summary>Leads from the start of the program to the title, and back there from anywhere with everything forgotten.</summary>
public sealed class BootstrapDirector : Component
{
    /// <summary>
    /// Booting uses it without a null check, so it must be assigned before OnStart.
    /// </summary>
    public BootCaution caution = null!;

    /// <summary>
    /// Static, because each load of the boot scene brings a new director. It stays true during a
    /// reboot, which is how OnStart knows not to boot a second time.
    /// </summary>
    static bool isInitialized;
    static bool isAfterTutorialProcess;
    static Routine chain = Routine.Ended;

    /// <summary>
    /// Static fields outlive a reset of the main loop, so they are put back to their starting
    /// values by hand.
    /// </summary>
    static BootstrapDirector() => MainLoop.Resetting += () =>
        (isInitialized, isAfterTutorialProcess, chain) = (false, false, Routine.Ended);

    /// <summary>Back to the title by way of the boot scene. Before the first boot has ended there is no way back, and it quits.</summary>
    public static void ResetApplication()
    {
        // A reset asked for while a scene loads is dropped, not postponed: the caller has to ask
        // again.
        if (!isInitialized)
        {
            Log.Warning("Environment is invalid or has not selected.");
            QuitApp();
        }
        else if (ComponentLocator.Get<SceneTransition>().IsLoading)
            Log.Warning("Loading Scene....");
        else
            Follow(Reboot());
    }

    /// <summary>Forgets the canned player of the first day, and signs the real one up in the boot scene.</summary>
    public static void AfterTutorialReboot()
    {
        AttributionEventTracker.SendEvent(EventStatus.TutorialEnd);
        // Set before the scene change is queued, since OnStart of the new scene reads it.
        isAfterTutorialProcess = true;
        new SceneTransitionTask(new BootstrapLoader()).AddToTaskQueue();
    }

    public static void QuitApp() => Application.Quit();

    /// <summary>Offers to delete all downloads, which ends in a reboot.</summary>
    public static void PushCacheClearConfirmDialog() => ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get("TownHomeMenuOptionDialogLayer-11"),
        Message = LocalizationText.Get("TownHomeMenuOptionDialogLayer-12"),
        Icon = "broom",
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
        PrimaryButtonAction = ClearDownloads,
    });

    protected override void OnStart()
    {
        ViewDirector.Current.Push("CommonScreenTransition");
        if (isAfterTutorialProcess)
        {
            // Taken back at once, or the next reboot would end the tutorial again.
            isAfterTutorialProcess = false;
            EntityRepository.ClearAll();
            TutorialManager.Current.EndTutorial();
        }

        // During a reboot the chain is waiting for this very scene. Going on to Follow would stop
        // it halfway and start a first boot in its place.
        if (isInitialized)
            return;
        InitializeOnce();
        Follow(Booting());
    }

    static void Follow(IEnumerator steps)
    {
        // A chain behind a failed step waits forever, so it must be stopped here. Otherwise two
        // chains could run side by side and both reach OnInitialized.
        chain.Stop();
        chain = RoutineRunner.Run(steps);
    }

    static void InitializeOnce()
    {
        AppGlobalSettings.Initialize();
        Log.Filter = LogLevel.Warning;
        Locale.Initialize();
        Indexer.Resolver = new IndexVersionResolver();
        CommonOverlayObjects.Create();
        DebugBook.Create();
        BuiltIn.Load<Template>("AppResidents")!.Instantiate().SurviveSceneLoads();
        // The results are dropped: what counts is that the components exist from here on.
        // BackKeyHandler, for one, subscribes to its messages when it is created.
        ComponentLocator.Get<AppTasksSupervisor>();
        ComponentLocator.Get<BackKeyHandler>();
        ComponentLocator.Get<DynamicLinkManager>();
        ComponentLocator.Get<GameDateHandler>();
    }

    IEnumerator Booting()
    {
        yield return Run(new AppConfigInitializeTask());
        caution.Initialize();
        yield return Run(new SessionInitializeTask());
        yield return UpdateBootTasks();
        yield return caution.StandbyCaution();
        if (!Locale.IsSetup)
        {
            Broker.Default.Publish(new BootDarkBgActive(true));
            ViewDirector.Current.Push("TitleRegionConfirm");
        }
        // The region has to be settled before the world is chosen, because WorldInitializeTask
        // prefers worlds of the current region.
        yield return Wait.Until(() => Locale.IsSetup && ViewDirector.Current.IsIdle);
        if (Deployment.StartsOver)
            TutorialManager.Current.ClearProgressInformation();
        yield return Run(new WorldInitializeTask());
        OnInitialized();
    }

    static IEnumerator Reboot()
    {
        EventSystemController.SetEnableCurrent(false);
        Broker.Default.Publish(new PreparationRebootMessage());
        AppGlobalSettings.Initialize();
        // Must come before the first Run, or it would throw out the reboot's own steps.
        TaskQueue.Current.Clear();
        ComponentLocator.Get<DynamicLinkManager>().ResetInitialize();
        yield return Run(new SessionInitializeTask(), TaskAttributes.Default);
        yield return Run(new SceneTransitionTask(new BootstrapLoader()), TaskAttributes.Default);
        // Waits until the boot scene has replaced the old one, whose objects may still use what is
        // cleared here. The game data is loaded again right after.
        ClearAll();
        yield return UpdateBootTasks();
        yield return Run(new WorldInitializeTask());
        OnInitialized();
    }

    /// <summary>
    /// The version check stands before the downloads, so a refused version never gets as far as
    /// fetching them.
    /// </summary>
    static IEnumerator UpdateBootTasks()
    {
        yield return Run(new AppConfigUpdateTask());
        yield return Run(new UpdateAppTask());
        yield return Run(new DlcInitializeTask());
    }

    // Ends only in success: a step that is refused keeps the chain behind its dialog.
    static IEnumerator Run(ITask task, TaskAttributes attributes = TaskAttributes.Important)
    {
        var hasLeftQueue = false;
        task.AddToTaskQueue(attributes).Then(_ => hasLeftQueue = true);
        // A task that is thrown out of the queue may not report back, so an empty queue ends the
        // wait as well.
        yield return Wait.Until(() => hasLeftQueue || !TaskQueue.Current.HasTasks());
        // Leaving the queue is not enough. A BootTask whose routine threw has IsDone true but
        // TaskResult Failure, and one that was abandoned has IsDone false.
        if (hasLeftQueue && task is { IsDone: true, TaskResult: TaskResult.Success })
            yield break;
        // The step was given up in a way that leaves the player on a screen, and the boot scene has none.
        yield return Wait.Until(() => ViewDirector.Current is { IsIdle: true, TopView: null });
        ComponentLocator.Get<AppTasksSupervisor>().OpenQuitAppDialog();
        // Never ends, so the caller's next step cannot run. Only Follow, by stopping the chain,
        // gets past it.
        yield return Wait.While(() => true);
    }

    static void OnInitialized()
    {
        isInitialized = true;
        AttributionEventTracker.Start();
        ComponentLocator.Get<NotificationManager>();
        ComponentLocator.Get<LocalNotificationHandler>();
        ComponentLocator.Get<StoreReviewManager>();
        EventSystemController.SetEnableCurrent(true);
        new SceneTransitionTask(new TitleLoader()).AddToTaskQueue();
    }

    static void ClearAll()
    {
        Broker.Default.Publish(new ActiveWalletBar(false));
        ComponentLocator.Get<TapBlocker>().Clear();
        ComponentLocator.Get<AppTasksSupervisor>().Clear(isClearTasks: true);
        ComponentLocator.GetOrNull<EngineObjectsPool>()?.Clear();
        ComponentLocator.GetOrNull<SoundManager>()?.Clear(0.5f);
        PlayerInitializeTask.Clear();
        EntityRepository.ClearAll();
        AssetBundleSpawner.ForceClearBundleCacheImmediate(freeLoaded: true);
        TitleLoader.StartCharacterId = 0;
        CommonStageLock.Clear();
        MasterDataManager.ClearLocalizationCache();
        ComponentLocator.GetOrNull<AdvertisementHandler>()?.Clear();
        // Last, since the lines above still look their components up here.
        ComponentLocator.Clear();
    }

    static void ClearDownloads()
    {
        Broker.Default.Publish(new PreparationClearCacheMessage());
        ComponentLocator.GetOrNull<SoundManager>()?.Shutdown();
        Indexer.ClearDownloadCacheAll();
        InstantUrlImageLoader.ClearCache();
        ComponentLocator.Get<DynamicLinkManager>().Clear();
        ResetApplication();
    }
}
