/*
 * Shows the war leagues and how the player's guild stands in them. The dialog layer groups the
 * master rows by league and deals one group to each cell, whose buttons lead to the league's
 * table, fetched first, or straight to its weekly prizes. The separate group component fills its
 * texts from the shared War state when it is created, and again once a battle list request is
 * answered. Cells and component both take the guild's own class from War.CurrentWeekRanking.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The leagues from the highest down, each with the way to its table and its weekly prizes.</summary>
public sealed class TownGvgClassInformationDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    [Below] public List<GvgClassInformationCell> cells = [];

    protected override void InitializeOnce()
    {
        // The sort is by the enum's number, so the order of the cells follows the numbering of
        // GvgClassGroupType.
        var groups = MasterDataManager.Current.GvgClassDetail.GroupBy(row => row.GuildClassGroupType).OrderByDescending(group => group.Key);
        cells.Deal(groups.ToList(), (cell, classes) =>
        {
            cell.Setup(classes);
            cell.rankingButton.OnClickUp.AddListener(() => OnRanking(classes.Key));
            cell.detailButton.OnClickUp.AddListener(() =>
                ViewDirector.Push("TownGvgWeeklyRewardDialog", new TownGvgWeeklyRewardDialogProperties { ClassGroupType = classes.Key }));
        });
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// The rows are fetched before the dialog is pushed, so the table opens with them in hand. If
    /// the world or its group is missing, universal id 0 is sent.
    /// </summary>
    void OnRanking(GvgClassGroupType group)
    {
        var world = MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(WorldSettings.CurrentWorldId);
        this.Send(
            new GvgLeagueRankingRequest { guild_class_group_type = (int)group, universal_id = world?.WorldGroup?.Universal?.Id ?? 0 },
            answer => ViewDirector.Push("TownGvgClassRankingDialog",
                new TownGvgClassRankingDialogProperties { SelectClassGroupType = group, RankingModels = answer.ranking }));
    }
}

/// <summary>It holds the state on for the league of the player's guild.</summary>
public sealed class GvgClassInformationCell : Component
{
    public GvgClassIcon classIcon = null!;
    public Text classNameText = null!;
    public Text pointText = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton rankingButton = null!;

    public void Setup(IGrouping<GvgClassGroupType, GvgClassDetailData> classes)
    {
        classIcon.Setup(classes.Key);
        classNameText.Value = classes.Key.ToName();
        var key = classes.Key switch
        {
            GvgClassGroupType.bronze => "war.league.lowest",
            GvgClassGroupType.legend => "war.league.highest",
            _ => "war.league.range",
        };
        // A league can span several class rows, so its range runs from the lowest start to the
        // highest end: rows of 0 to 99 and 100 to 199 give 0 and 199.
        pointText.Value = LocalizationText.Format(key, classes.Min(row => row.PointRangeFrom), classes.Max(row => row.PointRangeTo));
        Node.SetState(States.On, classes.Any(row => row.GuildClassType == War.CurrentWeekRanking.GvgClassType));
    }
}

/// <summary>How the player's guild stands in its league. It fills itself, and asks how that is by now.</summary>
public sealed class GvgClassGroupInformation : Component
{
    public GvgClassIcon classIcon = null!;
    public Text groupNameText = null!;
    public Text classDivisionNameText = null!;
    public Text standingText = null!;

    protected override void OnCreated()
    {
        Show();
        // The answer itself is not read here; Show takes the standing from War again.
        this.Send(new BattleListRequest(), _ => Show());
    }

    void Show()
    {
        var standing = War.CurrentWeekRanking;
        // Without a battle group the class counts as 0, whatever the ranking holds, and that picks
        // the no-league text and hides the standing below.
        var type = War.BattleGroupId == 0 ? 0 : standing.GvgClassType;
        classIcon.Setup(type);
        groupNameText.Value = OwnGuildId == 0 ? LocalizationText.Get("war.no_data") : EntityRepository.Get<GuildEntity>().Guild.name;
        classDivisionNameText.Value = type == 0 ? LocalizationText.Get("war.league.none") : type.ToName();
        standingText.Node.SetActive(type != 0);
        standingText.Format(standing.rank_in_guild_class, standing.season_total_tour_point);
    }
}
