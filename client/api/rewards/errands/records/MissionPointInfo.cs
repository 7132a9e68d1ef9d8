/*
 * Current points together with the missions that belong to them.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPointInfo
{
    public int current_point;
    public MissionListEntity[] entities = [];
}
