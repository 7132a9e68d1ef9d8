namespace Korvane.Town.Shop;

/// <summary>On the Town's broker.</summary>
public readonly record struct UpdateShopMenuMessage(ShopMenu Menu);
