/*
 * Chooses which values a query for several players asks for; both start false.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerMultiplePlayersDataRequestDataType
{
    public bool last_loggedin_at;
    public bool total_battle_point;
}
