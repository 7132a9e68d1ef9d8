namespace Pellox.Common;

/// <summary>The title screen has been tapped: from now on the themed indicator shows.</summary>
public readonly record struct OnEnableDlcIndicatorMessage;

/// <summary>Shows that the game is waiting, for as long as anybody asks for it. An event can bring a themed one.</summary>
public sealed class Indicator : Component
{
    const float StandbySeconds = 0.3f;

    public Node animationRoot = null!;
    public LoadingScreen defaultScreen = null!;
    public float duration = 0.2f;

    /// <summary>A wait shorter than this is over before the indicator would have flickered up.</summary>
    public float delay = 0.3f;

    readonly RoutineSlot themedLoad = new();
    int requests;
    float waited;
    LoadingScreen? themedScreen;
    DateTimeOffset themedUntil;

    /// <summary>A request of its own, which neither counts nor is withdrawn with the others.</summary>
    public bool IsSwitchedOn { get; set; }

    /// <summary>The curtain has words of its own, so only the bar shows in front of it.</summary>
    public bool IsBehindCurtain
    {
        get;
        set
        {
            field = value;
            if (value)
                CurrentScreen.Node.SetState("curtain", true);
            else
                waited = 0;
        }
    }

    public bool IsRequested => requests > 0 || IsSwitchedOn || IsBehindCurtain;
    public bool HasLoadingDlcIndicator => themedLoad.IsRunning;

    LoadingScreen CurrentScreen => themedScreen is { Node.ActiveSelf: true } ? themedScreen : defaultScreen;

    public void Show() => requests++;

    public void Hide(bool isForce = false) => requests = isForce ? 0 : Math.Max(0, requests - 1);

    /// <summary>The first call of a download counts as a <see cref="Show"/>.</summary>
    public void ShowWithProgress(float progress)
    {
        if (!CurrentScreen.HasProgress || requests == 0)
            Show();
        CurrentScreen.OnProgress(progress, isDownload: true);
    }

    public void LoadDlcIndicator(TitleSwitchScheduleData? schedule)
    {
        DropThemedScreen();
        if (schedule is { IndicatorName.Length: > 0 })
            themedLoad.Start(this, LoadThemedScreen(schedule));
    }

    protected override void OnCreated()
    {
        animationRoot.Alpha = 0;
        animationRoot.SetActive(false);
        Broker.Default.Subscribe<OnEnableDlcIndicatorMessage>(_ => UseThemedScreen()).AddTo(this);
        Broker.Default.Subscribe<PreparationRebootMessage>(_ => themedScreen?.DisableText()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (IsRequested && waited == 0 && themedScreen is not null && (themedUntil.IsDefault() || ServerDateTime.Now > themedUntil))
            DropThemedScreen();
        waited = IsRequested ? waited + Time.UnscaledDelta : 0;
        var change = (waited > delay ? 1 : -1) * Time.UnscaledDelta / duration;
        animationRoot.Alpha = Math.Clamp(animationRoot.Alpha + change, 0, 1);
        // A wait that goes on, or has begun while the curtain rises, says so like any other.
        if (animationRoot.ActiveSelf && !IsBehindCurtain && (animationRoot.Alpha == 0 || waited > delay))
            CurrentScreen.Node.SetState("curtain", false);
        animationRoot.SetActive(IsRequested || animationRoot.Alpha > 0);
    }

    IEnumerator LoadThemedScreen(TitleSwitchScheduleData schedule)
    {
        var loading = AssetBundleSpawner.LoadAsync<Template>(ResourcePaths.Format(PathType.DlcLoadingIndicator, schedule.IndicatorName));
        yield return loading;
        (themedScreen, themedUntil) = (loading.Result?.Instantiate<LoadingScreen>(animationRoot), schedule.EndAt);
        themedScreen?.Node.SetActive(false);
        yield return Wait.Seconds(StandbySeconds);
    }

    void UseThemedScreen()
    {
        if (themedScreen is null || HasLoadingDlcIndicator)
            return;
        defaultScreen.Node.SetActive(false);
        themedScreen.Node.SetActive(true);
    }

    void DropThemedScreen()
    {
        themedLoad.Stop();
        themedScreen?.Node.Destroy();
        themedScreen = null;
        defaultScreen.Node.SetActive(true);
        defaultScreen.Node.SetState("curtain", IsBehindCurtain);
    }
}
