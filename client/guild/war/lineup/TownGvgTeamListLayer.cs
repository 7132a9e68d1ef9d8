/*
 * Shows the attacking or defending decks of one site in a scroll grid, following War.BattleInfo.
 * Site info, stack and attack messages all end in Refresh, which picks the side from Properties,
 * compares the line with the copy kept in decks and rebuilds the grid if they differ. Cells hold
 * no deck of their own: the fill callback looks up decks by cell index, so that array and the
 * grid's length must change together.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The teams in one line of a site. The shows' screen below keeps them coming.</summary>
public sealed class TownGvgTeamListLayer : ViewLayer<TownGvgTeamListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node alertMessageObject = null!;

    GvgBattleDeck[] decks = [];

    protected override void InitializeOnce()
    {
        scroll.Fill<TeamListCell>(cell => cell.Setup(decks[cell.Index]));
        this.OnVessa<VessaReceivedSiteInfoMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedNoticeAttackerStackMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedNoticeDefenderStackMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedNoticeAttackMessage>(_ => Refresh());
        CommonSubscribe(this, Properties.SiteId, isUpdateOwner => BackToMap(isUpdateOwner ? Properties.SiteId : 0), isChangeBgm: true);
        Refresh();
        this.OpenUntilClosed(dialog);
        dialog.SetTitle(LocalizationText.Get(Properties.IsAttacker ? "TownGvgTeamListLayer-01" : "TownGvgTeamListLayer-02"));
    }

    protected override void OnLayerEnter() => Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));

    /// <summary>
    /// A missing BattleInfo, status or list counts as an empty line. The alert is set before the
    /// comparison because an empty first line equals the initial empty decks and returns early.
    /// </summary>
    void Refresh()
    {
        var line = (Properties.IsAttacker ? War.BattleInfo?.AttackerStatus : War.BattleInfo?.DefenderStatus)?.DeckList ?? [];
        alertMessageObject.SetActive(line.Count == 0);
        if (line.SequenceEqual(decks))
            return;
        // Keeps a copy, so that a list changed in place is still seen as different at the next
        // message.
        decks = [.. line];
        scroll.Setup(decks.Length);
    }
}

public sealed class TeamListCell : InfiniteGridCell
{
    public Text numberText = null!;
    public Text rankText = null!;
    public Text totalPowerText = null!;
    public Text userNameText = null!;
    [Below] public List<TeamAvatarThumbnail> thumbnails = [];

    public void Setup(GvgBattleDeck deck)
    {
        // Index starts at 0, so the first team is numbered 1.
        numberText.Set(Index + 1);
        rankText.Set(deck.Rank);
        totalPowerText.Set(deck.TotalBattlePoint);
        userNameText.Value = deck.PlayerName;
        thumbnails.Deal(deck.Units, (thumbnail, unit) => thumbnail.Setup(unit));
    }
}
