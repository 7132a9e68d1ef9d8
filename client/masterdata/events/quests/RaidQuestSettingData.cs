/*
 * Loads one raid quest setting row, taking the columns in declaration order, so a property
 * inserted or moved shifts the value of those after it. The group ids are plain keys:
 * FirstClearRewards, NormalClearRewards and ScoreRewards resolve three of them into rows.
 */
namespace MasterData;

/// <summary>The battle and reward settings of a raid quest.</summary>
public sealed partial class RaidQuestSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#クエスト設定";

    public int Id { get; } = row.Int();
    public int AvatarId { get; } = row.Int();
    public int QuestThumbnailId { get; } = row.Int();
    public int StageResourceId { get; } = row.Int();
    public string BgmCue { get; } = row.String();
    public int Exp { get; } = row.Int();
    public int NpcDeckId { get; } = row.Int();
    public int QuestLevelCorrectionGroupId { get; } = row.Int();
    public int NpcLevelCorrectionGroupId { get; } = row.Int();
    public int MaxTurn { get; } = row.Int();
    public int RecommendedDeckTotalBattlePoint { get; } = row.Int();
    public int FirstClearRewardGroupId { get; } = row.Int();
    public int NormalClearRewardGroupId { get; } = row.Int();
    public int ScoreRewardGroupId { get; } = row.Int();
    /// <summary>
    /// RaidRandomRewardGroupData carries the same key, so random rewards are reached through that
    /// table and not directly.
    /// </summary>
    public int RandomUpperRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
