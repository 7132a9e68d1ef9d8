/*
 * Sets one damage threshold, Borderline, for a boss. RaidBossData collects these rows by
 * RaidBossId, and each gathers its own items.
 */
namespace MasterData;

/// <summary>One damage threshold of a boss.</summary>
public sealed partial class RaidBossDamageRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#殲滅戦ダメージ到達報酬グループ";

    public int Id { get; } = row.Int();
    public int RaidBossId { get; } = row.Int();
    public int Borderline { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
