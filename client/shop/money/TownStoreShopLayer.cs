/*
 * Supplies the store side of the shared shop: it requests the store's list, turns it into the
 * models that OnList takes, and builds the purchase check from the chosen pack.
 */
namespace Korvane.Town.RealMoneyShop;

/// <summary>Sells through the platform's store, at the store's prices.</summary>
public sealed class TownStoreShopLayer : RealMoneyShopLayer
{
    protected override bool IsCreditCard => false;

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        EntityRepository.GetOrNull<HomeEntity>()?.UpdateStoreShopTimestamp();
    }

    protected override void RequestList() => this.Send(new StoreShopListRequest(), answer => OnList(answer.menus.Select(menu =>
        new RealMoneyShopMenuModel(menu.menu_id, menu.name, menu.Comment, menu.resource_id, [.. menu.articles.Select(Model)]))));

    /// <summary>
    /// Currency and price are the store's own. A pack can be chosen only once LineupModels has kept
    /// it for having store info.
    /// </summary>
    protected override void SendCheck(RealMoneyShopLineupModel lineup) =>
        Checkout.Check(
            new StoreShopCheckRequest { product_id = lineup.ProductId, currency = lineup.StoreCurrency, price = lineup.StorePrice });

    static RealMoneyShopLineupModel Model(StoreShopArticle article) => new(article);
}
