namespace MasterData;

/// <summary>One concrete entry of a battle state, as shown on a unit.</summary>
public sealed partial class BattleUnitStateEntityData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state.xlsx#状態Entity";

    public int Id { get; } = row.Int();
    public int StateId { get; } = row.Int();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsHidden { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
