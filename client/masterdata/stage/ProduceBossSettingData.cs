/*
 * Links a boss to its NPC deck, its drops and its first-clear rewards, by id alone.
 */
namespace MasterData;

public sealed partial class ProduceBossSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ボス設定";

    public int Id { get; } = row.Int();
    public int NpcDeckId { get; } = row.Int();
    public int DropId { get; } = row.Int();
    public int FirstClearRewardSettingGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
