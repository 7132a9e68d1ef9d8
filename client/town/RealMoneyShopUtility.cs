namespace Korvane;

public static class RealMoneyShopUtility
{
    const string StoreShop = "TownStoreShop";

    /// <summary>Outside the stores the player first chooses how to pay.</summary>
    public static string GetViewName() => NetworkSupervisor.IsDirectStorePlatform ? "CommonSelectFormOfPayment" : StoreShop;

    public static bool IsRealMoneyShopView(string? viewName) => viewName is StoreShop or "TownCreditCardShop";
}
