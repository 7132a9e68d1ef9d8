/*
 * Holds the shop's messages and the models behind its menus, packs and confirmation. Articles of
 * either shop become the same RealMoneyShopLineupModel, which differs only in where its price text
 * comes from. A menu keeps all its packs privately and exposes through LineupModels those with
 * store info, renewed by each UpdateProducts. RealMoneyShopPackInfo wraps one pack for the
 * confirmation dialog and lists the coins and bonus items it contains.
 */
using Korvane.Common.Shop;
using Korvane.Purchase;

namespace Korvane.Town.RealMoneyShop;

/// <summary>On the Town's broker.</summary>
public readonly record struct ClickSideMenuMessage(int MenuId);

/// <summary>On the Town's broker.</summary>
public readonly record struct ClickLineupMessage(string ProductId);

/// <summary>A pack for real money, from the store's shop or the card's.</summary>
public sealed class RealMoneyShopLineupModel : BaseRealMoneyProduct
{
    /// <summary>
    /// Set to true by the store article's constructor and left false by the card article's;
    /// LocalizedPrice chooses by it.
    /// </summary>
    readonly bool isPricedByStore;

    public RealMoneyShopLineupModel(StoreShopArticle article) =>
        (TokenProduct, BonusItems, RemainingPurchaseCount, EndAt, ResourceId, isPricedByStore) =
        (article.product, article.bonus_item_entities, article.remaining_purchase_count, article.EndAt, article.resource_id, true);

    public RealMoneyShopLineupModel(CreditCardShopArticle article) =>
        (TokenProduct, BonusItems, RemainingPurchaseCount, EndAt, ResourceId) =
        (article.product, article.bonus_item_entities, article.remaining_purchase_count, article.EndAt, article.resource_id);

    public override IProduct Product => TokenProduct;
    public TokenProduct TokenProduct { get; }
    public ItemEntity[] BonusItems { get; }
    public int RemainingPurchaseCount { get; }
    public DateTimeOffset EndAt { get; }
    public string BannerPath => ResourcePaths.Format(PathType.ShopArticleThumbnail, ResourceId);
    /// <summary>
    /// A store pack shows the text the store gave, so it needs UpdateProducts to have run; a card
    /// pack formats the server's own price.
    /// </summary>
    public string LocalizedPrice => isPricedByStore ? StoreLocalizedPrice : LocalizationText.Format("PriceFormat", TokenProduct.price);
    public string NameWithBonus => TokenProduct.NameWith(BonusItems);
    public string DescriptionWithBonus => TokenProduct.DescriptionWith(BonusItems, EndAt);

    string ResourceId { get; }
}

public sealed class RealMoneyShopMenuModel(int menuId, string name, string comment, string resourceId, RealMoneyShopLineupModel[] all)
{
    public int MenuId => menuId;
    public string Name => LocalizationText.FromServer(name);
    public string Comment => comment;
    public string BannerPath => ResourcePaths.Format(PathType.ShopSideMenuBanner, resourceId, Locale.Current.Language.ToResourceSuffix());
    /// <summary>
    /// Taken from all packs and not from LineupModels, which is empty until these very ids have
    /// been looked up.
    /// </summary>
    public IEnumerable<string> ProductIds => all.Select(lineup => lineup.ProductId);
    public bool IsSelected { get; set; }

    /// <summary>Those that the store knows; none until it has answered.</summary>
    public RealMoneyShopLineupModel[] LineupModels { get; private set; } = [];

    public void UpdateProducts(ProductInfo[]? products)
    {
        // Each pack is updated, found or not. A null array passes null to all of them, and
        // HasStoreInfo then decides which are listed.
        foreach (var lineup in all)
            lineup.UpdateStoreInfo(products?.FirstWith(product => product.Id, lineup.ProductId));
        LineupModels = Array.FindAll(all, lineup => lineup.HasStoreInfo);
    }

    /// <summary>
    /// False for a currency that is neither oshi nor hime. Otherwise a pack matches when both sides
    /// agree on IsOshi: asked for oshi, one oshi pack is enough; asked for hime, any listed pack
    /// that is not oshi counts. Only listed packs are examined, so the answer is false before
    /// UpdateProducts.
    /// </summary>
    public bool Sells(ItemType currency) => LineupModels.Any(lineup =>
        currency.IsOshiOrHime() && lineup.TokenProduct.ItemType.IsOshi() == currency.IsOshi());
}

/// <summary>A pack for real money, as the purchase confirmation shows it. The server alone counts its limits.</summary>
public sealed class RealMoneyShopPackInfo(RealMoneyShopLineupModel model) : UnlimitedPack, IConfirmItemPackInfo
{
    public string PackName => model.NameWithBonus;
    public string PackDescription => model.DescriptionWithBonus;
    public string PackLocalizedPrice => model.LocalizedPrice;
    public IPrice Price { get; } = new RealMoneyPrice();
    public IPrice[] Prices => [Price];
    public bool IsRealMoney => true;
    public DateTimeOffset EndAt => model.EndAt;
    /// <summary>
    /// Built once with the object, coins first and bonus items after. A pack of 100 paid and 20
    /// free coins with one bonus item hands three entries to ListOf.
    /// </summary>
    public IConfirmItem[] ContentItems { get; } = ShopItem.ListOf([.. CoinsOf(model.TokenProduct), .. model.BonusItems], hasHeading: true);

    static IEnumerable<ItemEntity> CoinsOf(TokenProduct product)
    {
        yield return new() { type = (int)product.PaidItemType, quantity = product.paid_quantity };
        // The paid coins are listed whatever their quantity, the free ones only above zero, so a
        // pack without free coins shows no line of 0.
        if (product.free_quantity > 0)
            yield return new() { type = (int)product.FreeItemType, quantity = product.free_quantity };
    }
}
