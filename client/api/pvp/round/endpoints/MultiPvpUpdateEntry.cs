/*
 * Sends the half of the week to fight in, false meaning the second, and receives the value back
 * for MultiPvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpUpdateEntryRequest : ApiRequest<MultiPvpUpdateEntryRequest, MultiPvpUpdateEntryResponse>
{
    public bool is_first_half;

    public override string GetPath => "/api/multi_pvp/update_entry";
}

public sealed partial class MultiPvpUpdateEntryResponse : ApiResponse<MultiPvpUpdateEntryRequest, MultiPvpUpdateEntryResponse>
{
    public bool is_first_half;
}
