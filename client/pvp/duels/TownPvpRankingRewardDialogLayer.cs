/*
 * Shows the duels' ranking together with the prizes for its places. InitializeOnce hides the
 * dialog and sends the request; Show fills both lists from the answer and master data before it
 * opens the dialog. It also stores the index of the player's own prize group, which
 * OnClickMyReward uses to jump there.
 */
namespace Korvane.Town.Live.Pvp;

/// <summary>The ladder, and what its places win each morning.</summary>
public sealed class TownPvpRankingRewardDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public PvpPlayerStatus playerStatus = null!;
    public RankingList ranking = null!;
    public RankingPrizeList prizes = null!;
    public CommonPushButton myRewardButton = null!;

    int myRewardScrollIndex;

    protected override void InitializeOnce()
    {
        dialog.Node.SetActive(false);
        myRewardButton.OnClickUp.AddListener(OnClickMyReward);
        this.SendFirst(new PvpRankingRequest(), Show);
    }

    void Show(PvpRankingResponse response)
    {
        var (own, tables, now) = (EntityRepository.Get<PvpEntity>().PvpPlayer ?? new(), MasterDataManager.Current, ServerDateTime.Now);
        dialog.Node.SetActive(true);
        playerStatus.Setup(own);
        var lines = Array.ConvertAll(response.ranking_players, player => player.ToLine(
            LocalizationText.Format("thumbnail.presence", player.TotalPower), LocalizationText.Format("card.rank", player.rank)));
        // The second argument is null if the player is not among the lines.
        ranking.Show(lines, Array.Find(lines, line => line.IsMine));

        // Of the schedules now running, the one with the highest Priority counts. Without one, no
        // group matches and the index becomes -1.
        var schedule = tables.PvpRankingRewardSchedule.Where(row => row.IsWithinPeriod(now)).MaxBy(row => row.Priority);
        // An unranked player is put behind the last place, and one who has not taken part at 0,
        // before the first, so own.ranking is not read for either.
        var place =
            own.RankingType switch { PvpRankingType.unranked => int.MaxValue, PvpRankingType.unparticipated => 0, _ => own.ranking };
        myRewardScrollIndex = prizes.Show(tables.PvpRankingRewardGroup.Where(group => group.ScheduleId == schedule?.Id), place);
        myRewardButton.SetColor(myRewardScrollIndex >= 0);
        this.OpenUntilClosed(dialog);
    }

    void OnClickMyReward()
    {
        // The button is only coloured by the index, so a click without a prize still arrives and
        // is answered with a message.
        if (myRewardScrollIndex < 0)
        {
            this.ShowLocalizedToast("TownPvpRankingRewardDialogLayer-NoRewardRankingMessage");
            return;
        }
        dialog.SetTabs(1);
        prizes.scroll.ScrollToViewIndex(myRewardScrollIndex, isFitToTop: true);
    }
}
