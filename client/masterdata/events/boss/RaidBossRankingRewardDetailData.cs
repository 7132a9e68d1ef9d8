/*
 * Adds the keys of a ranking reward to the item columns of its base class.
 */
namespace MasterData;

/// <summary>One item of a point-ranking range.</summary>
public sealed class RaidBossRankingRewardDetailData(ColumnReader row) : RaidBossRewardDetailRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#ランキング報酬詳細";

    /// <summary>
    /// Derived initializers run before the base constructor, so both keys are read ahead of the
    /// item columns.
    /// </summary>
    public int Id { get; } = row.Int();
    public int RankingRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
