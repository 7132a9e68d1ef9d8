/*
 * Holds everything needed to list, play and reward one quest of an area. The enemy side comes from
 * NpcDeckId and NpcLevelCorrectionGroupId, while LevelCorrectionGroupId points to the separate
 * correction of battle points, experience and rewards.
 */
namespace MasterData;

/// <summary>One quest of an area.</summary>
public sealed partial class ElementalEventQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#クエスト";

    /// <summary>
    /// With this many int columns in a row, a swapped pair would still load and only show up as
    /// wrong values.
    /// </summary>
    public int Id { get; } = row.Int();
    public int AreaId { get; } = row.Int();
    public int AvatarId { get; } = row.Int();
    public int QuestThumbnailId { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public int StageResourceId { get; } = row.Int();
    public string BgmCue { get; } = row.String();
    public DateTimeOffset StartAt { get; } = row.Date();
    public int NpcDeckId { get; } = row.Int();
    public int NpcLevelCorrectionGroupId { get; } = row.Int();
    public int MaxTurn { get; } = row.Int();
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int RecommendedDeckTotalBattlePoint { get; } = row.Int();
    public int Exp { get; } = row.Int();
    /// <summary>
    /// First and later clears have separate groups, so they can grant different items.
    /// </summary>
    public int FirstClearRewardGroupId { get; } = row.Int();
    public int NormalClearRewardGroupId { get; } = row.Int();
    public int RandomUpperRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
