/*
 * Applies the results of a bonus claim to the player's data when the reply has arrived.
 */
namespace Korvane.Network.Apis;

public partial class DailyChargeBonusReceiveResponse
{
    public override void OnFinishResponse() => updated_items.ToItemsUpdateEntity();
}

public partial class DailyChargeBonusExReceiveResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // Takes the badge from the campaign in the reply, and is skipped if no HomeEntity exists
        // yet.
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForDailyChargeBonusEx(campaign.campaign_id, campaign.CanReceiveAny);
    }
}
