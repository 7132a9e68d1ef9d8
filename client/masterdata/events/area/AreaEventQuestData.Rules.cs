/*
 * Adapts an area quest to the interfaces shared with tower stages, renaming its quest conditions
 * to stage conditions and supplying fixed values for data the table lacks.
 */
namespace MasterData;

public sealed partial class AreaEventQuestData : IGameEventQuest, ITowerQuestSetting
{
    public AreaEventAreaData? Area => field ??= Tables.AreaEventArea.FirstOrDefaultWithErrorLog(AreaId);

    /// <summary>
    /// ID 0 means no condition, so a miss is normal here and is not logged.
    /// </summary>
    public ITowerQuestSetting? ChallengeConditionClearStageData =>
        field ??= Tables.AreaEventQuest.FirstOrDefault(ChallengeConditionClearedQuestId);

    IGameEventQuestSetting IGameEventQuest.Setting => this;
    int IGameEventQuestSetting.StageResourceId => 0;
    string? IGameEventQuestSetting.BgmCue => null;
    int ITowerQuestSetting.DisplayConditionClearedStageId => DisplayConditionClearedQuestId;
    int ITowerQuestSetting.ChallengeConditionClearedStageId => ChallengeConditionClearedQuestId;
}
