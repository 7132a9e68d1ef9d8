/*
 * Gives the points for one minute of a size class's schedule, counted in the given direction. A
 * schedule is spread over several rows that share a SiteType.
 */
namespace MasterData;

/// <summary>The point-gain time schedule of a size class.</summary>
public sealed partial class GvgSiteTypeGainPointSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#ポイント獲得タイムスケジュール設定";

    public int Id { get; } = row.Int();
    public GvgSiteType SiteType { get; } = row.Enum<GvgSiteType>();
    public GvgGainPointDirectionType Direction { get; } = row.Enum<GvgGainPointDirectionType>();
    public int Minute { get; } = row.Int();
    public int Point { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
