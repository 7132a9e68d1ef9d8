/*
 * Holds one row of the quest table, read once when the object is built. Cells are taken in
 * declaration order, so moving a property shifts the values of those after it. The other half of
 * the class builds on the condition IDs and AreaId to find related rows.
 */
namespace MasterData;

/// <summary>One quest of an area.</summary>
public sealed partial class AreaEventQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#クエスト";

    public int Id { get; } = row.Int();
    public int AreaId { get; } = row.Int();
    public int AvatarId { get; } = row.Int();
    public int QuestThumbnailId { get; } = row.Int();
    /// <summary>
    /// The initializer stores the raw words, and the getter translates them on each read, so the
    /// result is not cached here.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Description { get => Tables.Translate(field); } = row.Words();
    public int DisplayOrder { get; } = row.Int();

    /// <summary>Quest to clear before this one is shown, 0 for none.</summary>
    public int DisplayConditionClearedQuestId { get; } = row.Int();

    /// <summary>Quest to clear before this one can be played, 0 for none.</summary>
    public int ChallengeConditionClearedQuestId { get; } = row.Int();

    public int NpcDeckId { get; } = row.Int();
    public int NpcLevelCorrectionGroupId { get; } = row.Int();
    public int MaxTurn { get; } = row.Int();
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int RecommendedDeckTotalBattlePoint { get; } = row.Int();
    public int Exp { get; } = row.Int();
    public int FirstClearRewardGroupId { get; } = row.Int();
    public int NormalClearRewardGroupId { get; } = row.Int();
    public int RandomUpperRewardGroupId { get; } = row.Int();

    /// <summary>
    /// Explicit because the constant already takes this name in the class.
    /// </summary>
    string IMasterData.TableName => TableName;
}
