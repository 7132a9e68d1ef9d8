/*
 * Lists the pass groups. No passes come along, so IsStageDown and IsSoldOutAllPass answer false
 * for a group until SetPassList is called.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassListRequest : ApiRequest<StageUpPassListRequest, StageUpPassListResponse>
{
    public bool is_display_advertisement_skip;

    public override string GetPath => "/api/stage_up_pass/list";
}

public sealed partial class StageUpPassListResponse : ApiResponse<StageUpPassListRequest, StageUpPassListResponse>
{
    public bool has_unreceived_charge_rewards;
    public StageUpPassPassGroup[] list = [];
}
