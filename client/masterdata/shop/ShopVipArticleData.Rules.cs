/*
 * Finds the detail row of a VIP article and passes on its reward fields.
 */
namespace MasterData;

public sealed partial class ShopVipArticleData
{
    public ShopVipArticleDetailData? Detail => field ??= Tables.ShopVipArticleDetail.RequiredWith(row => row.ArticleId, Id);

    /// <summary>
    /// Without a detail row the type, id and quantity all read as 0.
    /// </summary>
    public ItemType RewardItemType => Detail?.RewardItemType ?? 0;

    public int RewardItemId => Detail?.RewardItemId ?? 0;

    public int RewardItemQuantity => Detail?.RewardItemQuantity ?? 0;
}
