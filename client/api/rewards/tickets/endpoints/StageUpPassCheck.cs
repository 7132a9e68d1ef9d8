/*
 * Sends a pass with its price and currency before a store purchase, and gets the charge limit and
 * the store's product id for it.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassCheckRequest : ApiRequest<StageUpPassCheckRequest, StageUpPassCheckResponse>
{
    public string currency = "";
    public int pass_id;
    public double price;

    public override string GetPath => "/api/stage_up_pass/check";
}

public sealed partial class StageUpPassCheckResponse : ApiResponse<StageUpPassCheckRequest, StageUpPassCheckResponse>
{
    public BankChargeLimit charge_limit = new();
    public int pass_id;
    public string product_id = "";
}
