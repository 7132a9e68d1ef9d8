/*
 * Turns the weighted rows of the master data into percentages for the talent and for each
 * sub-equipment slot. The constructor picks the rows that fit the two units and the bonus item,
 * Chances scales their weights, and ProbabilityOf looks up a single type in the result.
 */
namespace Korvane.Town.Breed;

/// <param name="Probability">In percent.</param>
public sealed record BreedChance<T>(T Type, float Probability);

public static class BreedChances
{
    /// <summary>
    /// A type without a row has a chance of 0.
    /// </summary>
    public static float ProbabilityOf<T>(this BreedChance<T>[] chances, T type) where T : struct, Enum =>
        Array.Find(chances, chance => chance.Type.Equals(type))?.Probability ?? 0;
}

/// <summary>The odds of a breeding's talent and slots. The local services draw from the very same.</summary>
public sealed class BreedProbabilityModel
{
    public BreedProbabilityModel(UnitCharacter baseUnit, UnitCharacter partnerUnit, int bonusItemId)
    {
        var tables = MasterDataManager.Current;
        // A partner of normal talent is treated as having the base unit's own talent.
        var partnerTalent = partnerUnit.TalentType == UnitTalentType.normal ? baseUnit.TalentType : partnerUnit.TalentType;
        // Without an item, or with an id that has no row, the bonus type stays 0.
        if (bonusItemId != 0)
            BonusTalentType = (UnitTalentType)(tables.ConsumableItem.FirstOrDefaultWithErrorLog(bonusItemId)?.EffectValue ?? 0);
        // The item id is part of the key, so each item has its own rows, and 0 selects those for a
        // breeding without one.
        TalentTypeTable = Chances(
            from row in tables.BreedTalentTypeTable
            where (row.BaseTalentType, row.ConsumedTalentType, row.BonusItemId) == (baseUnit.TalentType, partnerTalent, bonusItemId)
            select (row.ToTalentType, row.Weight));

        var partnerSlots = partnerUnit.SubEquipmentTypes;
        // Slots are paired by position. Where the partner has fewer slots than the base unit, the
        // base's own type stands in: with three against two, the third is looked up as own with
        // own.
        EquipmentTypeTable = [.. baseUnit.SubEquipmentTypes.Select((own, slot) => Chances(
            from row in tables.BreedEquipmentTypeTable
            where row.BaseEquipmentType == own && row.ConsumedEquipmentType == (slot < partnerSlots.Length ? partnerSlots[slot] : own)
            select (row.ToEquipmentType, row.Weight)))];
    }

    public BreedChance<UnitTalentType>[] TalentTypeTable { get; }

    /// <summary>The type that the bonus item favours; 0 without one.</summary>
    public UnitTalentType BonusTalentType { get; }

    /// <summary>For each sub-equipment slot of the base unit.</summary>
    public BreedChance<EquipmentType>[][] EquipmentTypeTable { get; }

    static BreedChance<T>[] Chances<T>(IEnumerable<(T Type, int Weight)> rows)
    {
        // Weights of 1 and 3 become 25 and 75 percent. No rows, or a total of 0, give an empty
        // table, which avoids dividing by zero and reads as 0 for every type.
        var total = rows.Sum(row => row.Weight);
        return total > 0 ? [.. rows.Select(row => new BreedChance<T>(row.Type, row.Weight * 100f / total))] : [];
    }
}
