/*
 * Holds the correction values for one Level within a LevelCorrectionGroupId. The public names
 * follow the table, while ILevelCorrection exposes the same three floats as rates, so shared
 * correction code can use them.
 */
namespace MasterData;

/// <summary>One step of the tower level correction.</summary>
public sealed partial class TowerLevelCorrectionData(ColumnReader row) : MasterRow(row), IMasterData, ILevelCorrection
{
    public const string TableName = "xls:///game_event/*tower.xlsx#レベル補正";

    public int Id { get; } = row.Int();
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float DeckTotalBattlePoint { get; } = row.Float();
    public float Exp { get; } = row.Float();
    public float ClearRewardQuantity { get; } = row.Float();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// Despite the property's short name, this is handed out as a rate, not as a battle point
    /// total.
    /// </summary>
    float ILevelCorrection.CorrectRecommendedDeckTotalBattlePointRate => DeckTotalBattlePoint;
    float ILevelCorrection.CorrectExpRate => Exp;
    float ILevelCorrection.CorrectClearRewardQuantityRate => ClearRewardQuantity;
}
