/*
 * Loads one raid level correction row and hands it to shared code as an ILevelCorrection.
 * Initialisers run from top to bottom and each read takes the next column, so the property order
 * must follow the sheet.
 */
namespace MasterData;

/// <summary>One step of a raid quest level correction.</summary>
public sealed partial class RaidQuestLevelCorrectionData(ColumnReader row) : MasterRow(row), IMasterData, ILevelCorrection
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#クエストレベル補正";

    public int Id { get; } = row.Int();
    public int QuestLevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float DeckTotalBattlePoint { get; } = row.Float();
    public float Exp { get; } = row.Float();
    public float ClearRewardQuantity { get; } = row.Float();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// These explicit members only map raid column names onto the interface's names; the values
    /// pass through unchanged.
    /// </summary>
    int ILevelCorrection.LevelCorrectionGroupId => QuestLevelCorrectionGroupId;
    float ILevelCorrection.CorrectRecommendedDeckTotalBattlePointRate => DeckTotalBattlePoint;
    float ILevelCorrection.CorrectExpRate => Exp;
    float ILevelCorrection.CorrectClearRewardQuantityRate => ClearRewardQuantity;
}
