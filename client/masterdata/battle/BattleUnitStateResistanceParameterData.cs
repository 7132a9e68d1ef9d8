/*
 * Pairs a resistance parameter with the state it guards against. Only the id is read here; the
 * BattleUnitState property resolves it later, when the state table can be searched.
 */
namespace MasterData;

/// <summary>Which state a resistance parameter protects against.</summary>
public sealed partial class BattleUnitStateResistanceParameterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state_setting.xlsx#耐性パラメータ";

    public int Id { get; } = row.Int();
    public BattleUnitStateResistanceParameterType ResistanceParameterType { get; } = row.Enum<BattleUnitStateResistanceParameterType>();
    public int StateId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
