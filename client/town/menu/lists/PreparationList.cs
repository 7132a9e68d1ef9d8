/*
 * Opens and closes on OpenPreparationListMessage and fills its notes in OnOpened. Two flags carry
 * the way back home: the message sets isWayBack, and OnClickClose copies it to isGoingHome before
 * it closes the cards and replaces the view. The quay covers the change of view, and the next
 * ViewEnter fades it out and ends the journey.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>Behind the Troupe door: performers, casts, props and the two books.</summary>
public sealed class PreparationList : MenuList
{
    public CommonPushButton member = null!;
    public CommonPushButton deck = null!;
    public CommonPushButton inventory = null!;
    public CommonPushButton library = null!;
    public CommonPushButton catalogueEquipment = null!;
    public CommonBadge memberBadge = null!;
    public CommonBadge deckBadge = null!;
    public CommonBadge inventoryBadge = null!;
    public CommonBadge libraryBadge = null!;
    public Text memberNote = null!;
    public Text deckNote = null!;
    public Text inventoryNote = null!;
    public Text libraryNote = null!;

    /// <summary>On the way back the player has left the screen below for the quay, so that is what lies behind the cards.</summary>
    public Node quay = null!;

    bool isWayBack;
    /// <summary>
    /// True from the click on close until the next view has entered; it keeps the quay standing
    /// after the cards have gone.
    /// </summary>
    bool isGoingHome;

    protected override void OnCreated()
    {
        base.OnCreated();
        member.OnClickUp.AddListener(() => OnClickReplaceView("TownMember"));
        inventory.OnClickUp.AddListener(() => OnClickReplaceView("TownInventory"));
        Opens(deck, "TownMemberPartySelect");
        Opens(library, "TownMemberLibraryDialog");
        Opens(catalogueEquipment, "TownMemberCatalogDialog",
            () => new TownMemberCatalogDialogProperties { ShopCatalogType = ShopCatalogType.equipment_set });

        memberBadge.Follow<ShowBadgeForMember>();
        deckBadge.Follow<ShowBadgeForDeck>();
        inventoryBadge.Follow<ShowBadgeForInventory>();
        libraryBadge.Follow<ShowBadgeForLibrary>();
        On<OpenPreparationListMessage>(message =>
        {
            isWayBack = message.IsWayBack;
            // The quay is settled before SetOpen. On a closing message it stays up only if the
            // player is going home.
            ShowQuay(isWayBack || isGoingHome);
            SetOpen(message.IsOpen);
        });
        On<ViewEnter>(() =>
        {
            if (isGoingHome)
                quay.FadeTo(0, enterSeconds).OnComplete(() => ShowQuay(false));
            // Dropped at once, not at the end of the fade, so that a further ViewEnter does not
            // start a second one.
            isGoingHome = false;
        });
        On<OpenBattleListMessage>(message =>
        {
            if (!message.IsOpen)
                return;
            ShowQuay(false);
            SetOpen(false);
        });

        // Casts and books lie over the cards, which stay open below them.
        On<ViewExit>(() =>
        {
            // OnOpened is called directly, because SetOpen returns early for a list that is
            // already open and would not renew the notes.
            if (IsCurrentOpen)
                OnOpened();
        });
    }

    protected override void OnOpened()
    {
        ComponentLocator.Get<ManagementBadgeManager>().UpdateBadgeImmediate();
        // Here and below, an entity that is missing leaves its note with the text it had.
        if (EntityRepository.GetOrNull<PlayerUnitEntity>() is { } units)
            memberNote.Format(units.SubUnits.Count, Player?.TotalUnitInventoryCount);
        if (EntityRepository.GetOrNull<DeckEntity>()?.ProduceDeck is { } cast)
            deckNote.Format(cast.DeckNumber, cast.TotalBattlePoint);
        if (EntityRepository.GetOrNull<PlayerEquipmentEntity>() is { } props)
            inventoryNote.Format(props.InventoryCount, props.MaxEquipmentCount);
        if (EntityRepository.GetOrNull<PlayerSubUnitFragmentEntity>() is { } stubs)
            libraryNote.Format(stubs.EverOpenedPlayerSubUnitFragments.Count(), MasterDataManager.Current.SubUnit.Count());
    }

    protected override void OnClickClose()
    {
        // This must come before the message is published: its handler overwrites isWayBack and
        // asks isGoingHome whether the quay stays.
        isGoingHome = isWayBack;
        Publish(new OpenPreparationListMessage(IsOpen: false));
        RestoreMenu();
        Publish(new ManuallyClosedPreparationListMessage());
        if (isGoingHome)
            ViewDirector.Current.Replace(0, "TownHome");
    }

    void ShowQuay(bool isShown)
    {
        // A fade still under way is stopped and full alpha put back; otherwise a quay shown again
        // would go on fading.
        Tweens.Kill(quay);
        quay.Alpha = 1;
        quay.SetActive(isShown);
    }

    static void OnClickReplaceView(string viewName)
    {
        // When the wanted view already lies below, closing the cards is enough to reveal it, and
        // it keeps its state instead of being replaced by itself.
        if (IsOnTop(viewName))
        {
            Publish(new OpenPreparationListMessage(IsOpen: false));
            RestoreMenu();
        }
        else
            ViewDirector.Current.Replace(0, viewName);
    }
}
