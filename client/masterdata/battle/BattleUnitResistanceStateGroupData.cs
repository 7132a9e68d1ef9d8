/*
 * Describes a resistance group by name and sort category; the states in it are listed by
 * BattleUnitResistanceStateData.
 */
namespace MasterData;

/// <summary>One group of states that a resistance covers.</summary>
public sealed partial class BattleUnitResistanceStateGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state.xlsx#状態異常耐性グループ";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The backing field holds a text key, and the getter turns it into text on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public BattleUnitStateSortCategoryType SortCategoryType { get; } = row.Enum<BattleUnitStateSortCategoryType>();

    string IMasterData.TableName => TableName;
}
