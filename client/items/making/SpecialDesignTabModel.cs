/*
 * Holds an order as a list of rows, one for each catalogue piece, where CreateCount is the only
 * part that changes. Totals, prices, shortages and free room are reckoned from those counts at
 * each read, so nothing has to be refreshed after an edit. A caller sets the counts, with
 * UpperBoundOf as the ceiling for a row, asks Warnings what stands in the way, and turns the order
 * into request entries with ToRequestParameter.
 */
using Korvane.Common;

namespace Korvane.Town.Inventory;

public sealed class SpecialDesignItemModel(EquipmentEquipment equipment)
{
    public EquipmentEquipment Equipment => equipment;
    public int CreateCount { get; set; }
}

/// <summary>An order from the maker's catalogue, and whether the player has the means and the room for it.</summary>
public sealed class SpecialDesignTabModel(IEnumerable<EquipmentEquipment> catalogue)
{
    public const int CreateAmountLimit = 100;

    /// <summary>
    /// Built once and kept as a list, because the rows carry the player's counts: a query run anew
    /// at each read would hand out new rows with a count of 0. Pieces that tie in display order go
    /// by unit type, then by the higher score.
    /// </summary>
    public IReadOnlyList<SpecialDesignItemModel> Models { get; } = [.. catalogue.InDisplayOrder()
        .ThenBy(piece => piece.EquipmentData?.EquipableUnitType).ThenByDescending(piece => piece.Score)
        .Select(piece => new SpecialDesignItemModel(piece))];

    public int TotalCount => Models.Sum(row => row.CreateCount);
    public int NeedRemakePoint => TotalCount * RemakePointEach;
    public int NeedLegendPoint => TotalCount * LegendPointEach;
    public bool IsShortenRemakePoint => ItemType.remake_point.ToShortage(NeedRemakePoint) > 0;
    public bool IsShortenLegendPoint => ItemType.legend_point.ToShortage(NeedLegendPoint) > 0;

    /// <summary>The room that is left after the order; negative if it does not fit.</summary>
    public int CreatableCount => EntityRepository.Get<PlayerEquipmentEntity>().FreeInventoryCount - TotalCount;

    static int RemakePointEach => EquipmentSettingType.need_remake_point_for_special_design.ToValue();
    static int LegendPointEach => EquipmentSettingType.need_legend_point_for_special_design.ToValue();

    /// <summary>The most that can be ordered of this row beside the others, but at least 1.</summary>
    public int UpperBoundOf(SpecialDesignItemModel row)
    {
        // The scarcer of the two points decides. A price of 0 counts as 1 here, so that the
        // division cannot fail.
        var payable = Math.Min(
            ItemType.remake_point.ToPossession() / Math.Max(1, RemakePointEach),
            ItemType.legend_point.ToPossession() / Math.Max(1, LegendPointEach));
        // TotalCount already includes this row, so its own count is added back to what is still
        // free. With 3 in this row, 2 in others, 12 payable and room for 4 more, it gives 3 +
        // min(12 - 5, 4) = 7. If the order is already too large the sum can fall below 1, and the
        // clamp lifts it to 1.
        return (int)Math.Clamp(row.CreateCount + Math.Min(payable - TotalCount, CreatableCount), 1, CreateAmountLimit);
    }

    public IEnumerable<string> Warnings()
    {
        // An empty order gets this message alone, since neither points nor room matter yet.
        if (TotalCount == 0)
        {
            yield return "SpecialDesignNotAnyCreateCountMessage";
            yield break;
        }
        // The points give one message at most, with a text of its own when both run short. The
        // check for room is separate, so two messages can come out together.
        if (IsShortenRemakePoint)
            yield return IsShortenLegendPoint ? "RemakeAndLegendPointShortenMessage" : "RemakePointShortenMessage";
        else if (IsShortenLegendPoint)
            yield return "LegendPointShortenMessage";
        if (CreatableCount < 0)
            yield return "InventoryMaxMessage";
    }

    /// <summary>
    /// Rows with a count of 0 are left out, so an empty order gives an empty array.
    /// </summary>
    public EquipmentMakeSpecialDesign[] ToRequestParameter() => [.. Models.Where(row => row.CreateCount > 0)
        .Select(row => new EquipmentMakeSpecialDesign { equipment_id = row.Equipment.equipment_id, quantity = row.CreateCount })];

    public void ResetAmount()
    {
        foreach (var row in Models)
            row.CreateCount = 0;
    }
}
