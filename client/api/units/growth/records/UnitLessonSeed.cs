/*
 * Pairs an item id with its seed array in lesson responses.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLessonSeed
{
    public int item_id;
    public uint[] seed = [];
}
