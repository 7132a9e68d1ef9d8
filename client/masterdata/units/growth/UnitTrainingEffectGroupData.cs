/*
 * Ties a training to a grow group and gives its GrowRate; UnitTrainingEffectData rows with the
 * same GrowGroupId hold the weighted ranges.
 */
namespace MasterData;

public sealed partial class UnitTrainingEffectGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*training.xlsx#トレーニング効果グループ";

    public int Id { get; } = row.Int();
    public int TrainingId { get; } = row.Int();
    public int GrowGroupId { get; } = row.Int();
    public float GrowRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
