/*
 * Lets a tower stage serve as its own quest setting and finds its prerequisite stage on demand.
 */
namespace MasterData;

public sealed partial class TowerStageData : IGameEventQuest, ITowerQuestSetting
{
    public ITowerQuestSetting? ChallengeConditionClearStageData =>
        field ??= Tables.TowerStage.FirstOrDefault(ChallengeConditionClearedStageId);

    IGameEventQuestSetting IGameEventQuest.Setting => this;
}
