/*
 * Builds one item of a first-clear reward, reading its columns in declaration order.
 * FirstClearRewardSettingId names the setting it belongs to, while ItemType and ItemId together
 * identify the item, as in ProduceStageBase.ItemInfo.
 */
namespace MasterData;

public sealed partial class ProduceFirstClearRewardItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#初回クリア報酬アイテム";

    public int Id { get; } = row.Int();
    public int FirstClearRewardSettingId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Order { get; } = row.Int();
    public bool IsRare { get; } = row.Bool();
    public ProduceDropRarityType RarityType { get; } = row.Enum<ProduceDropRarityType>();

    string IMasterData.TableName => TableName;
}
