/*
 * Loads one score reward condition in column order. The item itself is kept in
 * RaidScoreRewardItemData, whose rows point back to this Id.
 */
namespace MasterData;

/// <summary>One score reward: reaching a battle score within a turn limit.</summary>
public sealed partial class RaidScoreRewardSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#スコア報酬設定";

    public int Id { get; } = row.Int();
    public int ScoreRewardGroupId { get; } = row.Int();
    public RaidBattleScore BattleScore { get; } = row.Enum<RaidBattleScore>();
    public int MinTurn { get; } = row.Int();
    /// <summary>
    /// This bound is what IGameEventScoreReward.Turn returns; MinTurn is not passed on there.
    /// </summary>
    public int MaxTurn { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
