/*
 * Tracks the fragment count of each kind of unit, whether it was ever opened and whether its
 * opening has yet to be shown. Item updates come in through Update, which also passes the change
 * on to PlayerUnitEntity. Reads go through GetFragmentInfo, which stores nothing, while writes go
 * through Keep, which does. The badge is worked out on demand from the entries and the stored list
 * of ids already viewed.
 */
namespace Korvane.Network.Entities;

/// <summary>The fragments of each kind of unit, and the badge that says a new kind can be opened.</summary>
public sealed class PlayerSubUnitFragmentEntity : Entity<PlayerSubUnitFragmentEntity>
{
    readonly OrderedDictionary<int, FragmentInfo> fragments = [];
    readonly List<int> viewedOpenableIds = PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.ViewedOpenableSubUnitIds);

    public PlayerSubUnitFragmentEntity(UnitPlayerSubUnitFragment[] records)
    {
        foreach (var record in records)
            fragments[record.sub_unit_id] = new(record.sub_unit_id) { IsEverOpened = record.is_ever_opened, Quantity = record.fragment };
    }

    public IReadOnlyList<FragmentInfo> PlayerSubUnitFragments => fragments.Values;
    public IEnumerable<FragmentInfo> EverOpenedPlayerSubUnitFragments => fragments.Values.Where(info => info.IsEverOpened);

    /// <summary>For a kind without fragments, an empty entry that is not kept.</summary>
    public FragmentInfo GetFragmentInfo(int subUnitId) => fragments.GetValueOrDefault(subUnitId) ?? new(subUnitId);

    public int GetFragmentPossession(int subUnitId) => fragments.GetValueOrDefault(subUnitId)?.Quantity ?? 0;

    public bool IsEverOpenedSubUnit(int subUnitId) => GetFragmentInfo(subUnitId).IsEverOpened;

    public bool IsOpenable(int subUnitId) => GetFragmentInfo(subUnitId).IsOpenable;

    public bool IsEverOpenedCharacter(int characterId) =>
        EverOpenedPlayerSubUnitFragments.Any(info => info.SubUnit?.CharacterId == characterId);

    /// <summary>The first avatars of the kinds whose opening has yet to be shown.</summary>
    public SubUnitAvatarData[] GetStandbyOpenSubUnitAvatars() =>
        [.. fragments.Values.Where(info => info.IsStandbyOpen).Select(info => info.SubUnit?.FirstAvatar).OfType<SubUnitAvatarData>()];

    /// <summary>
    /// Only kinds with an entry are asked; one the player has no record of cannot light the badge.
    /// </summary>
    public bool IsBadgeOn() => fragments.Keys.Any(IsBadgeOn);

    public bool IsBadgeOn(int subUnitId) => GetFragmentInfo(subUnitId).IsAtDoor && !viewedOpenableIds.Contains(subUnitId);

    public void Update(ItemUpdatedItem item)
    {
        var info = Keep(item.id);
        // Read before the quantity is overwritten, as IsOpenable is computed from it.
        var wasOpenable = info.IsOpenable;
        info.Quantity = (int)item.after_quantity;
        // True only when this update crosses the threshold: with 30 required, going from 20 to 30
        // sets it, while going from 30 to 40 does not.
        info.IsStandbyOpen = info.IsAtDoor && item.before_quantity < info.RequiredFragment;
        // The new quantity must already be stored, because this may publish a badge message whose
        // listeners read the possession back from here.
        EntityRepository.Get<PlayerUnitEntity>()?.UpdateFragment(item.id, item.before_quantity, item.after_quantity);
        if (info.IsOpenable != wasOpenable)
            Broker.Default.Publish(new UpdateLibraryBadge());
    }

    public void SetOpened(int subUnitId) => Keep(subUnitId).IsEverOpened = true;

    public void EndStandbyOpen(int subUnitId) => Keep(subUnitId).IsStandbyOpen = false;

    public void AddViewedOpenableSubUnitId(int subUnitId)
    {
        if (viewedOpenableIds.Contains(subUnitId))
            return;
        viewedOpenableIds.Add(subUnitId);
        SaveViewed();
    }

    public void ClearViewedOpenableSubUnitIds()
    {
        viewedOpenableIds.Clear();
        SaveViewed();
    }

    /// <summary>
    /// Writes an existing entry back unchanged, or stores the fresh one, so that a change made to
    /// the result lasts.
    /// </summary>
    FragmentInfo Keep(int subUnitId) => fragments[subUnitId] = GetFragmentInfo(subUnitId);

    void SaveViewed()
    {
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.ViewedOpenableSubUnitIds, viewedOpenableIds);
        Broker.Default.Publish(new UpdateLibraryBadge());
    }

    public sealed class FragmentInfo(int subUnitId)
    {
        public int SubUnitId => subUnitId;
        /// <summary>
        /// Looked up on first use and then cached; a failed lookup is not cached and is tried
        /// again.
        /// </summary>
        public SubUnitData? SubUnit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId);
        public int Quantity { get; internal set; }
        public bool IsEverOpened { get; internal set; }

        /// <summary>It has just become openable, and that has not been shown yet.</summary>
        public bool IsStandbyOpen { get; internal set; }

        /// <summary>
        /// Without master data the requirement is null and the comparison gives false, so such a
        /// kind is not openable.
        /// </summary>
        public bool IsOpenable => Quantity >= RequiredFragment;

        /// <summary>It could be opened, and never was.</summary>
        public bool IsAtDoor => !IsEverOpened && IsOpenable;

        internal int? RequiredFragment => SubUnit?.FirstAvatar?.RequiredFragment;
    }
}
