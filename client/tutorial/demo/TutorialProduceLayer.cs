/*
 * Shows a recorded stage fight, either as the full-screen premiere or with the buttons of the
 * stage beside it, as the current step decides. InitializeOnce prepares the page, subscribes to
 * the guide's focus messages and starts the playback in the base class. The states then call
 * SetStart and SetResult, which move the avatars in and out. Pressing the finale button sets the
 * next step and replaces this view with the boss fight.
 */
using Korvane.Town.Battle;
using Korvane.Town.Produce;

namespace Korvane.Tutorial.Produce;

/// <summary>
/// The stage of the first day. The opening night fills the screen, in the state "premiere"; the player's own first show has the page
/// and the buttons of the real stage beside it, each of which wakes when it is pointed at.
/// </summary>
public sealed class TutorialProduceLayer : TutorialBattleLayerBase
{
    public TutorialSchedule schedule = null!;
    public TutorialForecast forecast = null!;
    public CommonPushButton scheduleButton = null!;
    public CommonPushButton finaleButton = null!;
    public Text challengeButtonText = null!;
    public Text stageNumberText = null!;
    public AvatarThumbnailAnimation avatarThumbnailAnimation = null!;
    public CoolTime coolTime = null!;
    public string scheduleGuideId = "";
    public string challengeGuideId = "";
    public int bossChallengeCount = 5;

    protected override GameMode Mode => GameMode.stage;

    public override string GetBgmCue() => ProduceStage?.BgmCue ?? base.GetBgmCue();

    public override void SetStart(int[] useCharacterIds)
    {
        base.SetStart(useCharacterIds);
        coolTime.Hide(isAnimation: true);
        avatarThumbnailAnimation.In(isAnimation: true);
    }

    public override void SetResult(IBattleResult result, ProduceReward reward)
    {
        base.SetResult(result, reward);
        // Without experience in the reward, the list of rewards is empty. The win rate comes from
        // the forecast, so forecast.Setup has to have run, and the fight's length is cut to whole
        // seconds: 61,900 ms gives 61.
        resultEffect.Play(
            result.RealtimeBattleResult.IsWin, Mode, result.BattleResource.deck_name, FeaturedUnitId,
            reward.Exp > 0 ? BattleUtility.GetResultRewardParameters(reward) : [],
            forecast.statistics.WinRateMin, result.BattleEndMilliseconds / 1000);
        PlayOutcome(result.RealtimeBattleResult.IsWin);
        avatarThumbnailAnimation.Out(isAnimation: true);
    }

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        coolTime.Show(isAnimation: false);
        // Both start asleep, so that the player cannot run ahead of the guide.
        scheduleButton.IsInteractable = finaleButton.IsInteractable = false;
        scheduleButton.OnClickUp.AddListener(log.Close);
        scheduleButton.OnClickUp.AddListener(schedule.Open);
        finaleButton.OnClickUp.AddListener(GoToFinale);
        challengeButtonText.Set(bossChallengeCount);
        stageNumberText.Set(TutorialUtility.FirstStage.Name);
        forecast.Setup(TutorialUtility.FirstStage);
        Engine.Broker.Default.Subscribe<FocusTutorialGuideMessage>(message =>
        {
            // A button wakes when a message carries its id and then stays awake, since a later
            // message for another id can only add to the flag. The ids set on the layer must match
            // those in the model's events.
            scheduleButton.IsInteractable |= message.Id == scheduleGuideId;
            finaleButton.IsInteractable |= message.Id == challengeGuideId;
        }).AddTo(this);

        // Before MemberJoin2 the premiere is played, from that step on the player's own show. The
        // step's name picks both files.
        var step = Tutorial.CurrentStep < TutorialStepType.MemberJoin2 ? TutorialStepType.DemoProduce : TutorialStepType.Produce;
        Node.SetState("premiere", step == TutorialStepType.DemoProduce);
        Play(step, step);
    }

    static void GoToFinale()
    {
        // The step is stored before the view changes, because TutorialBattleLayer reads it when it
        // initializes, to choose its files and whether to skip.
        Tutorial.Report(TutorialLogPassingPointType.Produce, EventStatus.TutorialProduce);
        Tutorial.SetStep(TutorialStepType.ProduceBossChallenge);
        ViewDirector.Replace("TutorialBattle");
    }
}
