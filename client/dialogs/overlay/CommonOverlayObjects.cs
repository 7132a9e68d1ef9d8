using Pellox.SceneLoaders.Messages;

namespace Pellox.Common;

/// <summary>The curtain stays <c>Falling</c> while it is down.</summary>
public enum FadeState { None = 0, Falling = 1, Rising = 2 }

/// <summary>What lies above every scene for the life of the program: the curtain, the loading indicator and the tap block.</summary>
public sealed class CommonOverlayObjects : Component
{
    public Fader fader = null!;
    public Indicator indicator = null!;
    public EffectContainer effectContainer = null!;
    public float fallDuration = 0.3f;
    public float riseDuration = 0.3f;

    FadeParameters parameters = new();
    bool hasImportantTasks;
    bool risesOnceDown;

    public FadeState CurrentState { get; private set; }

    /// <summary>From the end of the fall to the end of the rise.</summary>
    public bool IsFalled { get; private set; }

    /// <summary>A themed indicator is on its way.</summary>
    public bool HasLoading => indicator.HasLoadingDlcIndicator;

    static TapBlocker TapBlocker => ComponentLocator.Get<TapBlocker>();

    /// <summary>Makes them from their built-in layout, unless they exist.</summary>
    public static CommonOverlayObjects Create() => ComponentLocator.GetOrNull<CommonOverlayObjects>()
        ?? BuiltIn.Load<Template>(nameof(CommonOverlayObjects))!.Instantiate<CommonOverlayObjects>();

    public void SetFaderParameters(FadeParameters? value)
    {
        if (value is not null)
            fader.Apply(parameters = value);
    }

    /// <summary>Lowers the curtain; one that is rising turns back.</summary>
    public void Falling()
    {
        if (CurrentState == FadeState.Falling)
            return;
        (CurrentState, IsFalled) = (FadeState.Falling, false);
        TapBlocker.Block(fader);
        indicator.IsBehindCurtain = true;
        fader.FadeOut(fallDuration, () =>
        {
            IsFalled = true;
            Broker.Default.Publish(new FinishedCurtainFalling());
            if (risesOnceDown)
                ManualRising();
        });
    }

    /// <summary>Raises the curtain if it is fully down. A manual rise that comes too early waits for the fall to end.</summary>
    public void Rising(bool isManual = false)
    {
        risesOnceDown = !IsFalled && (risesOnceDown || (isManual && CurrentState == FadeState.Falling));
        if (!IsFalled || CurrentState != FadeState.Falling)
            return;
        if (parameters.ManualRising && !isManual)
        {
            Log.Info("waiting curtain manual rise.");
            return;
        }
        CurrentState = FadeState.Rising;
        indicator.IsBehindCurtain = false;
        fader.FadeIn(riseDuration, () =>
        {
            (CurrentState, IsFalled) = (FadeState.None, false);
            TapBlocker.Unblock(fader);
            Broker.Default.Publish(new FinishedCurtainRising());
        });
    }

    public void ManualRising() => Rising(isManual: true);

    /// <summary>Each call needs its own <see cref="HideIndicatorOnly"/>.</summary>
    public void ShowIndicatorOnly() => indicator.Show();

    /// <param name="isForce">Withdraws every request, not just one.</param>
    public void HideIndicatorOnly(bool isForce = false) => indicator.Hide(isForce);

    public void SwitchIndicatorOnly(bool isActive) => indicator.IsSwitchedOn = isActive;

    public void LoadDlcIndicator(TitleSwitchScheduleData? schedule) => indicator.LoadDlcIndicator(schedule);

    /// <summary>Shows an effect above the screens. <paramref name="onFinish"/> gets its timeline as soon as it is set up.</summary>
    public EffectContainer SpawnEffect(
        string path, bool isPlayImmediately = true, SortingLayer sortingLayer = SortingLayer.FrontTop,
        HandleType handleType = HandleType.OneshotToggle, Action<Timeline?>? onFinish = null)
    {
        effectContainer.Node.GetOrAdd<Canvas>().Layer = sortingLayer;
        effectContainer.Spawn(path, handleType, isPlayImmediately, onFinish);
        return effectContainer;
    }

    public void InactiveSpawnEffects() => effectContainer.InactiveAll();

    public void ClearSpawnEffects() => effectContainer.ClearAll();

    /// <summary>The block of requests. The curtain has one of its own, so that neither lifts the other's.</summary>
    public void SetTapBlock(bool isBlock)
    {
        if (isBlock)
            TapBlocker.Block(this);
        else
            TapBlocker.Unblock(this);
    }

    protected override void OnCreated()
    {
        if (fader is null || Scenes.FindAll<CommonOverlayObjects>().Exists(other => other != this && other.IsCreated))
        {
            Log.Warning($"Invalid instance. {this}");
            Node.Destroy();
            return;
        }
        Node.SurviveSceneLoads();
        ComponentLocator.Get<TapBlocker>();
        Broker.Default.Subscribe<LoaderStarted>(_ => Falling()).AddTo(this);
        Broker.Default.Subscribe<LoadingSceneLoaded>(_ => Falling()).AddTo(this);
        Broker.Default.Subscribe<PreloadStarted>(_ => Falling()).AddTo(this);
        Broker.Default.Receive<Finished>().Where(move => move.NextScene != Names.Scenes.Bootstrap).Subscribe(_ => Rising()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        var isWorking = TaskQueue.Current.HasTasks(TaskAttributes.Important)
            && ComponentLocator.GetOrNull<AppTasksSupervisor>() is not { HasErrorHandling: true };
        if (hasImportantTasks != isWorking)
            SwitchIndicatorOnly(hasImportantTasks = !hasImportantTasks);
    }
}
