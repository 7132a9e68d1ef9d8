namespace Korvane.Town.Shop;

/// <summary>One article takes the place of another once that is sold out.</summary>
public sealed class ReplaceArticleAfterSoldOut
{
    public int BeforeArticleId { get; set; }
    public int AfterArticleId { get; set; }
}

/// <summary>One place on a shelf.</summary>
public sealed class ShopArticleModel(ShopArticle article, ShopArticle? replaceArticle)
{
    public ShopArticle Article => article.IsSoldOut() && replaceArticle?.IsSoldOut() == false ? replaceArticle : article;

    /// <summary>In the order of the shelf, with what is sold out at the end.</summary>
    public static ShopArticleModel[] Of(IEnumerable<ShopArticle> articles, IReadOnlyList<ReplaceArticleAfterSoldOut> pairs)
    {
        var offered = articles.Where(article => AdvertisementUtility.IsAdvertisementEnable || !article.IsAdvertisementReward).ToList();
        return [.. offered.ExceptBy(pairs.Select(pair => pair.AfterArticleId), article => article.article_id)
            .Select(article => new ShopArticleModel(article, ReplacementOf(article)))
            .OrderBy(model => model.Article.IsSoldOut()).ThenByDescending(model => model.Article.priority)];

        ShopArticle? ReplacementOf(ShopArticle article) => pairs.FirstWith(pair => pair.BeforeArticleId, article.article_id) is { } own
            ? offered.FirstWith(other => other.article_id, own.AfterArticleId)
            : null;
    }
}
