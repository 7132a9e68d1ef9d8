/*
 * Plays the raid boss's part of the result, driven by the events of the lap gauge. Setup fills the
 * panels and subscribes to the gauge before StartAnimation sets it going. Drained moves the room's
 * ranking or the solo panels, and LapEnded shakes the boss. Ended runs OnCompleteGaugeTween, which
 * shows the final state, hands out the prizes and is the one place that sets isDone.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// The Deep-Sea Guest's part: its HP drains and it reels at every lap; beside it the room's ranking or the solo record counts along.
/// In the end it has gone pale if it lost a lap, and keeled over if it lost all.
/// </summary>
public sealed class GameEventRaidBossResult : GameEventResultPart
{
    public AvatarLargeMask avatarLargeMask = null!;
    public AvatarLargeMask avatarLargeMaskGray = null!;
    public Timeline noiseTimeline = null!;
    public Tween breakAvatarLarge = null!;
    public GameEventLapGauge laps = null!;
    public GameEventRewardCountUpAnimation pointValue = null!;
    public Text itemGainBonusText = null!;
    public Node rewardContent = null!;
    public CommonVoicePlayingButton voicePlayingUI = null!;
    public GameEventRaidBossResultJackpot jackpot = null!;
    public GameEventRaidBossDamageRanking damageRanking = null!;
    public GameEventRaidBossSingleDamageScore singleModeDamageScore = null!;
    public RaidBossResultSoloRewardScroll singleModeRewardScroll = null!;
    public string fantasticVoiceCueName = "hurt";
    public string completeVoiceCueName = "lose";
    public float rewardDelaySeconds = 0.7f;

    IGameEventRaidBossBattleResponse response = null!;
    RaidBossData boss = null!;
    /// <summary>
    /// It is -1 until a voice has been played, then the channel of the latest one, for OnDestroyed
    /// to stop.
    /// </summary>
    int voiceChannel = -1;
    bool isDone;

    public override RaidType RaidType => RaidType.raid_boss;
    public override bool IsDone => isDone;

    public override void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse battle)
    {
        response = (IGameEventRaidBossBattleResponse)battle;
        var model = EntityRepository.Get<GameEventEntity>().RaidBossEvents.Get(response.RaidId);
        boss = model.RaidBoss!;
        avatarLargeMask.Setup(boss.RaidBossAvatarLargeId);
        rewardContent.SetActive(!response.IsRelieved);
        pointValue.SetTo(response.RaidPoint);
        itemGainBonusText.Set(response.BattleResult.point_memoria_bonus_rate * 100);
        itemGainBonusText.Node.SetActive(response.BattleResult.point_memoria_bonus_rate > 0);
        jackpot.Setup(response.Jackpot);
        voicePlayingUI.Node.SetActive(false);
        voicePlayingUI.ReplayButton.OnClickUp.AddListener(PlayVoice);
        laps.Setup(response.DamageRate, response.HpMaxRate);
        laps.LapEnded += OnStepGauge;
        laps.Ended += () => RoutineRunner.Run(OnCompleteGaugeTween(), this);

        damageRanking.Node.SetActive(!response.IsSingleMode);
        singleModeDamageScore.Node.SetActive(response.IsSingleMode);
        // IsSingleMode chooses the panel and SingleModeModel feeds it, so the two have to agree.
        // Without the model this is the room's fight, and the solo panels are not set up.
        if (response.SingleModeModel is not { } alone)
        {
            damageRanking.Setup(response);
            laps.Drained += damage => damageRanking.Follow(ShareOf(damage));
            return;
        }
        // Only a higher maximum counts: one equal to the previous is no record.
        singleModeDamageScore.Setup(alone, isNewRecord: model.PreviousSingleMaxDamage < alone.MaxDamage);
        singleModeRewardScroll.Setup(boss.DamageRewardGroups, model.PreviousSingleDamageBorderline);
        // The scroll takes the damage in percent as it comes, while the score takes its share of
        // the whole.
        laps.Drained += singleModeRewardScroll.Follow;
        laps.Drained += damage => singleModeDamageScore.Follow(ShareOf(damage));
    }

    public override void StartAnimation()
    {
        pointValue.CountUp();
        laps.Play();
        jackpot.Fill();
    }

    public override void SkipAnimation()
    {
        pointValue.Complete();
        laps.Complete();
    }

    protected override void OnDestroyed()
    {
        if (voiceChannel >= 0)
            ComponentLocator.GetOrNull<SoundManager>()?.StopVoice(voiceChannel);
    }

    /// <summary>
    /// The cast to double keeps the fraction: 150 of 300 is 0.5. A rate of 0 gives 1, which avoids
    /// a division by zero and shows the damage in full.
    /// </summary>
    double ShareOf(int damage) => response.DamageRate == 0 ? 1 : damage / (double)response.DamageRate;

    void OnStepGauge(int lapsGone)
    {
        SeType.GameEventRaidBossResultGaugeStep.Play();
        avatarLargeMask.Node.Shake(0.3f, 14);
        noiseTimeline.Stop();
        noiseTimeline.Play();
    }

    IEnumerator OnCompleteGaugeTween()
    {
        // Either tag gives the broken look; only the complete one plays breakAvatarLarge, and only
        // the fantastic one brings up the gray picture.
        var isDefeatRaidBoss = laps.IsCompleteTag || laps.IsFantasticTag;
        if (isDefeatRaidBoss)
            avatarLargeMask.SetupBreakMode(boss.RaidBossAvatarLargeId);
        if (laps.IsCompleteTag)
            breakAvatarLarge.PlayAnimation();
        if (laps.IsFantasticTag)
        {
            avatarLargeMaskGray.Node.SetActive(true);
            avatarLargeMaskGray.SetupBreakMode(boss.RaidBossAvatarLargeId);
        }
        if (isDefeatRaidBoss && boss.VoicePack != "")
            PlayVoice();
        if (response.IsSingleMode)
            singleModeDamageScore.Reveal();
        else
            damageRanking.Reveal();

        // Once told, the list is empty and neither branch below hands out anything.
        ItemUpdatedItem[] prizes = WasTold ? [] : [.. response.PointRewards, .. response.SingleModeModel?.DamageUpdatedItems ?? []];
        if (prizes.Length > 0 && response.SingleModeModel is { } alone)
        {
            // Solo prizes open a dialog, so they wait until the screen is on top; the room's
            // prizes go in a toast without that wait.
            yield return Wait.Seconds(rewardDelaySeconds);
            yield return WaitUntilOnTop();
            ItemDialogUtility.StartGetFlow(prizes, "ClaimRewards", "ClaimRewardsMessage", alone.DamageConvertedItems);
        }
        else if (prizes.Length > 0)
            prizes.ShowAsToast();
        isDone = true;
    }

    void PlayVoice()
    {
        voicePlayingUI.Node.SetActive(true);
        // The replay button comes here too, so the cue is chosen again from the gauge's final tag.
        voiceChannel = SoundManager.Current.PlayVoice(
            ResourcePaths.Format(PathType.Voice, boss.VoicePack), laps.IsCompleteTag ? completeVoiceCueName : fantasticVoiceCueName);
    }
}
