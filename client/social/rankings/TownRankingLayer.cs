/*
 * Runs the ranking screen, with the open tabs kept in its Properties. A click on a tab stores its
 * index there and calls UpdateAll, which hides the old list and picks ShowPlayers, ShowGuilds or
 * ShowUnits. These ask RankingListModel for entries, have RankingLines word them, and hand the
 * result to Show, which fills the list, the podium and the player's own performers. The performer
 * tab needs a chosen performer, so without one UpdateAll opens the selection dialog, whose answer
 * arrives in OnLayerResumeFrom.
 */
using Korvane.Town.Guild;
using Korvane.Town.Profile;

namespace Korvane.Town.Ranking;

/// <summary>The town's rankings of players, guilds and performers. A button's place in its row is the value of its tab.</summary>
public sealed class TownRankingLayer : ViewLayer<TownRankingProperties>
{
    public CommonPushButtonGroup rankingTabButtonGroup = null!;
    public CommonPushButtonGroup worldGroupTabButtonGroup = null!;
    public CommonPushButtonGroup guildTabButtonGroup = null!;
    public CommonPushButtonGroup unitTabButtonGroup = null!;
    public RankingList list = null!;
    public RankingPodium podium = null!;
    public InfiniteGridScroll unitScroll = null!;
    public Node noUnit = null!;
    public Node unitChangeHeader = null!;
    public Text unitNameText = null!;
    public CommonPushButton unitChangeButton = null!;
    public CommonPushButton closeButton = null!;

    RankingListModel rankings = null!;
    /// <summary>
    /// Remembers a joined guild until the screen is resumed, since joining can change the lists
    /// already fetched.
    /// </summary>
    bool isNeedRefresh;

    public RankingLine[] Lines { get; private set; } = [];
    /// <summary>
    /// Backs the rows of unitScroll, which read it by index, so its length must match the count
    /// given to that scroll.
    /// </summary>
    public RankingLine[] MyLines { get; private set; } = [];

    RankingTabType Tab => Properties.RankingTabType;

    protected override void OnLayerAppearOnce()
    {
        rankings = new(this);
        closeButton.OnClickUp.AddListener(() => CloseView());
        unitChangeButton.OnClickUp.AddListener(ChooseUnit);
        unitScroll.Fill<RankingRow>(row => row.Setup(MyLines[row.Index], GameMode.stage));
        // The |= keeps an earlier true, so a later message about a guild that was not joined can't
        // undo it.
        TownBroker.Current.Subscribe<GuildJoinResponseMessage>(message => isNeedRefresh |= message.Response.is_join_guild).AddTo(this);
        Bind(worldGroupTabButtonGroup, (int)Properties.RankingPlayerTabType, tab =>
            Properties.RankingPlayerTabType = (RankingPlayerTabType)tab);
        Bind(guildTabButtonGroup, (int)Properties.RankingGuildTabType, tab => Properties.RankingGuildTabType = (RankingGuildTabType)tab);
        Bind(unitTabButtonGroup, (int)Properties.RankingUnitTabType, tab => Properties.RankingUnitTabType = (RankingUnitTabType)tab);
        Bind(rankingTabButtonGroup, (int)Tab, tab => Properties.RankingTabType = (RankingTabType)tab);
        UpdateAll();
    }

    /// <summary>
    /// Redraws only if the closed view brought a performer, or if a changed profile or a joined
    /// guild makes the fetched lists stale. Otherwise it returns early, and the list stays as it
    /// was.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopRankingMemberSelectProperties { SubUnitId: 0 })
        {
            // The dialog was closed with no performer chosen. Staying on the performer tab would
            // make UpdateAll open it again, so the screen turns to the players. There is no
            // UpdateAll here; storing the tab and redrawing is left to the listener added in Bind.
            rankingTabButtonGroup.SelectedIndex((int)RankingTabType.Player);
            return;
        }
        // The performer's id is part of the cache key, so a new choice can leave the other fetched
        // lists in place.
        if (properties is PopRankingMemberSelectProperties choice)
            Properties.SubUnitId = choice.SubUnitId;
        else if (isNeedRefresh || properties is PopMyProfileProperties { IsChanged: true } or PopGuildAlreadyJoinedProperties)
            rankings.ClearCache();
        else
            return;
        isNeedRefresh = false;
        UpdateAll();
    }

    void Bind(CommonPushButtonGroup group, int first, Action<int> store)
    {
        // Selected before the listener is added, so setting up the four groups stores nothing and
        // redraws nothing; the single UpdateAll after the last Bind does the first drawing.
        group.SelectedIndex(first);
        group.OnUpdateSelectButton.AddListener(button =>
        {
            store(button.Index);
            UpdateAll();
        });
    }

    /// <summary>
    /// Hands over the current performer, so that the dialog can mark it and give it back if nothing
    /// else is picked.
    /// </summary>
    void ChooseUnit() =>
        ViewDirector.Push("TownRankingMemberSelect", new RankingMemberSelectProperties { SubUnitId = Properties.SubUnitId });

    void UpdateAll()
    {
        worldGroupTabButtonGroup.Node.SetActive(Tab == RankingTabType.Player);
        guildTabButtonGroup.Node.SetActive(Tab == RankingTabType.Guild);
        unitTabButtonGroup.Node.SetActive(Tab == RankingTabType.Unit);
        unitChangeHeader.SetActive(Tab == RankingTabType.Unit && Properties.SubUnitId != 0);

        // Until the answer is there, and for good if it never comes, no other tab's list may stand under this one's name.
        list.Node.SetActive(false);
        podium.Show(null);
        // The tabs count from 0 and the ranking types from 1, hence the added one:
        // TotalBattlePoint, 0, becomes type 1.
        if (Tab == RankingTabType.Guild)
            ShowGuilds((GuildRankingType)(Properties.RankingGuildTabType + 1));
        else if (Tab == RankingTabType.Player)
            ShowPlayers((WorldGroupRankingType)(Properties.RankingPlayerTabType + 1));
        else if (Properties.SubUnitId == 0)
            ChooseUnit();
        else
            ShowUnits(isOfOneKind: Properties.RankingUnitTabType == RankingUnitTabType.SubUnit);
    }

    void ShowPlayers(WorldGroupRankingType type) => rankings.RequestRankingListOrCache(type, subUnitId: 0, entries =>
        Show(entries.Select(entry => RankingLines.Of(entry, type)), RankingLines.Mine(entries, type)));

    void ShowGuilds(GuildRankingType type) => rankings.RequestRankingListOrCache(type, response =>
        Show(response.ranking_list.Select(entry => RankingLines.Of(entry, type)), RankingLines.MyGuild(response, type)));

    /// <summary>
    /// Both performer tabs show the player's own performers of the chosen kind; only the ranking
    /// differs. With SubUnitId 12, one tab requests the list for 12 and the other the list for 0,
    /// and MyUnits gets 12 both times.
    /// </summary>
    void ShowUnits(bool isOfOneKind)
    {
        const WorldGroupRankingType Type = WorldGroupRankingType.unit_total_battle_point;
        unitNameText.Value = isOfOneKind
            ? MasterDataManager.Current.SubUnit.FirstOrDefault(Properties.SubUnitId)?.Character?.Name ?? ""
            : LocalizationText.Get("AllUnits");
        unitChangeButton.Node.SetActive(isOfOneKind);
        rankings.RequestRankingListOrCache(Type, isOfOneKind ? Properties.SubUnitId : 0, entries =>
            Show(entries.Select(entry => RankingLines.Of(entry, Type)), RankingLines.MyUnits(entries, Properties.SubUnitId)));
    }

    /// <summary>
    /// Outside the performer tab mine must hold a line, because mine[0] is read; Mine and MyGuild
    /// each return one. For performers it may be empty.
    /// </summary>
    void Show(IEnumerable<RankingLine> lines, params RankingLine[] mine)
    {
        var isOfUnits = Tab == RankingTabType.Unit;
        (Lines, MyLines) = ([.. lines], mine);
        // Comes after MyLines is assigned, as the rows take their content from it. The count of 0
        // keeps the single line of a player or guild out of this scroll.
        unitScroll.Setup(isOfUnits ? mine.Length : 0);
        // Performers pass null here, since their own lines stand in unitScroll.
        list.Show(Lines, isOfUnits ? null : mine[0]);
        list.scroll.ScrollToTop();
        // An empty ranking gives null, which hides the podium.
        podium.Show(Lines.FirstOrDefault());
        noUnit.SetActive(mine.Length == 0);
        unitScroll.Node.SetActive(isOfUnits);
        unitScroll.ScrollToTop();
    }
}
