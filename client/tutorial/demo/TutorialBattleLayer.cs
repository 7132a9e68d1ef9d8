/*
 * Sets up the recorded boss fight: it picks the battle and model files by the current step, lets a
 * button cut the fight short, and shows the outcome. The base class loads the files and drives the
 * states, and these call back into OnEnterAction and SetResult. The skip button reaches the states
 * only through a message on the layer's own Broker.
 */
using Korvane.Town.Battle;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial.Produce;

/// <summary>The first Finale. It holds the state "fighting" while it can be skipped.</summary>
public sealed class TutorialBattleLayer : TutorialBattleLayerBase
{
    public CommonPushButton skipButton = null!;
    public SpeedButton speedButton = null!;

    protected override GameMode Mode => GameMode.boss;

    public override string GetBgmCue() => ProduceStage?.BossBgmCue ?? base.GetBgmCue();

    public override void OnEnterAction()
    {
        Node.SetState("fighting", true);
        speedButton.Setup();
    }

    public override void SetResult(IBattleResult result, ProduceReward reward)
    {
        base.SetResult(result, reward);
        EntityRepository.Get<PlayerEntity>().Player.UpdateExp(reward.after_exp);

        // The find that the next lesson is about.
        reward.drop_equipments = [TutorialUtility.FirstWeaponAmong(EntityRepository.Get<PlayerEquipmentEntity>().Equipments)];
        resultEffect.Play(
            result.RealtimeBattleResult.IsWin, Mode, result.BattleResource.deck_name, FeaturedUnitId, reward, stageDropItems: null,
            isSkinEnable: false);
        PlayOutcomeBgm(result.RealtimeBattleResult.IsWin);
    }

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        skipButton.OnClickUp.AddListener(() => Broker.Publish(new SkipActionState()));

        var step = Tutorial.CurrentStep;
        // At EquipmentAdv the fight's recording and the model both bear that name; at other steps
        // both are ProduceBossChallenge. From ProduceBossChallengeResult on, only the end is
        // shown.
        Play(ProduceBossChallenge, step == EquipmentAdv ? EquipmentAdv : ProduceBossChallenge, isSkip: step >= ProduceBossChallengeResult);
    }
}
