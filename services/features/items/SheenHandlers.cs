/*
 * Moves the two sheens, lamp and moon, onto a target prop in two ways. Absorb uses up drops and
 * spare props and adds their points, capped by the effect tables. Blend takes the sheen of one
 * spare prop that has just the kind the target lacks. Both change the props in place and describe
 * the target's wearer for the response.
 */
namespace Korvane.Services;

/// <summary>Sheen passes from drops and props to another prop.</summary>
static class SheenHandlers
{
    const int MostMaterials = 6;

    /// <summary>The materials are used up, and what exceeds the highest level is lost.</summary>
    public static EquipmentAuraAbsorptionResponse Absorb(EquipmentAuraAbsorptionRequest request, Call call)
    {
        var player = call.Player;
        var target = player.Prop(request.target_player_equipment_id);
        // Drops and props share one limit, so 4 drops leave room for 2 props.
        var count = request.item_ids.Length + request.player_equipment_ids.Length;
        if (count is 0 or > MostMaterials)
            throw Refusal.Impossible($"Sheen is taken from 1 to {MostMaterials} things.");
        var props = player.SparePropsOf(request.player_equipment_ids);
        var drops = Array.ConvertAll(request.item_ids, id => Tables.ConsumableItem.Row(id));
        (int Lamp, int Moon)[] gifts = [.. drops.Select(PointsOf), .. props.Select(prop => (prop.ace_aura_point, prop.legend_aura_point))];
        // A gift must hold some points, and only of sheens that the target already has. A target
        // at (10, 0) takes (5, 0) but neither (5, 5) nor (0, 0).
        bool Suits((int Lamp, int Moon) gift) => gift is not (0, 0)
            && (gift.Lamp == 0 || target.ace_aura_point > 0) && (gift.Moon == 0 || target.legend_aura_point > 0);
        // The target may not be among its own materials, since those are given up at the end.
        if (props.Any(prop => prop == target || !Props.IsOrdinary(prop.Kind)) || !gifts.All(Suits))
            throw Refusal.Outdated("The prop cannot take sheen from that.");

        call.Ledger.Pay(Goods.Coins(count * EquipmentSettingType.base_need_money_for_absorption.ToValue()));
        Array.ForEach(drops, drop => ItemHandlers.Use(drop, 1, call));
        // Both are read before the target changes, for the check and the level-up flag below.
        var (levelsBefore, pointsBefore) = (LevelsOf(target), target.AuraPoints);
        // The cap is the sum of the steps in the table: steps of 10, 20 and 30 allow 60, so 50
        // plus 25 ends at 60.
        target.ace_aura_point = Math.Min(
            target.ace_aura_point + gifts.Sum(gift => gift.Lamp), Tables.EquipmentAceAuraEffect.Sum(row => row.DiffAuraCount));
        target.legend_aura_point = Math.Min(
            target.legend_aura_point + gifts.Sum(gift => gift.Moon), Tables.EquipmentLegendAuraEffect.Sum(row => row.DiffAuraCount));
        if (target.AuraPoints <= pointsBefore)
            throw Refusal.Outdated("The prop can hold no more of that sheen.");
        return new()
        {
            updated_equipments = [target],
            deleted_player_equipment_ids = player.GiveUp(props),
            is_aura_level_up = LevelsOf(target) != levelsBefore,
            updated_sub_unit = player.DescribeWearer(target),
        };
    }

    /// <summary>The other prop stays, without its sheen.</summary>
    public static EquipmentAuraUnionResponse Blend(EquipmentAuraUnionRequest request, Call call)
    {
        var target = call.Player.Prop(request.base_player_equipment_id);
        var giver = call.Player.SparePropsOf([request.material_player_equipment_id])[0];
        // One prop must have only lamp and the other only moon: (20, 0) with (0, 35) passes, (20,
        // 5) with (0, 35) does not.
        var complement = (target.ace_aura_point, target.legend_aura_point, giver.ace_aura_point, giver.legend_aura_point)
            is ( > 0, 0, 0, > 0) or (0, > 0, > 0, 0);
        if (!complement
            || giver.Kind.EquipmentType != target.Kind.EquipmentType || giver.Kind.EquipableUnitType != target.Kind.EquipableUnitType)
            throw Refusal.Outdated("Only props of one kind, each with the sheen that the other lacks, are blended.");
        call.Ledger.Pay(
            Goods.Coins(EquipmentSettingType.need_money_for_union.ToValue()),
            new Goods(ItemType.legend_point, 0, EquipmentSettingType.need_legend_point_for_union.ToValue()));
        giver.PassSheenTo(target);
        return new() { updated_equipments = [giver, target], updated_sub_unit = call.Player.DescribeWearer(target) };
    }

    /// <summary>
    /// Items with any other effect yield (0, 0), which Suits refuses.
    /// </summary>
    static (int Lamp, int Moon) PointsOf(ConsumableItemData drop) => drop.EffectType switch
    {
        ConsumableItemEffectType.ace_aura_point => (drop.EffectValue, 0),
        ConsumableItemEffectType.legend_aura_point => (0, drop.EffectValue),
        _ => (0, 0),
    };

    /// <summary>
    /// A level is null when no row is found for the points, so going from null to 1 also counts as
    /// a change.
    /// </summary>
    static (int?, int?) LevelsOf(EquipmentEquipment prop) => (
        EquipmentEquipment.GetAceAuraEffectByPoint(prop.ace_aura_point)?.AceAuraLevel,
        EquipmentEquipment.GetLegendAuraEffectByPoint(prop.legend_aura_point)?.LegendAuraLevel);
}
