/*
 * Lists the guilds of one league from rows that the opener has already fetched and passed in the
 * properties. The scroll fills its cells from that array by index, and the two buttons of a cell
 * look up the same array to open a guild's details or to go to its map. The layer sends no ranking
 * request of its own, so the table stays as it was when opened.
 */
using Korvane.Common;

namespace Pellox.Town.Live.Gvg;

/// <summary>The table of one league, from which any guild's map can be watched.</summary>
public sealed class TownGvgClassRankingDialogLayer : ViewLayer<TownGvgClassRankingDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node alertMessageObject = null!;

    protected override void InitializeOnce()
    {
        var rows = Properties.RankingModels;
        // The pattern matches an empty array, not null; the row count below needs an array in any
        // case.
        alertMessageObject.SetActive(rows is []);
        gridScroll.Settings.OnCellCreated.AddListener(created =>
        {
            var cell = (ClassRankingCell)created;
            // The index is read at the click, not when the listener is added, so a cell that has
            // since been given another row acts on the row it shows now.
            cell.watchButton.OnClickUp.AddListener(() => Watch(rows[cell.Index].battle_group_id));
            cell.guildDetailButton.OnClickUp.AddListener(() => OpenGuild(rows[cell.Index].guild_id));
        });
        gridScroll.Fill<ClassRankingCell>(cell => cell.Setup(rows[cell.Index]));
        gridScroll.Setup(rows.Length);
        this.OpenUntilClosed(dialog);
        dialog.SetTitle(LocalizationText.Format("war.league.table", Properties.SelectClassGroupType.ToName()));
    }

    void OpenGuild(long guildId) => this.Send(
        new GuildDetailSimpleRequest { guild_id = guildId },
        detail => ViewDirector.Push("TownGvgGuildDetailDialog", new CommonGuildDetailDialogProperties { DetailResponse = detail }),
        error =>
        {
            if (error.NameType == ErrorNameType.KorvaneGuildGuildNotFoundError)
                this.ShowToast(error.Message);
        });

    void Watch(int battleGroupId)
    {
        // A guild with battle group 0 has no map to go to. Its button is coloured by the same test
        // in the cell, and a click on it ends in this toast.
        if (battleGroupId == 0)
            this.ShowLocalizedToast("TownGvgClassRankingDialogLayer-Toast-NotMatchingBattle");
        else
            GvgUtility.GoToMap(this, battleGroupId, GvgDisconnectedType.BattleWatch);
    }
}

/// <summary>It holds the state on for the player's guild.</summary>
public sealed class ClassRankingCell : InfiniteGridCell
{
    public CommonRankingEmblem rankingIcon = null!;
    public Text groupNameText = null!;
    public Text noteText = null!;
    public Text tourPointText = null!;
    public CommonPushButton watchButton = null!;
    public CommonPushButton guildDetailButton = null!;

    public void Setup(GvgLeagueRanking row)
    {
        rankingIcon.Setup(row.order);
        groupNameText.Value = row.guild_name;
        noteText.Format(row.ServerName, row.ClassName);
        tourPointText.Set(row.total_point);
        watchButton.SetColor(row.battle_group_id != 0);
        Node.SetState(States.On, GvgUtility.IsOwn(row.guild_id));
    }
}
