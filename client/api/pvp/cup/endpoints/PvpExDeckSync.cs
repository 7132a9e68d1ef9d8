/*
 * Pairs the fieldless deck sync call with a reply whose deck_info starts as an empty record, not
 * null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExDeckSyncRequest : ApiRequest<PvpExDeckSyncRequest, PvpExDeckSyncResponse>
{
    public override string GetPath => "/api/pvp_ex/deck/sync";
}

public sealed partial class PvpExDeckSyncResponse : ApiResponse<PvpExDeckSyncRequest, PvpExDeckSyncResponse>
{
    public PvpExDeckInfo deck_info = new();
}
