/*
 * Resolves an area's ids to rows of master data.
 */
namespace Korvane.Network.Apis;

public partial class GameEventElementalEventArea
{
    /// <summary>
    /// Kept once found; a null result is looked up again at the next read.
    /// </summary>
    public ElementalEventAreaData? Area => field ??= MasterDataManager.Current.ElementalEventArea.FirstOrDefaultWithErrorLog(area_id);
    /// <summary>
    /// An id of 0 means no cleared quest, and skips the lookup along with its error log.
    /// </summary>
    public ElementalEventQuestData? TopClearedQuest =>
        top_cleared_quest_id == 0 ? null : MasterDataManager.Current.ElementalEventQuest.FirstOrDefaultWithErrorLog(top_cleared_quest_id);
    public bool HasClearedQuest => TopClearedQuest is not null;
}
