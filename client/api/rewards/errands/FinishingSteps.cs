/*
 * Overrides OnFinishResponse so that mission responses pass their data on to the shared entities
 * in EntityRepository. List and detail responses refresh PlayerMissionListEntity, while responses
 * with achieved missions add them to PlayerInstantMissionEntity, which is created on first use.
 */
namespace Korvane.Network.Apis;

public partial class MissionAchieveSetPasIdpwResponse
{
    public override void OnFinishResponse() => achieved_missions.ToInstantMissionEntity();
}

public partial class MissionListResponse
{
    public override void OnFinishResponse()
    {
        // GetOrCreate makes the list entity on first use, while the instant missions below are
        // told only if their entity is found.
        PlayerMissionListEntity.GetOrCreate().Update(this);
        EntityRepository.Get<PlayerInstantMissionEntity>()?.ServerFirstAchieved(main);
    }
}

public partial class MissionCampaignListResponse
{
    public override void OnFinishResponse()
    {
        PlayerMissionListEntity.GetOrCreate().Update(this);
        EntityRepository.Get<PlayerInstantMissionEntity>()?.ServerFirstAchieved(campaign);
    }
}

public partial class MissionPickupListResponse
{
    public override void OnFinishResponse() => PlayerMissionListEntity.GetOrCreate().Update(this);
}

public partial class MissionUnitCampaignDetailResponse
{
    public override void OnFinishResponse() => PlayerMissionListEntity.GetOrCreate().Update(campaign);
}

public partial class MissionReceiveResponse
{
    public override void OnFinishResponse()
    {
        // Items go first, then the achievements, and only then are the received ids reported.
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // The response carries neither category nor ids, so both are read back from the request.
        var category = (MissionCategory)Request.mission_category;
        // Needs no null check because ToInstantMissionEntity above stores the entity if there was
        // none; keep that order.
        EntityRepository.Get<PlayerInstantMissionEntity>().ResponseAchievedIds(category, Request.mission_ids);
        EntityRepository.Get<MultiPvpEntity>()?.ReceivedMissions(category, Request.mission_ids);
    }
}

public partial class SubUnitMissionReceiveResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        updated_unit.UpdateWithParameterBox();
        // Published after the unit is updated, so that subscribers which read it at once see the
        // new values.
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}
