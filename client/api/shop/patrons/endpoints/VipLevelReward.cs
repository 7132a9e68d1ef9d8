/*
 * Requests the VIP level reward; the answer states the levels concerned as a pair, from_level and
 * to_level.
 */
namespace Korvane.Network.Apis;

public sealed partial class VipLevelRewardRequest : ApiRequest<VipLevelRewardRequest, VipLevelRewardResponse>
{
    public override string GetPath => "/api/vip/level_reward";
}

public sealed partial class VipLevelRewardResponse : ApiResponse<VipLevelRewardRequest, VipLevelRewardResponse>
{
    public int from_level;
    public int to_level;
}
