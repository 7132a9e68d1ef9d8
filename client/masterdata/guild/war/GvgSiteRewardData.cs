/*
 * Assigns a reward group to a site from a starting season. The items themselves are resolved
 * through GvgRewardGroupData in the rules half.
 */
namespace MasterData;

/// <summary>The reward of a site.</summary>
public sealed partial class GvgSiteRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#サイト報酬";

    public int Id { get; } = row.Int();
    public int SiteId { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
