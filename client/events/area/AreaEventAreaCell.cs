/*
 * Draws one area of a tour in a scrolling strip and reports clicks on it. AreaEventAreaSelector
 * fills the cell through UpdateContent; clicks go out as broker messages that carry the current
 * model, so the cell knows nothing of who handles them. In the other direction, a message listing
 * opened area ids makes the matching cells play their opening, and the publisher can wait for it.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed record AreaEventAreaCellClickMessage(AreaEventAreaCellModel Model);

public sealed record AreaEventAreaStoryClickMessage(AreaEventAreaCellModel Model);

public sealed record AreaEventPlayAreaOpenMessage(int[] OpenedAreaIds);

/// <summary>The picture postcard of an area.</summary>
public sealed class AreaEventAreaCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public CommonPushButton storyButton = null!;
    public UITextureLoader banner = null!;
    public Text nameText = null!;
    public Text clearedText = null!;
    public Text lockLabel = null!;
    [Prototype] public CommonItemIcon pickupIcon = null!;
    public Timeline opening = null!;

    /// <summary>
    /// Null until the first UpdateContent, and replaced whenever the cell is filled for another
    /// area.
    /// </summary>
    public AreaEventAreaCellModel Model { get; private set; } = null!;

    ComponentPool PickupIcons => field ??= new(pickupIcon);

    public void UpdateContent(AreaEventAreaCellModel model, bool isSelected)
    {
        Model = model;
        // An area that is already open still looks locked until its opening has been shown. The
        // story button below relies on this value, so it has to be set first.
        button.IsLocked = model.IsLocked || model.IsLockedForDisplay;
        button.SetStateOn(isSelected, isIgnoreEvent: true);
        storyButton.Node.SetActive(!button.IsLocked && model.HasStoryButton);
        banner.Show(model.BannerPath);
        (nameText.Value, lockLabel.Value) = (model.Area.Name, model.LockLabel);
        clearedText.Format(model.ClearedCount, model.Area.Quests.Length);
        // The cell is filled repeatedly, so the icons of the previous content go back to the pool
        // before new ones are taken.
        PickupIcons.ReturnAll();
        foreach (var item in model.Area.PickupItems)
            PickupIcons.Get<CommonItemIcon>().Setup(item.ItemType, item.ItemId);
    }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => Broker.Default.Publish(new AreaEventAreaCellClickMessage(Model)));
        storyButton.OnClickUp.AddListener(() => Broker.Default.Publish(new AreaEventAreaStoryClickMessage(Model)));
        // Bound to the cell's lifetime, so a destroyed cell no longer answers.
        Broker.Default.SubscribeAwaited<AreaEventPlayAreaOpenMessage>(PlayOpening).AddTo(this);
    }

    /// <summary>
    /// Returns null when there is nothing to wait for: the cell is hidden, was never filled, or its
    /// area is not among those opened.
    /// </summary>
    WaitCondition? PlayOpening(AreaEventPlayAreaOpenMessage message)
    {
        if (!Node.ActiveInHierarchy || Model is null || !message.OpenedAreaIds.Contains(Model.Area.Id))
            return null;
        TimelinePlayer.PlayEffect(opening, () => opening.Node.SetActive(false));
        // The cell may be destroyed during the wait, so the timeline is checked for being alive
        // before it is asked whether it plays.
        return Wait.While(() => opening.IsAlive() && opening.IsPlaying);
    }
}
