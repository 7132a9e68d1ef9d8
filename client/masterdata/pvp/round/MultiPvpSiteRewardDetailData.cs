/*
 * Master row for one item within a site reward group; several rows can share a group.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#拠点報酬詳細";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Points to a reward group row, not to a site.
    /// </summary>
    public int SiteRewardGroupId { get; } = row.Int();
    /// <summary>
    /// ItemType and ItemId together identify the item.
    /// </summary>
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
