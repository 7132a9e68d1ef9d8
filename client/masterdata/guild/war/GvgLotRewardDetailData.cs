/*
 * Holds the item and quantity behind one lottery outcome. LotRewardSettingId points at the
 * GvgLotRewardSettingData row, which looks up its detail here by that id.
 */
namespace MasterData;

/// <summary>The item of a lottery outcome.</summary>
public sealed partial class GvgLotRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#抽選報酬詳細";

    public int Id { get; } = row.Int();
    public int LotRewardSettingId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
