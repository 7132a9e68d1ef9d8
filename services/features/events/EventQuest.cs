/*
 * Gives raid quests, tower stages, area quests and elemental quests one shape, so that a fight can
 * read them all alike. The Of overloads copy the ids and limits; the lookups for opponents, level
 * corrections and grades then use those ids when they are called.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>A quest of any kind, as far as a fight needs it.</summary>
sealed record EventQuest(
    int Id, IGameEventQuestSetting Setting, int NpcDeckId, int NpcCorrectionGroupId, int CorrectionGroupId, int MaxTurn, int Exp)
{
    /// <summary>
    /// Tower stages take their turn limit and experience from these two: a stage of level 30 gives
    /// 30 × 20 = 600.
    /// </summary>
    const int TowerTurns = 10;
    const int TowerExpALevel = 20;

    public static EventQuest Of(RaidQuestData quest)
    {
        // A raid quest keeps its setting in a row of its own, while the other kinds are their own
        // setting.
        var setting = Tables.RaidQuestSetting.Row(quest.QuestSettingId);
        return new(
            quest.Id, setting, setting.NpcDeckId, setting.NpcLevelCorrectionGroupId, setting.QuestLevelCorrectionGroupId,
            setting.MaxTurn, setting.Exp);
    }

    public static EventQuest Of(TowerStageData stage) => Of(stage, TowerTurns, stage.Level * TowerExpALevel);
    public static EventQuest Of(AreaEventQuestData quest) => Of(quest, quest.MaxTurn, quest.Exp);
    public static EventQuest Of(ElementalEventQuestData quest) => Of(quest, quest.MaxTurn, quest.Exp);

    /// <summary>
    /// Without a correction row for this group and level, the opponents stand at level 1.
    /// </summary>
    public Cast OpponentsAt(int level) => Opponents.OfEvent(
        NpcDeckId,
        Tables.RaidNpcLevelCorrection.FirstWith(step => (step.QuestLevelCorrectionGroupId, step.Level), (NpcCorrectionGroupId, level))
            ?.NpcLevel ?? 1);

    public ILevelCorrection? CorrectionAt(RaidType type, int level) =>
        type.LevelCorrections().FirstWith(step => (step.LevelCorrectionGroupId, step.Level), (CorrectionGroupId, level));

    /// <summary>0 where the quest gives no grades.</summary>
    public RaidScoreRewardSettingData? GradeFor(int turn) => Tables.RaidScoreRewardSetting
        .FirstOrDefault(grade => grade.ScoreRewardGroupId == Setting.ScoreRewardGroupId && grade.MinTurn <= turn && turn <= grade.MaxTurn);

    static EventQuest Of(ITowerQuestSetting quest, int maxTurn, int exp) =>
        new(quest.Id, quest, quest.NpcDeckId, quest.NpcLevelCorrectionGroupId, quest.LevelCorrectionGroupId, maxTurn, exp);
}
