namespace Pellox.Common;

/// <summary>How many of an item can be exchanged at a time.</summary>
public static class ItemSellConstants
{
    public const int SellMin = 1;
    public const int SellMax = 100;
}
