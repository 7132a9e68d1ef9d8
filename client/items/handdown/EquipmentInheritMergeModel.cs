namespace Pellox.Common;

/// <summary>What moves when one piece is handed down to another: whatever the source has and the destination lacks.</summary>
public sealed class EquipmentInheritMergeModel(EquipmentEquipment sourceModel, EquipmentEquipment destModel)
{
    public bool IsInheritGrowLevel => sourceModel.IsEnhanced && !destModel.IsEnhanced;
    public bool IsInheritAuraStatus => sourceModel.IsAura && !destModel.IsAura;

    /// <summary>The destination as it will be. The record is a preview, and belongs to no entity.</summary>
    public EquipmentEquipment Merge()
    {
        var merged = destModel.CopyUnworn();
        if (IsInheritGrowLevel)
            merged.grow_level = sourceModel.grow_level;
        if (IsInheritAuraStatus)
            (merged.ace_aura_point, merged.legend_aura_point) = (sourceModel.ace_aura_point, sourceModel.legend_aura_point);
        (merged.status_min, merged.status_max) = (merged.GetMinStatus(merged.grow_level), merged.GetMaxStatus(merged.grow_level));
        return merged;
    }
}
