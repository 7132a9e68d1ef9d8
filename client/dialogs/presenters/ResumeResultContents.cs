/*
 * Fills the report of a batch of shows from a ProduceBatchBattleResult. ResumeResult calls Refresh
 * when it shows itself; the plain numbers are set there, while ShowDisposal and ShowDrops handle
 * the parts that depend on the outcome. The list is drawn by cells that read DropEquipments by
 * index, through the callback set in OnCreated.
 */
namespace Korvane.Common;

public sealed record ResumeRewardModel(EquipmentEquipment Equipment, bool IsBonus);

/// <summary>The numbers and finds of a batch of shows.</summary>
public sealed class ResumeResultContents : Component
{
    public Text stageText = null!;
    public Text totalSpanText = null!;
    public Text winRateText = null!;
    public Text battleCountText = null!;
    public Text averageSecondsText = null!;
    public Text expText = null!;
    public Text moneyText = null!;

    /// <summary>What was sold, or else remade, along the way. Its row is hidden when there was nothing.</summary>
    public Text disposalText = null!;

    public Node disposalRow = null!;
    public Text possessionText = null!;
    public InfiniteGridScroll scroll = null!;
    public Node alert = null!;
    public Text alertText = null!;

    public ResumeRewardModel[] DropEquipments { get; private set; } = [];

    public void Refresh(ProduceBatchBattleResult result)
    {
        var span = TimeSpan.FromSeconds(result.total_seconds);
        stageText.Set(MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(result.stage_id)?.Name ?? "");
        // Whole hours come from TotalHours, so days are not lost: 93600 seconds give 26 hours and
        // 0 minutes, where Hours would give 2. 1800 seconds give just 30 minutes.
        totalSpanText.Value = span.TotalHours < 1
            ? LocalizationText.Format("away.minutes", span.Minutes)
            : LocalizationText.Format("away.span", (int)span.TotalHours, span.Minutes);
        // The rate comes as a fraction, so 0.85 is shown as 85.
        winRateText.Set(result.win_rate * 100);
        battleCountText.Set(result.battle_count);
        averageSecondsText.Set(result.average_battle_seconds);
        expText.Set(result.gained_exp);
        moneyText.Set(result.gained_money);
        ShowDisposal(result.disposal_response_info);
        ShowDrops(result);
    }

    protected override void OnCreated() => scroll.Fill<ResumeRewardCell>(cell => cell.Setup(DropEquipments[cell.Index]));

    static IEnumerable<ResumeRewardModel> BestFirst(EquipmentEquipment[] pieces, bool isBonus) =>
        pieces.OrderByDescending(piece => piece.grade_type).ThenBy(piece => piece.equipment_id)
            .Select(piece => new ResumeRewardModel(piece, isBonus));

    void ShowDisposal(EquipmentDisposalResponseInfo disposal)
    {
        disposalRow.SetActive(disposal.remake_count + disposal.sold_count > 0);
        disposalRow.SetState("remade", disposal.remake_count > 0);
        // Remaking goes before selling: with 2 remade and 5 sold, the text tells only of the 2.
        disposalText.Value = disposal.remake_count > 0
            ? LocalizationText.Format("away.remade", disposal.remake_count, disposal.remake_point)
            : LocalizationText.Format("away.sold", disposal.sold_count, disposal.money);
    }

    void ShowDrops(ProduceBatchBattleResult result)
    {
        var props = EntityRepository.Get<PlayerEquipmentEntity>();
        // Taken from the player's inventory as it is now, not from the result.
        var isFull = props.FreeInventoryCount <= 0;
        possessionText.Format(props.InventoryCount, props.MaxEquipmentCount);
        Node.SetState("full", isFull);
        // Bonus finds stand before the ordinary ones whatever their grade, as the two groups are
        // sorted apart. The array must be set before scroll.Setup, whose cells index into it.
        DropEquipments = [.. BestFirst(result.bonus_equipments, isBonus: true), .. BestFirst(result.drop_equipments, isBonus: false)];
        alert.SetActive(!result.HasDropEquipments);
        // A full inventory alone does not give the message about room; something must also have
        // been sold.
        alertText.SetLocalizationKey(isFull && result.disposal_response_info.sold_count > 0 ? "away.no_room" : "away.no_finds");
        scroll.Setup(DropEquipments.Length);
        scroll.ScrollToTop();
    }
}
