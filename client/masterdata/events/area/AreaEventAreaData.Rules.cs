/*
 * Joins an area with its conditions, quests, scenes and pickup items, each searched once and then
 * kept, and tests its dates and the player's progress.
 */
namespace MasterData;

public sealed partial class AreaEventAreaData
{
    public AreaEventReleaseConditionData[] Conditions => field ??= Tables.AreaEventReleaseCondition.AllWith(row => row.AreaId, Id);

    public AreaEventQuestData[] Quests => field ??= Tables.AreaEventQuest.AllWith(row => row.AreaId, Id);

    public AreaEventAdvData[] Advs => field ??= Tables.AreaEventAdv.AllWith(row => row.ToTargetAreaId(), Id);

    public AreaEventPickupItemData[] PickupItems => field ??= Tables.AreaEventPickupItem.AllWith(row => row.AreaId, Id);

    public bool IsViewable() => ServerDateTime.IsValidStartAt(ViewableAt);

    public bool IsOpen() => ServerDateTime.IsValidStartAt(OpenableAt);

    /// <summary>
    /// An area without conditions passes, since All is true for an empty list.
    /// </summary>
    public bool IsMatchOpenCondition(IEnumerable<int> clearedQuestIds) => Conditions.All(condition => condition.IsMatch(clearedQuestIds));

    public bool HasAdv() => Advs.Length > 0;

    public bool Any(IEnumerable<int> clearedQuestIds) => Quests.Any(quest => clearedQuestIds.Contains(quest.Id));

    /// <summary>
    /// Also true for an area without quests, where Any gives false.
    /// </summary>
    public bool All(IEnumerable<int> clearedQuestIds) => Quests.All(quest => clearedQuestIds.Contains(quest.Id));
}
