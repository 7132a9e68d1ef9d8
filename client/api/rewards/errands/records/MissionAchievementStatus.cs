/*
 * Raw status fields; the times are texts that the typed properties parse.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionAchievementStatus
{
    public string achieved_at = "";
    public int mission_category;
    public int mission_id;
    public string open_at = "";
    public string received_at = "";
}
