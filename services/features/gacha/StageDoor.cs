namespace Korvane.Services;

/// <summary>
/// Whatever brings the last of a newcomer's stubs, they wait at the door until the client lets them in, with their entrance.
/// </summary>
static class StageDoor
{
    public const int StubsOfSomebodyKnown = 20;

    public static bool Knows(this Player player, int unitId) => player.MetUnitIds.Contains(unitId) || player.CanInvite(unitId);

    /// <summary>Gives a prize. What the player cannot have twice is answered as what it became.</summary>
    public static (ItemEntity Gain, ItemEntity Conversion) HandOver(Goods prize, Call call)
    {
        var conversions = call.Ledger.Conversions.Count;
        call.Ledger.Give(prize);
        return call.Ledger.Conversions.Count > conversions
            ? ((prize with { Quantity = 0 }).ToRecord(), call.Ledger.Conversions[^1].after_item_entity)
            : (prize.ToRecord(), new());
    }

    static bool CanInvite(this Player player, int unitId) =>
        player.Quantity(ItemType.sub_unit_fragment, unitId) >= Performer.Costumes(unitId)[0].RequiredFragment;
}
