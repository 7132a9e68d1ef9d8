/*
 * Places one opponent in a deck. ProduceStageBase orders these rows by Id to pick the deck's
 * representative, so renumbering can change the opponent shown.
 */
namespace MasterData;

public sealed partial class ProduceNpcUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#NPCユニット";

    public int Id { get; } = row.Int();
    public int NpcDeckId { get; } = row.Int();
    public int NpcId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
