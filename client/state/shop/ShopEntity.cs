/*
 * Holds the latest shop menus and price variations, and remembers when the menus have gone stale.
 * The constructor subscribes to the events that raise the stale flag, then sends the first menus
 * through the same Update that later full lists use. Only that full Update lowers the flag again.
 * Both updates also recompute the free-article badge kept by the home entity, and Clear ends the
 * subscriptions.
 */
using Korvane.Common.Charge;
using Korvane.Town.Shop;

namespace Korvane.Network.Entities;

public sealed class ShopEntity : Entity<ShopEntity>
{
    readonly List<ShopPriceVariation> priceVariations = [];
    readonly IDisposable subscriptions;

    public ShopEntity(ShopMenu[] menus)
    {
        var broker = Broker.Default;
        subscriptions = Disposable.Combine(
            broker.Subscribe<PlayerVipLevelUpMessage>(_ => NeedUpdateShopMenuList()),
            broker.Subscribe<UnitAvatarUpgradedMessage>(_ => NeedUpdateShopMenuList()),
            broker.Subscribe<UnitOpenedMessage>(_ => NeedUpdateShopMenuList()),
            broker.Subscribe<PurchaseFinishedMessage>(end => IsNeedUpdateShopMenuList |= end.ResultCode == PurchaseResultCode.Succeeded));
        Update(menus);
    }

    public ShopMenu[] Menus { get; private set; } = [];
    public IReadOnlyList<ShopPriceVariation> PriceVariations => priceVariations;

    /// <summary>Something has happened that changes what the shops offer.</summary>
    public bool IsNeedUpdateShopMenuList { get; private set; }

    public void NeedUpdateShopMenuList() => IsNeedUpdateShopMenuList = true;

    public void Update(ShopMenu[] menus)
    {
        Menus = menus;
        UpdateMenuFreeArticles();
        IsNeedUpdateShopMenuList = false;
    }

    /// <summary>
    /// Swaps in one menu by its menu_id. A menu that is not held is dropped without a message, and
    /// the stale flag stays as it was, since one fresh menu says nothing of the others.
    /// </summary>
    public void Update(ShopMenu menu)
    {
        var index = Array.FindIndex(Menus, held => held.menu_id == menu.menu_id);
        if (index < 0)
            return;
        Menus[index] = menu;
        UpdateMenuFreeArticles();
        TownBroker.Current.Publish(new UpdateShopMenuMessage(menu));
    }

    public void AddPriceVariations(ShopPriceVariation[] groups) => priceVariations.AddRange(
        groups.ExceptBy([.. priceVariations.Select(group => group.price_variation_group_id)], group => group.price_variation_group_id));

    public override void Clear() => subscriptions.Dispose();

    /// <summary>
    /// All is true for an empty array too, so having no menus leaves the badge alone. The home
    /// entity is written only when the value differs, and is skipped while there is none.
    /// </summary>
    void UpdateMenuFreeArticles()
    {
        // The badge is the Shop's, and a list of the Swap Shop's stalls says nothing of that.
        if (Menus.All(menu => menu.MenuType == ShopMenuType.exchange))
            return;
        var hasFree = Menus.Any(menu => menu.has_free_shop_articles);
        if (EntityRepository.GetOrNull<HomeEntity>() is { } home && home.HasFreeShopArticles != hasFree)
            home.CachedOverrideBadgeForShop(hasFree);
    }
}
