/*
 * Lets a quest serve as its own setting, and reports no stage that must be cleared before it is
 * shown or challenged.
 */
namespace MasterData;

public sealed partial class ElementalEventQuestData : IGameEventQuest, ITowerQuestSetting
{
    public ElementalEventAreaData? Area => field ??= Tables.ElementalEventArea.FirstOrDefaultWithErrorLog(AreaId);

    IGameEventQuestSetting IGameEventQuest.Setting => this;
    int ITowerQuestSetting.DisplayConditionClearedStageId => 0;
    int ITowerQuestSetting.ChallengeConditionClearedStageId => 0;
    ITowerQuestSetting? ITowerQuestSetting.ChallengeConditionClearStageData => null;
}
