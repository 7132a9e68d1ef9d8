/*
 * Decides whether one release condition holds for a set of cleared quest IDs. ConditionValue is
 * text whose meaning depends on the type: a quest ID for target_quest, otherwise an area ID.
 */
namespace MasterData;

public sealed partial class AreaEventReleaseConditionData
{
    /// <summary>Null when the condition names a quest.</summary>
    public AreaEventAreaData? TargetArea =>
        field ??= !NamesQuest && TargetId is { } id ? Tables.AreaEventArea.FirstOrDefaultWithErrorLog(id) : null;

    /// <summary>Null when the condition names an area.</summary>
    public AreaEventQuestData? TargetQuest =>
        field ??= NamesQuest && TargetId is { } id ? Tables.AreaEventQuest.FirstOrDefaultWithErrorLog(id) : null;

    bool NamesQuest => AreaReleaseConditionType == AreaEventReleaseConditionType.target_quest;

    /// <summary>
    /// Parsed again on each access. With target_quest, "12" gives quest 12; text that is no integer
    /// is reported as a data fault.
    /// </summary>
    int? TargetId => int.TryParse(ConditionValue, out var id) ? id : DataFault.Report<int?>(NamesQuest
        ? $"エリア解放条件 area_id:{AreaId}のcondition_valueのParseに失敗しました"
        : $"エリアADV id:{Id} area_id:{AreaId}のcondition_valueのParseに失敗しました。正しいクエストIDを指定してください");

    /// <summary>
    /// A missing target or an unlisted type gives false, so bad data keeps the condition unmet.
    /// </summary>
    public bool IsMatch(IEnumerable<int> clearedQuestIds) => AreaReleaseConditionType switch
    {
        AreaEventReleaseConditionType.target_quest => TargetId is { } id && clearedQuestIds.Contains(id),
        AreaEventReleaseConditionType.any_quests_in_area => TargetArea?.Any(clearedQuestIds) == true,
        AreaEventReleaseConditionType.all_quests_in_area => TargetArea?.All(clearedQuestIds) == true,
        _ => false,
    };
}
