/*
 * Sends a ranking event id to /api/physical_reward/top and receives the player's reward ids, which
 * PhysicalRewardPlayerPhysicalReward resolves into rows.
 */
namespace Korvane.Network.Apis;

public sealed partial class PhysicalRewardTopRequest : ApiRequest<PhysicalRewardTopRequest, PhysicalRewardTopResponse>
{
    public int ranking_event_id;

    public override string GetPath => "/api/physical_reward/top";
}

public sealed partial class PhysicalRewardTopResponse : ApiResponse<PhysicalRewardTopRequest, PhysicalRewardTopResponse>
{
    public PhysicalRewardPlayerPhysicalReward physical_reward = new();
}
