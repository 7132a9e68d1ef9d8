/*
 * Supplies the group's ResourceId, which GvgSiteData.ToIconPath formats into the icon path
 * together with the site's own.
 */
namespace MasterData;

/// <summary>One site group.</summary>
public sealed partial class GvgSiteGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#会場グループマスタ";

    public int Id { get; } = row.Int();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
