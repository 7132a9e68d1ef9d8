/*
 * Carries into the Prop Book what decides its first tab and the row to scroll to, stored by key.
 */
namespace Korvane;

public sealed class TownMemberCatalogDialogProperties : Properties
{
    /// <summary>A set to scroll to; 0 for none.</summary>
    public int EquipmentSetId { get => Get<int>("KeyEquipmentSetId"); set => Set("KeyEquipmentSetId", value); }

    public ShopCatalogType ShopCatalogType { get => Get<ShopCatalogType>("KeyShopCatalogType"); set => Set("KeyShopCatalogType", value); }
}
