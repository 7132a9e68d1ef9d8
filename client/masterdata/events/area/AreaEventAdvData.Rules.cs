/*
 * Decides when a story scene of an area event is due. The condition type says whether
 * ConditionValue names an area or a quest; the matching target is looked up and IsMatch compares
 * it with the player's opened areas or cleared quests.
 */
namespace MasterData;

public sealed partial class AreaEventAdvData
{
    /// <summary>Null when the condition names a quest.</summary>
    public AreaEventAreaData? TargetArea =>
        field ??= IsAreaTargetType() && TargetId is { } id ? Tables.AreaEventArea.FirstOrDefaultWithErrorLog(id) : null;

    /// <summary>Null when the condition names an area.</summary>
    public AreaEventQuestData? TargetQuest =>
        field ??= !IsAreaTargetType() && TargetId is { } id ? Tables.AreaEventQuest.FirstOrDefaultWithErrorLog(id) : null;

    /// <summary>
    /// Text that is no whole number is reported and gives null, which leaves both targets null and
    /// the scene never due.
    /// </summary>
    int? TargetId => int.TryParse(ConditionValue, out var id)
        ? id
        : DataFault.Report<int?>($"エリアADV adv_play_condition_type:{AdvPlayConditionType}のcondition_value:{ConditionValue}のParseに失敗しました");

    public bool IsAreaTargetType() =>
        AdvPlayConditionType is AreaEventAdvPlayConditionType.area_opened or AreaEventAdvPlayConditionType.any_quests_in_area_cleared;

    /// <summary>
    /// A scene tied to a quest belongs to that quest's area, and 0 means no target was found.
    /// AreaEventAreaData.Advs groups scenes by this value.
    /// </summary>
    public int ToTargetAreaId() => TargetArea?.Id ?? TargetQuest?.AreaId ?? 0;

    /// <summary>Whether the scene is due.</summary>
    public bool IsMatch(IEnumerable<int> openedAreaIds, IEnumerable<int> clearedQuestIds) => AdvPlayConditionType switch
    {
        AreaEventAdvPlayConditionType.target_quest_cleared => TargetQuest is { } quest && clearedQuestIds.Contains(quest.Id),
        AreaEventAdvPlayConditionType.any_quests_in_area_cleared => TargetArea?.Any(clearedQuestIds) == true,
        AreaEventAdvPlayConditionType.area_opened => TargetArea is { } area && openedAreaIds.Contains(area.Id),
        _ => false,
    };
}
