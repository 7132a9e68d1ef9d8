/*
 * Names the stage tied to ranking up from an evolution count.
 */
namespace MasterData;

public sealed partial class PlayerRankUpConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player/*player.xlsx#ランクアップ条件";

    public int Id { get; } = row.Int();
    public int CurrentEvolution { get; } = row.Int();
    public int StageId { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// Code that goes through IMasterData gets CurrentEvolution as the id: a row with Id 7 and
    /// CurrentEvolution 2 answers 2 there, and 7 on the class itself.
    /// </summary>
    int IMasterData.Id => CurrentEvolution;
}
