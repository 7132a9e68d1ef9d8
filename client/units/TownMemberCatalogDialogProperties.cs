namespace Korvane;

public sealed class TownMemberCatalogDialogProperties : Properties
{
    public ShopCatalogType ShopCatalogType { get => Get<ShopCatalogType>("KeyShopCatalogType"); set => Set("KeyShopCatalogType", value); }
}
