/*
 * Runs the guild raid screen: it fetches the status, sends turns and skips, and switches between
 * the panel and the playback. GuildRaidTop's messages and the dialogs' answers lead to a request;
 * a turn's response is played by GuildRaidBattle before the score view opens, while a skip goes
 * straight to the score. Opening the score sets forceUpdate, so the return from it fetches the
 * status anew, and ShowTop then brings the panel back. Holds on Busy keep the panel's buttons
 * quiet meanwhile, and the outcome hold outlives the Battle routine until ShowTop lets it go.
 */
using Korvane.Town.Member;
using Korvane.Tutorial.Sequences;

namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The Big Catch: keeps its status, sends the turns at the line, and goes from the panel to the playback and back.</summary>
public sealed class TownGuildRaidLayer : ViewLayer
{
    public GuildRaidTop guildRaidTop = null!;
    public GuildRaidBattle guildRaidBattle = null!;
    public GuildRaidStage stage = null!;
    public GuildRaidBossView bossView = null!;
    public List<GuildRaidPartyThumbnail> partyThumbnails = [];
    public RankingEffectCanvas rankingEffectCanvas = null!;

    /// <summary>
    /// Held while a status request is under way, so that a second one is not started beside it.
    /// </summary>
    readonly Holders requesting = new();
    GuildRaidStatusResponse? responseStatus;
    DateTimeOffset staleAt;
    bool forceUpdate, isBattlePlayed;

    // From a turn's answer until its score has been put away: a new rank or an offer would give the outcome away.
    Hold? outcome;

    public void GoBack()
    {
        if (!guildRaidTop.Busy.Any)
            CloseView();
    }

    protected override void InitializeOnce()
    {
        var town = TownBroker.Current;
        this.WhileOnTop<GuildRaidBattleStartMessage>(town, message => StartGuildRaidBattle(message.ConsumeType));
        this.WhileOnTop<GuildRaidBattleSkipMessage>(town, _ => StartGuildRaidBattleSkip());
        // Only marks the status as outdated; the fetch waits for the next OnLayerResumeFrom.
        town.Subscribe<GuildRaidStatusResumeUpdateMessage>(_ => forceUpdate = true).AddTo(this);
    }

    protected override void OnLayerEnter() => UpdateGuildRaidStatus();

    protected override void OnLayerRestore() => forceUpdate = true;

    /// <summary>
    /// The order matters: a dialog's yes starts its turn before any refresh is considered, since
    /// the turn ends in a fresh status anyway. When nothing calls for a fetch, the kept status is
    /// drawn again, which also redraws the party after a visit to the party page.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopGuildRaidWeeklyCountConfirmDialogProperties { ClickButtonType: ViewButtonType.Primary })
            StartGuildRaidBattle(GuildRaidChallengeCountConsumeType.weekly);
        else if (properties is PopGuildRaidBattleSkipProperties { IsOk: true })
            StartGuildRaidBattleSkip();
        else if (forceUpdate || properties is PopCommonDialogProperties { IsRefresh: true } || IsStale)
            UpdateGuildRaidStatus();
        else if (responseStatus is not null)
            Setup(responseStatus);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Battle hides the global menu and ShowTop brings it back. If the layer goes while the
        // playback node is still active, ShowTop has not run, so the menu is restored here.
        if (guildRaidBattle.Node.ActiveSelf)
            Broker.Default.Publish(new GlobalMenuActiveMessage(IsActive: true));
    }

    /// <summary>
    /// A negative interval means that the status never ages. With 30, it is stale from 30 seconds
    /// after the answer came in.
    /// </summary>
    bool IsStale => responseStatus is { request_interval_seconds: >= 0 } && ServerDateTime.Now >= staleAt;

    void UpdateGuildRaidStatus()
    {
        if (requesting.Any)
            return;
        // Cleared before sending, so that an update message arriving during the request still
        // counts at the next resume.
        forceUpdate = false;
        this.Send(new GuildRaidStatusRequest(), OnStatusResponse, onGivenUp: () =>
        {
            // Without any status there is nothing to show, so the layer closes. With an older one
            // the panel returns, which also ends a playback that was waiting for this answer.
            if (responseStatus is null)
                CloseViewWhenOnTop();
            else
                ShowTop();
        }).Holding(requesting.Hold(this));
    }

    void OnStatusResponse(GuildRaidStatusResponse response)
    {
        (responseStatus, staleAt) = (response, ServerDateTime.Now.AddSeconds(response.request_interval_seconds));
        // Has to come before ShowTop, which resets isBattlePlayed. The latest board is chosen only
        // after a turn that was played back, not after a skip.
        guildRaidTop.ChooseBoard(isLatest: isBattlePlayed);
        ShowTop();
        Setup(response);
        StartRoutine(RewardEffect(response));
    }

    void Setup(GuildRaidStatusResponse status)
    {
        guildRaidTop.Setup(status);
        if (MasterDataManager.Current.GuildRaidBoss.FirstOrDefault(status.boss.boss_id) is { } boss)
        {
            stage.PlayMovie(boss.MovieId);
            // Reaching the full hit points is enough: 1000 damage on 1000 counts as overkilled.
            bossView.Setup(boss.SubUnitId, isOverkilled: status.boss.total_damage >= status.boss.total_hp);
        }
        GuildRaidPartyThumbnail.SetupAll(partyThumbnails);
    }

    void ShowTop()
    {
        // The score has been closed by now, so rank-up notices held back since Battle may appear.
        outcome?.Dispose();
        Broker.Default.Publish(new GlobalMenuActiveMessage(IsActive: true));
        guildRaidBattle.Node.SetActive(false);
        stage.Withdraw();
        isBattlePlayed = false;
        // After a skip or a plain refresh the panel never left, so its entrance is not played
        // again.
        if (guildRaidTop.Node.ActiveSelf)
            return;
        guildRaidTop.Node.SetActive(true);
        guildRaidTop.inDirector.Replay();
    }

    /// <summary>
    /// Both flags may be set, and then the ranking result plays before the mission reward opens.
    /// The holds last to the end of the routine, waits included, so no button acts in between.
    /// </summary>
    IEnumerator RewardEffect(GuildRaidStatusResponse status)
    {
        if (status.info is { is_show_ranking_reward_dialog: false, is_show_reward_dialog: false })
            yield break;
        using Hold busy = guildRaidTop.Busy.Hold(this), noRankUp = this.SuppressRankUp();
        yield return Wait.While(() =>
            guildRaidTop.inDirector.IsPlaying || ComponentLocator.GetOrNull<TutorialSequenceManager>()?.IsPlaying == true);
        yield return this.UntilCalm();
        if (status.info.is_show_ranking_reward_dialog)
        {
            GuildRaidRankingResultResponse? result = null;
            yield return this.Send(new GuildRaidRankingResultRequest(), response => result = response).WaitUntilOver();
            // Null means that the request brought no answer; the ranking effect is left out and
            // the routine goes on to the reward.
            if (result is not null)
                yield return rankingEffectCanvas.Play(result);
        }
        yield return this.UntilCalm();
        if (status.info.is_show_reward_dialog && MasterDataManager.Current.GuildRaidBoss.FirstOrDefault(status.boss.boss_id) is { } boss)
        {
            ViewDirector.Push(
                "TownGuildRaidMissionReward",
                new TownGuildRaidMissionRewardProperties { BossId = boss.Id, GroupExperience = boss.Experience });
        }
    }

    /// <summary>
    /// Needs a status to have arrived, as boss_date is taken from it. These holds cover the
    /// request; Battle takes its own for the playback.
    /// </summary>
    void StartGuildRaidBattle(GuildRaidChallengeCountConsumeType consumeType) => this.Send(
        new GuildRaidBattleRequest { boss_date = responseStatus!.boss.boss_date, consume_type = (int)consumeType },
        response => StartRoutine(Battle(response))).Holding(guildRaidTop.Busy.Hold(this)).Holding(this.SuppressRankUp());

    IEnumerator Battle(GuildRaidBattleResponse response)
    {
        using var busy = guildRaidTop.Busy.Hold(this);
        // Kept in a field instead of a using, because it must last beyond this routine, through
        // the score view.
        outcome = this.SuppressRankUp();
        Broker.Default.Publish(new GlobalMenuActiveMessage(IsActive: false));
        stage.Approach();
        guildRaidTop.outDirector.Replay();
        yield return Wait.While(() => guildRaidTop.outDirector.IsPlaying);
        // Reset while the node is still active and before it is hidden, so the panel does not come
        // back in its faded-out pose.
        guildRaidTop.outDirector.Reset();
        guildRaidTop.Node.SetActive(false);
        isBattlePlayed = true;
        yield return guildRaidBattle.Play(response, GuildRaidStage.StartBattleCamera);
        OpenScore(new()
        {
            DamageResults = response.damage_results,
            HuntIds = response.guild_hunt_rewards,
            ParticipationRewardIds = response.guild_raid_participation_player_reward_ids,
            IsHighScore = response.is_new_record,
        });
    }

    void StartGuildRaidBattleSkip()
    {
        var status = responseStatus!;
        var request = new GuildRaidBattleSkipRequest
        {
            boss_date = status.boss.boss_date,
            consume_type = (int)(status.info.remaining_challenge_count > 0
                ? GuildRaidChallengeCountConsumeType.daily
                : GuildRaidChallengeCountConsumeType.weekly),
            last_owner_guild_raid_battle_history_damage = status.last_owner_guild_raid_battle_history_damage,
        };
        this.Send(request, response => OpenScore(new()
        {
            HuntIds = response.guild_hunt_rewards,
            ParticipationRewardIds = response.guild_raid_participation_player_reward_ids,
            IsHighScore = response.is_new_record,
            IsSkipResult = true,
            SkipResultTotalDamage = response.total_damage,
        })).Holding(guildRaidTop.Busy.Hold(this));
    }

    void OpenScore(TownGuildRaidScoreProperties score)
    {
        // Hides the playback without switching it off: the active node is still what OnDestroyed
        // looks at, and GuildRaidBattle.Play sets the alpha back to 1.
        guildRaidBattle.Node.Alpha = 0;
        ViewDirector.Push("TownGuildRaidScore", score);
        TownBroker.Current.Publish(new GuildRaidStatusResumeUpdateMessage());
    }
}
