/*
 * Sets a range of ranks, FromRank to ToRank, for one boss. The items for the range are detail rows
 * that carry this Id as DamageRankingRewardGroupId, and Rewards gathers them.
 */
namespace MasterData;

/// <summary>One rank range of the damage ranking of a boss.</summary>
public sealed partial class RaidBossDamageRankingRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#殲滅戦ダメージランキング報酬グループ";

    public int Id { get; } = row.Int();
    public int RaidBossId { get; } = row.Int();
    public int FromRank { get; } = row.Int();
    public int ToRank { get; } = row.Int();
    public bool VisibleRankingBorder { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
