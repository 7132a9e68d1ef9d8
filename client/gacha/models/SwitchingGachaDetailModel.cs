/*
 * Models a gacha in which the selected lineup decides the prices. Payments are therefore not
 * stored here but read from the selected pick-up, so a change of selection changes what
 * PaymentModels returns. The two request methods send the lineup together with the payment unit,
 * one for ordinary draws and one for advertisements.
 */
namespace Korvane.Town.Gacha;

/// <summary>A gacha whose featured lineup the player chooses. Each lineup has its own prices.</summary>
public sealed class SwitchingGachaDetailModel : DetailModelBase
{
    public SwitchingGachaDetailModel(GachaSwitchingGachaDetail detail)
        : base(GachaType.switching_gacha, detail.menu_item_id, detail.body_text_id, detail.display_info)
    {
        (GachaName, CouponModel) = (detail.switching_gacha_name, CouponModel.OrNone(detail.ticket_info));
        // Groups are numbered by position: the first gets 1, the second 2. The number therefore
        // follows the order of the list in the detail.
        PickUpListModel = new(detail.lineup_groups.Select((group, index) => new PickUpListModel.PickUpDetail(
            PickUpListModel.Ordered([.. group.lineups.Select(lineup => new PickUpModel(lineup, detail.play_limit_info, CouponModel))]),
            LineupGroupId: index + 1,
            new(group.gacha_pr_text.text1, group.gacha_pr_text.text2))));
        SetPointReward(detail.treasure_chest_info);
        SetLinks(detail.shop_link_info, detail.exchange_link_info);
    }

    /// <summary>
    /// Empty while nothing is selected, so callers can read its length without a null check.
    /// </summary>
    public override PaymentModel[] PaymentModels => PickUpListModel.SelectPickUpModel?.PaymentModels ?? [];

    public GachaSwitchingGachaExecuteRequest GetRequest(int paymentUnitId)
    {
        var payment = Payment(paymentUnitId);
        // The redeeming id goes into one of two fields and the other gets 0. An id of 7 linked to
        // the lineup is sent as lineup 7 and general 0, otherwise as lineup 0 and general 7.
        var isOfLineup = payment.IsRedeemingItemDetailIdLinkedToLineup;
        return new()
        {
            menu_item_id = MenuItemId,
            lineup_id = LineupId,
            payment_unit_id = paymentUnitId,
            is_freeplay = payment.IsFreePlay,
            payment_item_info = payment.GachaPaymentItemInfo,
            current_item_info = payment.ConvertToPossessionItemEntity(),
            lineup_redeeming_item_detail_id = isOfLineup ? payment.RedeemingItemDetailId : 0,
            redeeming_item_detail_id = isOfLineup ? 0 : payment.RedeemingItemDetailId,
            use_discount_ticket = payment.UsesDiscountCoupon,
        };
    }

    public GachaSwitchingGachaExecuteForAdvertisementRequest GetRequestForAdvertisement(int paymentUnitId) =>
        new() { menu_item_id = MenuItemId, lineup_id = LineupId, payment_unit_id = paymentUnitId };
}
