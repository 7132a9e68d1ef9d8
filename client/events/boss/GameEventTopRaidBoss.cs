/*
 * Runs the guest's page from request to close. Show asks for the top data; on the answer Setup
 * activates the node, and Resume starts the music and draws the buttons. Whether a guest is found
 * or the request is given up, Finish reports back. RefreshButtons redraws the page on Resume, on a
 * press and on the entity's update message. It reads GameEvent and TopResponse, which are looked
 * up through raidBoss at each use, so it draws nothing until both exist. Pause and Resume carry
 * the music's position over in bgmPlayTime.
 */
using Korvane.Tutorial;

namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// The Deep-Sea Guest's page of the event top. It starts nothing itself: the top hears its buttons. While only prizes are left to look at,
/// it holds the state "gone".
/// </summary>
public sealed partial class GameEventTopRaidBoss : GameEventTopRaidBossPanel
{
    public RaidBossFigure figure = null!;
    public Text nameText = null!;
    public RaidBossInformation information = null!;
    public RaidBossBonusInformation bonusInformation = null!;
    public GameEventQuestChallengeCount challengeCount = null!;
    public Node recruitingRooms = null!;
    public Text roomCountText = null!;
    public CommonPushButton startButton = null!;
    public CommonPushButton joinButton = null!;
    public CommonPushButton coopButton = null!;
    public CommonPushButton deckEditButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton questDetailButton = null!;
    public CommonPushButton rankingButton = null!;
    public CommonPushButton closeButton = null!;

    RaidBossData? raidBoss;
    float bgmPlayTime;
    bool isRequestFinished;

    public override bool IsRequestFinished => isRequestFinished;
    public override bool IsActiveDeckEditBadge => bonusInformation.IsActiveDeckEditBadge;

    static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();
    GameEventRaidInfo? GameEvent => raidBoss is null ? null : Events.FindOrNull(raidBoss.Id, RaidType.raid_boss, RaidMode.multi);
    GameEventRaidBossTopResponse? TopResponse => raidBoss is null ? null : Events.RaidBossEvents.Get(raidBoss.Id).TopResponse;

    public override void Show(int raidBossId, Action? done)
    {
        (bgmPlayTime, isRequestFinished) = (0, false);
        this.Send(new GameEventRaidBossTopRequest { raid_boss_id = raidBossId }, _ => Open(), OnErrorResponse, onGivenUp: Finish);

        void Open()
        {
            // The callback ignores the answer; the page takes its data from the event entity
            // through TopResponse.
            raidBoss = RaidType.raid_boss.ToGameEvent(raidBossId).AsRaidBoss();
            if (raidBoss is not null)
                Setup(raidBoss);
            Finish();
        }

        void Finish()
        {
            // Set before the callbacks, so that either of them already sees the request as
            // finished.
            isRequestFinished = true;
            // The node is inactive here when no page was open and the guest was not found or the
            // request was given up; OnClose then reports that there is no page.
            if (!Node.ActiveSelf)
                OnClose?.Invoke();
            done?.Invoke();
        }
    }

    public override void Close()
    {
        Node.SetActive(false);
        OnClose?.Invoke();
        ComponentLocator.Get<BgmSwitcher>().SetupBgm(GameEventTopProperties.ViewName);
    }

    /// <summary>
    /// Dividing by 1000f keeps the fraction: 12500 becomes 12.5. A negative position becomes 0, the
    /// value that Show starts with.
    /// </summary>
    public override void Pause() => bgmPlayTime = Math.Max(0, SoundManager.Current.GetBGMSequencePositionTime()) / 1000f;

    public override void Resume()
    {
        PlayBgm();
        RefreshButtons();
    }

    protected override void OnCreated()
    {
        closeButton.OnClickUp.AddListener(Close);
        startButton.OnClickUp.AddListener(() => Press(new GameEventTopRaidBossClickStartMessage(IsSingleBattle: false)));
        joinButton.OnClickUp.AddListener(() => Press(new GameEventTopRaidBossClickJoinMessage()));
        coopButton.OnClickUp.AddListener(() => Press(new GameEventTopRaidBossClickRelieveMessage(TopResponse!.is_relievable)));
        historyButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventTopClickHistoryMessage()));
        deckEditButton.OnClickUp.AddListener(() => GameEventUtility.OpenDeckEditor(RaidType.raid_boss, raidBoss!.Id));
        questDetailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownGameEventQuestInformationDialog",
            new GameEventRaidQuestInformationDialogProperties
            {
                RaidType = RaidType.raid_boss, RaidId = raidBoss!.Id, QuestID = raidBoss.QuestId, IsOverkillableQuest = true,
            }));
        rankingButton.OnClickUp.AddListener(OpenPointRanking);
        ListenToSingleMode();
        this.WhileShown<UpdateGameEventEntity>(TownBroker.Current, _ => RefreshButtons());
        this.WhileShown<UpdateRaidBossEventModelMessage>(Broker.Default, _ => ShowStanding());
    }

    void Setup(RaidBossData boss)
    {
        // Must come before Resume, whose refresh reads this setting to decide whether the solo
        // opening is due.
        boss.ForgetEarlierRun(PlayerPrefsKeys.RaidBossSingleModeStarted);
        // Must come before Resume, since RefreshSingleMode doesn't start the opening on an
        // inactive page; Finish also takes an inactive node as closed.
        Node.SetActive(true);
        nameText.Value = boss.NameOneliner();
        figure.Setup(boss);
        bonusInformation.Setup(boss.Id, boss.IsEndToRewardEndPeriod);
        Resume();
    }

    void PlayBgm()
    {
        // Without a guest, or with an empty file name, the music is left as it is.
        if (raidBoss is { BgmFileName: not "" and var file })
            ComponentLocator.Get<BgmSwitcher>().SetupBgmForFileName(file, bgmPlayTime);
    }

    void Press<T>(T message) where T : notnull
    {
        RefreshButtons();
        TownBroker.Current.Publish(message);
    }

    void ShowStanding()
    {
        if (TopResponse is not { } top)
            return;
        information.Setup(raidBoss!.Id, top);
        recruitingRooms.SetActive(top.recruiting_room_count > 0);
        roomCountText.Set(top.recruiting_room_count);
    }

    void RefreshButtons()
    {
        // Before the answer, or without an entry for the event, the buttons stay as they were.
        if (TopResponse is not { } top || GameEvent is not { } gameEvent)
            return;
        gameEvent.Refresh();
        ShowStanding();
        challengeCount.Setup(gameEvent);
        Node.SetState("gone", raidBoss!.IsEndToRewardEndPeriod);
        if (raidBoss.IsEndToRewardEndPeriod)
            challengeCount.Hide();

        // One of two buttons shows: with 1 challenge left joinButton, with 0 coopButton. For its
        // active colour coopButton also needs is_relievable, while startButton and joinButton need
        // just IsStartable.
        var (isStartable, isRelieve) = (gameEvent.IsStartable, gameEvent.challenge_count.remaining_count < 1);
        joinButton.Node.SetActive(!isRelieve);
        coopButton.Node.SetActive(isRelieve);
        startButton.SetColor(isStartable);
        joinButton.SetColor(isStartable);
        coopButton.SetColor(isStartable && top.is_relievable);
        // Asks for the same conditions that show coopButton in its active colour, and then whether
        // the tutorial is still due.
        if (isStartable && isRelieve && top.is_relievable && RaidBossTutorial.IsDue(TutorialAfterSignupType.RaidBossRelieve))
            Broker.Default.Publish(new ShowRaidBossRelieveTutorialMessage());
        RefreshSingleMode(gameEvent);
    }

    void OpenPointRanking() => this.Send(
        new GameEventRaidBossRankingListRequest { raid_boss_id = raidBoss!.Id },
        answer => ViewDirector.Current.Push("TownGameEventRaidBossRanking", new GameEventRaidBossRankingProperties
        {
            RaidBossId = raidBoss.Id,
            AggregationStatus = (RankingStatus)answer.aggregation_status,
            Point = answer.point,
            Rank = answer.rank,
            RankingGroups = answer.ranking_groups,
            RankingGroupsForReward = answer.ranking_groups_for_reward,
        }),
        OnErrorResponse);
}
