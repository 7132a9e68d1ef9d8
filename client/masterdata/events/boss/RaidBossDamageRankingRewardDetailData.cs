/*
 * Joins a ranking reward item to its group. These two properties are read before the base class's
 * columns, because derived initializers run first.
 */
namespace MasterData;

/// <summary>One item of a damage-ranking range.</summary>
public sealed class RaidBossDamageRankingRewardDetailData(ColumnReader row) : RaidBossRewardDetailRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#殲滅戦ダメージランキング報酬詳細";

    public int Id { get; } = row.Int();
    public int DamageRankingRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
