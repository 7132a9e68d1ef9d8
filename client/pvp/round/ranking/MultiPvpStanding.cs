/*
 * Shows the player's standing from the round's overview and, in two layers, the announcement of
 * the league and the table of earn bonuses. The standing does not follow changes: it shows what
 * the overview held when Setup was last called.
 */
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.MultiPvp;

/// <summary>The player's league, and where they stand in the season.</summary>
public sealed class MultiPvpStanding : Component
{
    public Text leagueNameText = null!;
    public Text leagueRankingText = null!;
    public Text pointText = null!;
    public Text earnBonusText = null!;

    /// <param name="hasWordsForNone">A bonus of 0 is told in words.</param>
    public void Setup(bool hasWordsForNone = false)
    {
        var overview = LampRound.Round.Overview;
        leagueNameText.Value = overview.League?.Name ?? "";
        leagueRankingText.Value = PvpPlayerStatus.PlaceText(overview.league_ranking, PvpRankingType.unranked);
        pointText.Format(overview.season_ranking_point);
        // Without the flag, a bonus of 0 or less is still written as a number.
        if (hasWordsForNone && overview.EarnBonus <= 0)
            earnBonusText.Value = LocalizationText.Get("round.hat.none");
        else
            earnBonusText.Format(overview.EarnBonus);
    }
}

/// <summary>
/// Fills the standing before the timeline starts, so that the animation plays over finished texts.
/// </summary>
public sealed class TownMultiPvpClassAnnouncementLayer : ViewLayer
{
    public MultiPvpStanding standing = null!;
    public Timeline announcement = null!;
    public CommonPushButton closeButton = null!;

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        standing.Setup(hasWordsForNone: true);
        TimelinePlayer.PlayEffect(announcement);
        SeType.MultiPvpClassAnnouncement.Play();
    }
}

public sealed class TownMultiPvpRankingEarnBonusLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public BonusChart chart = null!;

    protected override void OnLayerAppearOnce()
    {
        // Without a current season the limit is int.MaxValue, which leaves out no row. Bonus is a
        // factor and the chart gets the gain in percent, to two decimals: 1.25 gives 25 and 1
        // gives 0.
        chart.Setup(MasterDataManager.Current.MultiPvpRankingEarnBonus
            .LatestUpTo(row => row.StartSeasonId, LampRound.Round.CurrentSeason?.Id ?? int.MaxValue)
            .OrderBy(row => row.FromRanking)
            .Select(row => BonusChart.EarnBonus(row.FromRanking, row.ToRanking, MathF.Round(row.Bonus * 100 - 100, 2))));
        this.OpenUntilClosed(dialog);
    }
}
