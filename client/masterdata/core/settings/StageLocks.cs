namespace MasterData;

/// <summary>The keys of <see cref="FunctionUnlockData"/> that both links and the services go by.</summary>
public static class StageLocks
{
    public const string Shop = nameof(Shop);
    public const string ExchangeShop = nameof(ExchangeShop);
    public const string StageUpPass = nameof(StageUpPass);

    public static string ToLockKey(this ShopMenuType type) => type == ShopMenuType.exchange ? ExchangeShop : Shop;
}
