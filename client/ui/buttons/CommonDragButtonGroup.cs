namespace Pellox.Common;

/// <summary>Lets the drag buttons below it change places. Slots are numbered from 1.</summary>
public sealed class CommonDragButtonGroup : Component
{
    [Below] public List<CommonDragButton> commonDragButtons = [];

    /// <summary>Off, nothing moves: the wish is reported and the button goes back.</summary>
    public bool isSwapPosition = true;

    List<CommonDragButton> slots = [];
    List<CommonDragButton> slotsAtBegin = [];
    CommonDragButton? moving;
    int hitSlot = -1;

    /// <summary>Raised on a release that changed something, in the order of the slots.</summary>
    public LayoutEvent<(int From, int To)[]> OnChangesEvent { get; } = new();

    public int GetSlotNumber(CommonDragButton button) => slots.IndexOf(button) + 1;

    /// <summary>Puts every button back into its own slot, for a screen that has refilled them in the new order.</summary>
    public void ResetSlots()
    {
        slots = [.. commonDragButtons];
        slots.ForEach(static button => button.ReturnHome());
    }

    protected override void OnCreated()
    {
        ResetSlots();
        foreach (var button in commonDragButtons)
        {
            button.OnBeginDragEvent.AddListener(() => (moving, hitSlot, slotsAtBegin) = (button, -1, [.. slots]));
            button.OnDragEvent.AddListener(pointer => Move(button, pointer));
            button.OnReleasedEvent.AddListener(() => Drop(button));
        }
    }

    void Move(CommonDragButton button, Pointer pointer)
    {
        hitSlot = slots.FindIndex(other =>
            other != button && other.IsActiveAndEnabled && (other.IsDrag || !isSwapPosition) && other.Contains(pointer));
        if (hitSlot < 0 || !isSwapPosition)
            return;
        var own = slots.IndexOf(button);
        (slots[own], slots[hitSlot]) = (slots[hitSlot], button);
        Seat(own);
    }

    void Drop(CommonDragButton button)
    {
        if (moving != button)
            return;
        moving = null;
        Seat(slots.IndexOf(button));
        (int From, int To)[] changes = isSwapPosition
            ? [.. slots.Select((each, slot) => (From: slotsAtBegin.IndexOf(each) + 1, To: slot + 1)).Where(move => move.From != move.To)]
            : hitSlot < 0 ? [] : [(GetSlotNumber(button), hitSlot + 1)];
        if (changes.Length > 0)
            OnChangesEvent.Invoke(changes);
    }

    void Seat(int slot) => slots[slot].MoveTo(commonDragButtons[slot].Home);
}
