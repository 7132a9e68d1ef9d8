namespace MasterData;

public sealed partial class MarketplaceRateData
{
    public int FeePercent => FeeOn(100);

    /// <summary>In decimals, so that a stored 0.35 is not 0.3499….</summary>
    public int FeeOn(int price) => (int)decimal.Floor(price * (decimal)FeeRate);

    public bool Allows(int price) => price >= SellPriceLowerLimit && (SellPriceUpperLimit == 0 || price <= SellPriceUpperLimit);
}
