/*
 * Removes performers from the troupe, the casts and the duels' kept casts, and takes off their
 * props. SendOff first refuses for open Duets, busking and unconfirmed duels, then clears the
 * casts, and touches the troupe last. Disassemble is the client's way in, and settles the fee and
 * the stubs before it calls SendOff.
 */
namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>The room in the chorus does not shrink when somebody leaves.</summary>
    public int MostLinkable { get; set; }

    /// <summary>Lets performers leave the troupe and its casts, for whatever reason.</summary>
    /// <param name="isConfirmed">The player knows that a duel's cast loses somebody.</param>
    /// <returns>The props that they have taken off.</returns>
    public int[] SendOff(int[] ids, bool isConfirmed)
    {
        // Ids 4, 4 and 9 give two performers for three ids, and are refused.
        var leaving = ids.Distinct().Select(Performer).ToList();
        if (ids is [] || leaving.Count < ids.Length)
            throw Refusal.Impossible("Nobody leaves, or somebody twice.");
        if (OpenDuet is { } duet && ids.Contains(duet.PerformerId))
            throw new Refusal(ErrorCodes.DuetWaits);
        if (Busking.DeckIds.Concat(Round.DeckIds).Concat(Round.LinkedIds).Intersect(ids).Any())
            throw Refusal.Outdated("Somebody is busking, or in the cast of the Lamp Round.");
        if (!isConfirmed && PlaysIn(DuelModes))
            throw new Refusal("Korvane.Pvp.IncludePvpDeckError");
        if (!isConfirmed && PlaysIn(CupModes))
            throw new Refusal("Korvane.PvpEx.IncludePvpExDeckError");

        foreach (var lineup in Lineups.Values.Concat(DuelLineups.Values))
            lineup.Remove(ids);
        // A kept cast that has become empty goes, and with it the mode's pending change. ToList
        // allows removal during the loop.
        foreach (var (mode, _) in DuelLineups.Where(entry => entry.Value.IsEmpty).ToList())
            DuelLineups.Remove(mode);
        DeckHandlers.CheckThatNoModeIsEmpty(this);

        // HeightOf reads the troupe and its presence as they stand, so this must come before the
        // props are taken off and the performers go.
        leaving.ForEach(NoteHeight);
        EquipmentEquipment[] takenOff = [.. leaving.SelectMany(WornBy)];
        foreach (var prop in takenOff)
            (prop.player_sub_unit_id, prop.equipped_index) = (0, 0);
        // Read while the leavers still count, hence before RemoveAll.
        MostLinkable = LinkableCount;
        Troupe.RemoveAll(leaving.Contains);
        return [.. takenOff.Select(prop => prop.player_equipment_id)];

        bool PlaysIn(GameMode[] modes) => modes.Any(mode => !mode.IsLocked(Rank) && LineupFor(mode).MemberIds.Intersect(ids).Any());
    }
}

static class SendOffHandlers
{
    const int StubsLeftBehind = 20;

    public static UnitDisassembleResponse Disassemble(UnitDisassembleRequest request, Call call)
    {
        var (player, ids) = (call.Player, request.player_sub_unit_ids);
        if (ids.Length > CommonSettingType.max_unit_disassemble.ToValue())
            throw Refusal.Impossible("So many cannot leave at once.");
        if (ids.Any(id => player.Performer(id).Busker is not null))
            throw Refusal.Outdated("Somebody's lamp has been lit.");
        call.Ledger.Pay(Goods.Coins(CommonSettingType.unit_disassemble_cost_money.ToValue()).Times(ids.Length));
        // The unit ids are looked up through the player, so the performers must still be in the
        // troupe here.
        call.Ledger.Give(ids.Select(id => Goods.Stubs(player.Performer(id).UnitId, StubsLeftBehind)));
        return new() { removed_player_equipment_ids = player.SendOff(ids, request.is_confirmed) };
    }
}
