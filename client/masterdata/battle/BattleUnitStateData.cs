/*
 * Describes a battle state: its category, icon resource, texts, display grouping and the effect
 * played for it. Other rows refer to it by StateId, as the resistance parameters do.
 */
namespace MasterData;

/// <summary>One battle state.</summary>
public sealed partial class BattleUnitStateData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state.xlsx#状態";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Name and Text store keys from the sheet and look up the words on each read, so the stored
    /// value itself is never shown.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public BattleUnitStateCategoryType Category { get; } = row.Enum<BattleUnitStateCategoryType>();
    public int ResourceId { get; } = row.Int();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayGroupId { get; } = row.Int();
    public int DisplayOrder { get; } = row.Int();
    public BattleUnitStatePlayEffectType PlayEffectType { get; } = row.Enum<BattleUnitStatePlayEffectType>();

    string IMasterData.TableName => TableName;
}
