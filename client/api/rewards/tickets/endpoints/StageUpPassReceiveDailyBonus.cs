/*
 * Claims the daily bonus of one pass, and returns the item changes together with the state of the
 * group and its passes.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassReceiveDailyBonusRequest
    : ApiRequest<StageUpPassReceiveDailyBonusRequest, StageUpPassReceiveDailyBonusResponse>
{
    public int pass_id;

    public override string GetPath => "/api/stage_up_pass/receive_daily_bonus";
}

public sealed partial class StageUpPassReceiveDailyBonusResponse
    : ApiResponse<StageUpPassReceiveDailyBonusRequest, StageUpPassReceiveDailyBonusResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public StageUpPassPassGroup pass_group = new();
    /// <summary>
    /// Needs SetPassList to reach pass_group, which also sorts it by stage_number.
    /// </summary>
    public StageUpPassPass[] pass_list = [];
    public ItemUpdatedItem[] updated_items = [];
}
