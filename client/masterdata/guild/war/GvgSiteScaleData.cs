/*
 * Keeps what sites of one size share: name, frame colour and two rule flags. FrameColor stays text
 * here and is parsed in GvgSiteData.ToFrameColor, which falls back to white.
 */
namespace MasterData;

/// <summary>The properties of one size class.</summary>
public sealed partial class GvgSiteScaleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#会場の規模マスタ";

    public int Id { get; } = row.Int();
    public GvgSiteType SiteType { get; } = row.Enum<GvgSiteType>();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public bool IsAllocationTarget { get; } = row.Bool();
    public bool IsDeclarableOurSiteEmpty { get; } = row.Bool();
    public string FrameColor { get; } = row.String();

    string IMasterData.TableName => TableName;
}
