/*
 * Drives the footer doors and keeps the menu in step with the view stack. A click on a door either
 * publishes the message that opens a list or goes to a place through OnTransitionTo. The
 * transition messages then update currentViewName, put the menu away and relight the doors by that
 * name. While a list is open, isEnabledInnerView, shared with the rest of the class, keeps that
 * list's door lit.
 */
namespace Korvane.Common.GlobalMenu;

// The seven doors, and how the menu follows the player from place to place.
public sealed partial class CommonGlobalMenuLayer
{
    const string HomeViewName = "TownHome";

    public FooterButton home = null!;
    public FooterButton produce = null!;
    public FooterButton live = null!;
    public FooterButton gacha = null!;
    public FooterButton member = null!;
    public FooterButton guild = null!;
    public FooterButton archive = null!;

    (FooterButton Door, string[] Places)[] doors = [];

    /// <summary>The screen that the player is on, whatever sheets lie over it.</summary>
    string currentViewName = HomeViewName;

    void InitializeFooter()
    {
        // The first place is the one handed to OnClickDoor; the others only light the door. On
        // TownInventory, for instance, member is lit. For live and member the click opens a list
        // and leaves the place unused.
        doors =
        [
            (home, [HomeViewName]), (produce, ["TownProduce"]), (live, ["TownPvpTop", "TownGameEventTop"]), (gacha, ["TownGachaTop"]),
            (member, ["TownMember", "TownInventory"]), (guild, ["TownGuildTop", "TownGuildRaid"]), (archive, ["TownArchive"]),
        ];
        foreach (var (door, places) in doors)
            door.Button.OnClickUp.AddListener(() => OnClickDoor(door, places[0]));
        SelectedFooter();

        On<OpenBattleListMessage>(message => OnOpenInnerViewMessage(message.IsOpen, live));
        On<OpenPreparationListMessage>(message => OnOpenInnerViewMessage(message.IsOpen, member));
        On<TransitionEnter>(OnTransitionEnterView);
        On<TransitionExit>(_ => OnTransitionExitView());
        On<GlobalMenuTransition>(message =>
        {
            // A request that comes during a transition is dropped, not queued.
            if (!ViewDirector.IsTransitionRunning)
                OnTransitionTo(message.ViewName);
        });
    }

    void OnClickDoor(FooterButton door, string place)
    {
        // A door without a GuildDoor yields null here, which counts as no refusal.
        if (ViewDirector.IsTransitionRunning || door.Node.Get<GuildDoor>()?.Refuses() == true)
            return;
        door.OnSelected(true);
        if (door == live)
            Broker.Default.Publish(new OpenBattleListMessage(IsOpen: true));
        else if (door == member)
            Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: true));
        else
            OnTransitionTo(place);
    }

    /// <summary>
    /// A view already in the stack is popped back to, so no second copy of it is made; only a name
    /// that is nowhere in the stack goes to Replace.
    /// </summary>
    void OnTransitionTo(string viewName)
    {
        // No transition will come to put the menu away.
        if (ViewDirector.TopView?.Name == viewName)
            PutAway(IsHome);
        else if (ViewDirector.Views.Any(view => view.Name == viewName))
            ViewDirector.PopTo(viewName);
        else
            ViewDirector.Replace(0, viewName);
    }

    void OnOpenInnerViewMessage(bool isOpen, FooterButton door)
    {
        // Must be set before SetGlobalMenu, because DoSwitch reads it to decide whether the wallet
        // stays in sight.
        isEnabledInnerView = isOpen;
        if (!isOpen)
        {
            SelectedFooter();
            return;
        }
        // Passes isHome as false even at home, so that the home tiles make way for the list.
        SetGlobalMenu(isOpen: false, isHome: false);
        door.OnSelected(true);
    }

    void OnTransitionEnterView(TransitionEnter message)
    {
        // Resident views and targets that are not a View leave the menu and the current place as
        // they are.
        if (message.ToView is not View { IndexEntry: { Type: not ViewType.Resident } to })
            return;
        var from = (message.View as View)?.IndexEntry;
        // A link may lead to the same screen again, to show something else there.
        var isOtherPlace =
            to.Type == ViewType.General && (to.Name != currentViewName || message.OperationType == ViewOperationType.PushEnter);
        // Only a General view can become the current place. Opening a popup over TownHome leaves
        // currentViewName at TownHome, while pushing a General view of the same name again still
        // counts as a move.
        if (isOtherPlace)
        {
            currentViewName = to.Name;
            ComponentLocator.GetOrNull<TapBlocker>()?.Block(this);
            StopVoice();
        }
        // A popup that opens or closes over the same place leaves the menu as it stands, unless
        // the view in message.View has the force-close flag.
        var involvesPopup = from?.Type == ViewType.Popup || to.Type == ViewType.Popup;
        if (isOtherPlace || !involvesPopup || from is { IsForceCloseInnerViewOnTransitionEnter: true })
            PutAway(currentViewName == HomeViewName);
    }

    void OnTransitionExitView()
    {
        UnblockTouch();
        // Looks through the whole stack, so the setting holds while TownProduce lies beneath other
        // views.
        AppGlobalSettings.NeverSleep(ViewDirector.Views.Any(view => view.Name == "TownProduce"));
        // With a list open, relighting by currentViewName would undo the selection of that list's
        // door.
        if (!isEnabledInnerView)
            SelectedFooter();
    }

    void PutAway(bool isHome)
    {
        Broker.Default.Publish(new OpenBattleListMessage(IsOpen: false));
        Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: false));
        Broker.Default.Publish(new OpenOtherListMessage(IsOpen: false));
        SetGlobalMenu(isOpen: false, isHome);
    }

    void SelectedFooter()
    {
        // A name that belongs to no door turns all of them off.
        foreach (var (door, places) in doors)
            door.OnSelected(places.Contains(currentViewName));
    }

    static void StopVoice()
    {
        var sound = ComponentLocator.GetOrNull<SoundManager>();
        sound?.StopVoice();
        sound?.ReleaseVoiceAll();
    }
}
