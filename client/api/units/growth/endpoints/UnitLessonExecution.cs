/*
 * Sends lesson entries for one sub-unit to /api/unit/lesson/execution. The response brings the
 * updated unit together with lesson seeds, whose item_id and seed pair has the same shape as the
 * one in the entries sent.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLessonExecutionRequest : ApiRequest<UnitLessonExecutionRequest, UnitLessonExecutionResponse>
{
    public UnitLessonExecutionInfo[] lesson_execution_infos = [];
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/lesson/execution";
}

public sealed partial class UnitLessonExecutionResponse : ApiResponse<UnitLessonExecutionRequest, UnitLessonExecutionResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public UnitLessonSeed[] lesson_seeds = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_unit = new();
}
