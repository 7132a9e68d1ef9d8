/*
 * Joins an area to its quests, opening rules and deck condition, and decides whether it is open.
 */
namespace MasterData;

public sealed partial class ElementalEventAreaData
{
    public ElementalEventQuestData[] Quests => field ??= Tables.ElementalEventQuest.AllWith(row => row.AreaId, Id);

    public ElementalEventAreaOpenConditionData[] Conditions =>
        field ??= Tables.ElementalEventAreaOpenCondition.AllWith(row => row.AreaId, Id);

    public ElementalEventConditionalDeckSettingData? ConditionalDeckSetting =>
        field ??= Tables.ElementalEventConditionalDeckSetting.FirstOrDefaultWithErrorLog(ConditionalDeckSettingId);

    /// <summary>
    /// One rule that holds is enough; an area without rules stays closed, since Any is false on an
    /// empty array.
    /// </summary>
    public bool IsOpen() => Conditions.Any(condition => condition.IsOpen());
}
