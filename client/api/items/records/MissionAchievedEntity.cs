/*
 * Names one achieved mission by its category and id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionAchievedEntity
{
    public int mission_category;
    public int mission_id;
}
