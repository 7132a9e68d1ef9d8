/*
 * Holds one row of free breeding plays given by advertisements: Count applies from StartAt until a
 * row with a later StartAt begins.
 */
namespace MasterData;

public sealed partial class BreedAdvertisementFreePlayCountData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#広告による無料回数";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public int Count { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
