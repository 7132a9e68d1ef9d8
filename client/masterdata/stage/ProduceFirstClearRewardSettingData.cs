/*
 * Places one kind of first-clear reward in a setting group; DropType uses the same kinds as
 * ordinary drops, but there is no weight here.
 */
namespace MasterData;

public sealed partial class ProduceFirstClearRewardSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#初回クリア報酬設定";

    public int Id { get; } = row.Int();
    public int FirstClearRewardSettingGroupId { get; } = row.Int();
    public ProduceDropType DropType { get; } = row.Enum<ProduceDropType>();

    string IMasterData.TableName => TableName;
}
