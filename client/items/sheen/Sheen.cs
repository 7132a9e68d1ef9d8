namespace Korvane.Common.Equipment;

/// <summary>One of the two kinds of aura. Both follow the same rules, each with its own table, items and parameter.</summary>
public sealed class Sheen
{
    public static readonly Sheen Ace = new(isAce: true), Legend = new(isAce: false);

    readonly bool isAce;

    Sheen(bool isAce) => this.isAce = isAce;

    public int MaxLevel => LevelAt(int.MaxValue);

    public int PointsOf(EquipmentEquipment piece) => isAce ? piece.ace_aura_point : piece.legend_aura_point;

    /// <summary>What one unit of the item gives.</summary>
    public int PointsOf(ConsumableItem item) => item.ItemData is { } row
        && row.EffectType == (isAce ? ConsumableItemEffectType.ace_aura_point : ConsumableItemEffectType.legend_aura_point)
            ? row.EffectValue
            : 0;

    public int LevelOf(EquipmentEquipment piece) => LevelAt(PointsOf(piece));

    public int LevelAt(int points) => (isAce
        ? EquipmentEquipment.GetAceAuraEffectByPoint(points)?.AceAuraLevel
        : EquipmentEquipment.GetLegendAuraEffectByPoint(points)?.LegendAuraLevel) ?? 0;

    /// <summary>All the points up to that level.</summary>
    public int TotalPointsOf(int level) =>
        isAce ? EquipmentEquipment.GetTotalNeedPointByAceLevel(level) : EquipmentEquipment.GetTotalNeedPointByLegendLevel(level);

    /// <summary>The parameter that it raises on such a piece.</summary>
    public string LabelFor(EquipmentEquipment piece) => isAce ? piece.AceUnitParameterLabel : piece.LegendUnitParameterLabel;

    /// <summary>By how much, with so many points.</summary>
    public string ValueFor(EquipmentEquipment piece, int points)
    {
        var type = piece.EquipmentType;
        if (isAce)
        {
            var amount = EquipmentEquipment.GetAceAuraEffectByPoint(points)?.ToValue(type);
            return LocalizationText.Format(type.ToAceParameterValueLocalizationKey(), amount);
        }
        var rate = EquipmentEquipment.GetLegendAuraEffectByPoint(points)?.ToValueInPercentage(type);
        return LocalizationText.Format(type.ToLegendParameterValueLocalizationKey(), rate);
    }
}
