/*
 * Fills the ranking dialog tab by tab. On the first appearance the weekly group is drawn from the
 * map's own players, and the standing is drawn at once and again when a request is answered. The
 * other tabs are filled when they are turned on: season lines are fetched in pages and gathered in
 * seasonLines, whose count is the offset of the next request, while prizes and point rewards come
 * from master data. ShowLeague sets leagueIndex, from which the two arrow buttons reckon their
 * next step.
 */
using Korvane.Town.Live.Pvp;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The week's group, the season's ranking, and the prizes of both.</summary>
public sealed class TownMultiPvpRankingLayer : ViewLayer
{
    const int SeasonTab = 1, RewardTab = 2, PointRewardTab = 3;

    public CommonUniqueDialog dialog = null!;
    public MultiPvpStanding standing = null!;
    public CommonPushButton leagueHelpButton = null!;
    public CommonPushButton earnBonusButton = null!;
    public RankingList weekly = null!;
    public RankingList season = null!;
    public RankingPrizeList prizes = null!;
    public Text leagueText = null!;
    public CommonPushButton lowerLeagueButton = null!;
    public CommonPushButton higherLeagueButton = null!;
    public InfiniteGridScroll pointRewards = null!;

    readonly List<RankingLine> seasonLines = [];
    readonly Holders asking = new();
    bool isStopRequest;
    /// <summary>
    /// A position in Leagues, not the league's own value, so it holds only for that sort order.
    /// </summary>
    int leagueIndex;

    static MasterDataManager Tables => MasterDataManager.Current;
    /// <summary>
    /// Without a current season the bound is the largest int, so no row's start season lies above
    /// it.
    /// </summary>
    static int SeasonId => Round.CurrentSeason?.Id ?? int.MaxValue;
    /// <summary>
    /// Sorted by the lower point bound, lowest first. The arrows rely on this: index + 1 must be
    /// the next higher league.
    /// </summary>
    static MultiPvpLeagueData[] Leagues => [.. Tables.MultiPvpLeague.OrderBy(row => row.PointRangeFrom)];

    /// <summary>None follows the last evening, though the map stays open until the next round.</summary>
    static bool HasNextCount => Entry.Today is { } today && (today != Entry.LastDay || !IsCounted(Round.EndBattlePhaseAt));

    /// <summary>
    /// True until the middle count is done, false until the evening's is done, then true again. If
    /// the phases fell at 12:00 and 20:00 and CountingTime were five minutes, it would turn false
    /// at 12:05 and true at 20:05.
    /// </summary>
    static bool IsNextAtNoon => !IsCounted(Round.StartMiddlePointPhaseAt) || IsCounted(Round.EndBattlePhaseAt);

    /// <summary>
    /// Highest total first. The centring in OnChangedTab counts rows from the top and needs this
    /// order.
    /// </summary>
    static MultiPvpTotalPointData[] Totals =>
        [.. Tables.MultiPvpTotalPoint.LatestUpTo(row => row.StartSeasonId, SeasonId).OrderByDescending(row => row.TotalPoint)];

    /// <summary>
    /// A bell is counted once CountingTime has passed since it, the exact moment included.
    /// </summary>
    static bool IsCounted(DateTimeOffset bell) => bell + MultiPvpMapUpdateHandler.CountingTime <= ServerDateTime.Now;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        dialog.OnTabChanged.AddListener(OnChangedTab);
        earnBonusButton.OnClickUp.AddListener(() => ViewDirector.Push("TownMultiPvpRankingEarnBonus"));
        leagueHelpButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "CommonHelpDialog", new CommonHelpDialogProperties { TopViewName = MapViewName, FocusType = HelpFocusType.MultiPvpClass }));
        lowerLeagueButton.OnClickUp.AddListener(() => ShowLeague(leagueIndex - 1));
        higherLeagueButton.OnClickUp.AddListener(() => ShowLeague(leagueIndex + 1));
        season.scroll.Settings.OnScrollToEndPosition.AddListener(RequestSeasonPage);
        pointRewards.Fill<CommonPointRewardCell>(cell => cell.Setup(
            new CommonPointRewardCellModel(Totals[cell.Index].Rewards, Totals[cell.Index].TotalPoint, Round.Overview.season_ranking_point),
            PointRewardIconDisplayType.Get));
        standing.Setup();
        // The callback ignores the answer and sets up the standing again. The lines of the season
        // tab still have to come from RequestSeasonPage.
        this.Send(new MultiPvpRankingSeasonRequest(), _ => standing.Setup());
        weekly.Show([.. Map.BattleGroupPlayers.OrderBy(player => player.week_multi_pvp_battle_group_rank).Select(ToLine)], mine: null);
    }

    /// <summary>Its note counts the lamps, and what those that the player can see bring at the next count.</summary>
    static RankingLine ToLine(MultiPvpMultiPvpBattleGroupPlayer player)
    {
        // Sites without rules drop out here, so the sum and the levels leave them out. Sorting
        // comes first so that the levels are listed from the lowest: sites of level 3, 1 and 1
        // give two of level 1, then one of level 3.
        var lamps = player.multi_pvp_site_ids.Select(RulesOf).OfType<MultiPvpSiteLevelData>().OrderBy(rules => rules.Level).ToList();
        var next = lamps.Sum(rules => IsNextAtNoon ? rules.PointAtCheckpoint : rules.PointAtEndOfConquest);
        var levels =
            lamps.CountBy(rules => rules.Level).Select(level => LocalizationText.Format("round.weekly.level", level.Key, level.Value));
        // A start position of level 0 is not counted as unseen, nor is an id for which Site finds
        // nothing.
        var unseen = player.multi_pvp_site_ids.Count(id => LevelOf(id) == 0 && Site(id) is { StartPosition: false });
        if (unseen > 0)
            levels = levels.Append(LocalizationText.Format("round.weekly.level", "?", unseen));
        // With no count to come or a sum of 0, "over" wins even if sites are unseen. Otherwise a
        // single unseen site makes the sum a lower bound, as its points are missing from it.
        return new(player.week_multi_pvp_battle_group_rank, player.name, LocalizationText.Format("pvp.points", player.week_ranking_point))
        {
            Player = player,
            IsMine = player.IsMySelf,
            Note = LocalizationText.Format(
                !HasNextCount || next == 0 ? "round.weekly.over" : unseen > 0 ? "round.weekly.at_least" : "round.weekly",
                player.rank, string.Concat(levels), next),
        };
    }

    void OnChangedTab(int tab, bool isOn)
    {
        if (!isOn)
            return;
        // Lines that are already there are kept when the player comes back to the tab. After an
        // empty first page the request is still tried, but isStopRequest ends it.
        if (tab == SeasonTab && seasonLines is [])
            RequestSeasonPage();
        else if (tab == RewardTab)
            ShowLeague(Math.Max(0, Array.FindIndex(Leagues, league => league.League == Round.Overview.LeagueType)));
        else if (tab == PointRewardTab)
        {
            pointRewards.Setup(Totals.Length);
            // Rows above the player's points come first, so their count less one is the nearest
            // reward not yet reached. With totals 300, 200 and 100 and 150 points, two rows are
            // above and index 1, the 200, is centred. With 300 points none is above, and Max turns
            // -1 into 0.
            pointRewards.ScrollViewIndexToCenter(
                Math.Max(0, Totals.Count(row => row.TotalPoint > Round.Overview.season_ranking_point) - 1));
        }
    }

    void RequestSeasonPage()
    {
        // The end of the list can be reached again before the answer is there. A second request
        // would carry the same offset and add the same lines twice.
        if (isStopRequest || asking.Any)
            return;
        this.Send(new MultiPvpRankingSeasonRequest { offset = seasonLines.Count }, response =>
        {
            // An empty page means that the ranking is exhausted, and no further page is asked for.
            isStopRequest = response.ranking_players is [];
            seasonLines.AddRange(response.ranking_players.Select(player =>
                new RankingLine(player.league_ranking, player.player_name, LocalizationText.Format("pvp.points", player.point))
                {
                    Player = player,
                    IsMine = EntityRepository.Get<PlayerEntity>().IsMyself(player.player_id, player.world_id),
                    Note = LocalizationText.Format("round.season.line", player.rank, player.League?.Name),
                }));
            season.Show(seasonLines, mine: null);
            standing.Setup();
        }).Holding(asking.Hold(this));
    }

    void ShowLeague(int index)
    {
        // The index must lie within Leagues. At the first and the last league the arrow that would
        // lead outside is switched off; a league that was not found has already been turned into
        // index 0.
        var league = Leagues[leagueIndex = index];
        (lowerLeagueButton.IsInteractable, higherLeagueButton.IsInteractable) = (index > 0, index < Leagues.Length - 1);
        leagueText.Format(league.Name, league.PointRangeFrom);
        // A prize range ends at the size of the group: ranks 11 to 50 in a group of 20 are shown
        // as 11 to 20. The player's rank is passed on for their own league alone, and 0 stands for
        // no rank.
        prizes.Show(
            [.. Tables.MultiPvpWeeklyRewardGroup.Where(row => row.League == league.League).LatestUpTo(row => row.StartSeasonId, SeasonId)
                .Select(row => PvpRankings.ToPrize(row.FromRanking, Math.Min(row.ToRanking, Map.BattleGroupPlayers.Length), row.Rewards))],
            league.League == Round.Overview.LeagueType ? Map.GetPlayerMySelf()?.week_multi_pvp_battle_group_rank ?? 0 : 0);
    }
}
