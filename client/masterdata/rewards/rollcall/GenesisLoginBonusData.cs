/*
 * Reward steps are separate rows that point here through GenesisLoginBonusId.
 */
namespace MasterData;

/// <summary>One period of the monthly genesis login bonus.</summary>
public sealed partial class GenesisLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///genesis_bonus/*genesis_bonus.xlsx#ジェネシスログインボーナス";

    public int Id { get; } = row.Int();
    public int PresentDay { get; } = row.Int();
    /// <summary>
    /// IsValid tests the server clock against this start and the end below.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
