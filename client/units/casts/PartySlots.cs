/*
 * Lays the slots of a cast over a fixed row of thumbnails. Setup matches them by position, not by
 * their order in the list, and draws a position without a slot from LockedAt. Drags leave through
 * OnDragged, whose listener does the swap and calls Setup again.
 */
namespace Korvane.Town.Member.PartySelect;

/// <summary>The places of a cast in their order, and its Presence. Those that the cast lacks say which rank opens them.</summary>
public sealed class PartySlots : Component
{
    [Below] public List<PartySelectTopThumbnail> thumbnails = [];
    public CommonDragButtonGroup dragGroup = null!;
    public Text totalPowerText = null!;

    /// <summary>From one position to another.</summary>
    public LayoutEvent<int, int> OnDragged { get; } = new();

    public void Setup(IReadOnlyList<DeckSlot> slots, long totalPower, Func<DeckSlot, (bool IsMarked, float Percentage)>? bonusOf = null)
    {
        totalPowerText.Set(totalPower);
        foreach (var (position, thumbnail) in thumbnails.Index())
        {
            if (slots.FirstOrDefault(slot => slot.DeckUnit.Position == position) is not { } slot)
            {
                thumbnail.Setup(LockedAt(position));
                continue;
            }
            // Without bonusOf the default is (false, 0), so no mark is shown.
            var (isMarked, percentage) = bonusOf?.Invoke(slot) ?? default;
            thumbnail.Setup(slot, isTotalPower: false, isMarked, percentage);
        }
    }

    /// <summary>
    /// The drag group counts from 1 and positions from 0, so a change from 3 to 1 is raised as (2,
    /// 0).
    /// </summary>
    protected override void OnCreated() =>
        dragGroup.OnChangesEvent.AddListener(changes => OnDragged.Invoke(changes[0].From - 1, changes[0].To - 1));

    /// <summary>
    /// The first position past the main deck size takes the first matching row, the next one the
    /// second. With no such row the result is null, and the place is drawn empty instead of locked.
    /// </summary>
    static LockedSlot? LockedAt(int position) => MasterDataManager.Current.PlayerRankBonus
        .Where(row => row.RankBonusType == PlayerRankBonusType.increment_deck_member_count)
        .ElementAtOrDefault(position - DeckConstants.MaxMainDeckSize) is { } bonus ? new(bonus.Rank) : null;

    sealed record LockedSlot(int FromRank) : IPartySelectBatchThumbnail
    {
        public IAvatar? Avatar => null;
        public IDeckUnit? DeckUnit => null;
        public bool IsSelected { get; set; }
        public bool IsLocked => true;
    }
}
