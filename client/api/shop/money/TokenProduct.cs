/*
 * Turns a token product's raw record into texts and item types for display. NameWith and
 * DescriptionWith both let CommonBonus choose the wording: null leaves the amounts out, a value
 * above 0 shows paid and bonus amounts, and otherwise the paid amount stands alone. Pocket maps
 * the product's oshi or hime type to its paid, free or common counterpart.
 */
namespace Korvane.Network.Apis;

public partial class TokenProduct : IProduct
{
    public string Name => LocalizationText.FromServer(name);
    public string Description => LocalizationText.FromServer(description);
    public int PaidQuantity => paid_quantity;
    public string ProductId => product_id;
    public int VipPoint => vip_point;
    public int ViewId => view_token_id;
    public float Price => price;
    public ItemType ItemType => (ItemType)item_type;
    public bool IsOshi => ItemType == ItemType.oshi;
    public ItemType PaidItemType => Pocket(ItemType.paid_oshi, ItemType.paid_hime);
    public ItemType FreeItemType => Pocket(ItemType.free_oshi, ItemType.free_hime);

    /// <summary>The name, followed by the amounts.</summary>
    public string NameWith(ItemEntity[]? bonusItems) => Name + CommonBonus(bonusItems) switch
    {
        null => "",
        > 0 and var bonus => LocalizationText.Format("ProductName-PaidWithCommonFormat", paid_quantity, bonus),
        _ => LocalizationText.Format("ProductName-PaidFormat", paid_quantity),
    };

    /// <summary>The amounts, in place of the description. A bonus without an end comes back regularly.</summary>
    public string DescriptionWith(ItemEntity[]? bonusItems, DateTimeOffset endAt) => CommonBonus(bonusItems) switch
    {
        null => Description,
        > 0 and var bonus => LocalizationText.Format(
            endAt.IsDefault() ? "ProductDescription-PaidWithCommonResetFormat" : "ProductDescription-PaidWithCommonFormat",
            paid_quantity, bonus),
        _ => LocalizationText.Format("ProductDescription-PaidFormat", paid_quantity),
    };

    /// <summary>
    /// Types other than oshi and hime come back unchanged, so the paid and free types of such a
    /// product are both its own ItemType.
    /// </summary>
    ItemType Pocket(ItemType ofOshi, ItemType ofHime) =>
        ItemType switch { ItemType.oshi => ofOshi, ItemType.hime => ofHime, _ => ItemType };

    /// <summary>
    /// Null means that there is no bonus list or that the type is neither oshi nor hime. A list
    /// without a matching item gives 0 instead, so the paid amount is still shown.
    /// </summary>
    long? CommonBonus(ItemEntity[]? bonusItems) => bonusItems is null || ItemType is not (ItemType.oshi or ItemType.hime)
        ? null
        : bonusItems.FirstWith(item => item.ItemType, Pocket(ItemType.common_oshi, ItemType.common_hime))?.quantity ?? 0;
}
