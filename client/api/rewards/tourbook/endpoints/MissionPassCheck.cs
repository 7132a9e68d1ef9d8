/*
 * Sends a mission pass with its price and currency, and gets the charge limit and the store's
 * product id. The reply does not repeat pass_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassCheckRequest : ApiRequest<MissionPassCheckRequest, MissionPassCheckResponse>
{
    public string currency = "";
    public int pass_id;
    public double price;

    public override string GetPath => "/api/mission_pass/check";
}

public sealed partial class MissionPassCheckResponse : ApiResponse<MissionPassCheckRequest, MissionPassCheckResponse>
{
    public BankChargeLimit charge_limit = new();
    public string product_id = "";
}
