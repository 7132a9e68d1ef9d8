/*
 * Adds boss challenges for a chosen payment type and quantity. The response returns the boss
 * status as a whole, beside the changed items and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBossAddChallengesRequest : ApiRequest<ProduceBossAddChallengesRequest, ProduceBossAddChallengesResponse>
{
    /// <summary>
    /// A plain int: an enum value has to be cast before it is assigned.
    /// </summary>
    public int payment_type;
    public int quantity;

    public override string GetPath => "/api/produce/boss/add_challenges";
}

public sealed partial class ProduceBossAddChallengesResponse
    : ApiResponse<ProduceBossAddChallengesRequest, ProduceBossAddChallengesResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ProduceBossPlayerStatus boss_status = new();
    public int quantity;
    public ItemUpdatedItem[] updated_items = [];
}
