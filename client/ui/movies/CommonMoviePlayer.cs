/*
 * Joins a movie player to its button, track, times and fading controls. Play stores the caller's
 * callbacks and starts the movie; the player's events then lead to Start and Complete, the button
 * to FollowButton, and the track to BeginSeek and EndSeek. Whether the user wants a pause is kept
 * only in the button, so holding the picture for a seek leaves that wish intact. One countdown at
 * a time takes the controls away, and each action that restarts it cancels the one before.
 */
namespace Pellox.Common;

/// <summary>Pauses or resumes every movie widget that is on screen.</summary>
public readonly record struct PauseMoviePlayerMessage(bool IsPause);

/// <summary>A movie with a pause button, a track and its times, which go away while it plays undisturbed.</summary>
public sealed class CommonMoviePlayer : Component
{
    [Below] public MoviePlayer moviePlayer = null!;
    [Below] public MoviePlayerSlider slider = null!;

    /// <summary>On while paused.</summary>
    public CommonPushButton playButton = null!;

    public Node goTimeline = null!;

    /// <summary>Their keys take minutes and seconds.</summary>
    public Text currentTime = null!;

    public Text totalTime = null!;

    /// <summary>Played forward, they take the controls away.</summary>
    public List<Tween> fadeAnimations = [];

    public float waitDuration = 3;

    /// <summary>With a 0 in it, the picture keeps the size that its layout gives it.</summary>
    public Vector2 aspectRatio = new(16, 9);

    public bool isFitWidth;

    Action? onPlay, onComplete;
    Action<bool>? onPauseOrResume, onPlayForSeek, onStopForSeek;
    IDisposable? autoFadeOut;
    /// <summary>
    /// Starts at -1 so that second 0 counts as a change and is written.
    /// </summary>
    int shownSecond = -1;
    bool hasEnded;

    public bool IsPlaying => moviePlayer.IsPlaying;
    public int LoopCount => moviePlayer.LoopCount;
    public bool IsFadeOut { get; private set; }

    public bool IsPause
    {
        get => playButton.IsOn;
        set
        {
            playButton.IsOn = value;
            moviePlayer.PauseOrResume(value);
        }
    }

    /// <param name="path">A file on the device.</param>
    public void Play(
        string path, bool isLoop = false, Action? onComplete = null, Action? onPlay = null,
        Action<bool>? onPauseOrResume = null, Action<bool>? onPlayForSeek = null, Action<bool>? onStopForSeek = null)
    {
        (this.onComplete, this.onPlay) = (onComplete, onPlay);
        (this.onPauseOrResume, this.onPlayForSeek, this.onStopForSeek) = (onPauseOrResume, onPlayForSeek, onStopForSeek);
        moviePlayer.SetupPlayer(path, isLoop);
        // Set before the start, because Start applies IsPause to the player; a button left on by
        // an earlier movie would hold the new one.
        IsPause = false;
        moviePlayer.Play();
        FitPicture();
    }

    /// <summary>Holds the picture without touching <see cref="IsPause"/> or the button.</summary>
    public void SetPauseAndFadeOut(bool isPause)
    {
        moviePlayer.PauseOrResume(isPause);
        RestartAutoFadeOut();
    }

    /// <param name="isInitialize">At once, and to stay so.</param>
    public void FadeOut(bool isFadeOut, bool isInitialize = false)
    {
        // Must be set before the countdown is restarted below, which runs only while the controls
        // are in.
        IsFadeOut = isFadeOut;
        foreach (var tween in fadeAnimations)
        {
            Action move = (isFadeOut, isInitialize) switch
            {
                (true, true) => tween.SkipAnimation,
                (true, false) => tween.PlayForward,
                (false, true) => tween.Rewind,
                (false, false) => tween.PlayBackward,
            };
            move();
            // Controls that are out must not catch clicks, so this changes at once and does not
            // wait for the tween.
            tween.Node.GetOrAdd<CanvasGroup>().BlocksRaycasts = !isFadeOut;
        }
        if (!isInitialize)
            RestartAutoFadeOut();
    }

    public void ToggleControls() => FadeOut(!IsFadeOut);

    public void SetFitWidth(bool fitsWidth)
    {
        isFitWidth = fitsWidth;
        FitPicture();
    }

    public void SetAspectRatio(Vector2 ratio)
    {
        aspectRatio = ratio;
        FitPicture();
    }

    public void SetTimelineActive(bool isActive) => goTimeline.SetActive(isActive);

    /// <summary>
    /// Turns seconds into the share that the player takes: 45 in a movie of 180 gives 0.25. The
    /// lower bound avoids a division by zero while the total time is still zero.
    /// </summary>
    public void SetPlayForSeek(float seekPointSeconds) =>
        moviePlayer.PlayForSeek(seekPointSeconds / Math.Max(float.Epsilon, (float)moviePlayer.TotalTime.TotalSeconds), IsPause);

    public void OnAutoFadeOutKill() => autoFadeOut?.Dispose();

    protected override void OnCreated()
    {
        playButton.OnClickUp.AddListener(FollowButton);
        slider.OnClickDown.AddListener(BeginSeek);
        slider.OnClickUp.AddListener(EndSeek);
        moviePlayer.OnPlay.AddListener(_ => Start());
        moviePlayer.OnComplete.AddListener(Complete);
        Broker.Default.Receive<PauseMoviePlayerMessage>().Where(_ => Node.ActiveInHierarchy)
            .Subscribe(message => IsPause = message.IsPause).AddTo(this);
    }

    /// <summary>
    /// While the track is held, the time follows the hand: 0.25 of 200 seconds shows 0:50.
    /// Otherwise the track follows the movie, which would pull it from under the hand during a
    /// seek.
    /// </summary>
    protected override void OnLateUpdate()
    {
        if (slider.IsHeld)
            ShowTime(moviePlayer.TotalTime * slider.track.Value);
        else if (IsPlaying)
        {
            ShowTime(moviePlayer.CurrentTime);
            slider.track.SetSilently(moviePlayer.Progress);
        }
    }

    // A seek starts the movie again, but the screen is told only of the first start.
    void Start()
    {
        hasEnded = false;
        moviePlayer.PauseOrResume(IsPause);
        totalTime.Format(moviePlayer.TotalTime.Minutes, moviePlayer.TotalTime.Seconds);
        (var started, onPlay) = (onPlay, null);
        started?.Invoke();
    }

    /// <summary>
    /// Sets the full time and the end of the track itself, as the last update may have come short
    /// of them.
    /// </summary>
    void Complete()
    {
        hasEnded = true;
        ShowTime(moviePlayer.TotalTime);
        slider.track.SetSilently(1);
        onComplete?.Invoke();
    }

    void FollowButton()
    {
        SetPauseAndFadeOut(IsPause);
        // After the end there is nothing to resume, so switching the pause off plays the movie
        // again.
        if (hasEnded && !IsPause)
            moviePlayer.Play();
        onPauseOrResume?.Invoke(IsPause);
    }

    /// <summary>
    /// Without stopping the countdown, the controls could vanish under the hand. IsPause stays as
    /// it was, and EndSeek uses it to decide whether the movie goes on.
    /// </summary>
    void BeginSeek()
    {
        OnAutoFadeOutKill();
        moviePlayer.StopForSeek();
        onStopForSeek?.Invoke(IsPause);
    }

    void EndSeek()
    {
        RestartAutoFadeOut();
        moviePlayer.PlayForSeek(slider.track.Value, IsPause);
        onPlayForSeek?.Invoke(IsPause);
    }

    /// <summary>
    /// Counts only while the movie is not paused and the controls are in. The clock is unscaled, so
    /// the game's time scale does not stretch the wait.
    /// </summary>
    void RestartAutoFadeOut()
    {
        OnAutoFadeOutKill();
        if (!IsPause && !IsFadeOut)
            autoFadeOut = Timers.After(waitDuration, () => FadeOut(true), Clock.Unscaled).AddTo(this);
    }

    /// <summary>
    /// Called each frame, but writes the text only when the whole second changes.
    /// </summary>
    void ShowTime(TimeSpan time)
    {
        if (shownSecond == (int)time.TotalSeconds)
            return;
        shownSecond = (int)time.TotalSeconds;
        currentTime.Format(time.Minutes, time.Seconds);
    }

    /// <summary>
    /// Scales the ratio to the widget. In 2400 by 1080, 16:9 gives scales of 150 and 120: the
    /// smaller one fits the picture inside at 1920 by 1080, while fitting the width gives 2400 by
    /// 1350, taller than the widget.
    /// </summary>
    void FitPicture()
    {
        if (aspectRatio.X == 0 || aspectRatio.Y == 0)
            return;
        var scales = Node.Rect.Size / aspectRatio;
        var size = aspectRatio * (isFitWidth ? scales.X : Math.Min(scales.X, scales.Y));
        // The screen is only nearly 16:9, and a part of a pixel would leave a black edge.
        moviePlayer.Target.Rect.Size = new(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
    }
}
