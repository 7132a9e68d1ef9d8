/*
 * Holds the event-wide settings of a ranking event, while the dates and links of each term live in
 * the term table. Values are read in declaration order, so a new column must be placed where the
 * table has it.
 */
namespace MasterData;

/// <summary>One ranking event.</summary>
public sealed partial class RaidRankingEventData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#ランキングイベント";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The getter looks the stored key up on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    /// <summary>
    /// A separate window from the event's own, checked on its own by IsWithInPhysicalRewardPeriod.
    /// </summary>
    public DateTimeOffset PhysicalRewardStartAt { get; } = row.Date();
    public DateTimeOffset PhysicalRewardEndAt { get; } = row.Date();
    public string PhysicalRewardUrlId { get; } = row.String();
    public int MaxClearCount { get; } = row.Int();
    public int CharacterFinalRankingPointEntryCondition { get; } = row.Int();
    public float InheritBestCharacterPointRate { get; } = row.Float();
    public int VisibleOverallRankingLowerLimit { get; } = row.Int();
    public int VisibleBestCharacterRankingLowerLimit { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
