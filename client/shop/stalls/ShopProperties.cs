/*
 * Gives typed access to the values that views hand to one another. Each property stores its value
 * in the underlying Properties under a fixed string key, so code can set and read it without
 * knowing the key.
 */
namespace Korvane.Town.Shop;

/// <summary>Makes the shop below select a menu.</summary>
public sealed class PopToShopTopProperties : Properties
{
    public int SelectMenuId { get => Get<int>("SelectMenuIdKey"); set => Set("SelectMenuIdKey", value); }
}

public sealed class ShopRefreshDialogProperties : Properties
{
    public ShopMenu? ShopMenu { get => Get<ShopMenu>("ShopMenuKey"); set => Set("ShopMenuKey", value); }
}

public sealed class PopShopRefreshDialogProperties : Properties
{
    public bool IsClickUpdate { get => Get<bool>("IsClickUpdateKey"); set => Set("IsClickUpdateKey", value); }
}

public sealed class ShopConfirmProperties : Properties
{
    public ShopConfirmArticle? ConfirmArticle
    {
        // Nothing but the string ties the getter to the setter, so a changed key has to change in
        // both.
        get => Get<ShopConfirmArticle>("ConfirmArticleKey");
        set => Set("ConfirmArticleKey", value);
    }
}

/// <summary>
/// Brings the article, the click and the count together, so the receiver needs no other source for
/// the purchase.
/// </summary>
public sealed class PopShopConfirmProperties : Properties
{
    public ShopArticle? Article { get => Get<ShopArticle>("ArticleKey"); set => Set("ArticleKey", value); }
    public bool IsClickPurchaseButton { get => Get<bool>("IsClickPurchaseButtonKey"); set => Set("IsClickPurchaseButtonKey", value); }
    public int PurchaseCount { get => Get<int>("PurchaseCountKey"); set => Set("PurchaseCountKey", value); }
}
