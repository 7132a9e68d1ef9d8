namespace MasterData;

/// <summary>A quest laid out like a tower floor: those of towers, area events and elemental events.</summary>
public interface ITowerQuestSetting : IGameEventQuestSetting
{
    int QuestId => Id;
    int AvatarId { get; }
    int QuestThumbnailId { get; }
    string Name { get; }
    string Description { get; }
    int DisplayOrder { get; }

    /// <summary>The quest to clear before this one is shown; 0 for none.</summary>
    int DisplayConditionClearedStageId { get; }

    /// <summary>The quest to clear before this one can be played; 0 for none.</summary>
    int ChallengeConditionClearedStageId { get; }

    int NpcDeckId { get; }
    int NpcLevelCorrectionGroupId { get; }
    int LevelCorrectionGroupId { get; }
    int RecommendedDeckTotalBattlePoint { get; }
    ITowerQuestSetting? ChallengeConditionClearStageData { get; }
}

public static class TowerQuestSettingExtensions
{
    /// <summary>The recommended deck strength at the promotion level. Its factor counts with two decimals.</summary>
    public static int CalculateRecommendedBattlePoint(this ITowerQuestSetting questSetting, RaidType raidType, int promotionLevel)
    {
        var correction = raidType.LevelCorrections().FindStep(questSetting.LevelCorrectionGroupId, promotionLevel)
            ?? DataFault.Report<ILevelCorrection>($"{raidType}の「レベル補正」シートにステージ「{questSetting.Name}」の該当のデータが見つかりませんでした。");
        var rate = correction?.CorrectRecommendedDeckTotalBattlePointRate ?? 1;
        return MathF.Abs(rate - 1) < 1e-6f
            ? questSetting.RecommendedDeckTotalBattlePoint
            : (int)((int)(rate * 100) / 100f * questSetting.RecommendedDeckTotalBattlePoint);
    }
}
