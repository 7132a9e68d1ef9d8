/*
 * Keeps the badge states for members, decks, inventory and library, and publishes them along with
 * a combined one for the door. Messages mark the affected badges in stale, and one zero-delay
 * timer hands the collected marks to Recompute. Recompute runs the rules only for marked badges
 * and takes the rest from lit. UpdateBadgeImmediate skips the timer and works out all four.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>Decides the badges of the Troupe door and its cards. However many changes a frame brings, each is worked out once.</summary>
public sealed class ManagementBadgeManager : MenuComponent
{
    /// <summary>
    /// The last result of each rule, kept so that a partial update can publish the unmarked badges
    /// unchanged.
    /// </summary>
    Badges lit;
    Badges stale;

    [Flags]
    enum Badges { None = 0, Member = 1, Deck = 2, Inventory = 4, Library = 8, All = 15 }

    static DeckEntity? Decks => EntityRepository.GetOrNull<DeckEntity>();

    public static bool IsMemberBadgeOn() => Decks?.ProduceDeck?.HasTeamUnitBadge() == true
        || EntityRepository.GetOrNull<PlayerUnitEntity>()?.HasUnviewedUpgradableSubUnits() == true
        || ArchiveBadgeManager.IsAnyCharacterBadge();

    public static bool IsDeckBadgeOn() => Decks?.Decks.Any(deck => deck.IsBadge()) == true;

    public static bool IsInventoryBadgeOn() => EntityRepository.GetOrNull<PlayerEquipmentEntity>()?.IsBadgeOn() == true
        || EntityRepository.GetOrNull<ConsumableItemEntity>()?.IsBadgeOn() == true;

    public static bool IsLibraryBadgeOn() => EntityRepository.GetOrNull<PlayerSubUnitFragmentEntity>()?.IsBadgeOn() == true;

    public void UpdateBadgeImmediate() => Recompute(Badges.All);

    protected override void OnCreated()
    {
        On<UpdateMemberBadge>(() => DelayUpdateBadge(Badges.Member));
        // Marks Member too, because IsMemberBadgeOn looks at the produce deck.
        On<UpdateDeckBadge>(() => DelayUpdateBadge(Badges.Member | Badges.Deck));
        On<UpdateArchiveContentMessage>(() => DelayUpdateBadge(Badges.Deck));
        On<UpdateArchiveCharacterRankMessage>(() => DelayUpdateBadge(Badges.Deck));
        On<UpdateArchiveCharacterConditionStatusMessage>(() => DelayUpdateBadge(Badges.Deck));
        On<UnitOpenedMessage>(() => DelayUpdateBadge(Badges.Deck));
        // The member rule also asks for character badges of the archive.
        On<ShowBadgeForArchive>(() => DelayUpdateBadge(Badges.Member));
        On<UpdateIsInventoryBadge>(() => DelayUpdateBadge(Badges.Inventory));
        On<UpdateLibraryBadge>(() => DelayUpdateBadge(Badges.Library));
    }

    void DelayUpdateBadge(Badges badges)
    {
        // Only the first mark starts a timer; later ones join it. Member followed by Deck makes
        // stale 3 and leads to a single Recompute.
        if (stale == Badges.None)
        {
            Timers.After(0, () =>
            {
                (var due, stale) = (stale, Badges.None);
                // Here stale is already empty, so a change reported during the work starts a new
                // timer instead of being lost.
                Recompute(due);
            }, Clock.Unscaled).AddTo(this);
        }
        stale |= badges;
    }

    void Recompute(Badges due)
    {
        Publish(new ShowBadgeForMember(Decide(Badges.Member, IsMemberBadgeOn)));
        Publish(new ShowBadgeForDeck(Decide(Badges.Deck, IsDeckBadgeOn)));
        Publish(new ShowBadgeForInventory(Decide(Badges.Inventory, IsInventoryBadgeOn)));
        Publish(new ShowBadgeForLibrary(Decide(Badges.Library, IsLibraryBadgeOn)));
        // Must follow the four calls above, since they bring lit up to date.
        Publish(new ShowBadgeForManagement(lit != Badges.None));

        bool Decide(Badges badge, Func<bool> rule)
        {
            // If lit is 5 (Member and Inventory), only Member is due and its rule fails, lit
            // becomes 4: the inventory badge stays, and so does the door's.
            if (due.HasFlag(badge))
                lit = rule() ? lit | badge : lit & ~badge;
            return lit.HasFlag(badge);
        }
    }
}
