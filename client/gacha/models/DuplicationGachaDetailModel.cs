/*
 * Turns the server's data for a gacha of steps into the shared detail model and builds its draw
 * request. It holds one payment and one pick-up list, and it counts as played out once the limit
 * is reached.
 */
namespace Korvane.Town.Gacha;

/// <summary>A gacha of steps that each pay something back.</summary>
public sealed class DuplicationGachaDetailModel : DetailModelBase
{
    public DuplicationGachaDetailModel(GachaDuplicationGachaDetail detail)
        : base(GachaType.duplication_gacha, detail.menu_item_id, detail.body_text_id, detail.display_info)
    {
        (StepId, IsLimit, CurrentStepNumber) = (detail.step_id, detail.is_limit, detail.current_step_number);
        // Needs IsLimit to be set already.
        PaymentModels = [new(0, detail.payment_unit, IsLimit)];
        PickUpListModel = new([new([new(detail)], LineupGroupId: 0)]);
    }

    public int StepId { get; }
    public bool IsLimit { get; }
    public int CurrentStepNumber { get; }
    public override bool IsPlayedOut => IsLimit;
    /// <summary>
    /// GachaCache keys the odds by this, so each step has its own.
    /// </summary>
    public override int RateKeyId => StepId;

    public GachaDuplicationGachaExecuteRequest GetRequest(int paymentUnitId) => new()
    {
        menu_item_id = MenuItemId,
        step_id = StepId,
        payment_item_info = Payment(paymentUnitId).GachaPaymentItemInfo,
        current_item_info = Payment(paymentUnitId).ConvertToPossessionItemEntity(),
    };
}
