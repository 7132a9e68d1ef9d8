/*
 * Fills the grid of finds and reveals the visible cells one by one. Setup prepares the data, hides
 * the cells in view and raises the tap blocker; the panel's timeline later sends a message that
 * starts PopIn, which lowers the blocker at the end. The blocker therefore also tells whether a
 * reveal is still due. Disabling the list finishes the reveal at once.
 */
namespace Korvane.Town.Battle;

/// <summary>What a Finale has brought. The finds pop in one after the other, the rare ones first.</summary>
public sealed class ResultDropItemList : Component
{
    public InfiniteGridScroll scroll = null!;
    public Text extText = null!;
    public Text rankText = null!;
    public Gauge rankGauge = null!;
    public Node autoSaleRoot = null!;
    public Text autoSaleText = null!;
    public Node tapBlocker = null!;
    public string animationMessageID = "Thumbnails";
    public float animationInterval = .1f;

    readonly RoutineSlot popIn = new();
    ResultDropItemCell.Parameter[] cellParameters = [];
    List<ResultDropItemCell> effectCells = [];

    /// <summary>
    /// Turns a reward into cells: items, one money cell even when the amount is 0, and equipment
    /// grouped by kind. Three pieces with the same equipment_id become one cell with quantity 3,
    /// which carries the player_equipment_id of the first.
    /// </summary>
    public static ResultDropItemCell.Parameter[] CreateCellParameters(
        ProduceReward reward, IReadOnlyCollection<ProduceStageBase.ItemInfo>? stageDropItems)
    {
        ResultDropItemCell.Parameter[] finds =
        [
            .. reward.drop_items.Select(item => new ResultDropItemCell.Parameter(item.ItemType, item.id, item.Gain, IsRare(item))),
            new(ItemType.money, 0, reward.Money),
            .. reward.drop_equipments.GroupBy(piece => piece.equipment_id)
                .Select(kind => new ResultDropItemCell.Parameter(ItemType.equipment, kind.First().player_equipment_id, kind.Count())),
        ];
        // The sort is stable, so order within rare and common finds is kept: common A, rare B,
        // money becomes B, A, money.
        return [.. finds.OrderByDescending(find => find.IsRare)];

        // An item is rare when the stage lists a drop of the same type and id above normal rarity.
        // Without a stage list nothing is rare; money and equipment keep the default false.
        bool IsRare(ItemUpdatedItem item) => stageDropItems?.Any(drop =>
            drop.RarityType != ProduceDropRarityType.normal && drop.ItemType == item.ItemType && drop.ItemId == item.id) ?? false;
    }

    public void Setup(ProduceReward reward, IReadOnlyCollection<ProduceStageBase.ItemInfo>? stageDropItems)
    {
        var (player, sold) = (EntityRepository.Get<PlayerEntity>().Player, reward.auto_sales.Sum(sale => sale.sold_count));
        extText.Set(reward.Exp.ToRoundString());
        rankText.Set(player.rank);
        rankGauge.Value = player.AmountNextRank;
        autoSaleRoot.SetActive(sold > 0);
        autoSaleText.Set(sold);

        // Must be set before scroll.Setup, because the fill callback looks up its data in this
        // array by cell index.
        cellParameters = CreateCellParameters(reward, stageDropItems);
        scroll.Setup(cellParameters.Length);
        scroll.ScrollToTop();
        // Taken after scrolling to the top, so it holds the cells in view there. Finds further
        // down are not animated and show as Setup left them.
        effectCells = [.. scroll.GetCellList().Where(cell => cell.Node.ActiveSelf).Cast<ResultDropItemCell>()];
        effectCells.ForEach(cell => cell.InitializeEffect());
        tapBlocker.SetActive(true);
    }

    protected override void OnCreated()
    {
        scroll.Fill<ResultDropItemCell>(cell => cell.Setup(cellParameters[cell.Index]));
        this.WhileShowing<UITimelineMessage>(message =>
        {
            // A message that comes when the blocker is down, after the reveal or before Setup, is
            // ignored.
            if (message.IsMatchUIEvent(animationMessageID) && tapBlocker.ActiveSelf)
                popIn.Start(this, PopIn());
        });
    }

    // Hidden, it would miss its cue.
    protected override void OnDisabled()
    {
        // Cells rewound by Setup would stay unseen if the reveal were cut short, so each is
        // brought to its final picture.
        effectCells.ForEach(cell => cell.OrNull()?.popIn.SkipAnimation());
        tapBlocker.SetActive(false);
    }

    IEnumerator PopIn()
    {
        Broker.Default.Publish(new ShowBattleResultDropThumbnails());
        foreach (var cell in effectCells)
        {
            cell.PlayEffect();
            yield return Wait.Seconds(animationInterval);
        }
        tapBlocker.SetActive(false);
    }
}
