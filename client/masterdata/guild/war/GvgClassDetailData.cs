/*
 * Links a guild class to its tier and point range. ToClassGroupType searches these rows by
 * GuildClassType, so a class without a row here has no tier to return.
 */
namespace MasterData;

/// <summary>The point range of a guild class.</summary>
public sealed partial class GvgClassDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ギルドクラス詳細";

    public int Id { get; } = row.Int();
    public GvgClassGroupType GuildClassGroupType { get; } = row.Enum<GvgClassGroupType>();
    public GvgClassType GuildClassType { get; } = row.Enum<GvgClassType>();
    public int PointRangeFrom { get; } = row.Int();
    public int PointRangeTo { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
