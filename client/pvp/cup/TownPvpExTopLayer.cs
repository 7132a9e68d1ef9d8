/*
 * Runs the top screen of the Cup: the player's status, rivals, leaders and the way into its other
 * screens. Refresh redraws it from PvpExEntity after an answer or a deck message; Obstacle decides
 * there whether rivals are shown, and AwaitNextChange sets the timer for the next request. After a
 * fight PlayResult pushes the result show, and the return from it, caught in OnLayerResumeFrom,
 * brings the rewards.
 */
using Korvane.Common;
using Korvane.Town.Battle;
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

public sealed partial class TownPvpExTopLayer : BasePvpTopLayer
{
    public CommonPushButton rankingButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton pointInfoButton = null!;
    public CommonPushButton limitedTimeBonusButton = null!;
    public CommonPushButton editButton = null!;
    public CommonBadge editBadge = null!;
    public Text comboCountText = null!;
    public Text rankingPtBonusText = null!;
    public Text nextResetTimeText = null!;
    [Below] public List<PvpExRanker> topPlayers = [];
    public Node emptyRivals = null!;
    public Text rivalsEmptyMessageText = null!;

    protected override string BattlePlayFlagKey => PlayerPrefsKeys.PvpExBattlePlayFlag;

    static PvpExEntity Cup => EntityRepository.Get<PvpExEntity>();

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        this.WhileShown<UpdatePvpExDeckMessage>(Broker.Default, _ => Refresh());
        Opens(rankingButton, "TownPvpExRanking");
        Opens(rewardButton, "TownPvpExReward");
        Opens(historyButton, "TownPvpExHistory");
        Opens(pointInfoButton, "TownPvpExPointInformation");
        Opens(limitedTimeBonusButton, "TownLimitedBonus");
        editButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownMemberPartySelect", new TownMemberPartySelectProperties { GameMode = GameMode.pvp_ex_attack, EnableBonusMarker = true }));
        // The time left goes stale without a redraw, and once a minute is enough for a text in
        // minutes or hours.
        Timers.Every(TimeSpan.SecondsPerMinute, SetupNextResetHourText, Clock.Unscaled).AddTo(this);
        // Has to come before the request, as OnTopResponse compares the answer with this snapshot.
        UpdateTermAndEntry();
        if (Cup.PvpPlayer is null)
            this.SendFirst(new PvpExRequest(), OnTopResponse);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            case PopBattleProperties:
                PlayResult();
                break;
            case PopCommonLiveResultProperties:
            // If the screen was unloaded under the details, the rewards that they were opened from have to come back.
            case null when viewName == "CommonLiveResultDetail":
                PlayResultReward();
                break;
            // Without an error nothing is done here. With one, the message may be missing, yet the
            // top data is requested in either case.
            case PopAddCountUsingBankPvpExProperties { HasError: true } answer:
                if (answer.Error is { } error)
                    this.ShowToast(error.Message);
                RequestPvpExTop();
                break;
        }
    }

    protected override void Refresh()
    {
        var own = Cup.PvpPlayer ?? new();
        playerStatus.Setup(own);
        syncButton.Setup(own.LastSyncAt, wouldGain: Cup.PvpPlayer is not null);
        rankingPtBonusText.Format(own.ranking_point_bonus);
        // Takes the last row reached, so the rows have to rise by WinCount. With steps at 3 and 5,
        // a run of 4 gets the row of 3, and a run of 2 gets none and thus the plain count.
        var bonus = MasterDataManager.Current.PvpExComboBonus.LastOrDefault(row => row.WinCount <= own.combo_count);
        comboCountText.Value = LocalizationText.Format(bonus is null ? "cup.run.count" : "cup.run.bonus", own.combo_count, bonus?.Point);
        editBadge.SetActive(GameMode.pvp_ex_attack.PlayerDeck() is { } deck && Cup.IsBadge(deck));

        remainingChallengeCountText.Format(Cup.Challenge.remaining_challenge_count);
        plusButton.SetColor(Cup.IsEnabledAddChallengeCount);
        reloadButton.SetColor(Obstacle is null);
        SetupNextResetHourText();

        emptyRivals.SetActive(Obstacle is not null);
        rivalsEmptyMessageText.Value = Obstacle ?? "";
        SetupOpponentPlayers(Obstacle is null ? Cup.OpponentPlayers : [], own.attack_deck_total_battle_point);
        // RankingTopPlayers has to be in order of place, as index 0 is shown as place 1. A place
        // without a player gets null.
        foreach (var (index, ranker) in topPlayers.Index())
            ranker.Setup(index + 1, Cup.RankingTopPlayers.ElementAtOrDefault(index));
        AwaitNextChange();
    }

    protected override void OnClickSync() => this.Send(new PvpExDeckSyncRequest(), _ => OnSynced());

    void SetupNextResetHourText()
    {
        var resetAt = Cup.NextChallengeCountResetAt;
        // No time is shown to a player who has not entered, nor when the refill falls in the hour
        // in which a term starts.
        var isShown = Cup.Challenge.is_entry && resetAt.Hour != CommonSettingType.pvp_ex_term_start_hour.ToValue();
        var left = TimeUtility.RoundUpWait(resetAt - ServerDateTime.Now);
        // Minutes is enough below one hour, as no full hours are lost; a time that has run out
        // hides the text.
        nextResetTimeText.SetOrHide(!isShown || left <= TimeSpan.Zero ? null
            : left.TotalHours < 1 ? LocalizationText.Format("TownGameEventTopLayer-ChallengeCountRestMinutes", left.Minutes)
            : LocalizationText.Format("TownGameEventTopLayer-ChallengeCountRestHour", left.TotalHours));
    }

    void PlayResult()
    {
        // Does nothing unless the fight in hand has both a Cup response and a Cup rival, as the
        // result show needs the two.
        if (Properties.Fight is { Result: PvpExBattleResponse response, Rival: PvpExRankingPlayer rival })
            ViewDirector.Push("CommonLiveResult", new CommonLiveResultProperties
            {
                BattleResponse = response, SelectedPvpRankingPlayer = rival, IsBattlePlay = IsBattlePlay,
            });
    }
}
