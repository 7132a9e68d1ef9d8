/*
 * Ties a player, given by player id and world id, to a list of site ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifferencePlayerSiteInfoPlayerSite
{
    public string player_id = "";
    public int[] site_ids = [];
    public int world_id;
}
