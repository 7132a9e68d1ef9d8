/*
 * Describes a league and the range of points that belongs to it.
 */
namespace MasterData;

public sealed partial class MultiPvpLeagueData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#クラス詳細";

    public int Id { get; } = row.Int();
    public MultiPvpLeagueType League { get; } = row.Enum<MultiPvpLeagueType>();
    /// <summary>
    /// The backing field keeps the key from the pack; the text is looked up at each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int PointRangeFrom { get; } = row.Int();
    public int PointRangeTo { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
