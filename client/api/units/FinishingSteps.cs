/*
 * Applies the answers of unit actions to the entities that screens read. Each OnFinishResponse
 * override stores what its answer carries, such as items, units, missions, breeding or deck data,
 * and many then publish UpdatedUnitMessage through the Broker. The message follows the storing of
 * the units it is about, so that listeners read new values. Where an answer does not name the
 * unit, the handler takes its id from the Request. Entities are reached through null-conditional
 * calls, and a missing one leaves its step out.
 */
namespace Korvane.Network.Apis;

public partial class UnitListResponse
{
    /// <summary>
    /// Stores the units without publishing UpdatedUnitMessage from here.
    /// </summary>
    public override void OnFinishResponse() => sub_units.ToUpdateEntity();
}

public partial class UnitAwakenResponse
{
    public override void OnFinishResponse()
    {
        // The answer brings a new token_id and no whole unit, so the held unit is changed in
        // place. UnitCharacter.IsAwakened is computed from token_id, so a positive value makes the
        // unit awakened at once. When the unit is not held, the assignment is skipped.
        EntityRepository.Get<PlayerUnitEntity>()?.GetSubUnit(Request.player_sub_unit_id)?.character.token_id = token_id;
        updated_items.ToItemsUpdateEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(player_earn_produce_sub_unit, sub_unit_awaken_count);
    }
}

public partial class UnitLiteAwakenResponse
{
    public override void OnFinishResponse()
    {
        // Changes the held unit in place as awakening does, but sets a flag and leaves token_id
        // alone, so IsAwakened keeps its value while IsLiteAwakened becomes true.
        EntityRepository.Get<PlayerUnitEntity>()?.GetSubUnit(Request.player_sub_unit_id)?.character.is_lite_awakened = true;
        updated_items.ToItemsUpdateEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(player_earn_produce_sub_unit);
    }
}

public partial class UnitBreakthroughResponse
{
    /// <summary>
    /// What changed in the unit, for whoever shows the result. It is null until OnFinishResponse
    /// has run, and stays null when there is no PlayerUnitEntity to compare with.
    /// </summary>
    public UnitUpdateDifference? Diff { get; private set; }

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Storing the unit is also what yields the difference, so this must run once per answer: a
        // second run would compare the unit with its already updated self.
        Diff = updated_unit.ToUpdateEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<DeckEntity>()?.UpdateLinkSkillConditionUnitCount(link_skill_condition_unit_count);
    }
}

public partial class UnitCharacterRankUnlockResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Several units are stored, since the rank belongs to the character and can touch more
        // than one of its units.
        sub_units.ToUpdateEntity();
        EntityRepository.Get<ArchiveEntity>()?.UpdateRank(updated_character_rank);
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class UnitDisassembleResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // The units to remove are those that were requested, as the handler takes no unit ids from
        // the answer; the equipment ids below do come from the answer.
        EntityRepository.Get<PlayerUnitEntity>()?.RemoveUnits(Request.player_sub_unit_ids);
        EntityRepository.Get<PlayerEquipmentEntity>()?.RemoveEquipmentsFromUnit(removed_player_equipment_ids);
    }
}

public partial class UnitEarnLevelEnhanceResponse
{
    public override void OnFinishResponse()
    {
        // Only the earn produce record is replaced here; the message is still published so that
        // unit screens refresh.
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(player_earn_produce_sub_unit);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
    }
}

public partial class UnitEquipmentOverwriteRequest
{
    /// <summary>For a sender who shows the changes of several answers as one.</summary>
    public bool IsShownBySender { get; init; }
}

public partial class UnitEquipmentOverwriteResponse
{
    public override void OnFinishResponse()
    {
        sub_unit_mission.ToUpdateEntity();
        updated_equipments.UpdateEntity(this);
        // Both branches store the unit. When the sender shows the changes, that is all; otherwise
        // UpdateWithParameterBox also opens the parameter box, and it passes over a record with
        // the empty unit id.
        if (Request.IsShownBySender)
            updated_sub_unit.ToUpdateEntity();
        else
            updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
    }
}

/// <summary>The lesson screen applies the unit itself, when its presentation has got that far.</summary>
public partial class UnitLessonExecutionResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Here the hot deals are not suppressed, whereas the answers that open a unit or upgrade
        // an avatar pass true.
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class UnitPassiveSkillForgetResponse
{
    public override void OnFinishResponse()
    {
        achieved_missions.ToInstantMissionEntity();
        updated_items.ToItemsUpdateEntity();
        player_sub_unit.ToUpdateEntity();
        // The breeding record is kept apart from the unit and stored as well, because the count of
        // skills acquired by breeding is read from there.
        EntityRepository.Get<PlayerBreedEntity>()?.Update(player_breed_sub_unit);
    }
}

public partial class UnitTrainingPassingResponse
{
    /// <summary>
    /// Stores items and missions and no unit, so no UpdatedUnitMessage is published.
    /// </summary>
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class UnitTrainingSkipResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // The units are stored before the message goes out, so a listener that reloads on it finds
        // their new values.
        updated_units.ToUpdateEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class UnitTrainingSubmitResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        updated_units.ToUpdateEntity();
        // The flag is false because this message comes from an action on units and not from
        // loading the unit list.
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }
}
