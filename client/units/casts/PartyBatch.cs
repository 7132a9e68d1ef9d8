namespace Korvane.Town.Member.PartySelect;

/// <summary>The rules of filling a whole cast from the grid: one place is marked, and a click on a performer fills it.</summary>
/// <param name="setSubUnit">Puts a unit, or 0, at a position without packing. A unit from another place changes places.</param>
public sealed class PartyBatch(IReadOnlyList<DeckSlot> slots, Action<int, int> setSubUnit)
{
    public DeckSlot? Cursor
    {
        get;
        set
        {
            field?.IsSelected = false;
            field = value;
            field?.IsSelected = true;
        }
    }

    public void MoveCursorToFirstEmpty() => Cursor = slots.FirstOrDefault(slot => slot.IsEmpty) ?? slots[0];

    /// <summary>The first click marks a place, the second empties it.</summary>
    public void ClickSlot(DeckSlot slot)
    {
        if (slot != Cursor)
            Cursor = slot;
        else if (!slot.IsEmpty)
            setSubUnit(slot.DeckUnit.Position, UnitConstants.EmptyUnitId);
    }

    /// <summary>The mark moves on only from a place that was empty.</summary>
    public void ClickUnit(int playerSubUnitId)
    {
        if (Cursor is not { IsEmpty: var wasEmpty } slot)
            return;
        setSubUnit(slot.DeckUnit.Position, playerSubUnitId);
        if (wasEmpty)
            MoveCursorToFirstEmpty();
    }

    /// <summary>An empty place takes a dragged performer only while a place is marked, since only then may the cast have gaps.</summary>
    public void SwapUnits(int beforePosition, int afterPosition)
    {
        if (SlotAt(beforePosition) is not { IsEmpty: false } from || SlotAt(afterPosition) is not { } to || (to.IsEmpty && Cursor is null))
            return;
        setSubUnit(afterPosition, from.DeckUnit.UnitId);
        if (Cursor is not null)
            MoveCursorToFirstEmpty();
    }

    DeckSlot? SlotAt(int position) => slots.FirstOrDefault(slot => slot.DeckUnit.Position == position);
}
