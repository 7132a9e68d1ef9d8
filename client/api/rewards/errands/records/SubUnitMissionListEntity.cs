/*
 * Achieved and received flags of one sub unit mission.
 */
namespace Korvane.Network.Apis;

public sealed partial class SubUnitMissionListEntity
{
    public bool is_achieved;
    public bool is_received;
    public int sub_unit_mission_id;
}
