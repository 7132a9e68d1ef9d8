namespace Pellox.Town.Home;

/// <summary>
/// Offers the stories, movies and tips that the game data schedules for the home screen, one after the other, each until it has been
/// seen. What cannot be shown is passed over, so that a chain either has a view on screen or has ended.
/// </summary>
public sealed class HomeEventsManager : Component
{
    readonly List<HomeEvent> homeEventQueue = [];

    // Each is offered once a visit to the Town, so that a declined download is not asked for at every return home.
    readonly HashSet<int> queuedIds = [];

    HomeEvent? homeEvent;

    public HomeAdventures Adventures { get; } = HomeAdventures.Load();

    /// <summary>A view of the chain is open, or on its way.</summary>
    public bool IsPresenting => homeEvent is not null;

    public bool IsRunEvent => IsPresenting || HasEvent();

    static IEnumerable<EventAdvData> Scheduled =>
        MasterDataManager.Current.EventAdv.Where(row => row.IsWithin && row.LimitedRegion.IsEnabledRegion());

    /// <summary>0 on the first one.</summary>
    static double DaysHere => EntityRepository.GetOrNull<PlayerEntity>() is { } player
        ? (GameDay.Today - GameDay.Of(player.StartAt)).TotalDays
        : double.MaxValue;

    public bool HasEvent() => homeEventQueue.Exists(static queued => queued.CanPresent);

    /// <summary>Appends what is due and not yet queued, the highest priority first.</summary>
    public void RefreshAdvQueue()
    {
        homeEvent = null;
        foreach (var row in Scheduled.OrderByDescending(row => row.Priority))
        {
            if (!Adventures.Contains(row.Id) && !IsTooEarlyFor(row) && queuedIds.Add(row.Id))
                homeEventQueue.Add(new HomeEvent(row, Adventures));
        }
    }

    /// <summary>Presents the next event, unless the last one has led the player away.</summary>
    public void OnStep()
    {
        var hasLeft = homeEvent is { IsGo: true };
        homeEvent = null;
        while (!hasLeft && homeEvent is null && homeEventQueue is [var next, ..])
        {
            homeEventQueue.RemoveAt(0);
            homeEvent = next.Present() ? next : null;
        }
    }

    /// <summary>Goes on with the chain after that view has closed. A view that is no part of it ends it.</summary>
    public void ResumeFrom(string viewName)
    {
        if (homeEvent is null)
            return;
        if (!HomeEvent.IsOwnView(viewName))
            homeEvent = null;
        else if (!homeEvent.ContinueAfter(viewName))
            OnStep();
    }

    public bool HasEventTips(int gameEventId) => Scheduled.Any(row => row.RaidId == gameEventId);

    public void OpenEventTipsIfNeeded(int gameEventId)
    {
        foreach (var row in Scheduled.Where(row => row.RaidId == gameEventId))
            new HomeEvent(row, Adventures).PushTutorialTips(isFromHome: false);
    }

    public void AddHomeAdventureId(int id) => Adventures.Add(id);

    public void Clear()
    {
        homeEventQueue.Clear();
        queuedIds.Clear();
        homeEvent = null;
    }

    protected override void OnCreated()
    {
        // Not only those that are on: the rows come back each season, and a story that has been told stays told.
        Adventures.Set(Adventures.ViewedIds.Intersect(MasterDataManager.Current.EventAdv.Select(row => row.Id)));
        RefreshAdvQueue();
    }

    // A newcomer has enough to take in: the season's film waits for the second day, its story for the third, and tips for an event until
    // they can enter it.
    static bool IsTooEarlyFor(EventAdvData row) =>
        row.HomeMovieId != 0 ? DaysHere < 1
        : row.FileName != "" ? DaysHere < 2
        : row.RaidId != 0 && EntityRepository.GetOrNull<GameEventEntity>() is not { IsEnabled: true };
}
