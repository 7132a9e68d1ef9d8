/*
 * Finds the detail row of an article and passes on its reward fields.
 */
namespace MasterData;

public sealed partial class ShopEquipmentFragmentExchangeRateData
{
    /// <summary>
    /// A null result is not kept, so a failed lookup runs again on the next read.
    /// </summary>
    public ShopEquipmentFragmentExchangeRateDetailData? Detail =>
        field ??= Tables.ShopEquipmentFragmentExchangeRateDetail.RequiredWith(row => row.ArticleId, Id);

    /// <summary>
    /// Without a detail row the type, id and quantity all read as 0.
    /// </summary>
    public ItemType RewardItemType => Detail?.RewardItemType ?? 0;

    public int RewardItemId => Detail?.RewardItemId ?? 0;

    public int RewardItemQuantity => Detail?.RewardItemQuantity ?? 0;
}
