namespace Korvane.Services;

/// <summary>
/// Whatever brings the last of a newcomer's stubs, it is the client that lets them in, with their entrance. If the program ends in
/// between, they wait at the door until the next sign-in.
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

    /// <summary>For the <see cref="Ledger"/>, whenever somebody's stubs have come in.</summary>
    public static void Await(Player player, int unitId)
    {
        if (!player.MetUnitIds.Contains(unitId) && player.CanInvite(unitId))
            player.WaitingUnitIds.Add(unitId);
    }

    public static void LetInWhoWaits(Call call)
    {
        var player = call.Player;
        player.WaitingUnitIds.ExceptWith(player.MetUnitIds);
        foreach (var unitId in player.WaitingUnitIds.Where(id => player.CanInvite(id) && !player.IsTroupeFull))
            Troupes.Invite(call.Ledger, unitId, call.Dice);
    }

    static bool CanInvite(this Player player, int unitId) =>
        player.Quantity(ItemType.sub_unit_fragment, unitId) >= Performer.Costumes(unitId)[0].RequiredFragment;
}

sealed partial class Player
{
    public HashSet<int> WaitingUnitIds { get; init; } = [];
}
