/*
 * Progress of one mission; its id is accompanied by category and group.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListEntity
{
    public int achieved_count;
    public bool is_received;
    public int mission_category;
    public int mission_group_id;
    public int mission_id;
}
