/*
 * Carries present and present party answers into the client's stored entities. A list answer
 * creates or updates PresentsEntity, and a receive answer takes the received presents out of it
 * and then spreads their contents to items, units, missions, breeding, earn produce and decks.
 * Entities are reached with null-conditional calls, so a step is skipped when its entity is not
 * there.
 */
using Korvane.Town.Present;

namespace Korvane.Network.Apis;

public partial class PresentListResponse
{
    public PresentTabType PresentTabType => (PresentTabType)type;

    public override void OnFinishResponse()
    {
        // The entity is built from the first list answer; later answers update that same object,
        // so whoever holds a reference to it keeps seeing current data.
        if (EntityRepository.GetOrNull<PresentsEntity>() is { } box)
            box.Update(PresentTabType, presents, total_count);
        else
            EntityRepository.Set(new PresentsEntity(PresentTabType, presents, total_count));
    }
}

public partial class PresentReceiveResponse
{
    public PresentTabType PresentTabType => (PresentTabType)type;
    public UnitPlayerSubUnit[] ReceiveSubUnits => received_sub_units;

    public override void OnFinishResponse()
    {
        // Removal goes by the ids the answer reports, not those that were requested. Without a
        // stored list there is nothing to trim and the step is skipped.
        EntityRepository.GetOrNull<PresentsEntity>()?.Remove(PresentTabType, received_present_ids, total_count);
        updated_items.ToItemsUpdateEntity();
        foreach (var unit in received_sub_units)
        {
            unit.ToUpdateEntity();
            // The fragment entity is keyed by the kind of unit, so it takes unit_id and not the
            // owned unit's own id.
            EntityRepository.Get<PlayerSubUnitFragmentEntity>()?.SetOpened(unit.character.unit_id);
        }
        // Published after the loop, so that a listener finds the whole batch stored. Three
        // received units give one message, and none gives no message.
        if (received_sub_units.Length > 0)
            Broker.Default.Publish(new UnitOpenedMessage());
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(received_earn_produce_sub_units);
        EntityRepository.Get<PlayerBreedEntity>()?.Update(received_player_breed_sub_units);
        EntityRepository.Get<DeckEntity>()?.UpdateLinkSkillConditionUnitCount(link_skill_condition_unit_count);
    }
}

public partial class PresentPartyTopResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PresentPartyEntity>()?.UpdateMembers(members);
}

public partial class PresentPartyPresentResponse
{
    public override void OnFinishResponse()
    {
        // The point value is after_point, the state after the gift, so it is passed on as it is
        // and nothing is added up here.
        EntityRepository.Get<PresentPartyEntity>()?.UpdatePoint(target_member_id, after_point);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}
