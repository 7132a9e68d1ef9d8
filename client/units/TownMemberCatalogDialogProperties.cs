/*
 * Tells a catalogue dialog which shop catalogue to show and which set to scroll to, both under
 * string keys.
 */
namespace Korvane;

public sealed class TownMemberCatalogDialogProperties : Properties
{
    public ShopCatalogType ShopCatalogType { get => Get<ShopCatalogType>("KeyShopCatalogType"); set => Set("KeyShopCatalogType", value); }

    /// <summary>A set to scroll to; 0 for none.</summary>
    public int EquipmentSetId { get => Get<int>("KeyEquipmentSetId"); set => Set("KeyEquipmentSetId", value); }
}
