namespace Korvane.Town.Live.GameEvent;

/// <summary>One area of a tour, and why it is shut if it is.</summary>
public sealed class AreaEventAreaCellModel(AreaEventAreaData area)
{
    AreaEventReleaseConditionData[] unmet = area.Conditions;

    public AreaEventAreaData Area => area;
    public bool IsOpen { get; private set; }
    public bool IsMatchCondition => unmet is [];
    public bool IsLocked => !IsOpen || !IsMatchCondition;
    public int ClearedCount { get; private set; }

    /// <summary>It has opened, and the player is yet to be shown so.</summary>
    public bool IsLockedForDisplay { get; set; }

    public string BannerPath => ResourcePaths.Format(PathType.GameEventAreaEventBanner, area.AreaEventId, area.Id);

    /// <summary>All its scenes have been seen.</summary>
    public bool HasStoryButton => area.HasAdv() && area.Advs.All(adv => AreaEventsAdvManager.HasViewed(adv.Id));

    /// <summary>The strictest kind among the conditions that the player has yet to meet; 0 without any.</summary>
    public AreaEventReleaseConditionType ConditionType => unmet.Select(row => row.AreaReleaseConditionType).DefaultIfEmpty().Min();

    public string LockLabel => !IsOpen ? OpenAtText
        : ConditionType == 0 ? ""
        : LocalizationText.Get($"AreaEventReleaseConditionType-{ConditionType}-LockLabel");

    DateTimeOffset OpeningDay => area.OpenableAt.ToOffset(ServerDateTime.ServerTimeZone);
    string OpenAtText => LocalizationText.Format("AreaEventAreaCell-OpenAt", OpeningDay.Month, OpeningDay.Day, OpeningDay);

    public void Refresh(int[] clearedQuestIds) => (IsOpen, unmet, ClearedCount) = (
        area.IsOpen(),
        Array.FindAll(area.Conditions, condition => !condition.IsMatch(clearedQuestIds)),
        area.Quests.Count(quest => clearedQuestIds.Contains(quest.Id)));

    public string GetUnlockConditionToast()
    {
        var conditions = unmet.AllWith(row => row.AreaReleaseConditionType, ConditionType);
        if (!IsOpen || conditions is not [var first, ..])
            return IsOpen ? "" : OpenAtText;
        var quests = conditions.Select(condition => condition.TargetQuest).OfType<AreaEventQuestData>()
            .Select(quest => LocalizationText.Format("AreaEventReleaseCondition-LockToastQuestName", quest.Name));
        return LocalizationText.Format(
            $"AreaEventReleaseConditionType-{ConditionType}-LockToast",
            (first.TargetArea ?? first.TargetQuest?.Area)?.Name, string.Concat(quests));
    }
}
