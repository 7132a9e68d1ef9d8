/*
 * Heads a weekly reward set and says from which season it starts; GvgWeeklyRewardDetailData holds
 * the contents.
 */
namespace MasterData;

/// <summary>A set of weekly rewards.</summary>
public sealed partial class GvgWeeklyRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ウィークリー報酬";

    public int Id { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
