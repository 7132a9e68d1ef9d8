namespace Korvane.Town.Live.GameEvent;

/// <summary>One area of a tour, and why it is shut if it is.</summary>
public sealed class AreaEventAreaCellModel(AreaEventAreaData area)
{
    public AreaEventAreaData Area => area;
    public bool IsOpen { get; private set; }
    public bool IsMatchCondition { get; private set; }
    public bool IsLocked => !IsOpen || !IsMatchCondition;
    public int ClearedCount { get; private set; }

    /// <summary>It has opened, and the player is yet to be shown so.</summary>
    public bool IsLockedForDisplay { get; set; }

    public string BannerPath => ResourcePaths.Format(PathType.GameEventAreaEventBanner, area.AreaEventId, area.Id);

    /// <summary>All its scenes have been seen.</summary>
    public bool HasStoryButton => area.HasAdv() && area.Advs.All(adv => AreaEventsAdvManager.HasViewed(adv.Id));

    /// <summary>The strictest kind among its conditions; 0 without any.</summary>
    public AreaEventReleaseConditionType ConditionType =>
        area.Conditions.Select(row => row.AreaReleaseConditionType).DefaultIfEmpty().Min();

    public string LockLabel => !IsOpen ? OpenAtText
        : ConditionType == 0 ? ""
        : LocalizationText.Get($"AreaEventReleaseConditionType-{ConditionType}-LockLabel");

    DateTimeOffset OpeningDay => area.OpenableAt.ToOffset(ServerDateTime.ServerTimeZone);
    string OpenAtText => LocalizationText.Format("AreaEventAreaCell-OpenAt", OpeningDay.Month, OpeningDay.Day, OpeningDay);

    public void Refresh(int[] clearedQuestIds) => (IsOpen, IsMatchCondition, ClearedCount) =
        (area.IsOpen(), area.IsMatchOpenCondition(clearedQuestIds), area.Quests.Count(quest => clearedQuestIds.Contains(quest.Id)));

    public string GetUnlockConditionToast()
    {
        var conditions = area.Conditions.AllWith(row => row.AreaReleaseConditionType, ConditionType);
        if (!IsOpen || conditions is not [var first, ..])
            return IsOpen ? "" : OpenAtText;
        var quests = conditions.Select(condition => condition.TargetQuest).OfType<AreaEventQuestData>()
            .Select(quest => LocalizationText.Format("AreaEventReleaseCondition-LockToastQuestName", quest.Name));
        return LocalizationText.Format(
            $"AreaEventReleaseConditionType-{ConditionType}-LockToast",
            (first.TargetArea ?? first.TargetQuest?.Area)?.Name, string.Concat(quests));
    }
}
