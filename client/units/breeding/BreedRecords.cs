/*
 * Adds a unit's breeding record and level to the unit itself, read from the player's breeding
 * data.
 */
namespace Korvane.Town.Breed;

public static class BreedRecords
{
    /// <summary>The fragments that one slot of a breeding takes.</summary>
    public static int FragmentsPerSlot => CommonSettingType.breed_crystal_bonus_required_fragment_quantity.ToValue();

    extension(UnitPlayerSubUnit unit)
    {
        // Looked up afresh at each read; null for a unit without a record.
        public UnitPlayerBreedSubUnit? BreedRecord => EntityRepository.Get<PlayerBreedEntity>().GetPlayerBreedSubUnitOrNull(unit.id);

        public int BreedLevel => unit.BreedRecord?.DisplayBreedLevel ?? UnitPlayerBreedSubUnit.BreedMinLevel;
    }
}
