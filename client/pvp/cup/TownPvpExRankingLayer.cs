/*
 * Shows the Cup's ranking for this week and, on another tab, for the last. InitializeOnce requests
 * this week's answer, stores the player's figures in the entity and opens the dialog. Last week's
 * answer is requested when its tab is chosen, and Show files what arrives in answers, from which
 * later tab changes are served.
 */
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

public sealed class TownPvpExRankingLayer : ViewLayer
{
    const int LastWeekTab = 1;

    public CommonUniqueDialog dialog = null!;
    public PvpPlayerStatus playerStatus = null!;
    public RankingList ranking = null!;
    public Text bonusText = null!;
    public CommonPushButton bonusInformationButton = null!;

    readonly Dictionary<bool, PvpExRankingResponse> answers = [];

    static PvpExEntity Cup => EntityRepository.Get<PvpExEntity>();

    protected override void InitializeOnce()
    {
        dialog.Node.SetActive(false);
        bonusInformationButton.OnClickUp.AddListener(() => ViewDirector.Push("TownPvpExEarnBonusInformation"));
        this.SendFirst(new PvpExRankingRequest(), response =>
        {
            // The entity is updated first, since playerStatus is filled from it below.
            Cup.UpdateRanking(response.my_ranking);
            Cup.UpdatePoint(response.my_point);
            Cup.UpdateComboCount(response.my_combo_count);
            dialog.Node.SetActive(true);
            playerStatus.Setup(Cup.PvpPlayer ?? new());
            Show(response);
            this.OpenUntilClosed(dialog);
            // Added after Show, so this week's answer is already filed when the first tab change
            // is heard.
            dialog.OnTabChanged.AddListener(OnTabChanged);
        });
    }

    void OnTabChanged(int tab, bool isOn)
    {
        if (!isOn)
            return;
        if (answers.TryGetValue(tab == LastWeekTab, out var known))
        {
            Show(known);
            return;
        }
        ranking.Node.SetActive(false);
        this.Send(new PvpExRankingRequest { is_last_week = tab == LastWeekTab }, Show);
    }

    void Show(PvpExRankingResponse response)
    {
        // The week comes from the request that was answered, not from the tab now open, so the
        // answer is filed under the right key.
        var (isLastWeek, place) = (response.Request.is_last_week, response.my_ranking);
        answers[isLastWeek] = response;
        playerStatus.SetupRankingAndPoint(place, response.my_point);
        var lines = Array.ConvertAll(response.ranking_players, player => player.ToLine(
            LocalizationText.Format("pvp.points", player.point),
            LocalizationText.Format("cup.line", player.rank, player.TotalPower, player.combo_count, player.World?.Name)));
        ranking.Show(lines, mine: null);
        ranking.ScrollToPlace(place);
        // Last week is judged by the rows in force seven days ago. A ToRanking of 0 leaves the
        // range open, so 101 to 0 holds place 250; without a matching row the bonus is 0.
        bonusText.Format(MasterDataManager.Current.PvpExRankingEarnBonus
            .InForce(row => row.StartPvpExScheduleId, ServerDateTime.Now.AddDays(isLastWeek ? -7 : 0))
            .FirstOrDefault(row => row.FromRanking <= place && (row.ToRanking == 0 || place <= row.ToRanking))?.BonusPercentage ?? 0);
    }
}
