namespace MasterData;

/// <summary>The factors that apply to a group of quests at one promotion level.</summary>
public interface ILevelCorrection
{
    int Id { get; }
    int LevelCorrectionGroupId { get; }
    int Level { get; }
    float CorrectRecommendedDeckTotalBattlePointRate { get; }
    float CorrectExpRate { get; }
    float CorrectClearRewardQuantityRate { get; }
}
