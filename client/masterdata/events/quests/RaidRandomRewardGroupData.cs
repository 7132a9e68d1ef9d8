namespace MasterData;

/// <summary>Links a random reward group to the random extra reward group a quest setting names.</summary>
public sealed partial class RaidRandomRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#ランダム報酬グループ";

    public int Id { get; } = row.Int();
    public int RandomUpperRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
