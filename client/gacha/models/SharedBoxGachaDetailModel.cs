/*
 * Presents a gacha whose boxes have limited stock and builds its draw request. The constructor
 * keeps the whole detail, because the stock check, the request and the result page's shelf read
 * from it later. Payments are built with the sold-out state of that moment.
 */
namespace Korvane.Town.Gacha;

/// <summary>A gacha with prizes of which all players together have only so many.</summary>
public sealed class SharedBoxGachaDetailModel : DetailModelBase
{
    public SharedBoxGachaDetailModel(GachaSharedBoxGachaDetail detail)
        : base(GachaType.shared_box_gacha, detail.menu_item_id, detail.body_text_id, detail.display_info)
    {
        (Detail, GachaName, IsGenesisGacha) = (detail, detail.shared_box_gacha_name, detail.is_genesis_gacha);
        // Detail must already be assigned here, since IsAllSharedBoxesMax reads it.
        PaymentModels =
            [.. detail.payment_units.Select((unit, index) => new PaymentModel(index, unit, IsAllSharedBoxesMax, IsGenesisGacha))];
        PickUpListModel = new(detail.shared_boxes.Select(box => new PickUpListModel.PickUpDetail([new(box, detail)], LineupGroupId: 0)));
        SetPointReward(detail.treasure_chest_info);
    }

    public GachaSharedBoxGachaDetail Detail { get; }
    /// <summary>
    /// Boxes at 10 of 10 and 3 of 5 give false; at 10 of 10 and 5 of 5, true. An empty list also
    /// gives true.
    /// </summary>
    public bool IsAllSharedBoxesMax => Detail.shared_boxes.All(box => box.current_count >= box.max_count);
    public override int RateKeyId => MenuItemId;

    /// <summary>
    /// Sends the revision that came with this detail, so the request names the box state the player
    /// was shown.
    /// </summary>
    public GachaSharedBoxGachaExecuteRequest GetRequest(int paymentUnitId)
    {
        var payment = Payment(paymentUnitId);
        return new()
        {
            menu_item_id = MenuItemId,
            payment_unit_id = paymentUnitId,
            shared_box_revision = Detail.shared_box_revision,
            payment_item_info = payment.GachaPaymentItemInfo,
            current_item_info = payment.ConvertToPossessionItemEntity(),
            redeeming_item_detail_id = payment.RedeemingItemDetailId,
        };
    }
}
