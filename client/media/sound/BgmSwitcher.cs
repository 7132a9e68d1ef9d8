namespace Pellox.Sound;

/// <summary>Gives each screen its music. The common track plays wherever a screen has none, and goes on where it was left.</summary>
public sealed class BgmSwitcher : Component
{
    public const string DefaultViewName = "Common";

    const float FadeSeconds = .5f;

    static readonly string[] ViewsWithOwnMusic =
        ["TownProduce", "Battle", "TutorialProduce", "TutorialBattle", "TownMultiPvpMap", "TownGvgMap", "TownGvgBattleStatus"];

    float commonBgmPlayTime;
    bool isSuppressHomeBgm;

    /// <summary>The file that was asked for last.</summary>
    public string CurrentBgm { get; private set; } = "";

    bool IsIdle => !MasterDataHelper.IsLoaded || isSuppressHomeBgm;

    /// <summary>Plays a view's track and answers its file; empty if the music is left as it is.</summary>
    public string SetupBgm(string viewName) =>
        IsIdle || ViewsWithOwnMusic.Contains(viewName) ? "" : SetupBgmForFileName(TrackOf(viewName) ?? TrackOf(DefaultViewName) ?? "");

    /// <param name="startTime">Seconds. The common track keeps its own position instead.</param>
    public string SetupBgmForFileName(string fileName, float startTime = 0)
    {
        if (IsIdle)
            return "";
        var manager = SoundManager.Current;
        var commonBgm = TrackOf(DefaultViewName);
        if (fileName == commonBgm)
            startTime = commonBgmPlayTime;
        else if (CurrentBgm == commonBgm)
            commonBgmPlayTime = Math.Max(0, manager.GetBGMSequencePositionTime()) / 1000f;
        manager.PlayBGMFromResource(fileName, startTime: startTime);
        return CurrentBgm = fileName;
    }

    /// <summary>Once the screen's music has faded, plays the track of a moment, such as a new rank. Then the music goes on.</summary>
    public void PlayInterlude(string moment)
    {
        if (!IsIdle && TrackOf(moment) is { } track)
            SoundManager.Current.PlayInterlude(ToInfo(track, delay: FadeSeconds, fadeInTime: 0));
    }

    /// <summary>The music of a fight gives way to the track of its end, and that to the music of the screens around the fight.</summary>
    public void PlayOutcome(string moment, float delay)
    {
        if (TrackOf(moment) is not { } track)
            return;
        var commonBgm = TrackOf(DefaultViewName) ?? "";
        var around = CurrentBgm == "" ? commonBgm : CurrentBgm;
        SoundManager.Current.PlayBGM(ToInfo(track, delay, fadeInTime: 0) with
        {
            Next = ToInfo(around, startTime: around == commonBgm ? commonBgmPlayTime : 0),
        });
    }

    public static bool IsInLimited(DateTimeOffset startAt, DateTimeOffset endAt) =>
        (startAt, endAt) != default && ServerDateTime.IsValidWith(startAt, endAt);

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<TransitionEnter>(OnTransitionEnter).AddTo(this);
        Broker.Default.Subscribe<SuppressHomeBgm>(OnSuppress).AddTo(this);
    }

    public static string? TrackOf(string viewName)
    {
        var rows = MasterDataManager.Current.SwitchBgm.AllWith(row => row.ViewName, viewName);
        return (rows.FirstOrDefault(row => IsInLimited(row.StartAt, row.EndAt) && row.LimitedRegion.IsEnabledRegion())
            ?? rows.FirstOrDefault(row => (row.StartAt, row.EndAt) == default))?.FileName;
    }

    static BgmPlayInfo ToInfo(string fileName, float delay = 0, float fadeInTime = FadeSeconds, float startTime = 0) =>
        new(ResourcePaths.Format(PathType.BGM, fileName), 0, 0, delay, fadeInTime, FadeSeconds, startTime, 0, IsRepeat: false);

    void OnTransitionEnter(TransitionEnter message)
    {
        if (message.ToView?.Name is not { } name || name == "TitleTop"
            || Index.Entries.GetValueOrDefault(name)?.Type != ViewType.General)
            return;
        // The home screen speaks for itself alone, and one of its events may have led elsewhere.
        isSuppressHomeBgm &= name == CommonBgMovie.HomeViewName;
        SetupBgm(name);
    }

    void OnSuppress(SuppressHomeBgm message)
    {
        isSuppressHomeBgm = message.IsSuppress;
        if (message.IsPlayImmediately)
            SetupBgm(DefaultViewName);
    }
}
