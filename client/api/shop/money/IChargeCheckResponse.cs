/*
 * Lets the same code read the purchase checks of the store shop, the credit card shop and the
 * mission pass. Each partial class maps its response's fields to the interface and reads them on
 * access, so it keeps no second copy.
 */
namespace Korvane.Network.Apis;

/// <summary>The server's word on whether a product may be bought for real money.</summary>
public interface IChargeCheckResponse
{
    string ProductId { get; }

    BankChargeLimit ChargeLimit { get; }
}

public partial class StoreShopCheckResponse : IChargeCheckResponse
{
    public string ProductId => product_id;
    public BankChargeLimit ChargeLimit => charge_limit;
}

public partial class CreditCardShopCheckResponse : IChargeCheckResponse
{
    public string ProductId => product_id;
    public BankChargeLimit ChargeLimit => charge_limit;
}

public partial class MissionPassCheckResponse : IChargeCheckResponse
{
    public string ProductId => product_id;
    public BankChargeLimit ChargeLimit => charge_limit;
}
