/*
 * Gives real-money products of different shape one set of properties; BankProduct answers from its
 * fields as they are, while TokenProduct passes its texts through LocalizationText.
 */
namespace Korvane.Network.Apis;

/// <summary>A product that is sold for real money.</summary>
public interface IProduct
{
    string Description { get; }
    string Name { get; }
    int PaidQuantity { get; }
    string ProductId { get; }
    int VipPoint { get; }
    int ViewId { get; }
}

public partial class BankProduct : IProduct
{
    public string Description => description;
    public string Name => name;
    public int PaidQuantity => paid_coin;
    public string ProductId => product_id;
    public int VipPoint => vip_point;
    /// <summary>
    /// BankProduct has no field for a view id, so it answers 0.
    /// </summary>
    public int ViewId => 0;
}
