/*
 * Shows two lists of raid turns in tabs: the day's ranking and the damage history. Setup stores
 * the status, finds where the history passes into earlier days and fills the open tab. The cell
 * callbacks read that stored status by index, so it must be replaced before a list is set up
 * again. The open tab is remembered between set-ups unless Choose overrides it.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The Mates' best turns of the day, and their latest.</summary>
public sealed class GuildRaidBoards : Component
{
    const int RankingTab = 0, HistoryTab = 1;

    public CommonPushButtonGroup tabGroup = null!;
    public InfiniteGridScroll rankingScroll = null!;
    public InfiniteGridScroll historyScroll = null!;
    public Node goEmpty = null!;
    public Text myRankingValue = null!;

    GuildRaidStatusResponse status = new();
    int separationCellIndex = -1;
    int tab;

    public void Setup(GuildRaidStatusResponse status)
    {
        this.status = status;
        var today = GameDay.Today;
        // Index of the first log from before today, where the dividing line goes: for today,
        // today, yesterday it is 2. With no earlier log it is -1, which matches no cell.
        separationCellIndex = Array.FindIndex(status.OrderedDamageLogs, log => GameDay.Of(log.AttackedAt) < today);
        var place = status.my_daily_max_damage_ranking.ranking;
        // A place of 0 means that the player has no rank, which has its own text.
        myRankingValue.Value = LocalizationText.Format(place == 0 ? "TownGuildRaidLayer-30" : "TownGuildRaidLayer-MyRankingValue", place);
        tabGroup.SelectedIndex(tab);
        // Called directly too, so the list is filled with the new status even if the tab stays the
        // same.
        OnChangeScroll(tab);
    }

    /// <summary>For the next set-up: after a turn the latest ones are of interest.</summary>
    public void Choose(bool isLatest) => tab = isLatest ? HistoryTab : RankingTab;

    protected override void OnCreated()
    {
        tabGroup.OnValueChanged.AddListener(button => OnChangeScroll(button.Index));
        rankingScroll.Fill<GuildRaidProfileThumbnail>(cell => cell.SetupRanking(status.daily_max_damage_rankings[cell.Index]));
        historyScroll.Fill<GuildRaidProfileThumbnail>(cell =>
            cell.SetupHistory(status.OrderedDamageLogs[cell.Index], cell.Index == separationCellIndex));
    }

    void OnChangeScroll(int index)
    {
        tab = index;
        rankingScroll.Node.SetActive(tab == RankingTab);
        historyScroll.Node.SetActive(tab == HistoryTab);
        var (list, count) = tab == RankingTab
            ? (rankingScroll, status.daily_max_damage_rankings.Length)
            : (historyScroll, status.damage_logs.Length);
        list.Setup(count);
        goEmpty.SetActive(count == 0);
    }
}
