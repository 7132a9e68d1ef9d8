/*
 * Holds the experience step of one rank within an evolution count.
 */
namespace MasterData;

public sealed partial class PlayerRankData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///player/*player.xlsx#プレイヤーランク";

    public int Id { get; } = row.Int();
    public int EvolutionCount { get; } = row.Int();
    public int Rank { get; } = row.Int();
    /// <summary>
    /// A difference from the previous rank and not a total, read as a long.
    /// </summary>
    public long DiffFromPrevExp { get; } = row.Long();

    string IMasterData.TableName => TableName;
}
