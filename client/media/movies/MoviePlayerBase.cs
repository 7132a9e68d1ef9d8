namespace Pellox.Movies;

/// <summary>Plays a movie, or several in a row, in a <see cref="MovieImage"/>, and tells when it starts, ends or fails.</summary>
public class MoviePlayerBase : Component
{
    /// <summary>A delayed pause lets this many frames of a starting movie pass, so that it stops on a picture.</summary>
    const int DelayedPauseFrames = 3;

    /// <summary>By default the one on or below this object.</summary>
    public MovieImage? movieController;

    public bool pauseOrResumeOnDisable;
    public bool ignoreTimeScale = true;
    public LayoutEvent<Projector> onPlay = new();
    public LayoutEvent onComplete = new();

    /// <summary>
    /// A play has failed. If nobody listens, <see cref="onComplete"/> is raised instead, so that no screen waits for ever.
    /// </summary>
    public LayoutEvent onError = new();

    Routine? starting;
    bool isPlayWait;
    bool isSetupError;
    bool isUnderWay;

    public MovieImage Target => movieController ??= Node.GetBelow<MovieImage>(includeInactive: true) ?? Node.Add<MovieImage>();
    public Projector Player => Target.Player;
    public LayoutEvent<Projector> OnPlay => onPlay;
    public LayoutEvent OnComplete => onComplete;
    public bool IsPlaying => Player.Status == MovieStatus.Playing;
    public bool IsReady => Player.Status == MovieStatus.Ready;
    public bool IsError => isSetupError || Player.Status == MovieStatus.Error;

    /// <summary>From 0 to 1, within the current round.</summary>
    public float Progress { get; private set; }

    public int LoopCount { get; private set; }
    public bool IsLoopMovie => Player.Loops;
    public string SingleMoviePath => MultiMoviePaths is [var only] ? only : "";
    public string[] MultiMoviePaths { get; private set; } = [];

    /// <param name="path">A file on the device.</param>
    public void SetupPlayer(string? path, bool isLoop) => SetupPlayer([path ?? ""], isLoop);

    public void SetupPlayer(string[] paths, bool isLoop)
    {
        var missing = paths is [] ? "" : Array.Find(paths, static path => !File.Exists(path));
        isSetupError = missing is not null;
        if (isSetupError)
        {
            Log.Error(missing == "" ? "設定しようとしている動画のパスが空です" : $"設定しようとしている動画ファイルが存在しません\n{missing}");
            return;
        }
        PrepareSetupPlayer();
        StopMovie();
        (MultiMoviePaths, Player.Loops) = (paths, isLoop);
        Player.SetFiles(paths);
        Player.Prepare();
    }

    /// <summary>Starts from the beginning as soon as the movie is ready; <see cref="onPlay"/> follows one frame later.</summary>
    public void Play() => PlayFrom(0);

    /// <summary>Like <see cref="Play"/>, but a movie that is ready starts and is announced within the call.</summary>
    public void PlayImmediately() => Begin(0, announcesAtOnce: true);

    public void StopMovie()
    {
        starting?.Stop();
        isUnderWay = false;
        Player.Stop();
    }

    /// <param name="isDelayed">Lets a movie that has just been asked to play show its first pictures before.</param>
    public void PauseOrResume(bool isPause, bool isDelayed = false)
    {
        if (isDelayed && isPlayWait)
            RoutineRunner.Run(DelayPauseOrResume(isPause), this);
        else
            Player.Pause(isPause);
    }

    public void PrepareForRendering() => Player.ShowFirstPicture();

    /// <summary>Takes the player's music volume. Sub-volume and mute do not count: they silence the music for the movie's sake.</summary>
    public void SetVolume() => Player.Volume = ComponentLocator.GetOrNull<SoundManager>()?.BgmMainVolume ?? 1;

    /// <summary>Holds only while the time scale is ignored.</summary>
    public void SetSpeed(float speed) => Player.Speed = speed;

    public void ResetLoopCount() => (Progress, LoopCount) = (0, 0);

    /// <summary>Runs before new files are set.</summary>
    protected virtual void PrepareSetupPlayer() { }

    protected void PlayFrom(int frame) => Begin(frame, announcesAtOnce: false);

    protected override void OnCreated() => Broker.Default.Subscribe<PreparationClearCacheMessage>(_ => Release()).AddTo(this);

    protected override void OnEnabled()
    {
        if (pauseOrResumeOnDisable)
            PauseOrResume(false);
    }

    protected override void OnDisabled()
    {
        if (pauseOrResumeOnDisable && movieController.IsAlive())
            PauseOrResume(true);
    }

    protected override void OnUpdate()
    {
        if (!isUnderWay)
            return;
        if (IsPlaying)
            FollowProgress();
        else if (Player.Status == MovieStatus.Error)
            ReportFailure();
        else if (Player.Status == MovieStatus.Ended)
        {
            isUnderWay = false;
            Player.Prepare();
            onComplete.Invoke();
        }
    }

    protected override void OnDestroyed() => movieController?.Player.Dispose();

    void Begin(int frame, bool announcesAtOnce)
    {
        if (MultiMoviePaths is [] && !isSetupError)
            Log.Error("動画のパスが設定されていません。");
        SetVolume();
        ResetLoopCount();
        starting?.Stop();
        if (!IsError && (frame != 0 || !IsReady || Player.FrameNumber != 0))
            Player.Prepare(frame);
        (isPlayWait, isUnderWay) = (true, false);
        starting = RoutineRunner.Run(DelayPlayMovie(announcesAtOnce), this);
    }

    IEnumerator DelayPlayMovie(bool announcesAtOnce)
    {
        while (Player.Status == MovieStatus.Preparing && !isSetupError)
            yield return null;
        var hasStarted = IsReady && !isSetupError;
        if (hasStarted)
            Player.Start();
        if (!announcesAtOnce || !hasStarted)
            yield return null;

        isUnderWay = hasStarted;
        if (hasStarted)
            onPlay.Invoke(Player);
        else
            ReportFailure();
    }

    IEnumerator DelayPauseOrResume(bool isPause)
    {
        for (var frame = 0; frame < DelayedPauseFrames; frame++)
            yield return null;
        isPlayWait = false;
        Player.Pause(isPause);
    }

    void FollowProgress()
    {
        if (!ignoreTimeScale)
            Player.Speed = Time.Scale;
        var progress = (float)Player.FrameNumber / Player.TotalFrames;
        if (IsLoopMovie && progress < Progress)
            LoopCount++;
        Progress = progress;
    }

    void ReportFailure()
    {
        isUnderWay = false;
        (onError.ListenerCount > 0 ? onError : onComplete).Invoke();
    }

    void Release()
    {
        StopMovie();
        Player.Dispose();
    }
}
