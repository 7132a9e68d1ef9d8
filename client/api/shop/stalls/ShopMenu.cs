/*
 * Holds a shop menu's state, with articles that arrive beside it. A new menu has no articles and
 * HasDetail is false; UpdateArticles prepares the articles with the shop's price groups, then
 * sorts and stores them. Times are parsed from raw strings on each read, and HasEndAt and
 * HasNextAutoUpdateAt tell a real time from the default.
 */
namespace Korvane.Network.Apis;

public partial class ShopMenu
{
    /// <summary>In display order, once the menu's detail has arrived.</summary>
    public ShopArticle[] Articles { get; private set; } = [];

    /// <summary>Its articles have come, even if there are none.</summary>
    public bool HasDetail { get; private set; }

    public ShopMenuType MenuType => (ShopMenuType)menu_type;
    public ShopArticleDisplayType ArticleDisplayType => (ShopArticleDisplayType)article_display_type;
    public ShopCatalogType CatalogType => (ShopCatalogType)catalog_type;
    public string Comment => LocalizationText.FromServer(catch_copy);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public DateTimeOffset LastAutoUpdatedAt => ServerDateTime.ParseOrDefault(last_auto_updated_at);
    public DateTimeOffset NextAutoUpdateAt => ServerDateTime.ParseOrDefault(next_auto_update_at);
    public bool HasEndAt => !EndAt.IsDefault();
    public bool HasNextAutoUpdateAt => !NextAutoUpdateAt.IsDefault();
    public int RemainingFreeUpdateCount => max_manual_update_count_by_free - executed_manual_update_count_by_free;
    public bool HasOpenPlayerRank => open_player_rank > 0;
    public bool HasOpenVipRank => open_vip_level > 0;
    /// <summary>
    /// Without a player the menu counts as closed; otherwise the player rank and the VIP level must
    /// both be reached.
    /// </summary>
    public bool IsOpen =>
        EntityRepository.Get<PlayerEntity>()?.Player is { } player && player.rank >= open_player_rank && player.VipLevel >= open_vip_level;

    public void UpdateArticles(ShopArticle[] articles)
    {
        // This has to precede the sort: for an article with rising prices, IsSoldOut depends on
        // the band that Initialize sets.
        foreach (var article in articles)
            article.Initialize(EntityRepository.GetOrNull<ShopEntity>()?.PriceVariations);
        HasDetail = true;
        // False sorts before true, so sold-out articles go to the end; within each group the
        // higher priority comes first.
        Articles = [.. articles.OrderBy(article => article.IsSoldOut()).ThenByDescending(article => article.priority)];
    }

    /// <summary>The end to show for an article of this menu.</summary>
    public DateTimeOffset GetValidEndAt(bool hasShopArticleEndAt, DateTimeOffset shopArticleEndAt)
    {
        // The next automatic update takes precedence over both ends, even when one of them is
        // earlier.
        if (HasNextAutoUpdateAt)
            return NextAutoUpdateAt;
        // The earlier of the two ends is returned, or the only one that exists; with neither, the
        // caller's shopArticleEndAt comes back as it was.
        return HasEndAt && (!hasShopArticleEndAt || EndAt < shopArticleEndAt) ? EndAt : shopArticleEndAt;
    }
}
