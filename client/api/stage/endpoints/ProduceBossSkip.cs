/*
 * Skips boss battles on one stage for a given number of challenges. The response brings a reward
 * and today's clear count but, unlike a boss start, no battle result or resource.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBossSkipRequest : ApiRequest<ProduceBossSkipRequest, ProduceBossSkipResponse>
{
    public int challenge_count;
    public int stage_id;

    public override string GetPath => "/api/produce/boss/skip";
}

public sealed partial class ProduceBossSkipResponse : ApiResponse<ProduceBossSkipRequest, ProduceBossSkipResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public ProduceReward reward = new();
    public int today_clear_count;
}
