/*
 * Links one state to one resistance group. A group covers several states through several rows that
 * share its ResistanceStateGroupId, not through a list in one row.
 */
namespace MasterData;

/// <summary>A state that belongs to a resistance group.</summary>
public sealed partial class BattleUnitResistanceStateData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state.xlsx#状態異常耐性";

    public int Id { get; } = row.Int();
    public int ResistanceStateGroupId { get; } = row.Int();
    public int StateId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
