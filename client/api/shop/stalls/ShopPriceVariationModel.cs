namespace Korvane.Network.Apis;

/// <summary>What each purchase from the From-th to the To-th costs, in the article's first currency.</summary>
public sealed class ShopPriceVariationModel(ShopArticle article, ShopPriceVariationDetail detail, int index) : IAddCountMasterData
{
    public int From => detail.from;
    public int To => detail.to;
    public int Price => detail.quantity;
    public ItemType PriceItemType => article.payment_items.FirstOrDefault()?.ItemType ?? 0;
    public int PriceItemId => article.payment_items.FirstOrDefault()?.item_id ?? 0;
    public int Index => index;
}
