/*
 * Subclasses supply the server's product, and UpdateStoreInfo attaches the store's record to it.
 * Before that, or after a null, the price reads 0 and its texts read empty, so HasStoreInfo is
 * what tells a missing price from a real 0.
 */
using Korvane.Purchase;

namespace Korvane.Network.Apis;

/// <summary>Joins the server's product with the price that the store asks for it.</summary>
public abstract class BaseRealMoneyProduct
{
    ProductInfo? storeInfo;

    public abstract IProduct Product { get; }
    public string ProductId => Product.ProductId;
    public string Name => Product.Name;
    public string Description => Product.Description;
    public int VipPoint => Product.VipPoint;
    public bool HasStoreInfo => storeInfo is not null;
    public double StorePrice => storeInfo?.Price ?? 0;
    public string StoreCurrency => storeInfo?.Currency ?? "";
    public string StoreLocalizedPrice => storeInfo?.LocalizedPrice ?? "";

    public void UpdateStoreInfo(ProductInfo? productInfo) => storeInfo = productInfo;
}
