/*
 * Names the shop menus and catalogs; none is 10, so a default value of 0 is not none.
 */
namespace MasterData;

public enum ShopMenuType { exchange = 10, shop = 20 }

public enum ShopCatalogType { none = 10, equipment_exclusive = 20, equipment_set = 30 }
