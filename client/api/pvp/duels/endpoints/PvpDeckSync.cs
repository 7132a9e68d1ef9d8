/*
 * Sends the fieldless deck sync call and receives the player's record, which OnFinishResponse
 * passes to PvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpDeckSyncRequest : ApiRequest<PvpDeckSyncRequest, PvpDeckSyncResponse>
{
    public override string GetPath => "/api/pvp/deck/sync";
}

public sealed partial class PvpDeckSyncResponse : ApiResponse<PvpDeckSyncRequest, PvpDeckSyncResponse>
{
    public PvpPvpPlayer pvp_player = new();
}
