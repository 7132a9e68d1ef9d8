/*
 * Applies pass responses to the shared entities: stage-up passes go to StageUpPassEntity, mission
 * passes to MissionPassEntity, and items and achieved missions to theirs. Responses that carry
 * has_unreceived_charge_rewards also set the charge badge, if PlatformProductsEntity exists.
 */
namespace Korvane.Network.Apis;

public partial class StageUpPassListResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<StageUpPassEntity>()?.Update(list);
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
    }
}

public partial class StageUpPassDetailResponse
{
    public override void OnFinishResponse()
    {
        // The passes arrive beside their group, so they are put into it before the entity receives
        // it; otherwise it would get a group without this pass list.
        pass_group.SetPassList(pass_list);
        EntityRepository.Get<StageUpPassEntity>()?.Update(pass_group);
    }
}

public partial class StageUpPassBuyResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // Same order as for the detail: fill the group, then hand it over.
        pass_group.SetPassList(pass_list);
        EntityRepository.Get<StageUpPassEntity>()?.Update(pass_group);
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
    }
}

public partial class StageUpPassReceiveDailyBonusResponse
{
    public override void OnFinishResponse()
    {
        // Here the pass state is updated before items and missions, while a purchase does it after
        // them.
        pass_group.SetPassList(pass_list);
        EntityRepository.Get<StageUpPassEntity>()?.Update(pass_group);
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class MissionPassTopResponse
{
    public override void OnFinishResponse()
    {
        // The first response creates the entity and later ones update it, so a held reference
        // stays valid.
        if (EntityRepository.GetOrNull<MissionPassEntity>() is { } entity)
            entity.Update(campaign);
        else
            EntityRepository.Set(new MissionPassEntity(campaign));
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
    }
}

public partial class MissionPassReceiveRewardResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Takes the whole response, and does nothing if no pass entity is found.
        EntityRepository.Get<MissionPassEntity>()?.UpdateReceivedRewardIds(this);
        achieved_missions.ToInstantMissionEntity();
    }
}
