/*
 * Loads one pass group by id. Its passes come in a separate array, so hand pass_list to
 * SetPassList before using PassList.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassDetailRequest : ApiRequest<StageUpPassDetailRequest, StageUpPassDetailResponse>
{
    public int pass_group_id;

    public override string GetPath => "/api/stage_up_pass/detail";
}

public sealed partial class StageUpPassDetailResponse : ApiResponse<StageUpPassDetailRequest, StageUpPassDetailResponse>
{
    public StageUpPassPassGroup pass_group = new();
    public StageUpPassPass[] pass_list = [];
}
