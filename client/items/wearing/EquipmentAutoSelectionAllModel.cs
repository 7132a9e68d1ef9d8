namespace Korvane.Common.Equipment;

/// <summary>
/// Finds what a unit is best off with, among the free pieces and those that it wears. It changes nothing: that is left to the server's
/// answers.
/// </summary>
public sealed class EquipmentAutoSelectionAllModel(IReadOnlyCollection<TeamUnitEquipment> teamUnitEquipments, int targetSubUnitId)
{
    /// <summary>
    /// The slots that get another piece. Strengthening passes only to the piece that takes another's place, so it takes a step or two: the
    /// most strengthened pieces go on first, and then whatever makes the most of it. There is none left once nothing is better.
    /// </summary>
    public (int Index, int PlayerEquipmentId)[] Select()
    {
        var free = EntityRepository.Get<PlayerEquipmentEntity>().Equipments.InInventory().ToList();
        List<TeamUnitEquipment> slots = [.. teamUnitEquipments
            .Where(slot => slot is { IsOpened: true, Equipment: not { IsLocked: true } })
            .OrderByDescending(slot => slot.GrowLevel).ThenBy(slot => slot.Index)];
        return TakeOverStrength(slots, free) is [_, ..] changes ? changes
            : [.. slots.GroupBy(slot => slot.EquipmentType).SelectMany(kind => MakeTheMostOfIt([.. kind], free))];
    }

    (int, int)[] TakeOverStrength(List<TeamUnitEquipment> slots, List<EquipmentEquipment> free)
    {
        var strengthened = free.FindAll(piece => piece is { IsEnhanced: true, IsLocked: false });
        List<(int, int)> changes = [];
        foreach (var slot in Enumerable.Reverse(slots))
        {
            var strongest = strengthened.Where(piece => piece.grow_level > slot.GrowLevel && slot.CanTake(piece, targetSubUnitId))
                .MaxBy(piece => piece.grow_level);
            if (strongest is null)
                continue;
            strengthened.Remove(strongest);
            changes.Add((slot.Index, strongest.player_equipment_id));
        }
        return [.. changes];
    }

    (int, int)[] MakeTheMostOfIt(List<TeamUnitEquipment> slots, List<EquipmentEquipment> free)
    {
        // A piece may move to another slot, but what it was strengthened by stays.
        List<EquipmentEquipment> pieces = [.. free, .. from slot in slots where !slot.IsEmpty select slot.Equipment!.CopyAt(0)];
        // Some pieces go into one of the slots only, so it matters which slot is left for last.
        var plan = slots.Select(last => Share([.. slots.Where(slot => slot != last), last], pieces)).MaxBy(ScoreOf)!;
        if (ScoreOf(plan) <= slots.Sum(slot => slot.Equipment?.Score ?? 0))
            return [];

        // Of two pieces that change places, the one that is put on last gets the greater strengthening.
        return [.. from place in plan
            let id = place.Piece?.player_equipment_id ?? EquipmentConstants.EmptyEquipmentPlayerId
            where id != place.Slot.PlayerEquipmentId
            orderby !free.Contains(place.Piece!), place.Slot.GrowLevel
            select (place.Slot.Index, id)];
    }

    /// <summary>Each slot in turn gets the best that the ones before it have left.</summary>
    List<(TeamUnitEquipment Slot, EquipmentEquipment? Piece)> Share(List<TeamUnitEquipment> slots, IEnumerable<EquipmentEquipment> pieces)
    {
        var left = pieces.ToList();
        return slots.ConvertAll(slot =>
        {
            var best = left.Where(piece => slot.CanTake(piece, targetSubUnitId)).MaxBy(piece =>
                (slot.ScoreHereOf(piece), piece.player_equipment_id == slot.PlayerEquipmentId, piece.player_equipment_id));
            left.Remove(best!);
            return (slot, best);
        });
    }

    static int ScoreOf(List<(TeamUnitEquipment Slot, EquipmentEquipment? Piece)> plan) =>
        plan.Sum(place => place.Piece is { } piece ? place.Slot.ScoreHereOf(piece) : 0);
}
