/*
 * Sends a wallet address to be recorded and receives achieved missions and an is_create flag. The
 * missions start as an empty array, so a loop over them needs no null check.
 */
namespace Korvane.Network.Apis;

public sealed partial class WalletAddressRecordRequest : ApiRequest<WalletAddressRecordRequest, WalletAddressRecordResponse>
{
    public string address = "";

    public override string GetPath => "/api/wallet/address/record";
}

public sealed partial class WalletAddressRecordResponse : ApiResponse<WalletAddressRecordRequest, WalletAddressRecordResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public bool is_create;
}
