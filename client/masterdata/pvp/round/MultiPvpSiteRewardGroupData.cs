/*
 * Master row that selects a site reward group by reward type, site level and league.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#拠点報酬グループ";

    /// <summary>
    /// The items themselves are in MultiPvpSiteRewardDetailData rows, whose SiteRewardGroupId
    /// refers to this id.
    /// </summary>
    public int Id { get; } = row.Int();
    public MultiPvpRewardType RewardType { get; } = row.Enum<MultiPvpRewardType>();
    public int SiteLevel { get; } = row.Int();
    public MultiPvpLeagueType League { get; } = row.Enum<MultiPvpLeagueType>();

    string IMasterData.TableName => TableName;
}
