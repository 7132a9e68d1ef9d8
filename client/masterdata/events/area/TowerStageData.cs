namespace MasterData;

/// <summary>One stage (floor) of a tower.</summary>
public sealed partial class TowerStageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#ステージ";

    public int Id { get; } = row.Int();
    public int TowerId { get; } = row.Int();
    public int AvatarId { get; } = row.Int();
    public int QuestThumbnailId { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public int StageResourceId { get; } = row.Int();
    public string BgmCue { get; } = row.String();

    /// <summary>Stage that must be cleared before this one is shown; 0 for none.</summary>
    public int DisplayConditionClearedStageId { get; } = row.Int();

    /// <summary>Stage that must be cleared before this one can be played; 0 for none.</summary>
    public int ChallengeConditionClearedStageId { get; } = row.Int();

    public int NpcDeckId { get; } = row.Int();
    public int NpcLevelCorrectionGroupId { get; } = row.Int();
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public int RecommendedDeckTotalBattlePoint { get; } = row.Int();
    public int FirstClearRewardGroupId { get; } = row.Int();
    public int NormalClearRewardGroupId { get; } = row.Int();
    public int RandomUpperRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
