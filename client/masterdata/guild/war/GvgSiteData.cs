/*
 * Places a site on the map and names its group, size class and battle resources. SiteType selects
 * the GvgSiteScaleData row, while ResourceId combines with the group's ResourceId to form the icon
 * path.
 */
namespace MasterData;

/// <summary>One site of the map.</summary>
public sealed partial class GvgSiteData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#会場マスタ";

    public int Id { get; } = row.Int();
    public int SiteGroupId { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public GvgSiteType SiteType { get; } = row.Enum<GvgSiteType>();
    public float LocationX { get; } = row.Float();
    public float LocationY { get; } = row.Float();
    public int ResourceId { get; } = row.Int();
    public int BattleStatusMovieResourceId { get; } = row.Int();
    public int BattleStageResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
