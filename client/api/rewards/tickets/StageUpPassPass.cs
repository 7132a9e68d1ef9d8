/*
 * Presents one stage-up pass as a real money product and derives its display state from the
 * purchase counts and the active and purchase flags. Sold out, locked and bottom tags apply only
 * while the pass is not active.
 */
namespace Korvane.Network.Apis;

public partial class StageUpPassPass : BaseRealMoneyProduct
{
    public override IProduct Product => product;
    public int PassId => pass_id;
    public int ResourceId => resource_id;
    public string ResourcePath => ResourcePaths.Format(PathType.StageUpPassPanel, resource_id, Locale.Current.LanguageShort);
    /// <summary>
    /// Kept once found; a failed lookup is repeated on the next read.
    /// </summary>
    public StageUpPassData? Pass => field ??= MasterDataManager.Current.StageUpPass.FirstOrDefaultWithErrorLog(pass_id);
    public DateTimeOffset PassExpireAt => ServerDateTime.ParseOrDefault(pass_expire_at);
    public DateTimeOffset PurchaseExpireAt => ServerDateTime.ParseOrDefault(purchase_expire_at);
    public bool HasPurchaseExpireAt => !PurchaseExpireAt.IsDefault();
    public bool IsBadge => is_allow_purchase && ServerDateTime.IsValidEndAtNotDefault(PurchaseExpireAt);

    /// <summary>It can be bought again while it still runs.</summary>
    public bool IsAdvancePurchasePeriod => is_allow_purchase && is_pass_active;

    public bool HasNotReceivedDailyBonus => is_pass_active && !is_daily_bonus_received;
    /// <summary>
    /// A limit of 0 means that purchases are not counted against a limit.
    /// </summary>
    public bool IsLoop => consecutive_purchase_limit == 0;
    /// <summary>
    /// With a limit of 3 and 1 purchase, 2 remain; a looping pass gives 0, so check IsLoop before
    /// reading 0 as used up.
    /// </summary>
    public int RemainingCount => IsLoop ? 0 : consecutive_purchase_limit - consecutive_purchased_count;
    public bool IsSoldout => !is_pass_active && IsAtPurchaseLimit;
    public bool IsShowBottomTags => !is_pass_active && !IsAtPurchaseLimit;
    /// <summary>
    /// Not active and below the limit, yet purchase is not allowed now.
    /// </summary>
    public bool IsLock => IsShowBottomTags && !is_allow_purchase;
    public bool IsAvailabilityStageUpPeriod => is_allow_purchase && stage_number > 1;

    /// <summary>
    /// Excludes looping passes, whose RemainingCount of 0 would otherwise look sold out.
    /// </summary>
    bool IsAtPurchaseLimit => !IsLoop && RemainingCount == 0;
}
