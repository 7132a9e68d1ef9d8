/*
 * Provides what the result panels share: starting the timeline, skipping it, hiding the panel and
 * reporting its end once. Play stores the callback and restarts the timeline; Finish, reached when
 * the timeline stops or the panel is disabled, clears the state and calls it. Until then clicks on
 * the detail button are ignored.
 */
namespace Korvane.Town.Battle;

/// <summary>A panel that ends a battle. It plays its timeline once and stays; its layout stores it hidden.</summary>
public abstract class ResultEffectBase : Component
{
    public Timeline playableDirector = null!;
    public CommonPushButton? detailButton;

    /// <summary>What gives way to the log.</summary>
    public Node? changeShowRoot;

    Action? done;
    bool isPlayingAnimation;

    public static void PlayVoice(GameMode gameMode, bool isWin, int subUnitId)
    {
        // Modes named here come before the contest test, and what is left uses the produce voices.
        var (win, lose) = gameMode switch
        {
            GameMode.boss => (VoicePlayType.ProduceBossChallengeWin, VoicePlayType.ProduceBossChallengeLose),
            GameMode.lesson => (VoicePlayType.ProduceLessonStageWin, VoicePlayType.ProduceLessonStageLose),
            GameMode.raid => (VoicePlayType.RaidWin, VoicePlayType.RaidLose),
            GameMode.gvg => (VoicePlayType.GvGBattleWin, VoicePlayType.GvGBattleLose),
            _ when gameMode.IsContest() => (VoicePlayType.PvpWin, VoicePlayType.PvpLose),
            _ => (VoicePlayType.ProduceWin, VoicePlayType.ProduceLose),
        };
        // An id of 0 means nobody is shown, so nobody speaks.
        if (subUnitId != 0)
            (isWin ? win : lose).Play(subUnitId);
    }

    /// <summary>Shows the last picture at once.</summary>
    public void Skip()
    {
        // The time is moved to the end and the timeline evaluated at once, so the last picture
        // appears without waiting for the next update.
        playableDirector.Time = playableDirector.Duration;
        playableDirector.Play();
        playableDirector.Evaluate();
    }

    public void ChangeShow(bool isShow) => changeShowRoot?.SetActive(isShow);

    public void Kill() => Node.SetActive(false);

    /// <param name="onDone">Called once: when the timeline ends, or the panel is hidden before that.</param>
    protected void Play(GameMode gameMode, Action? onDone)
    {
        // Hiding first disables a panel that is still up, which runs Finish. A callback left from
        // an earlier showing is thus called before the new one is stored, and is not lost.
        Kill();
        Node.SetActive(true);
        ChangeShow(true);
        (done, isPlayingAnimation) = (onDone, true);
        playableDirector.Replay();
        detailButton?.Node.SetActive(gameMode != GameMode.gvg);
    }

    protected override void OnCreated()
    {
        playableDirector.Stopped.AddListener(Finish);
        detailButton?.OnClickUp.AddListener(() =>
        {
            if (!isPlayingAnimation)
                Broker.Default.Publish(new ClickResultDetail());
        });
    }

    protected override void OnEnabled()
    {
        // A timeline still playing when the panel is enabled again goes to its end instead of
        // resuming midway.
        if (playableDirector.IsPlaying)
            Skip();
    }

    protected override void OnDisabled() => Finish();

    /// <summary>
    /// The fields are cleared before the callback runs, so a callback that hides the panel, or a
    /// disable after the timeline's stop, finds nothing left to call.
    /// </summary>
    void Finish()
    {
        (var callback, done, isPlayingAnimation) = (done, null, false);
        callback?.Invoke();
    }
}
