/*
 * Supplies made-up purchase figures and real game data to the shop's confirm dialog, in one of two
 * forms picked by isPass. A pass takes its name and description from the pass table; a bag takes
 * them from the consumable items. GallerySheets.Pack creates it.
 */
using Korvane.Common.Shop;

namespace Pellox.Development;

/// <summary>A pack that no shop sells: the contents of a Lucky Bag, or a pass.</summary>
public sealed class GalleryPack(bool isPass) : IConfirmItemPackInfo
{
    public int PurchasedDailyQuantity => 0;
    public int MaxDailyLimitQuantity => 0;
    public int PurchasedWeeklyQuantity => 1;
    public int MaxWeeklyLimitQuantity => isPass ? 0 : 9;
    public int PurchasedMonthlyQuantity => 0;
    public int MaxMonthlyLimitQuantity => 0;
    public int PurchasedTotalQuantity => 16;
    public int MaxTotalLimitQuantity => 20;
    public bool IsSoldOutBecauseAlreadyPossession => false;
    public bool IsRealMoney => false;
    public int DiscountRate => isPass ? 0 : 20;
    /// <summary>
    /// Worked out at each read, so the end stays three days ahead however long the dialog is open.
    /// </summary>
    public DateTimeOffset EndAt => ServerDateTime.Now.AddDays(3);
    /// <summary>
    /// Created once for each pack, so Price and Prices hand out the same object.
    /// </summary>
    public IPrice Price { get; } = new ShopPaymentItem { item_type = (int)ItemType.hime, quantity = isPass ? 3000 : 240 };
    public IPrice[] Prices => [Price];
    public string PackThumbnailId => isPass ? ItemType.stage_up_pass.ToThumbnailId(0) : $"{Bag.ThumbnailId}";
    public string PackName => isPass ? Pass.Name : Bag.Name;
    public string PackDescription => isPass ? Pass.Description : Bag.Description;
    public bool HasPurchaseValidityPeriod => isPass;
    public int AdditionalValidityDays => 30;
    public string NoticeMessage => LocalizationText.Get("devsheets.notes");

    /// <summary>
    /// A pass lists its own benefit first and then the bag's fixed items, so both forms need the
    /// bag.
    /// </summary>
    public IConfirmItem[] ContentItems => isPass
        ? [Benefit, .. BoxItemUtility.GetFixedItems(Bag.Id, Bag.Name)]
        : BoxItemUtility.CreateModels(Bag);

    static BoxItem Benefit => new(Pass.Id, ItemType.stage_up_pass, 1, Pass.Description, Pass.Name, 0);
    static StageUpPassData Pass => MasterDataManager.Current.StageUpPass[1];
    /// <summary>
    /// The game data has to hold at least one item with this effect, as First throws when it finds
    /// none.
    /// </summary>
    static ConsumableItemData Bag =>
        MasterDataManager.Current.ConsumableItem.First(item => item.EffectType == ConsumableItemEffectType.hybrid_box);
}
