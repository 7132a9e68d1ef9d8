/*
 * Holds the owned units and tells the dependent entities when they change. SetUnit and RemoveUnits
 * alter the collection first and then inform decks, the archive and others, which may read it back
 * at once. The upgrade badge compares a unit's next avatar with the fragments held by
 * PlayerSubUnitFragmentEntity, less the units already viewed. That viewed list is saved to the
 * preferences whenever it changes.
 */
namespace Korvane.Network.Entities;

/// <summary>Every unit the player owns, by its own id, and the badge that says one can be upgraded.</summary>
public sealed class PlayerUnitEntity : Entity<PlayerUnitEntity>
{
    readonly OrderedDictionary<int, UnitPlayerSubUnit> subUnits = [];
    /// <summary>
    /// Only grows: removing a unit leaves its avatars here, since the question is whether one was
    /// ever opened.
    /// </summary>
    readonly HashSet<int> openedAvatarIds;
    readonly HashSet<int> breakSkinOpenedSubUnitIds;
    readonly List<int> viewedUpgradableIds = PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.ViewedUpgradablePlayerSubUnitIds);

    public PlayerUnitEntity(UnitPlayerSubUnit[] units, int[] openedSubUnitAvatarIds, int[] breakSkinOpenedSubUnitIds)
    {
        (openedAvatarIds, this.breakSkinOpenedSubUnitIds) = ([.. openedSubUnitAvatarIds], [.. breakSkinOpenedSubUnitIds]);
        foreach (var unit in units)
            Store(unit);
        // Drops marks for units no longer owned, which is why the units must be stored first.
        viewedUpgradableIds.RemoveAll(id => !subUnits.ContainsKey(id));
        SaveViewedUpgradableSubUnitIds();
    }

    public IReadOnlyList<UnitPlayerSubUnit> SubUnits => subUnits.Values;
    public IReadOnlyList<int> ViewedUpgradablePlayerSubUnitIds => viewedUpgradableIds;
    /// <summary>
    /// Negative when the player owns more than the limit: 100 places and 103 units give -3. Without
    /// a PlayerEntity the limit counts as 0, so the inventory reads as full.
    /// </summary>
    public int RoomCount => (EntityRepository.Get<PlayerEntity>()?.TotalUnitInventoryCount ?? 0) - subUnits.Count;
    public bool IsMaxUnitInventoryCount => RoomCount <= 0;

    public UnitPlayerSubUnit? GetSubUnitOrNull(int playerSubUnitId) => subUnits.GetValueOrDefault(playerSubUnitId);

    public UnitPlayerSubUnit? GetSubUnit(int playerSubUnitId) =>
        GetSubUnitOrNull(playerSubUnitId) ?? DataFault.Report<UnitPlayerSubUnit>($"所持していないサブユニットのId({playerSubUnitId})です");

    public bool HasCharacter(int characterId) => SubUnits.Any(unit => unit.character.character_id == characterId);

    public bool IsEverOpenedSubUnitAvatar(int subUnitAvatarId) => openedAvatarIds.Contains(subUnitAvatarId);

    public bool IsOpenedBreakSkin(int subUnitId) => breakSkinOpenedSubUnitIds.Contains(subUnitId);

    /// <summary>Adds or replaces a unit. Only a replacement has a difference to return.</summary>
    public UnitUpdateDifference? SetUnit(UnitPlayerSubUnit unit)
    {
        if (unit.id == UnitConstants.EmptyUnitId)
            return null;
        var before = GetSubUnitOrNull(unit.id);
        // Stored first: those who are told read it at once.
        Store(unit);

        // A new avatar has a next step of its own, so an upgrade viewed for the old one must not
        // hide the badge.
        if (before is not null && before.character.avatar_id != unit.character.avatar_id)
            RemoveViewedUpgradableSubUnitIds([unit.id]);
        var decks = EntityRepository.GetOrNull<DeckEntity>();
        // A unit not held before causes the general notice as well as the one about itself.
        if (before is null)
            decks?.NotifyUpdate();
        decks?.NotifyUpdate(unit);
        EntityRepository.GetOrNull<ArchiveEntity>()?.UpdateUnit(unit);
        return before is null ? null : new(before, unit);
    }

    public void RemoveUnits(int[] playerSubUnitIds)
    {
        foreach (var id in playerSubUnitIds)
            subUnits.Remove(id);
        // Comes after the removal because it may publish a badge message, whose listeners should
        // no longer find these units.
        RemoveViewedUpgradableSubUnitIds(playerSubUnitIds);
        EntityRepository.Get<DeckEntity>()?.RemoveUnits(playerSubUnitIds);
        EntityRepository.Get<PlayerBreedEntity>()?.RemoveUnits(playerSubUnitIds);
        EntityRepository.Get<PlayerProduceEarnEntity>()?.RemoveUnits(playerSubUnitIds);
        EntityRepository.Get<ArchiveEntity>()?.RefreshGalleries();
        Broker.Default.Publish(new RemoveUnitsMessage(playerSubUnitIds));
    }

    /// <summary>
    /// False when there is no next avatar, as comparing with null gives false. An id that is not
    /// owned is reported as a data fault.
    /// </summary>
    public bool IsUpgradableSubUnit(int playerSubUnitId) =>
        GetSubUnit(playerSubUnitId) is { } unit
        && EntityRepository.Get<PlayerSubUnitFragmentEntity>()?.GetFragmentPossession(unit.character.unit_id)
            >= FragmentsForNextAvatar(unit);

    public bool IsUnviewedUpgradableSubUnits(int playerSubUnitId) =>
        !viewedUpgradableIds.Contains(playerSubUnitId) && IsUpgradableSubUnit(playerSubUnitId);

    public bool HasUnviewedUpgradableSubUnits() => subUnits.Keys.Any(IsUnviewedUpgradableSubUnits);

    /// <summary>A unit that can no longer be upgraded counts as unseen again, so that its badge returns with the fragments.</summary>
    public void UpdateFragment(int subUnitId, long beforeQuantity, long afterQuantity)
    {
        var ofKind = SubUnits.AllWith(unit => unit.character.unit_id, subUnitId);
        RemoveViewedUpgradableSubUnitIds([.. ofKind.Where(unit => afterQuantity < FragmentsForNextAvatar(unit)).Select(unit => unit.id)]);
        // Announced only when a threshold is crossed upwards: with 50 required, 40 to 60
        // publishes, but 50 to 60 does not, since the unit was upgradable before.
        if (ofKind.Select(FragmentsForNextAvatar).Any(required => beforeQuantity < required && required <= afterQuantity))
            Broker.Default.Publish(new UpdateMemberBadge());
    }

    public void AddViewedUpgradableSubUnitId(int playerSubUnitId)
    {
        if (viewedUpgradableIds.Contains(playerSubUnitId))
            return;
        viewedUpgradableIds.Add(playerSubUnitId);
        SaveViewedUpgradableSubUnitIds();
        Broker.Default.Publish(new UpdateMemberBadge());
    }

    public void RemoveViewedUpgradableSubUnitIds(int[] playerSubUnitIds)
    {
        // When no mark was removed, nothing is saved or published.
        if (viewedUpgradableIds.RemoveAll(playerSubUnitIds.Contains) == 0)
            return;
        SaveViewedUpgradableSubUnitIds();
        Broker.Default.Publish(new UpdateMemberBadge());
    }

    static int? FragmentsForNextAvatar(UnitPlayerSubUnit unit) => unit.SubUnitAvatar?.GetNextSubUnitAvatar()?.RequiredFragment;

    void Store(UnitPlayerSubUnit unit)
    {
        subUnits[unit.id] = unit;
        openedAvatarIds.Add(unit.character.avatar_id);
        if (unit.character.IsOpenedBreakSkin)
            breakSkinOpenedSubUnitIds.Add(unit.character.unit_id);
    }

    void SaveViewedUpgradableSubUnitIds() =>
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.ViewedUpgradablePlayerSubUnitIds, viewedUpgradableIds);
}
