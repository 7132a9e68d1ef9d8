/*
 * Holds the aura rates for one combination of LegendAuraLevel and DiffAuraCount. The three rates
 * are neighbouring floats, so swapping their properties would compile and silently exchange the
 * weapon, armor and ring values.
 */
namespace MasterData;

/// <summary>The legend aura bonus, as rates.</summary>
public sealed partial class EquipmentLegendAuraEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment_set_and_aura.xlsx#レジェンド神衣効果";

    public int Id { get; } = row.Int();
    public int LegendAuraLevel { get; } = row.Int();
    public int DiffAuraCount { get; } = row.Int();
    public float WeaponRate { get; } = row.Float();
    public float ArmorAdditionalRate { get; } = row.Float();
    public float RingAdditionalRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
