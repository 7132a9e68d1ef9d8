namespace Korvane.Network.Apis;

/// <summary>The selections that the equipment screens offer. All keep the given order unless they name one.</summary>
public static class EquipmentFilterExtensions
{
    extension(IEnumerable<EquipmentEquipment> models)
    {
        public IEnumerable<EquipmentEquipment> InInventory() => models.Where(piece => !piece.IsEquipped);

        public IEnumerable<EquipmentEquipment> Equipped() => models.Where(piece => piece.IsEquipped);

        public IEnumerable<EquipmentEquipment> NotAura() => models.Where(piece => !piece.IsAura);

        public IEnumerable<EquipmentEquipment> NotSetEquipment() => models.Where(piece => !piece.IsSetEquipment);

        public IEnumerable<EquipmentEquipment> NotPersonalEquipment() => models.Where(piece => !piece.HasPersonalStatus);

        public IEnumerable<EquipmentEquipment> InInventoryWithGradeType(EquipmentGradeType gradeType) =>
            models.InInventory().Where(piece => piece.GradeType == gradeType);

        /// <summary>What goes when a whole grade is sold or unpicked: never a piece that is kept safe.</summary>
        public IEnumerable<EquipmentEquipment> SalableEquipmentsWithGradeType(EquipmentGradeType gradeType) =>
            models.InInventoryWithGradeType(gradeType).Where(piece => piece.IsSalable && !piece.IsLocked);

        /// <summary>Sheen first, then sets, the better grades, and weapons before coats and charms.</summary>
        public IOrderedEnumerable<EquipmentEquipment> InDisplayOrder() => models.OrderBy(DisplayPlace);

        public IEnumerable<EquipmentEquipment> RemakeSourceSelections() => models.InInventory().NotAura().NotSetEquipment()
            .OrderBy(piece => piece.grade_type).ThenBy(piece => piece.Score).ThenBy(piece => piece.player_equipment_id);

        public IEnumerable<EquipmentEquipment> AbsorptionSourceAuraDefault() =>
            models.OrderBy(piece => piece.Level).ThenBy(piece => piece.Score).ThenByDescending(piece => piece.player_equipment_id);

        /// <summary>Pieces with both auras come first, but only a destination with both may consume them.</summary>
        public IEnumerable<EquipmentEquipment> AbsorptionSelectionsInInventoryExcept(EquipmentEquipment destination)
        {
            var (takesAce, takesLegend) = destination.AbsorbableAuras();
            return models.InInventoryExcept(destination).NotSetEquipment().NotPersonalEquipment()
                .Where(piece => piece.AuraEffectColorType switch
                {
                    AuraEffectColorType.Star => destination.IsStarAura && (takesAce || takesLegend),
                    AuraEffectColorType.Ace => takesAce,
                    AuraEffectColorType.Legend => takesLegend,
                    _ => false,
                })
                .AbsorptionSourceAuraDefault()
                .OrderBy(piece => piece.AuraEffectColorTypeSortOrder);
        }

        /// <summary>Pieces of the same kind that have just the aura the destination lacks.</summary>
        public IEnumerable<EquipmentEquipment> UnionSourceSelections(EquipmentEquipment destination)
        {
            if (destination.IsStarAura)
                Log.Warning("双ステータス神器には融合できません。");
            if (destination.IsStarAura || !destination.IsAura)
                return [];
            var lacking = destination.IsAceAura ? AuraEffectColorType.Legend : AuraEffectColorType.Ace;
            return models.InInventoryExcept(destination).Where(piece =>
                piece.AuraEffectColorType == lacking
                && piece.EquipmentType == destination.EquipmentType
                && piece.EquipmentData?.EquipableUnitType == destination.EquipmentData?.EquipableUnitType);
        }

        IEnumerable<EquipmentEquipment> InInventoryExcept(EquipmentEquipment other) =>
            models.InInventory().Where(piece => piece.player_equipment_id != other.player_equipment_id);
    }

    // One number, sixteen bits for each criterion: thousands of props sort faster by it as by a tuple.
    static long DisplayPlace(EquipmentEquipment piece) => ((long)piece.AuraEffectColorTypeSortOrder << 48)
        + (piece.IsSetEquipment ? 0 : 1L << 32) - ((long)piece.grade_type << 16) + (int)piece.EquipmentType;
}
