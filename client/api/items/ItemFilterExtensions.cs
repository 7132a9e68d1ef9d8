namespace Korvane.Network.Apis;

public static class ItemFilterExtensions
{
    /// <summary>The aura items that the piece can still take, ace before legend, the best of each first.</summary>
    public static IEnumerable<ConsumableItem> AbsorptionSelections(this IEnumerable<ConsumableItem> models, EquipmentEquipment destination)
    {
        var (takesAce, takesLegend) = destination.AbsorbableAuras();
        var ace = takesAce ? models.OrderByEffectValueDescendings(ConsumableItemEffectType.ace_aura_point) : [];
        var legend = takesLegend ? models.OrderByEffectValueDescendings(ConsumableItemEffectType.legend_aura_point) : [];
        return ace.Concat(legend);
    }

    public static IEnumerable<ConsumableItem> OrderByEffectValueDescendings(
        this IEnumerable<ConsumableItem> models, ConsumableItemEffectType type) =>
        models.Where(model => model.ItemData?.EffectType == type).OrderByDescending(model => model.ItemData!.EffectValue);
}
