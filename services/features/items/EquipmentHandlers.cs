using Korvane.Network.Models;

namespace Korvane.Services;

/// <summary>Wearing, polishing and making props.</summary>
static class EquipmentHandlers
{
    /// <summary>
    /// Slots that the request does not name stay as they are. With inheritance, the polish is handed down to the new prop.
    /// </summary>
    public static UnitEquipmentOverwriteResponse Wear(UnitEquipmentOverwriteRequest request, Call call)
    {
        var player = call.Player;
        var performer = player.Performer(request.player_sub_unit_id);
        var before = player.WornBy(performer).ToDictionary(prop => prop.equipped_index);
        foreach (var slot in request.equipped_equipments)
        {
            if (before.GetValueOrDefault(slot.equipped_index) is { } old)
                (old.player_sub_unit_id, old.equipped_index) = (0, 0);
        }
        foreach (var slot in request.equipped_equipments.Where(slot => slot.equipped_player_equipment_id != 0)
            .DistinctBy(slot => slot.equipped_index))
        {
            var prop = player.Prop(slot.equipped_player_equipment_id);
            var level = Tables.EquipmentLevel.Row(prop.equipment_level_id).EquipmentLevel;
            if (prop.player_sub_unit_id != 0 || level > player.Rank + EquipmentConstants.UnderPlayerRankOffsetLevel
                || !Props.Suits(prop.Kind, performer, performer.Slots.ElementAtOrDefault(slot.equipped_index - 1)))
                throw Refusal.Impossible($"Prop {prop.player_equipment_id} cannot be worn there.");
            (prop.player_sub_unit_id, prop.equipped_index) = (performer.Id, slot.equipped_index);
            if (request.is_inheritance && prop.grow_level == 0 && before.GetValueOrDefault(slot.equipped_index) is { } old && old != prop)
            {
                prop.PolishTo(old.grow_level);
                old.PolishTo(0);
            }
        }
        return new()
        {
            updated_equipments = [.. before.Values.Union(player.WornBy(performer))], updated_sub_unit = player.Describe(performer),
        };
    }

    public static EquipmentEnhanceResponse Polish(EquipmentEnhanceRequest request, Call call)
    {
        var (player, count) = (call.Player, PriceBands.Positive(request.enhance_count));
        var prop = player.Prop(request.player_equipment_id);
        var steps = Tables.EquipmentGrowResource.Where(row => row.GrowLevel > prop.grow_level).Take(count).ToList();
        if (steps.Count < count || steps[^1].GrowLevel > player.Rank)
            throw Refusal.Impossible("A prop is polished up to the player's rank.");
        var rate = Tables.EquipmentTypeSetting.First(row => row.EquipmentType == prop.Kind.EquipmentType).EnhanceMaterialRate;
        var polishes = Tables.ConsumableItem.AllWith(item => item.EffectType, ConsumableItemEffectType.enhance_equipment);
        foreach (var step in steps)
        {
            call.Ledger.Pay(
                Goods.Coins((int)(step.NecessaryMoney * rate)),
                Goods.Item(polishes[0].Id, (int)(step.NecessaryMaterialStone * rate)),
                Goods.Item(polishes[1].Id, (int)(step.NecessaryMaterialCrystal * rate)));
        }
        prop.PolishTo(steps[^1].GrowLevel);
        player.Count(Goal.Polishes, count);
        return new()
        {
            equipment = prop,
            updated_sub_unit = prop.player_sub_unit_id == 0 ? new() : player.Describe(player.Performer(prop.player_sub_unit_id)),
        };
    }

    public static EquipmentFragmentCompositionResponse Assemble(EquipmentFragmentCompositionRequest request, Call call)
    {
        var parts = Tables.EquipmentFragment.Row(request.equipment_fragment_id);
        call.Ledger.Pay(new Goods(ItemType.equipment_fragment, parts.Id, parts.NecessaryNumber), Goods.Coins(parts.NecessaryMoney));
        var kind = Tables.Equipment.Row(parts.DestinationEquipmentId);
        return new()
        {
            inserted_equipment = kind.IsUnitExclusive
                ? Make(kind, level: 1, EquipmentGradeType.r_grade, call)
                : Make(kind, Props.LevelIn(call.Player.ClearedScene), EquipmentGradeType.s_grade, call),
        };
    }

    /// <summary>Each cloth makes one prop with the first level of its sheen.</summary>
    public static EquipmentDesignMakeByItemResponse MakeFromCloth(EquipmentDesignMakeByItemRequest request, Call call)
    {
        var effect = (ConsumableItemEffectType)request.consumable_item_effect_type;
        var (ace, legend) = effect switch
        {
            ConsumableItemEffectType.make_ace_aura => (Tables.EquipmentAceAuraEffect[1].DiffAuraCount, 0),
            ConsumableItemEffectType.make_legend_aura => (0, Tables.EquipmentLegendAuraEffect[1].DiffAuraCount),
            _ => throw Refusal.Impossible($"No prop is made by {effect}."),
        };
        ItemHandlers.Use(ItemHandlers.ItemFor(effect), request.quantity, call);
        var (kinds, level) = (Props.Ordinary, Props.LevelIn(call.Player.ClearedScene));
        var made = Enumerable.Range(0, request.quantity)
            .Select(_ => Make(call.Dice.Pick(kinds), level, EquipmentGradeType.s_grade, call)).ToArray();
        foreach (var prop in made)
            (prop.ace_aura_point, prop.legend_aura_point) = (ace, legend);
        return new() { equipments = made };
    }

    static EquipmentEquipment Make(EquipmentData kind, int level, EquipmentGradeType grade, Call call) => call.Player.IsPropRoomFull
        ? throw Refusal.Impossible("The prop room is full.")
        : call.Player.Keep(Props.Make(kind, level, grade, call.Dice));
}
