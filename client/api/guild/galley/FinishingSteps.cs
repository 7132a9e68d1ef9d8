/*
 * Applies backstage and flower stand answers to the client's shared state as each request
 * finishes. Entities are updated before messages are published, so that a subscriber reading the
 * entity finds the new values. Where no entity is held, its update is skipped but the remaining
 * steps still run.
 */
namespace Korvane.Network.Apis;

public partial class BackstageResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<BackstageEntity>()?.Update(this);
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class BackstageBoxLunchBuyResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class BackstageGaugeExtendResponse
{
    public override void OnFinishResponse()
    {
        // Extending touches the gauge alone, so slots, box lunches and units in the entity are
        // left as they are.
        EntityRepository.Get<BackstageEntity>()?.Update(gauge);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class BackstageUnitChangeResponse
{
    public override void OnFinishResponse()
    {
        // Changing a unit also moves the gauge and boosts, so all four parts go in together.
        EntityRepository.Get<BackstageEntity>()?.Update(gauge, box_lunches, updated_sub_units, slots);
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class BackstageUnitParameterChangeResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<BackstageEntity>()?.Update(gauge, box_lunches, updated_sub_units, slots);
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class FlowerStandEnhanceResponse
{
    public override void OnFinishResponse()
    {
        // Here the item changes are also shown to the player as a toast.
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        EntityRepository.Get<GuildFlowerStandEntity>()?.Update(this);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class FlowerStandOverviewResponse
{
    public override void OnFinishResponse()
    {
        // Replaces the entity instead of updating it, so this also works when none is held yet.
        EntityRepository.Set(new GuildFlowerStandEntity(this));
        Broker.Default.Publish(new UpdateFlowerStandEntityMessage());
    }
}
