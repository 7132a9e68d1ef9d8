/*
 * Claims chosen rewards of one campaign. The reply names the rewards received in its own array,
 * apart from those asked for, with the item changes and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassReceiveRewardRequest : ApiRequest<MissionPassReceiveRewardRequest, MissionPassReceiveRewardResponse>
{
    public int campaign_id;
    public int[] reward_ids = [];

    public override string GetPath => "/api/mission_pass/receive_reward";
}

public sealed partial class MissionPassReceiveRewardResponse
    : ApiResponse<MissionPassReceiveRewardRequest, MissionPassReceiveRewardResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] received_reward_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
