/*
 * Presents a pass and its group as a pack that the purchase confirmation can show, with name,
 * price, validity and contents. Most properties read the pass on each access, but Price and
 * ContentItems are built once, at construction, and do not follow later changes to it.
 * LastDayToBuy is static because the ladder cells need the same date without building a pack.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.StageUpPass;

/// <summary>A Season Ticket as something to buy: its goods of each day, then what it does while it runs.</summary>
public sealed class StageUpPassPackInfo(StageUpPassPassGroup passGroup, StageUpPassPass pass) : UnlimitedPack, IConfirmItemPackInfo
{
    public StageUpPassPassGroup PassGroup => passGroup;
    public StageUpPassPass Pass => pass;
    public string PackName => pass.Pass?.Name ?? "";
    /// <summary>
    /// Without pass data the null description counts as empty, and only the added text remains.
    /// </summary>
    public string PackDescription => pass.Pass?.Description + LocalizationText.Get("StageUpPass-AddDescription");
    public IPrice Price { get; } =
        new StageUpPassPrice((ItemType)pass.payment_item.type, pass.payment_item.id, (int)pass.payment_item.quantity);
    public IPrice[] Prices => [Price];
    public bool IsRealMoney => false;
    public bool HasPurchaseValidityPeriod => true;
    public bool IsValidityPeriod => pass.is_pass_active;
    public bool IsAdvancePurchasePeriod => pass.IsAdvancePurchasePeriod;
    public int AdditionalValidityDays => pass.receivable_days;
    public DateTimeOffset ValidityPeriodEndAt => pass.PassExpireAt;
    /// <summary>
    /// The pass's own caution wins if it is not empty; otherwise the notice comes from the type of
    /// the group.
    /// </summary>
    public string NoticeMessage => pass.Pass?.CautionMessage is { Length: > 0 } own ? own : passGroup.PassType.ToNoticeMessage();
    /// <summary>
    /// For a group that ends on the 31st and a pass that ends on the 20th this is the 20th; if the
    /// pass has no end, the 31st.
    /// </summary>
    public DateTimeOffset EndAt => LastDayToBuy(passGroup, pass);

    /// <summary>
    /// The daily goods come first, then the buffs. A buff is no countable item, so it goes in with
    /// id 0, quantity 0 and its description as text.
    /// </summary>
    public IConfirmItem[] ContentItems { get; } =
    [
        .. Section("DailyBenefits", pass.daily_rewards.Select(item => new PassPackItem((ItemType)item.type, item.id, item.quantity))),
        .. Section("MonthlyPassBenefits",
            (pass.Pass?.Buffs ?? []).Select(buff => new PassPackItem(ItemType.stage_up_pass, 0, 0, buff.Description))),
    ];

    /// <summary>The earlier of the group's end and the pass's own; unset if there is neither.</summary>
    public static DateTimeOffset LastDayToBuy(StageUpPassPassGroup group, StageUpPassPass pass) =>
        new[] { group.EndAt, pass.PurchaseExpireAt }.Where(end => !end.IsDefault()).DefaultIfEmpty().Min();

    sealed record StageUpPassPrice(ItemType ItemType, int ItemId, int Quantity) : IPrice
    {
        public bool IsRealMoney => false;
    }
}
