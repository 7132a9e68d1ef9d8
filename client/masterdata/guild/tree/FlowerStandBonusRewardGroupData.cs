namespace MasterData;

/// <summary>A reward group of the flower stand login bonus.</summary>
public sealed partial class FlowerStandBonusRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#ログボ報酬グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
