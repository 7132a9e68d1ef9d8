/*
 * Shows, pauses, swaps or hides one background movie in answer to broker messages. The first
 * curtain rise and each transition to a General view go through PlayFor, which takes the path from
 * CommonBgMovie, while a manual request goes straight to StartDownloadAndPlay and stores the name
 * of the top view in manuallyViewName. As long as that name is set, transitions choose no movie
 * and only pause, resume or hide the requested one. currentMoviePath is shared by all of this: it
 * tells a loaded movie from a new one and lets a late download notice that it has been overtaken.
 */
namespace Pellox.Common;

/// <summary>The movie behind the Town's screens. It follows the transitions by itself, unless a screen has asked for one.</summary>
public sealed class CommonBgMovieLayer : ViewLayer
{
    /// <summary>The movie and its effects; hidden while the top screen has none.</summary>
    public Node picture = null!;

    public UIMoviePlayer moviePlayer = null!;
    public Node lineEffectObject = null!;
    public Node multiplyEffectObject = null!;

    /// <summary>
    /// Transitions are ignored until the first curtain has risen.
    /// </summary>
    bool isInitialized;
    bool hasStarted;
    string currentMoviePath = "";
    /// <summary>
    /// The view that was on top when a movie was requested; null leaves the choice to the
    /// transitions.
    /// </summary>
    string? manuallyViewName;
    Action? onComplete;

    /// <summary>A movie has begun and is on display.</summary>
    public bool IsShowing => hasStarted && picture.ActiveSelf && moviePlayer.Node.Alpha >= 1;

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<FinishedCurtainRising>(_ => Initialize()).AddTo(this);
        Broker.Default.Subscribe<TransitionEnter>(message => OnTransitionEnterView(message.ToView)).AddTo(this);
        Broker.Default.Subscribe<TogglePauseForBgMovie>(message => Pause(message.IsPause)).AddTo(this);
        Broker.Default.Subscribe<ManuallyPlayForBgMovie>(PlayManually).AddTo(this);
        Broker.Default.Subscribe<InactiveBgMovie>(_ => Inactive(stopMovie: false)).AddTo(this);
        moviePlayer.OnPlay.Subscribe(_ => OnStarted()).AddTo(this);
        moviePlayer.OnComplete.Subscribe(_ => Complete()).AddTo(this);
    }

    void Initialize()
    {
        isInitialized = true;
        // A request may come before the curtain rises, and its movie must not be replaced by the
        // home screen's.
        if (manuallyViewName is null)
            PlayFor(CommonBgMovie.HomeViewName, stopsOtherwise: false);
    }

    void OnTransitionEnterView(BaseView? target)
    {
        if (!isInitialized || target is not View { Name.Length: > 0 } view)
            return;
        // Views of other types leave the picture in place and only halt the movie, so that it can
        // resume afterwards.
        if (view.IndexEntry is not { Type: ViewType.General } entry)
            Pause(true);
        else if (manuallyViewName is null)
            PlayFor(view.Name, entry.IsForceStopMovieOnEnter);
        else if (manuallyViewName == view.Name)
            Pause(false);
        else
            Inactive(stopMovie: false);
    }

    void PlayFor(string viewName, bool stopsOtherwise)
    {
        var (path, hasEffect) = CommonBgMovie.For(viewName);
        if (path == "")
            Inactive(stopsOtherwise);
        else
            StartDownloadAndPlay(path, isLoop: true, isRawAsset: true, hasLineEffect: true, hasEffect);
    }

    void PlayManually(ManuallyPlayForBgMovie message)
    {
        if (string.IsNullOrEmpty(message.MoviePath))
        {
            manuallyViewName = null;
            Stop();
            return;
        }
        (manuallyViewName, onComplete) = (ViewDirector.TopView?.Name ?? "", message.OnComplete);
        StartDownloadAndPlay(message.MoviePath, message.IsLoop, message.IsRawAsset, message.IsEnableLineEffect, hasMultiplyEffect: true);
    }

    void StartDownloadAndPlay(string path, bool isLoop, bool isRawAsset, bool hasLineEffect, bool hasMultiplyEffect)
    {
        picture.SetActive(true);
        // A movie that is already loaded resumes where it was, so moving between views with the
        // same path does not restart it.
        if (path == currentMoviePath)
        {
            Pause(false);
            return;
        }
        currentMoviePath = path;
        lineEffectObject.SetActive(hasLineEffect);
        multiplyEffectObject.SetActive(hasMultiplyEffect);
        if (isRawAsset)
            RawAsset.DownloadIfNeeded(path, Play);
        else
            Play(path);

        void Play(string? file)
        {
            // The download may end after the layer is gone, or after Stop or another request has
            // changed the path; a stale file must not start then.
            if (IsDestroyed || currentMoviePath != path)
                return;
            moviePlayer.SetupPlayer(file, isLoop);
            moviePlayer.Play();
        }
    }

    void OnStarted()
    {
        hasStarted = true;
        moviePlayer.DoAlphaFade(isShow: true);
    }

    /// <summary>
    /// The callback is cleared before it is invoked, so it runs once, and a request made from
    /// within it keeps its own callback.
    /// </summary>
    void Complete()
    {
        (var callback, onComplete) = (onComplete, null);
        callback?.Invoke();
    }

    void Pause(bool isPause)
    {
        if (picture.ActiveSelf)
            moviePlayer.PauseOrResume(isPause, isDelayed: true);
    }

    /// <summary>
    /// Without stopMovie the path is kept, so the next request for the same movie resumes it.
    /// Either way the manual request ends here.
    /// </summary>
    void Inactive(bool stopMovie)
    {
        if (stopMovie)
            Stop();
        manuallyViewName = null;
        picture.SetActive(false);
    }

    void Stop()
    {
        (currentMoviePath, hasStarted) = ("", false);
        moviePlayer.StopMovie();
    }
}
