/*
 * Lists what happened at one site and loads older entries as the player scrolls. NextPage builds a
 * request from the last entry in histories, and Append adds the answer, notes whether there is
 * more and sets the scroll to the new count. The cells read histories by their index. A cell shows
 * either a team setting out or a battle with both teams, and the latter can open its replay.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>All that has happened at one lamp, newest first.</summary>
public sealed class TownMultiPvpSiteHistoryLayer : ViewLayer<TownMultiPvpSiteDetailProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node emptyListMessage = null!;

    readonly List<MultiPvpSiteHistory> histories = [];
    readonly Holders asking = new();
    bool existsPreviousLog;

    /// <summary>
    /// Built anew at each use, so the cursor is the oldest entry loaded so far. The first request
    /// has no entry to start from.
    /// </summary>
    MultiPvpSiteHistoryRequest NextPage => new()
    {
        multi_pvp_battle_group_id = Round.BattleGroupId,
        site_id = Properties.SiteId,
        previous_log_display_at = histories.LastOrDefault()?.log_display_at ?? "",
    };

    protected override void OnLayerAppearOnce()
    {
        scroll.Fill<MultiPvpSiteHistoryCell>(cell => cell.Setup(histories[cell.Index]));
        scroll.Settings.OnScrollToEndPosition.AddListener(() =>
        {
            // False until the first answer, so scrolling cannot overtake the first request. While
            // a page is being asked for, a second request would carry the same cursor and bring
            // the same entries twice.
            if (existsPreviousLog && !asking.Any)
                this.Send(NextPage, Append).Holding(asking.Hold(this));
        });
        this.OpenUntilClosed(dialog);
        this.SendFirst(NextPage, Append);
    }

    protected override void OnLayerResume() => PlayBgm();

    void Append(MultiPvpSiteHistoryResponse page)
    {
        existsPreviousLog = page.exists_previous_log;
        // Sorted within the page, newest first, which leaves the oldest entry last, where NextPage
        // looks for its cursor. Pages already loaded are not sorted again.
        histories.AddRange(page.multi_pvp_logs.OrderByDescending(history => history.LogDisplayAt));
        emptyListMessage.SetActive(histories is []);
        scroll.Setup(histories.Count);
    }
}

/// <summary>A show, or a team that set out. Its states are entry and conquered.</summary>
public sealed class MultiPvpSiteHistoryCell : InfiniteGridCell
{
    public Text insertedAtText = null!;
    public MultiPvpTeamCell attackTeamCell = null!;
    public MultiPvpTeamCell defenseTeamCell = null!;
    public CommonPushButton detailButton = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public Text entryText = null!;

    /// <summary>
    /// The click listener is added once, but the cell is reused for other entries. It therefore
    /// reads this field at the moment of the click.
    /// </summary>
    MultiPvpSiteHistory history = null!;

    public void Setup(MultiPvpSiteHistory shown)
    {
        insertedAtText.Format((history = shown).LogDisplayAt);
        var isEntry = shown.ProgressStatus == MultiPvpProgressStatus.site_entry;
        Node.SetState("entry", isEntry);
        Node.SetState("conquered", shown.ProgressStatus == MultiPvpProgressStatus.site_conquered);
        var (visitors, hosts) = (MultiPvpTeamCellModel.Of(shown, isAttack: true), MultiPvpTeamCellModel.Of(shown, isAttack: false));
        if (isEntry)
        {
            profileThumbnail.SetupProfile(visitors.Player, GameMode.stage);
            entryText.Format(
                shown.Site?.Name,
                MultiPvpPlayerDisplayInformation.NameOf(this, visitors.Player),
                MultiPvpPlayerDisplayInformation.NameOf(this, hosts.Player, hosts.NpcSettingId));
            // An entry has no teams to compare, so the two team cells are left as they were.
            return;
        }
        attackTeamCell.Setup(visitors);
        defenseTeamCell.Setup(hosts);
        // Without a battle log id there is no replay to request.
        detailButton.IsInteractable = shown.multi_pvp_battle_log_id > 0;
    }

    protected override void OnCreated() => detailButton.OnClickUp.AddListener(() => this.OpenBattleResult(history));
}
