/*
 * Models a step-up gacha, which offers one payment for the current step, and builds its draw
 * request. The constructor sets the coupon first, then the payment that uses it, then the lineups.
 * GetRequest sends the selected lineup and no step number.
 */
namespace Korvane.Town.Gacha;

/// <summary>A gacha of steps, each with its own price and promise.</summary>
public sealed class StepupGachaDetailModel : DetailModelBase
{
    public StepupGachaDetailModel(GachaStepupGachaDetail detail)
        : base(GachaType.stepup_gacha, detail.menu_item_id, detail.body_text_id, detail.display_info)
    {
        (GachaName, CouponModel, IsLoopLimit) = (detail.stepup_gacha_name, CouponModel.OrNone(detail.ticket_info), detail.is_loop_limit);
        // One unit, so its index is 0. CouponModel has to be set by now, as the payment takes it.
        PaymentModels = [new(0, detail.payment_unit, CouponModel)];
        PickUpListModel = new(detail.lineup_groups.Select(group => new PickUpListModel.PickUpDetail(
            PickUpListModel.Ordered([.. group.lineups.Select(lineup => new PickUpModel(lineup, detail))]), group.id)));
        SetPointReward(detail.treasure_chest_info);
        SetLinks(detail.shop_link_info, detail.exchange_link_info);
    }

    public bool IsLoopLimit { get; }
    /// <summary>
    /// Once true, the result page passes no detail to its buttons and shows the limit filter
    /// instead.
    /// </summary>
    public override bool IsPlayedOut => IsLoopLimit;

    public GachaStepupGachaExecuteRequest GetRequest(int paymentUnitId)
    {
        var payment = Payment(paymentUnitId);
        return new()
        {
            menu_item_id = MenuItemId,
            lineup_id = LineupId,
            payment_item_info = payment.GachaPaymentItemInfo,
            current_item_info = payment.ConvertToPossessionItemEntity(),
            redeeming_item_detail_id = payment.RedeemingItemDetailId,
            use_discount_ticket = payment.UsesDiscountCoupon,
        };
    }
}
