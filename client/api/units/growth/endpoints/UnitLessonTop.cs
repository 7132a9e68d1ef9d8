/*
 * Asks /api/unit/lesson/top with no fields of its own and gets lesson seeds, which pair item ids
 * with seed arrays.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLessonTopRequest : ApiRequest<UnitLessonTopRequest, UnitLessonTopResponse>
{
    public override string GetPath => "/api/unit/lesson/top";
}

public sealed partial class UnitLessonTopResponse : ApiResponse<UnitLessonTopRequest, UnitLessonTopResponse>
{
    public UnitLessonSeed[] lesson_seeds = [];
}
