/*
 * Shows an event's name and serves two kinds of screen, one with a tips button and one with a
 * button to the deck editor. A setup method stores the event's id and type, and the listeners made
 * in OnCreated read them when they fire, so the same object can be set up again for another event.
 */
using Pellox.Town.Home;

namespace Korvane.Town.Live.GameEvent;

/// <summary>An event's name, with the way to its tips or to its cast.</summary>
public sealed class GameEventName : Component
{
    public Text nameText = null!;
    public CommonPushButton? tipsButton;
    public CommonPushButton? deckEditButton;
    public Node? goDeckEditBadge;

    int raidId;
    RaidType raidType;

    /// <summary>The player has performers whose Postcards would bring more than the cast's.</summary>
    public bool IsDeckBadge { get; private set; }

    static HomeEventsManager Tips => ComponentLocator.Get<HomeEventsManager>();

    public void SetupForTips(int raidId, RaidType raidType)
    {
        SetupName(raidId, raidType);
        tipsButton?.Node.SetActive(Tips.HasEventTips(raidId));
    }

    public void SetupForDeckEdit(int raidId, RaidType raidType)
    {
        SetupName(raidId, raidType);
        UpdateDeckEditBadge();
    }

    public void OnClickDeckEdit() => GameEventUtility.OpenDeckEditor(raidType, raidId);

    protected override void OnCreated()
    {
        deckEditButton?.OnClickUp.AddListener(OnClickDeckEdit);
        // A changed deck or a newly opened unit can alter which cast is best, so both have the
        // badge worked out again.
        Broker.Default.Subscribe<UpdatedDeckMessage>(_ => UpdateDeckEditBadge()).AddTo(this);
        Broker.Default.Subscribe<UnitOpenedMessage>(_ => UpdateDeckEditBadge()).AddTo(this);
        if (tipsButton is null)
            return;
        tipsButton.OnClickUp.AddListener(() => Tips.OpenEventTipsIfNeeded(raidId));
        TownBroker.Current.Subscribe<GameEventTopClickTipsMessage>(_ => Tips.OpenEventTipsIfNeeded(raidId)).AddTo(this);
    }

    void SetupName(int id, RaidType type)
    {
        (raidId, raidType) = (id, type);
        // If no event is found under the id, the name is left empty.
        nameText.Set(type.ToGameEvent(id)?.NameOneliner() ?? "");
    }

    void UpdateDeckEditBadge()
    {
        // The messages can come before any setup, while raidId is still 0 and there is no event to
        // ask about.
        if (deckEditButton is null || raidId == 0)
            return;
        // Without an event deck there is nothing to compare, and the badge goes off.
        IsDeckBadge = GameEventUtility.EventDeck is { } deck
            && EntityRepository.Get<GameEventEntity>().GetAvatarBonusModel(raidType, raidId).IsBadge(deck);
        goDeckEditBadge?.SetActive(IsDeckBadge);
    }
}
