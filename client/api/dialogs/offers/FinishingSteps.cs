/*
 * Carries the results of a hot deal purchase and of VIP level rewards into the client's entities
 * when the answers finish.
 */
namespace Korvane.Network.Apis;

public partial class HotdealBuyResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class VipLevelRewardResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PlayerEntity>()?.Player.UpdateLastRewardReceivedVipLevel(to_level);
}
