namespace Korvane.Common.Equipment;

/// <summary>Finds the best free piece for each slot of a unit. It changes nothing: that is left to the server's answer.</summary>
public sealed class EquipmentAutoSelectionAllModel(IReadOnlyCollection<TeamUnitEquipment> teamUnitEquipments, int targetSubUnitId)
{
    /// <summary>
    /// Only the slots that get another piece, in their order. What leaves one slot may go into a later one, without what it has handed on.
    /// </summary>
    public (int Index, int PlayerEquipmentId)[] Select()
    {
        var free = EntityRepository.Get<PlayerEquipmentEntity>().Equipments.InInventory().ToList();
        List<(int, int)> chosen = [];
        foreach (var slot in teamUnitEquipments.OrderBy(slot => slot.Index))
        {
            var best = free.Where(piece => slot.IsWeakerThan(piece, targetSubUnitId))
                .MaxBy(piece => (slot.ScoreHereOf(piece), piece.player_equipment_id));
            if (best is null)
                continue;
            chosen.Add((slot.Index, best.player_equipment_id));
            free.Remove(best);
            if (slot.Equipment is { } replaced)
                free.Add(replaced.CopyMakingWayFor(best));
        }
        return [.. chosen];
    }
}
