namespace Korvane.Common.Shop;

/// <summary>A price that only the store knows.</summary>
public sealed class RealMoneyPrice : IPrice
{
    public bool IsRealMoney => true;
    public ItemType ItemType => default;
    public int ItemId => 0;
    public int Quantity => 0;
}
