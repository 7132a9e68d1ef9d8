/*
 * Holds the rates for one level of a correction group, covering the recommended battle points, the
 * experience and the clear-reward quantity.
 */
namespace MasterData;

/// <summary>One step of the elemental event's level correction.</summary>
public sealed partial class ElementalEventLevelCorrectionData(ColumnReader row) : MasterRow(row), IMasterData, ILevelCorrection
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#レベル補正";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Together with Level this picks the step, so one table can serve several groups.
    /// </summary>
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float CorrectRecommendedDeckTotalBattlePointRate { get; } = row.Float();
    public float CorrectExpRate { get; } = row.Float();
    public float CorrectClearRewardQuantityRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
