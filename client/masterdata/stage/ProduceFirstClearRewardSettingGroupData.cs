/*
 * Holds only the Id by which first-clear reward settings can be grouped; it carries no other
 * values.
 */
namespace MasterData;

public sealed partial class ProduceFirstClearRewardSettingGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#初回クリア報酬設定グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
