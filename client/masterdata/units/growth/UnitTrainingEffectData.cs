/*
 * Holds one weighted growth range, MinInt to MaxInt, of a grow group; UnitTrainingEffectGroupData
 * ties trainings to the group by GrowGroupId.
 */
namespace MasterData;

public sealed partial class UnitTrainingEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*training.xlsx#トレーニング効果";

    public int Id { get; } = row.Int();
    public int GrowGroupId { get; } = row.Int();
    public int Weight { get; } = row.Int();
    public int MinInt { get; } = row.Int();
    public int MaxInt { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
