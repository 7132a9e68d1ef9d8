/*
 * Forms one lesson request entry: an item's seed, count and points.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLessonExecutionInfo
{
    public int add_point;
    public int execution_count;
    public int item_id;
    public uint[] seed = [];
}
