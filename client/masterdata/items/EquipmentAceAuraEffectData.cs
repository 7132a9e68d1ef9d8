/*
 * Gives the bonus for weapon, armor and ring at one aura level and count difference. Callers pick
 * the column for a piece of equipment through ToValue in EquipmentAceAuraEffectExtensions.
 */
namespace MasterData;

/// <summary>The ace aura bonus at one aura level and count difference.</summary>
public sealed partial class EquipmentAceAuraEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment_set_and_aura.xlsx#エース神衣効果";

    public int Id { get; } = row.Int();
    public int AceAuraLevel { get; } = row.Int();
    public int DiffAuraCount { get; } = row.Int();
    public int WeaponAdditional { get; } = row.Int();
    public int ArmorAdditional { get; } = row.Int();
    public int RingAdditional { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
