/*
 * Pairs the request that claims the reward named by home_reward_id with the answer listing the
 * missions it achieved and the items it changed.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeRewardReceiveRequest : ApiRequest<HomeRewardReceiveRequest, HomeRewardReceiveResponse>
{
    public int home_reward_id;

    public override string GetPath => "/api/home/reward/receive";
}

public sealed partial class HomeRewardReceiveResponse : ApiResponse<HomeRewardReceiveRequest, HomeRewardReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}
