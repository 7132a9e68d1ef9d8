/*
 * Loads the item behind a score reward. The link runs from item to setting:
 * RaidScoreRewardSettingData.ItemData searches this table for its own id in ScoreRewardSettingId.
 */
namespace MasterData;

/// <summary>The item of a score reward.</summary>
public sealed partial class RaidScoreRewardItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#スコア報酬アイテム";

    public int Id { get; } = row.Int();
    public int ScoreRewardSettingId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
