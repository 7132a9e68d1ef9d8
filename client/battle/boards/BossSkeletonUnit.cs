/*
 * Moves a loaded figure in answer to broadcast messages: a loop runs on the base track, and
 * one-shot gestures go on the track above. A finished load starts the idle loop; after that, a
 * skill, a change in whether a non-player unit is alive, and a won raid each bring their own
 * reaction. The handlers act only while a controller is there. Two flags remember what was last
 * shown, and Clear resets them together with the figure.
 */
using static Korvane.UI.SkeletonConstants;

namespace Korvane.Town.Battle;

/// <summary>The large figure of a boss that has the other side to itself.</summary>
public sealed class BossSkeletonUnit : Component
{
    const int BaseAnimationTrack = 0;
    const int AppendAnimationTrack = 1;
    const float DelayBackSeconds = 1;

    public FigureLoader loadedUnit = null!;

    /// <summary>Plays when the boss goes down.</summary>
    public Timeline playableDirector = null!;

    bool isCurrentDeadStatus;
    bool isResultStop;

    public bool IsLoading => loadedUnit.IsLoading;
    public bool IsActiveUnit => loadedUnit.Controller is not null;
    public MovingFigure? Figure => loadedUnit.Figure;

    /// <summary>The figure has arrived, or could not be had.</summary>
    public LayoutEvent OnLoaded => loadedUnit.onLoaded;

    public void Load(string skeletonId)
    {
        // An empty id keeps the present figure, whereas FigureLoader.Load would clear it.
        if (skeletonId == "" || skeletonId == loadedUnit.SkeletonId)
            return;
        Clear();
        loadedUnit.Load(skeletonId);
    }

    public void Play(string animationName, bool isLoop, int trackIndex) => loadedUnit.Controller?.Play(animationName, isLoop, trackIndex);

    public void Stop()
    {
        loadedUnit.Controller?.Stop(BaseAnimationTrack);
        loadedUnit.Controller?.Stop(AppendAnimationTrack);
    }

    public void Clear()
    {
        loadedUnit.Clear();
        (isCurrentDeadStatus, isResultStop) = (false, false);
    }

    protected override void OnCreated()
    {
        // This also runs after a failed load; Controller is null then, so neither call has any
        // effect.
        OnLoaded.AddListener(() =>
        {
            loadedUnit.Controller?.LoadRaidBossParameter();
            Idle();
        });
        WhileLoaded<PlayAnimationSkillBossSkeletonMessage>(_ => Appeal());
        WhileLoaded<UpdateAvatarThumbnail>(message =>
        {
            if (message is { Type: UpdateAvatarThumbnail.UpdateType.Status, Avatar.IsPlayer: false })
                ShowDown(!message.Avatar.IsAlive);
        });
        WhileLoaded<ShowBattleResult>(message =>
        {
            if (message is { IsWin: true, Mode: GameMode.raid })
                GiveUp();
        });
    }

    void WhileLoaded<T>(Action<T> handler) => this.WhileShowing<T>(message =>
    {
        if (IsActiveUnit)
            handler(message);
    });

    void Idle()
    {
        if (!isResultStop)
            Play(WaitAnimationName, isLoop: true, BaseAnimationTrack);
    }

    void Appeal()
    {
        Play(AppealAnimationName, isLoop: false, AppendAnimationTrack);
        SeType.SkeletonCutIn.Stack();
    }

    void ShowDown(bool isDown)
    {
        // Status messages repeat, so only a change gets through; otherwise each one about a fallen
        // boss would start the timeline and the sound again.
        if (isDown == isCurrentDeadStatus)
            return;
        isCurrentDeadStatus = isDown;
        if (!isDown)
        {
            // Idle reads isResultStop only when the delay is over, so a win in the meantime keeps
            // its own loop.
            Timers.After(DelayBackSeconds, Idle, Clock.Unscaled).AddTo(this);
            return;
        }
        TimelinePlayer.PlayEffect(playableDirector);
        SeType.GameEventRaidBossResultGaugeStep.Stack();
        Play(FacialShockedAnimationName, isLoop: false, AppendAnimationTrack);
    }

    void GiveUp()
    {
        isResultStop = true;
        // Empties the upper track too, so that no earlier gesture plays on over the loop that
        // starts next.
        Stop();
        Play(FacialShockedAnimationName, isLoop: true, BaseAnimationTrack);
        playableDirector.Node.SetActive(false);
    }
}
