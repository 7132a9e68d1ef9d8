using Pellox.Scenario;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Plays the scenes of a tour one after the other, and remembers which were seen.</summary>
public sealed class AreaEventsAdvManager : Component
{
    const string StoryView = "StoryScenePop";

    readonly Queue<AreaEventAdvData> queue = [];
    AreaEventAdvData? current;

    public bool IsRunning => current is not null;

    static ViewedIds Viewed => ViewedIds.Load(PlayerPrefsKeys.AreaAdv);

    public static bool HasViewed(int advId) => Viewed.Ids.Contains(advId);

    /// <summary>Starts those that are due and unseen. What was seen counts for one tour only.</summary>
    public void TryPlayAdvs(int areaEventId, int[] openedAreaIds, int[] clearedQuestIds)
    {
        if (Viewed.AreaEventId != areaEventId)
            ViewedIds.Save(PlayerPrefsKeys.AreaAdv, areaEventId, []);
        Play(adv => adv.IsMatch(openedAreaIds, clearedQuestIds) && !HasViewed(adv.Id));
    }

    public void Replay(int areaId) => Play(adv => adv.ToTargetAreaId() == areaId);

    /// <summary>Its screen tells it of each view that has closed above. Any but a scene breaks the chain off.</summary>
    public void OnResumeFrom(string viewName)
    {
        if (viewName == StoryView && IsRunning)
            Step();
        else
            current = null;
    }

    void Play(Func<AreaEventAdvData, bool> isWanted)
    {
        current = null;
        queue.Clear();
        foreach (var adv in MasterDataManager.Current.AreaEventAdv.Where(isWanted)
            .OrderBy(adv => adv.ToTargetAreaId()).ThenBy(adv => adv.Priority))
            queue.Enqueue(adv);
        Step();
    }

    void Step()
    {
        do
        {
            if (current is not null)
                ViewedIds.Save(PlayerPrefsKeys.AreaAdv, Viewed.AreaEventId, [.. Viewed.Ids, current.Id]);
        }
        while (queue.TryDequeue(out current) && current.AdvFileName is "");
        if (current is not null)
            ViewDirector.Current.Push(
                StoryView, new ScenarioProperties { FileName = ResourcePaths.Format(PathType.AdventureScenario, current.AdvFileName) });
    }
}
