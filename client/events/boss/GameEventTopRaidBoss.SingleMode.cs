/*
 * Decides when the guest can be fought alone and plays the opening for a guest that is not yet
 * recorded as shown. RefreshButtons calls RefreshSingleMode, which either sets the solo state
 * directly or starts SingleModeStartSequence; while that runs, later refreshes stay out of its way
 * and RevealSingleMode sets the state. The stored guest id tells whether the opening has been
 * played, and OnDisabled breaks off a running one.
 */
using Korvane.Tutorial;
using Korvane.Tutorial.Sequences;

namespace Korvane.Town.Live.GameEvent;

// Facing the guest alone, which opens some days into its visit with a short presentation. The panel then holds the state "solo".
public sealed partial class GameEventTopRaidBoss
{
    public CommonPushButton singleStartButton = null!;
    public CommonPushButton singleRewardButton = null!;
    public CommonPushButton damageRankingButton = null!;
    public Timeline singleModeStartEffect = null!;

    readonly RoutineSlot singleStartSequence = new();

    bool WasSingleModeShown => Settings.GetInt(PlayerPrefsKeys.RaidBossSingleModeStarted) == raidBoss!.Id;

    /// <summary>The presentation calls this when its moment has come.</summary>
    public void RevealSingleMode() => Node.SetState("solo", true);

    protected override void OnDisabled()
    {
        singleStartSequence.Stop();
        singleModeStartEffect.Node.SetActive(false);
    }

    void ListenToSingleMode()
    {
        singleStartButton.OnClickUp.AddListener(() => Press(new GameEventTopRaidBossClickStartMessage(IsSingleBattle: true)));
        damageRankingButton.OnClickUp.AddListener(OpenDamageRanking);
        // 100L makes the product a long, so a high borderline can't overflow an int.
        singleRewardButton.OnClickUp.AddListener(() =>
            GameEventUtility.ShowRaidBossDamageRewardDialog(raidBoss!.Id, 100L * TopResponse!.single_damage_reward_received_borderline));
    }

    /// <summary>
    /// Outside the battle period, having the mode is enough. Within it the mode must have started,
    /// and a prohibited period holds it back until the opening has been shown; after that it stays
    /// available.
    /// </summary>
    bool IsActiveSingleBattleButton(GameEventRaidInfo gameEvent) => !raidBoss!.IsWithinBattlePeriod
        ? raidBoss.HasSingleMode
        : raidBoss.IsSingleModeStarted && (WasSingleModeShown || !gameEvent.ProhibitedPeriod.IsWithinPeriod);

    void RefreshSingleMode(GameEventRaidInfo gameEvent)
    {
        // Before the id is stored, a refresh would start the sequence again; afterwards it would
        // set the solo state ahead of RevealSingleMode.
        if (singleStartSequence.IsRunning)
            return;
        var isSolo = IsActiveSingleBattleButton(gameEvent);
        var isOpening = isSolo && gameEvent.IsStartable && !WasSingleModeShown;
        Node.SetState("solo", isSolo && !isOpening);
        singleStartButton.SetColor(gameEvent.IsStartable);
        // An inactive page starts nothing and records nothing, so a later refresh can still play
        // the opening.
        if (isOpening && Node.ActiveInHierarchy)
            singleStartSequence.Start(this, SingleModeStartSequence());
        else if (isSolo && !isOpening && gameEvent.IsStartable)
            TriggerSingleModeTutorialIfNot();
    }

    IEnumerator SingleModeStartSequence()
    {
        // An invitation leads straight on from this page, and the opening then waits for the way back.
        yield return null;
        yield return Wait.Until(() => ViewDirector.Current is { IsIdle: true, TopView.Name: GameEventTopProperties.ViewName }
            && ComponentLocator.GetOrNull<TutorialSequenceManager>() is not { IsPlaying: true });
        using var block = this.BlockTaps();
        // Stored before the effect plays, so an opening that is broken off is not repeated: the
        // next refresh goes straight to the solo state.
        Settings.SetInt(PlayerPrefsKeys.RaidBossSingleModeStarted, raidBoss!.Id);
        SoundManager.Current.StopBGM(time: 0.5f);
        TimelinePlayer.PlayEffect(singleModeStartEffect);
        yield return Wait.Seconds(singleModeStartEffect.Duration);
        singleModeStartEffect.Node.SetActive(false);
        // The music was stopped for the effect and starts again from the beginning, not from where
        // Pause left it.
        bgmPlayTime = 0;
        PlayBgm();
        TriggerSingleModeTutorialIfNot();
    }

    static void TriggerSingleModeTutorialIfNot()
    {
        if (RaidBossTutorial.IsDue(TutorialAfterSignupType.RaidBossSingleMode))
            Broker.Default.Publish(new ShowRaidBossSingleModeTutorialMessage());
    }

    void OpenDamageRanking() => this.Send(
        new GameEventRaidBossDamageRankingListRequest { raid_boss_id = raidBoss!.Id },
        answer => ViewDirector.Current.Push("TownGameEventRaidBossRanking", new GameEventRaidBossRankingProperties
        {
            RaidBossId = raidBoss.Id,
            IsDamageRanking = true,
            AggregationStatus = (RankingStatus)answer.aggregation_status,
            Damage = answer.damage,
            Rank = answer.rank,
            RankingGroups = answer.ranking_groups,
            RankingGroupsForReward = answer.ranking_groups_for_reward,
        }),
        OnErrorResponse);
}
