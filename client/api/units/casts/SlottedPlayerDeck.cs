namespace Korvane.Network.Apis;

/// <summary>A deck whose units stand in a row of numbered slots.</summary>
public abstract class SlottedPlayerDeck : BasePlayerDeck
{
    public abstract BaseDeckUnit[] Slots { get; }
    public override IDeckUnit[] Units => Slots;

    public bool IsEmptyDeckUnitSlots() => Slots.All(slot => slot.IsEmpty);

    public bool IsSetUnitInBattleDeck(int playerSubUnitId) => Slots.Any(slot => slot.UnitId == playerSubUnitId);

    public bool IsAligned() => !Slots.SkipWhile(slot => slot.IsFilled).Any(slot => slot.IsFilled);

    /// <summary>Packs the units to the front, in their order.</summary>
    public void AlignUnits()
    {
        int[] packed = [.. Slots.OrderBy(slot => !slot.IsFilled).ThenBy(slot => slot.Position).Select(slot => slot.UnitId)];
        foreach (var (slot, unitId) in Slots.OrderBy(slot => slot.Position).Zip(packed))
            slot.UnitId = unitId;
    }

    protected bool HasSameSlots(SlottedPlayerDeck other) =>
        Slots.Length == other.Slots.Length && Slots.Zip(other.Slots).All(pair => pair.First.IsSame(pair.Second));

    protected void PasteSlots(SlottedPlayerDeck source)
    {
        foreach (var (from, to) in source.Slots.Zip(Slots))
            (to.Position, to.UnitId) = (from.Position, from.UnitId);
    }

    /// <summary>A unit that sits in another slot changes places. False when no slot has that position.</summary>
    protected bool TrySeat(int deckPosition, int unitId)
    {
        if (Slots.FirstOrDefault(slot => slot.Position == deckPosition) is not { } target)
            return false;
        if (unitId != UnitConstants.EmptyUnitId)
            Slots.FirstOrDefault(slot => slot.UnitId == unitId)?.UnitId = target.UnitId;
        target.UnitId = unitId;
        return true;
    }
}
