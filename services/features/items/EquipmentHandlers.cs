using Korvane.Network.Models;

namespace Korvane.Services;

/// <summary>Putting props on and taking them off.</summary>
static class EquipmentHandlers
{
    /// <summary>
    /// Slots that the request does not name stay as they are. With inheritance, the new prop never has less polish or sheen than the old.
    /// </summary>
    public static UnitEquipmentOverwriteResponse Wear(UnitEquipmentOverwriteRequest request, Call call)
    {
        var player = call.Player;
        var performer = player.Performer(request.player_sub_unit_id);
        var changes = request.equipped_equipments.DistinctBy(slot => slot.equipped_index).ToList();
        var takenOff = player.WornBy(performer).Where(prop => changes.Exists(slot => slot.equipped_index == prop.equipped_index))
            .ToDictionary(prop => prop.equipped_index);
        player.NoteHeight(performer);
        foreach (var old in takenOff.Values)
            (old.player_sub_unit_id, old.equipped_index) = (0, 0);

        List<EquipmentEquipment> putOn = [];
        foreach (var slot in changes.Where(slot => slot.equipped_player_equipment_id != 0))
        {
            var prop = player.Prop(slot.equipped_player_equipment_id);
            if (prop.player_sub_unit_id != 0 || !player.CanCarry(prop.Step)
                || !Props.Suits(prop.Kind, performer, performer.Slots.ElementAtOrDefault(slot.equipped_index - 1))
                || (slot.equipped_index >= EquipmentConstants.StartSubEquipmentIndex && prop.Kind.HasExclusiveEffect()))
                throw Refusal.Outdated($"Prop {prop.player_equipment_id} cannot be worn there.");
            (prop.player_sub_unit_id, prop.equipped_index) = (performer.Id, slot.equipped_index);
            putOn.Add(prop);
            if (request.is_inheritance)
                takenOff.GetValueOrDefault(slot.equipped_index)?.MakeWayFor(prop);
        }
        return new()
        {
            updated_equipments = [.. takenOff.Values.Union(putOn)],
            updated_sub_unit = player.Describe(performer),
            // Without what was taken off, the client could no longer tell that it was reached.
            sub_unit_mission = UnitHandlers.MissionsOf(player, performer.UnitId)
                .LastOrDefault(mission => mission is { is_achieved: true, is_received: false }) ?? new(),
        };
    }
}

public sealed partial class Player
{
    /// <summary>Props may be a little ahead of the rank.</summary>
    public bool CanCarry(EquipmentLevelData level) => level.EquipmentLevel <= Rank + EquipmentConstants.UnderPlayerRankOffsetLevel;

    /// <summary>An empty record if nobody wears it.</summary>
    public UnitPlayerSubUnit DescribeWearer(EquipmentEquipment prop) => WearerOf(prop) is { } wearer ? Describe(wearer) : new();

    public Performer? WearerOf(EquipmentEquipment prop) => Troupe.Find(performer => performer.Id == prop.player_sub_unit_id);

    /// <summary>The props that a request names: each once, and none of them worn.</summary>
    public EquipmentEquipment[] SparePropsOf(int[] ids)
    {
        var props = Array.ConvertAll(ids, Prop);
        return props.Distinct().Count(prop => prop.player_sub_unit_id == 0) == ids.Length
            ? props
            : throw Refusal.Outdated("One of these props is worn, or named twice.");
    }

    /// <summary>Their ids, for the answer.</summary>
    public int[] GiveUp(IEnumerable<EquipmentEquipment> props)
    {
        var ids = props.Select(prop => prop.player_equipment_id).ToHashSet();
        Props.RemoveAll(prop => ids.Contains(prop.player_equipment_id));
        LockedPropIds.ExceptWith(ids);
        return [.. ids];
    }
}
