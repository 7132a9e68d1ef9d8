/*
 * Lists the events as posters and marks the chosen one. The menu keeps the models and the
 * selection, and each cell reads them by its index when it is drawn, so Setup and Select must both
 * run for the list to be right. A press does not change the selection here: the cell publishes a
 * ClickSideMenuMessage, and the mark moves when Select is called.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The column of posters.</summary>
public sealed class GameEventTopSideMenu : Component
{
    public InfiniteGridScroll scroll = null!;

    GameEventRaidInfo[] models = [];
    GameEventRaidInfo? selected;

    public void Setup(GameEventRaidInfo[] events)
    {
        models = events;
        scroll.Setup(models.Length);
    }

    public void Select(GameEventRaidInfo? model)
    {
        selected = model;
        Refresh();
    }

    /// <summary>
    /// IndexOf gives -1 when nothing is selected or the event is no longer listed; the list then
    /// goes to its top.
    /// </summary>
    public void ScrollToSelected() => scroll.ScrollToViewIndex(Math.Max(0, Array.IndexOf(models, selected)), isFitToTop: true);

    public void Refresh() => scroll.Refresh();

    protected override void OnCreated() => scroll.Fill<GameEventTopSideMenuCell>(cell =>
        cell.Setup(models[cell.Index], models[cell.Index] == selected));
}

public sealed class GameEventTopSideMenuCell : InfiniteGridCell
{
    public const string LockKeyElementalEvent = "ElementalEvent";

    public CommonBanner banner = null!;
    public Text titleText = null!;

    /// <summary>Where the event stands in its schedule, and its mode.</summary>
    public Text statusText = null!;

    public Node badge = null!;
    public Node stageLock = null!;

    bool isSelected;

    public GameEventRaidInfo? Model { get; private set; }

    public void Setup(GameEventRaidInfo model, bool selected)
    {
        (Model, isSelected) = (model, selected);
        var isLocked = model.IsElementalEvent && !CommonStageLock.IsUnlocked(LockKeyElementalEvent);
        Node.SetState(States.On, selected);
        Node.SetState("together", model.IsMulti);
        var status = model.StatusOnPoster();
        // First, for the lock marks the poster as well.
        stageLock.SetActive(isLocked);
        // Reads as locked, or else Ended or Notice: the "or" joins just the two statuses.
        Node.SetState(States.Locked, isLocked || status is GameEventStatus.Ended or GameEventStatus.Notice);
        badge.SetActive(model.IsShowBadge && !isLocked);
        titleText.Set(model.GameEvent!.NameOneliner());
        statusText.Value = model.IsElementalEvent
            ? model.RaidMode.ToName()
            : LocalizationText.Format($"events.status.{status}", model.RaidMode.ToName());
        // The texture is loaded only when the path differs, so redrawing the same event does not
        // load its banner again.
        if (model.RaidType.GetBannerRawAssetsPath(model.raid_id) is var path && path != banner.CurrentTexturePath)
            banner.SetupTextureLoader(path);
        // May be null. The comparison with the current time is then false, so endAt.Value is read
        // only when there is an end.
        var endAt = model.EndAt();
        // Cleared first, because the cell may still show the time of the event it held before.
        banner.RemainingTimeGo.SetActive(false);
        // Time in which the doors stay shut is of no use to anybody.
        if (status != GameEventStatus.Notice && endAt > ServerDateTime.Now && (model.IsOpenTime || model.NextOpening() < endAt))
            banner.SetupRemainingTime(endAt.Value);
    }

    protected override void OnCreated() => banner.Button.OnClickUp.AddListener(() =>
    {
        // Pressing the poster already chosen, or a cell not yet set up, does nothing.
        if (!isSelected && Model is not null)
            TownBroker.Current.Publish(new ClickSideMenuMessage(Model));
    });
}
