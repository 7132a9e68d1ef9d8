/*
 * Lists the open raid bosses beside a prohibited period and the present chance's expiry as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventOverview
{
    public int[] open_raid_boss_ids = [];
    public string present_chance_expire_at = "";
    public GameEventProhibitedPeriod prohibited_period = new();
}
