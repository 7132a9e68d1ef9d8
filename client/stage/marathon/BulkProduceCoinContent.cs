/*
 * Offers the bulk battle for coins, or for nothing while a free one is left. Cost decides
 * everything here: zero is free, a positive number is the price, and null means that none is left
 * today. Show draws the tab from it, and ClickUse turns it into a payment type for the base class.
 * The wallet bar is switched on by Show and off by Hide, except while the price list is open.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Produce;

/// <summary>The bulk battle for Sea Glass, which a pass or the first step of the price list makes free.</summary>
public sealed class BulkProduceCoinContent : BulkProduceContentBase
{
    public Text confirmText = null!;
    public Price consumeItemPrice = null!;
    public Node goRemainingCount = null!;
    public Text vipLevelText = null!;
    public Text remainingCountText = null!;
    public CommonPushButton priceListButton = null!;

    /// <summary>
    /// Set when the price list opens, so that Hide leaves the wallet bar up; the next Show clears
    /// it.
    /// </summary>
    bool isLockWalletBar;

    /// <summary>Those that the player's passes still give today.</summary>
    public static int FreeCount =>
        EntityRepository.Get<StageUpPassEntity>().GetBuffValue(StageUpPassBuffType.produce_bulk_produce_free_count)
        - Status.today_executed_count_with_free;

    /// <summary>None beyond the end of the price list.</summary>
    public static ProduceBulkBattleRequiredCoinData? NextPrice => MasterDataManager.Current.ProduceBulkBattleRequiredCoin
        .FirstWith(row => row.OrdinalNumber, Status.today_executed_count_with_coin + 1);

    /// <summary>
    /// May fall below zero if the limit drops under what was bought today, which is why Show clamps
    /// it.
    /// </summary>
    static int RemainingCount => VipBonusType.produce_bulk_battle_purchase_limit.TotalBonusValue() - Status.today_executed_count_with_coin;

    /// <summary>What the next one costs; none if there is no next one today.</summary>
    static int? Cost => FreeCount > 0 ? 0 : RemainingCount > 0 ? NextPrice?.RequiredCoin : null;

    public override void Show()
    {
        isLockWalletBar = false;
        var hours = TimeSpan.FromSeconds(CommonSettingType.produce_default_bulk_battle_seconds.ToValue()).TotalHours;
        confirmText.Value = LocalizationText.Format(FreeCount > 0 ? "marathon.ask.pass" : "marathon.ask", hours, FreeCount);
        // The purchases left matter only once the free ones are used up.
        goRemainingCount.SetActive(FreeCount < 1);
        vipLevelText.Set(EntityRepository.Get<PlayerEntity>().Player.VipLevel);
        remainingCountText.Set(Math.Max(0, RemainingCount));
        UseButton.SetColor(ShowCost());
        // The bar is hidden only for a cost of zero. With null it still shows, since null is not
        // equal to 0.
        Broker.Default.Publish(new ActiveWalletBar(IsActive: Cost != 0, [new(ItemType.hime)]));
    }

    public override void Hide()
    {
        if (!isLockWalletBar)
            Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
    }

    public override void ClickUse()
    {
        // Null is caught first, so CanAfford is asked only about a real cost. A cost of zero is
        // sent as free, whether a pass gave it or a row of the price list asks for no coins.
        if (Cost is not { } cost)
            this.ShowLocalizedToast("TownBulkProduceDialogLayer-ToastMessage1");
        else if (this.CanAfford(ItemType.hime, cost))
            RequestProduceStageBulkBattle(cost == 0 ? ProducePaymentType.free : ProducePaymentType.coin);
    }

    protected override void OnCreated() => priceListButton.OnClickUp.AddListener(() =>
    {
        isLockWalletBar = true;
        ViewDirector.Current.Push("CommonAddCountPriceListDialog", new CommonAddCountPriceListDialogProperties
        {
            AddCountMasterData = MasterDataManager.Current.ProduceBulkBattleRequiredCoin,
            AddedCount = Status.today_executed_count_with_coin,
            IsInteractableChargeButton = true,
        });
    });

    /// <returns>Whether it can be paid.</returns>
    bool ShowCost()
    {
        // With a limit of 3 and two bought, the row with OrdinalNumber 3 sets the price. SetupCost
        // also tells whether the player has enough, which colours the use button.
        if (Cost is > 0 and var cost)
            return consumeItemPrice.SetupCost(cost, ItemType.hime);
        consumeItemPrice.Setup(0, ItemType.hime, localizationKey: Cost is null ? "marathon.none_left" : "marathon.free");
        // Nothing left is painted like a shortage, while free is not.
        consumeItemPrice.SetPriceColor(isShortage: Cost is null);
        return Cost is not null;
    }
}
