namespace MasterData;

/// <summary>A participation condition of one difficulty.</summary>
public sealed partial class RaidEncoreEventDifficultyConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#難易度別参加条件";

    public int Id { get; } = row.Int();
    public int DifficultyConditionGroupId { get; } = row.Int();
    public RaidEncoreEventDifficulty Difficulty { get; } = row.Enum<RaidEncoreEventDifficulty>();

    /// <summary>Least breakthrough count a unit needs; 0 for no requirement.</summary>
    public int MinBreakthroughCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
