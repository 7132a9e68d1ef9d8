/*
 * Shows a battle group's landmark and guild rankings in two tabs, each for this week or the last.
 * A tab change records the tab, redraws, and sends a request if that tab has no rows yet; the
 * answer goes through Keep, which turns both weeks into ranking lines, stores them and redraws.
 * Show is the one place that draws, and it works only from the stored rankings, the current tab
 * and the chosen week. The listeners are added before the dialog opens, and the landmark tab is
 * then loaded by a direct call.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The two rankings of a battle group, this week's and last week's. Each is fetched when its tab is first shown.</summary>
public sealed class TownGvgInformationLayer : ViewLayer<TownGvgInformationProperties>
{
    const int LandmarkTab = 0, GuildTab = 1;

    public CommonUniqueDialog dialog = null!;
    public RankingList rankingList = null!;
    public CommonPushButton changeWeekButton = null!;
    public Text weekText = null!;
    public CommonPushButton classInformationButton = null!;
    public CommonPushButton pointRewardButton = null!;

    /// <summary>
    /// Keyed by tab index. An entry holds both weeks, so switching weeks needs no request.
    /// </summary>
    readonly Dictionary<int, (RankingLine[] Current, RankingLine[] LastWeek)> rankings = [];
    readonly Holders asking = new();
    int tab;
    /// <summary>
    /// One wish shared by both tabs. It survives a tab change, and Show falls back to this week
    /// where there is no last week.
    /// </summary>
    bool isLastWeek;

    protected override void InitializeOnce()
    {
        classInformationButton.OnClickUp.AddListener(() => ViewDirector.Push("TownGvgClassInformationDialog"));
        pointRewardButton.OnClickUp.AddListener(() => ViewDirector.Push("TownGvgAchievementRewardDialog"));
        changeWeekButton.OnClickUp.AddListener(() =>
        {
            isLastWeek = !isLastWeek;
            Show();
        });
        dialog.OnTabChanged.AddListener((index, _) => OnTabChanged(index));
        this.OpenUntilClosed(dialog);
        OnTabChanged(LandmarkTab);
    }

    static RankingLine ToLine(GvgBattleGroupRankingSite row)
    {
        var held = row.occupied_site_counter;
        return ToLine(row.order, row.guild_id, row.guild_icon_id, row.guild_name, row.gained_tour_point,
            LocalizationText.Format("war.ranking.held", row.ServerName, held.dome, held.big, held.normal));
    }

    static RankingLine ToLine(GvgBattleGroupRankingGuild row) =>
        ToLine(row.order, row.guild_id, row.guild_icon_id, row.guild_name, row.tour_point, LocalizationText.Format(
            "war.ranking.guild", row.ServerName, row.ClassName, row.number_of_guild_members, row.guild_member_capacity));

    static RankingLine ToLine(int place, long guildId, int iconId, string name, int points, string note) =>
        new(place, name, LocalizationText.Format("war.points", points))
        {
            Guild = new GvgGuildInformation(guildId, iconId), Note = note, IsMine = IsOwn(guildId),
        };

    void OnTabChanged(int index)
    {
        tab = index;
        // Drawn before the answer is there, so that the list of the tab just left is hidden while
        // this one is unknown.
        Show();
        if (rankings.ContainsKey(index) || asking.Any)
            return;
        // The player's guild id is sent only when the tour shown is the guild's own; otherwise it
        // is 0.
        var (groupId, guildId) = (Properties.BattleGroupId, War.IsOwnTour ? OwnGuildId : 0);
        if (index == GuildTab)
        {
            this.Send(new GvgBattleGroupRankingGuildRequest { battle_group_id = groupId, player_guild_id = guildId },
                answer => Keep(index, answer.current_ranking, answer.lastweek_ranking, ToLine)).Holding(asking.Hold(this));
            return;
        }
        this.Send(new GvgBattleGroupRankingSiteRequest { battle_group_id = groupId, player_guild_id = guildId },
            answer => Keep(index, answer.current_ranking, answer.lastweek_ranking, ToLine)).Holding(asking.Hold(this));
    }

    /// <summary>
    /// Rows are stored under the tab they were asked for, not the current one, since the player may
    /// have changed tabs meanwhile. T comes from the arrays and decides which ToLine overload is
    /// used.
    /// </summary>
    void Keep<T>(int index, T[] current, T[] lastWeek, Func<T, RankingLine> toLine)
    {
        rankings[index] =
            ([.. current.Select(toLine).OrderBy(line => line.Place)], [.. lastWeek.Select(toLine).OrderBy(line => line.Place)]);
        Show();
    }

    void Show()
    {
        var isKnown = rankings.TryGetValue(tab, out var weeks);
        // For an unknown tab weeks is the default tuple with null arrays. The pattern is false for
        // null as for empty, so this needs no check of its own.
        var hasLastWeek = weeks.LastWeek is [_, ..];
        changeWeekButton.IsInteractable = hasLastWeek;
        // The button names the week it would switch to, the text below the week on show. With last
        // week wanted but empty, both read as for this week.
        changeWeekButton.LabelText = LocalizationText.Get(isLastWeek && hasLastWeek ? "war.week.this" : "war.week.last");
        weekText.SetLocalizationKey(isLastWeek && hasLastWeek ? "war.week.last" : "war.week.this");
        rankingList.Node.SetActive(isKnown);
        if (isKnown)
            rankingList.Show(isLastWeek && hasLastWeek ? weeks.LastWeek : weeks.Current, mine: null);
    }

    sealed record GvgGuildInformation(long GuildId, int IconId) : IGuild
    {
        public int IconBackGroundId => 0;
    }
}
