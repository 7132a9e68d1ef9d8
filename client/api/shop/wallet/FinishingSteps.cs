/*
 * Applies marketplace replies to the local entities once a response finishes. A purchase updates
 * the items, a cancellation passes its sub-units to the breed, unit and earn data, and a sale
 * removes the unit and its equipment.
 */
namespace Korvane.Network.Apis;

public partial class MarketplaceBuyResponse
{
    public override void OnFinishResponse() => updated_items.ToItemsUpdateEntity();
}

public partial class MarketplaceCancelResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<PlayerBreedEntity>()?.Update(cancel_player_breed_sub_unit);
        cancel_player_sub_unit.ToUpdateEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(cancel_player_earn_produce_sub_unit);
        // Comes last, so whoever handles the message finds the entities already updated.
        Broker.Default.Publish(new MarketplaceCanceledMessage());
    }
}

public partial class MarketplaceSellResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<PlayerUnitEntity>()?.RemoveUnits([Request.sell_player_sub_unit_id]);
        // An empty list ends the step here, so neither the equipment nor the decks are touched.
        if (removed_player_equipment_ids.Length == 0)
            return;
        EntityRepository.Get<PlayerEquipmentEntity>()?.RemoveEquipmentsFromUnit(removed_player_equipment_ids);
        EntityRepository.Get<DeckEntity>()?.UpdateEquipments();
    }
}
