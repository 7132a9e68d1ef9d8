/*
 * Leads the player by pointing at controls or by showing messages, and ends each step on the
 * matching answer. A guide asks its subclass for an id, listens for the click on it, and only then
 * publishes the focus. If the view that was on top ends first, Hear publishes the stuck message
 * and the sequence is dropped.
 */
using Korvane.Town.Inventory;
using Korvane.Town.Member;
using Korvane.Town.Member.Top;

namespace Korvane.Tutorial.Sequences.Events;

// Pointing, and talking over the screen.
public abstract class GuideEvent : BaseEvent
{
    /// <summary>None if there is no need to point.</summary>
    protected abstract string? FocusId { get; }

    public override IEnumerator OnDoing()
    {
        // Read once, before anything is shown: a null id ends the event at once, and the next one
        // follows.
        if (FocusId is not { } id)
            yield break;

        // The subscription is made by this call, before the focus goes out, so even an immediate
        // click is heard. Clicks with another id are ignored.
        var click = Hear<ClickTutorialGuideMessage>(Broker.Default, message => message.Id == id);
        Publish(new FocusTutorialGuideMessage(id));
        yield return click;
    }
}

public class Guide : GuideEvent
{
    public string focusId = "";

    protected override string FocusId => focusId;
}

public sealed class GuideAndClickRequestCompletedTutorial : Guide
{
    public override IEnumerator OnDoing()
    {
        // The server is told only after the click, so a player who leaves before it has not
        // finished the sequence.
        yield return base.OnDoing();
        yield return RequestProgress();
    }
}

public sealed class GuideSelectMember : GuideEvent
{
    protected override string? FocusId => Expect<TownMemberProperties>() is { IsOpenUnitList: true } ? "first_member" : null;
}

public sealed class GuideInventoryTab : GuideEvent
{
    public InventoryTabType tabType = InventoryTabType.Equipment;

    /// <summary>
    /// Null on another view, or when the wanted tab is already open. From a different tab,
    /// Equipment gives its button's id; other types have none here and are reported as a data
    /// fault.
    /// </summary>
    protected override string? FocusId => Expect<TownInventoryProperties>() is not { } room || room.CurrentTabType == tabType ? null
        : tabType == InventoryTabType.Equipment ? "inventory_equipment_tab"
        : DataFault.Report<string>($"対応していないInventoryTabType({tabType})です");
}

public sealed class GuideLessonUseItem : GuideEvent
{
    /// <summary>
    /// A sub-unit at its highest star level gives null, so the item is not pointed at.
    /// </summary>
    protected override string? FocusId => Expect<TownMemberLessonDialogProperties>() is { } lesson
        && EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(lesson.PlayerSubUnitId) is { IsMaxStarLevel: false }
            ? "lesson_use_item"
            : null;
}

public sealed class MessageWindow : BaseEvent
{
    public List<TutorialMessageType> messageTypes = [];

    /// <summary>A control that is pointed at meanwhile, but cannot be pressed.</summary>
    public string focusId = "";

    public override IEnumerator OnDoing()
    {
        // With no messages this starts as true, so the wait below does not depend on the window's
        // callback.
        var isEnd = messageTypes is [];
        Publish(new ShowTutorialMessageWindowMessage([.. messageTypes.Select(type => (int)type)], () => isEnd = true));
        if (focusId is not "")
            Publish(new FocusTutorialGuideMessage(focusId));

        // Engine.Wait is written out because Wait alone would mean the event class of that name in
        // this namespace.
        yield return Engine.Wait.Until(() => isEnd);
        // The control pointed at is never clicked here, so the guide has to be taken away
        // explicitly.
        Publish(new HideTutorialGuideMessage());
    }
}

public sealed class KeepDisplayCover : InstantEvent
{
    public bool isKeepDisplay;

    protected override void Act() => Publish(new KeepDisplayTutorialGuideCoverMessage(isKeepDisplay));
}

/// <summary>Lets the screen of the Deep-Sea Guest exchange its buttons.</summary>
public sealed class RaidBossJoinToRelieveButton : BaseEvent
{
    public override IEnumerator OnDoing()
    {
        var end = Hear<EndRaidBossRelieveTutorialMessage>(Broker.Default);
        Publish(new StartRaidBossRelieveTutorialMessage());
        yield return end;
    }
}
