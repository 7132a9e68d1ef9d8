/*
 * Loads one level of a flower stand in column order. Effects refer to the row's Id, so
 * FlowerStandLevelId elsewhere is not the Level number.
 */
namespace MasterData;

/// <summary>One level of a flower stand.</summary>
public sealed partial class FlowerStandLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#フラワースタンドレベル";

    public int Id { get; } = row.Int();
    public int FlowerStandId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public int RequiredTotalExp { get; } = row.Int();
    public int ThumbnailId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
