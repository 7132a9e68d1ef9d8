/*
 * Holds the steps that act on the game instead of waiting for the player: they change the view,
 * filters or selection, or report progress to the server. Most act at once and are over without
 * waiting for the effect. A failed report publishes the stuck message, on which the manager drops
 * the sequence.
 */
using Pellox.Town.Live.Gvg;

namespace Korvane.Tutorial.Sequences.Events;

// Going elsewhere, changing what is shown, and telling the server.
public sealed class RequestCompletedTutorial : BaseEvent
{
    public override IEnumerator OnDoing() => RequestProgress();
}

/// <summary>Without the item there is nothing to show: the sequence counts as finished, and ends here.</summary>
public sealed class CheckItemPossession : BaseEvent
{
    public ItemType itemType;
    public int itemId;
    public int needQuantity = 1;

    public override IEnumerator OnDoing()
    {
        if (itemType.ToPossession(itemId) >= needQuantity)
            yield break;

        // The report must be over before the cancel, since cancelling stops the routine that runs
        // this event. With needQuantity 1 and none owned, both happen; with one owned, the
        // sequence simply goes on.
        yield return RequestProgress();
        Publish(new TutorialSequenceCancelMessage());
    }
}

public sealed class PlayEventList : BaseEvent
{
    public TutorialEventList eventList = null!;

    /// <summary>
    /// Runs the nested list from its first event under the outer sequence's type, so a report made
    /// inside it counts for that sequence.
    /// </summary>
    public override IEnumerator OnDoing() => eventList.PlayEvents(TutorialType, 0);

    /// <summary>
    /// Passes the end on to the nested list, as this event subscribes to nothing itself.
    /// </summary>
    public override void OnEnd() => eventList.EndEvents();
}

public sealed class ReplaceView : InstantEvent
{
    public string viewName = "";

    protected override void Act() => ViewDirector.Current.Replace(viewName);
}

public sealed class GoToGachaTop : InstantEvent
{
    protected override void Act() => ViewDirector.Current.Replace(0, "TownGachaTop");
}

public sealed class ClearFilter : InstantEvent
{
    public string viewName = "";

    protected override void Act() => ComponentLocator.Get<SortFilterDataManager>().ClearFilter(viewName);
}

public sealed class GlobalMenuButtonActive : InstantEvent
{
    public bool isActive;

    protected override void Act() => Publish(new GlobalMenuButtonActiveMessage(isActive));
}

public sealed class GvgClearSelectMember : InstantEvent
{
    protected override void Act() => TownBroker.Current.Publish(new ClearSelectMemberMessage());
}
