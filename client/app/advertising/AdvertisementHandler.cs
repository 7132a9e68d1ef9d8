/*
 * Plays one rewarded video at a time and reports how it ended. StartShowRewardedVideo claims
 * videoStatus and runs ShowRewardedVideo, which checks with the server, gives the video service
 * the player's id and then runs Play. Play waits on videoStatus and isRewarded, which the
 * service's events, wired up in OnCreated, change. Initialize has to have finished without error
 * first, or the result is Unavailable.
 */
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>Shows a video for a reward. On success the feature passes its own request to <see cref="RequestRewardReceive"/>.</summary>
public sealed partial class AdvertisementHandler : Component
{
    const float SilenceBeforeSeconds = 0.1f;
    const float SilenceAfterSeconds = 1;
    const float RewardPatienceSeconds = 1;

    Job? initialization;
    /// <summary>
    /// The delayed Unmute of the last video. Mute disposes it, so that a video started within that
    /// second does not get the sound back while it plays.
    /// </summary>
    IDisposable? pendingUnmute;
    /// <summary>
    /// None means free for a new video. It moves to Preparing, Showing, then Close or Cancel, and
    /// returns to None as the result is handed over; a start that fails early goes from Preparing
    /// straight to None.
    /// </summary>
    VideoStatus videoStatus;
    bool isRewarded;

    enum VideoStatus { None, Preparing, Showing, Close, Cancel }

    public bool IsInitialized => initialization is { IsDone: true, IsError: false };

    static IVideoService Videos => OutsideServices.Videos;
    static TapBlocker TapBlocker => ComponentLocator.Get<TapBlocker>();

    /// <summary>
    /// Null on standalone, so Initialize starts no job there and IsInitialized stays false.
    /// </summary>
    static string? AppKey => PlatformUtility.IsStandalone ? null
        : Device.Current.Platform == DevicePlatform.Ios ? Environment.Current.IOSAdMediationKey : Environment.Current.AndroidAdMediationKey;

    public void Initialize()
    {
        if (initialization is not null)
            Log.Warning("2回目以降のInitializeはスキップ");
        else if (AppKey is { Length: > 0 } key)
            initialization = Videos.Initialize(key);
        else
            Log.Info("There are no videos on this platform.");
    }

    /// <summary>Calls back exactly once. The player has been told of any failure by then.</summary>
    public void StartShowRewardedVideo(int advertisementRewardId, Action<AdvertisementResultStatus> onFinished)
    {
        if (videoStatus != VideoStatus.None)
        {
            onFinished(AdvertisementResultStatus.AlsoShowing);
            return;
        }
        videoStatus = VideoStatus.Preparing;
        StartRoutine(ShowRewardedVideo(advertisementRewardId, status =>
        {
            // Released before the callback, so that onFinished may itself start another video.
            videoStatus = VideoStatus.None;
            onFinished(status);
        }));
    }

    public void LaunchTestSuite()
    {
        if (IsInitialized)
            Videos.LaunchTestSuite();
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        // Cancelling the connecting popup ends the repeated reward requests, not the video.
        Broker.Default.Subscribe<ClickCancelConnectingPopupMessage>(_ => Clear()).AddTo(this);
        Videos.Rewarded += () => isRewarded = true;
        Videos.Closed += () => EndShowing(VideoStatus.Close);
        Videos.Failed += reason =>
        {
            Log.Error($"The video could not be shown: {reason}");
            EndShowing(VideoStatus.Cancel);
        };
    }

    protected override void OnApplicationPause(bool isPaused) => Videos.SetPaused(isPaused);

    IEnumerator ShowRewardedVideo(int advertisementRewardId, Action<AdvertisementResultStatus> onFinished)
    {
        if (!IsInitialized || !Videos.IsVideoAvailable)
        {
            onFinished(Failure(AdvertisementResultStatus.Unavailable));
            yield break;
        }
        var check = this.Send(new AdvertisementCheckRequest());
        yield return check.WaitUntilOver();
        if (!check.IsSuccess)
            onFinished(AdvertisementResultStatus.Unavailable);
        else if (!Videos.SetUserId(PlayerEntity.PlayerId))
        {
            Log.Error("The video network has refused the player's id.");
            onFinished(Failure(AdvertisementResultStatus.Unavailable));
        }
        else
        {
            yield return Play(advertisementRewardId);
            // Cancel is tested first, so a video that failed while showing counts as cancelled
            // even if a reward came in.
            onFinished(videoStatus == VideoStatus.Cancel ? Failure(AdvertisementResultStatus.Cancel)
                : isRewarded ? AdvertisementResultStatus.Success
                : Failure(AdvertisementResultStatus.RewardError));
        }
    }

    IEnumerator Play(int advertisementRewardId)
    {
        TapBlocker.Block(this);
        Mute();
        // Runs on unscaled time, so a changed game speed does not alter the wait.
        yield return Wait.Seconds(SilenceBeforeSeconds, Clock.Unscaled);

        // The reward of the video before may have come in too late.
        (videoStatus, isRewarded) = (VideoStatus.Showing, false);
        Videos.Show(new Dictionary<string, string>
        {
            ["advertisement_reward_id"] = $"{advertisementRewardId}",
            ["platform"] = $"{Device.Current.Platform}",
            ["app_version"] = Device.Current.AppVersion,
            ["world_id"] = $"{WorldSettings.CurrentWorldId}",
        });
        // Closed and Failed end this wait by way of EndShowing.
        yield return Wait.While(() => videoStatus == VideoStatus.Showing);

        // The reward may be reported after the video closes. With one second of patience, a reward
        // 0.4 seconds later gives Success, while one after 1.5 seconds comes too late and the
        // result is RewardError. A cancelled video skips the wait.
        var deadline = Time.Unscaled + RewardPatienceSeconds;
        yield return Wait.While(() => videoStatus == VideoStatus.Close && !isRewarded && Time.Unscaled < deadline);
        TapBlocker.Unblock(this);
        pendingUnmute = Timers.After(SilenceAfterSeconds, Unmute, Clock.Unscaled);
    }

    void EndShowing(VideoStatus status)
    {
        // Only a showing video can end, so the first outcome stands: a Failed that follows Closed
        // leaves the status at Close.
        if (videoStatus == VideoStatus.Showing)
            videoStatus = status;
    }

    /// <summary>
    /// Returns the status it was given, so that a caller can show the notice and report the result
    /// in one expression.
    /// </summary>
    static AdvertisementResultStatus Failure(AdvertisementResultStatus status)
    {
        Questions.Notice("dialog_title_confirm", LocalizationText.Get("AdvertisementRewardVidePlayFailed"), "film").Push();
        return status;
    }

    void Mute()
    {
        pendingUnmute?.Dispose();
        var sound = SoundManager.Current;
        sound.StopVoice();
        sound.StopSE();
        sound.PauseBGM();
        SetSubVolumes(sound, 0);
    }

    static void Unmute()
    {
        var sound = SoundManager.Current;
        sound.ResumeBGM();
        SetSubVolumes(sound, SoundSettings.MaxVolume);
    }

    static void SetSubVolumes(SoundManager sound, int volume)
    {
        foreach (var type in new[] { SoundType.Bgm, SoundType.Se, SoundType.Voice })
            sound.SetSubVolume(type, volume);
    }
}
