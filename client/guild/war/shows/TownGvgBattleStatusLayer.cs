/*
 * Follows the shows at one site and opens their replays. Vessa messages only say that something
 * has changed; the handlers read the new state from War.BattleInfo and pass it to the two team
 * panels and the log. OnAttack starts BattleRoutine and holds the new show in playing, so that its
 * log line appears with the outcome. A click on a log entry requests its result, and the reply
 * opens the battle view. InitializeOnce turns on the battle feed and the site topic, and Exit
 * takes both back.
 */
using Korvane.Town.Battle;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The shows at one site as they happen: the two first teams, who wins, and a log from which a show can be watched.</summary>
public sealed class TownGvgBattleStatusLayer : ViewLayer<TownGvgBattleStatusProperties>
{
    public CommonPushButton closeButton = null!;
    public BattleStatusTeam attackTeam = null!;
    public BattleStatusTeam defenseTeam = null!;
    public LandmarkSign landmarkInformation = null!;
    public Text tourInformation = null!;
    public BattleStatusLog log = null!;
    public BattleStatusAttackEffect attackEffect = null!;
    public GvgCountdown liveTimer = null!;
    public GvgCountdown counterTimer = null!;
    public GvgDirectionTimerUI conquerTimer = null!;
    public float versusWaitSeconds = .9f;

    GvgSite site = null!;
    (bool IsFixed, int Attacker, int Defender) atFirst;
    /// <summary>
    /// The show whose line is not in the log yet. While it is set, OnStack leaves the boards alone.
    /// </summary>
    GvgBattleLogInfo? playing;
    /// <summary>
    /// The replay that was asked for and has not been opened yet.
    /// </summary>
    GvgBattleLogInfo? clickLogInfo;
    float sequenceBgmTime;
    bool isLayerExited;

    /// <summary>
    /// Looked up at each use, because the session can end while this layer is still open.
    /// </summary>
    static GvgVessaHandler? Session => GvgVessaHandler.Current;

    protected override void InitializeOnce()
    {
        site = War.GetSite(Properties.SiteId) ?? throw new InvalidOperationException($"There is no site {Properties.SiteId} to watch.");
        // Compared on return from another view, to tell whether this is still the contest that was
        // opened.
        atFirst = (site.IsOwnerFixed, site.AttackGuildId, site.DefenseGuildId);
        closeButton.OnClickUp.AddListener(() => CloseView());
        Listen(attackTeam);
        Listen(defenseTeam);
        this.WhileShown<ClickVersusLogMessage>(TownBroker.Current, message =>
            Session?.RequestBattleLog((clickLogInfo = message.LogInfo).LogId));
        this.WhileShown<VessaReceivedResponseBattleLogMessage>(GvgVessaMessageBroker.Current, _ => PlayBattleResult());
        this.OnTown<CounterAttackStartMessage>(_ => UpdateButtonAndInformation());
        this.OnVessa<VessaReceivedSuccessDeclareWarMessage>(_ => UpdateButtonAndInformation());
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ => UpdateButtonAndInformation());
        this.OnVessa<VessaReceivedSiteInfoMessage>(_ => OnSiteInfo());
        this.OnVessa<VessaReceivedNoticeAttackerStackMessage>(_ => OnStack(attackTeam));
        this.OnVessa<VessaReceivedNoticeDefenderStackMessage>(_ => OnStack(defenseTeam));
        this.OnVessa<VessaReceivedNoticeAttackMessage>(_ => OnAttack());
        CommonSubscribe(this, site.Id, isUpdateOwner => BackToMap(isUpdateOwner ? site.Id : 0), isChangeBgm: true);
        landmarkInformation.Setup(site.Site!);
        liveTimer.Setup(War.Schedule.ConquerStartAt);
        counterTimer.Setup(site.CounterAttackStartAt, UpdateButtonAndInformation);

        // A layer that is restored asks anew, so it must not add to what is there.
        Session?.ChangeEnableReceiveBattleInfo(false);
        Session?.ChangeEnableReceiveBattleInfo(true);
        Session?.AddSiteTopic(site.Id);
        Session?.RequestSiteInfo();
    }

    protected override void OnLayerAppearOnce()
    {
        GvgVessaMessageBroker.Current.Publish(new UpdateChatMessage(IsSkipAnimation: true));
        UpdateButtonAndInformation();
    }

    protected override void OnLayerAppear() => Broker.Default.Publish(new ManuallyPlayForBgMovie(
        ResourcePaths.Format(PathType.GvgBattleStatusMovie, site.Site!.BattleStatusMovieResourceId),
        IsLoop: true, OnComplete: null, IsRawAsset: true, IsEnableLineEffect: true));

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        // One changed guild is not enough: from visitors 7 and hosts 9, a change to 7 and 12 stays
        // here, but 9 and 7 goes back to the map, as does a change in whether the owner is fixed.
        if (site.IsOwnerFixed != atFirst.IsFixed || (site.AttackGuildId != atFirst.Attacker && site.DefenseGuildId != atFirst.Defender))
        {
            BackToMap(0);
            return;
        }
        ShowTeams(isAnimation: false);
        // Only a return from a battle resumes the music where PlayBattleResult noted it; otherwise
        // it starts from 0.
        PlayBgm(viewName == "Battle" ? sequenceBgmTime : 0);
    }

    protected override void OnLayerExit() => Exit();

    // A view that is closed while another covers it never exits.
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Exit();
    }

    void Exit()
    {
        // OnLayerExit and OnDestroyed can both come here, but the feed and the topic are to be
        // given back once.
        if (isLayerExited)
            return;
        isLayerExited = true;
        Session?.ChangeEnableReceiveBattleInfo(false);
        Session?.RemoveSiteTopic();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // A show cut short by hiding the layer still gets its line. WritePlaying clears the field,
        // so the routine can't write it twice.
        WritePlaying();
    }

    void Listen(BattleStatusTeam team)
    {
        team.detailButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGvgTeamList", new TownGvgTeamListProperties { SiteId = site.Id, IsAttacker = team.isAttacker }));
        team.memberSelectButton.OnClickUp.AddListener(() =>
            TownBroker.Current.Publish(new OpenMemberSelectMessage(new(site.Site!, SeasonId), IsFromBattleStatus: true)));
    }

    void UpdateButtonAndInformation()
    {
        var canStack = War.CanMemberStack(site.Id);
        tourInformation.Node.SetActive(!IsOwn(site.AttackGuildId) && !IsOwn(site.DefenseGuildId));
        tourInformation.Set(War.IsOwnTour ? War.BattleGroupId : War.WatchBattleGroupId);
        // Once the owner is fixed there are no visitors, so guild 0 is passed for them.
        attackTeam.SetGuild(site.IsOwnerFixed ? 0 : site.AttackGuildId, canStack);
        defenseTeam.SetGuild(site.DefenseGuildId, canStack);
        conquerTimer.UpdateUI();
    }

    void OnSiteInfo()
    {
        ShowTeams(isAnimation: false);
        // The list has the show that is still being played.
        playing = null;
        log.Restart(War.BattleInfo?.BattleLogInfoList ?? []);
    }

    // A team stays on the boards until the next show brings another. Onto empty boards, and as the only hosts, one comes at once.
    void OnStack(BattleStatusTeam team)
    {
        // During a show the boards must keep the fighting teams; ShowOutcome brings the counts up
        // to date.
        if (playing is not null || War.BattleInfo is not { } info)
            return;
        var side = team.isAttacker ? info.AttackerStatus : info.DefenderStatus;
        if (team.StackId == 0 || (!team.isAttacker && side.StackCount == 1))
            team.ShowFirstInLine(side, isAnimation: true);
        else
            team.ShowCount(side);
        MarkPlaying(info);
    }

    void ShowTeams(bool isAnimation)
    {
        if (War.BattleInfo is not { } info)
            return;
        attackTeam.ShowFirstInLine(info.AttackerStatus, isAnimation);
        defenseTeam.ShowFirstInLine(info.DefenderStatus, isAnimation);
        MarkPlaying(info);
    }

    /// <summary>
    /// Needs both a waiting attacker team and the conquer status. BattleRoutine sets the state
    /// itself, as the last attacker may already be gone from the count.
    /// </summary>
    void MarkPlaying(GvgBattleInfo info) =>
        Node.SetState("playing", info.AttackerStatus.StackCount > 0 && War.InternalStatus == GvgServerInternalStatus.conquer);

    void OnAttack()
    {
        // Returns without battle info or with an empty list; otherwise the last entry is the new
        // show.
        if (War.BattleInfo is not { BattleLogInfoList: [.., var latest] } info)
            return;
        StopAllRoutines();
        // Writes the show that was interrupted before playing is replaced, or the log would lose
        // it.
        WritePlaying();
        playing = latest;
        // With the layer hidden or no defending team, nothing is acted out and the show goes
        // straight to the log.
        if (Node.ActiveInHierarchy && info.DefenderStatus.IsExists)
            StartRoutine(BattleRoutine(info, latest.IsAttackerWin()));
        else
            WritePlaying();
    }

    IEnumerator BattleRoutine(GvgBattleInfo info, bool isAttackerWin)
    {
        // Puts both teams up as they were before the show, so that ShowOutcome has something to
        // change from.
        var (attacker, defender) = (attackTeam.EnterBattle(info.AttackerStatus), defenseTeam.EnterBattle(info.DefenderStatus));
        Node.SetState("playing", true);
        // The effect needs both leaders' avatars. Without them the routine still waits and shows
        // the outcome.
        if (attacker?.Avatar is { } left && defender?.Avatar is { } right)
            attackEffect.Play(left.UnitId, right.UnitId, isAttackerWin);
        var wait = Wait.Seconds(versusWaitSeconds);
        yield return wait;
        attackTeam.ShowOutcome(info.AttackerStatus);
        defenseTeam.ShowOutcome(info.DefenderStatus);
        WritePlaying();
        // While attackers remain, the teams stay until the next show. If none are left, the boards
        // are refreshed after two more waits, by default 2.7 seconds after the start.
        if (info.AttackerStatus.StackCount > 0)
            yield break;
        yield return Wait.Seconds(2 * versusWaitSeconds);
        ShowTeams(isAnimation: true);
    }

    void WritePlaying()
    {
        if (playing is not null)
            log.Write(playing);
        playing = null;
    }

    void PlayBattleResult()
    {
        // Ignores a reply nobody here asked for, one without a result, and one that comes while
        // another view is on top.
        if (clickLogInfo is not { } clicked || War.BattleInfo?.BattleResult is not { } result || ViewDirector.TopView != View)
            return;
        // Cleared so that a further reply does not open the battle again.
        clickLogInfo = null;
        // Divided by 1000 for seconds, so 12500 becomes 12.5; a negative position counts as 0.
        sequenceBgmTime = Math.Max(0, SoundManager.Current.GetBGMSequencePositionTime()) / 1000f;
        var isOwnHost = IsOwn(HostsOf(clicked));
        result.BattleResource.deck_name = (isOwnHost ? clicked.DefenderTeam : clicked.AttackerTeam).PlayerName;
        ViewDirector.Push("Battle", new BattleProperties
        {
            BattleResult = result, BgResourceId = site.Site!.BattleStageResourceId, IsSelfDefense = isOwnHost,
        });
    }

    /// <summary>Visitors and Hosts have changed sides with every show since then, itself included, that took the place.</summary>
    int HostsOf(GvgBattleLogInfo show)
    {
        // Counts from the clicked show to the latest. If only the clicked show took the place, the
        // count is 1, and its hosts are today's visitors; after two takings they are today's hosts
        // again. A show missing from the list counts 0.
        var takings = War.BattleInfo!.BattleLogInfoList.SkipWhile(one => one.LogId != show.LogId).Count(one =>
            one.ResultType is GvgBattleResultType.attacker_win_secured_counterattack or GvgBattleResultType.attacker_win_secured_fixed);
        return takings % 2 == 0 ? site.DefenseGuildId : site.AttackGuildId;
    }
}
