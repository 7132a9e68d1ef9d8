/*
 * Applies breeding answers to the locally stored entities and exposes previews of the result. A
 * preparation response marks breeding as enabled and stores both units' breed records; a choice
 * response marks it as disabled and stores the outcome. A continue response offers the same
 * preview but stores nothing. The two recovery responses refresh only the items and one breed
 * record.
 */
namespace Korvane.Network.Apis;

/// <summary>What a breeding would make of the unit, for the player to take or leave.</summary>
public interface IAfterUnitBreedResponse
{
    EquipmentType[] AfterSubEquipmentTypes { get; }
    UnitTalentType AfterTalentType { get; }
    long[] AfterBattleSkillLevelIds { get; }
    int[] AfterPassiveSkillIds { get; }
}

public partial class UnitBreedPreparationResponse : IAfterUnitBreedResponse
{
    public EquipmentType[] AfterSubEquipmentTypes => after_sub_equipment_slots.ToEquipmentTypes();
    /// <summary>
    /// The cast is unchecked, so a number without a matching enum member passes through as an
    /// undefined value.
    /// </summary>
    public UnitTalentType AfterTalentType => (UnitTalentType)after_talent_type;
    public long[] AfterBattleSkillLevelIds => after_battle_skill_level_ids;
    public int[] AfterPassiveSkillIds => after_passive_skill_ids;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        var breeding = EntityRepository.Get<PlayerBreedEntity>();
        // Without a stored breed entity the flag and both records are skipped, while items and
        // rank conditions are still applied.
        breeding?.EnableBreeding();
        breeding?.Update([base_player_breed_sub_unit, consumed_player_breed_sub_unit]);
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class UnitBreedContinueResponse : IAfterUnitBreedResponse
{
    public EquipmentType[] AfterSubEquipmentTypes => after_sub_equipment_slots.ToEquipmentTypes();
    public UnitTalentType AfterTalentType => (UnitTalentType)after_talent_type;
    public long[] AfterBattleSkillLevelIds => after_battle_skill_level_ids;
    public int[] AfterPassiveSkillIds => after_passive_skill_ids;
}

public partial class UnitBreedChoiceResponse
{
    public override void OnFinishResponse()
    {
        division_updated_items.ToItemsUpdateEntity();
        var breeding = EntityRepository.Get<PlayerBreedEntity>();
        // Ends the state that the preparation response switched on, whichever way the player
        // chose.
        breeding?.DisableBreeding();
        breeding?.Update(base_player_breed_sub_unit);
        base_player_sub_unit.ToUpdateEntity();
        // An empty list means no equipment left the unit, so neither equipment nor decks need
        // touching.
        if (removed_player_equipment_ids.Length == 0)
            return;
        // The removal comes before the deck refresh, so that the refresh runs once the equipment
        // is off the unit.
        EntityRepository.Get<PlayerEquipmentEntity>()?.RemoveEquipmentsFromUnit(removed_player_equipment_ids);
        EntityRepository.Get<DeckEntity>()?.UpdateEquipments();
    }
}

public partial class UnitBreedFullRecoverBreededCountResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<PlayerBreedEntity>()?.Update(player_breed_sub_unit);
    }
}

public partial class UnitBreedFullRecoverCooldownResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<PlayerBreedEntity>()?.Update(player_breed_sub_unit);
    }
}
