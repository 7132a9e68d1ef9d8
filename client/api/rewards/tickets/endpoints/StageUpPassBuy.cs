/*
 * Buys one pass, sending the player's current item info with its id, and brings back the group,
 * its passes and the changed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassBuyRequest : ApiRequest<StageUpPassBuyRequest, StageUpPassBuyResponse>
{
    public ItemEntity current_item_info = new();
    public int pass_id;

    public override string GetPath => "/api/stage_up_pass/buy";
}

public sealed partial class StageUpPassBuyResponse : ApiResponse<StageUpPassBuyRequest, StageUpPassBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public bool has_unreceived_charge_rewards;
    public StageUpPassPassGroup pass_group = new();
    public int pass_id;
    /// <summary>
    /// Comes beside pass_group, whose PassList stays null until SetPassList is given these.
    /// </summary>
    public StageUpPassPass[] pass_list = [];
    public ItemUpdatedItem[] updated_items = [];
}
