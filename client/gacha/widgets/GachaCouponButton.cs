/*
 * Shows the coupon state of a gacha in one row and, on a click, pushes the coupon dialog with the
 * item ids of the coupon that the last SetUp kept.
 */
namespace Korvane.Town.Gacha;

/// <summary>The row that shows whether a coupon is in use, and leads to the choice.</summary>
public sealed class GachaCouponButton : Component
{
    public CommonPushButton button = null!;
    public CommonItemIcon couponIcon = null!;
    public Text stateText = null!;

    CouponModel? coupon;

    public void SetUp(DetailModelBase model)
    {
        coupon = model.CouponModel;
        // The click listener reads the field without a null check and relies on the row being
        // hidden when there is no coupon.
        Node.SetActive(coupon is not null);
        if (coupon is null)
            return;
        // NoCoupon stands for no choice. The icon then shows the discount coupon, not the lucky
        // one.
        var isInUse = coupon.UseCouponItemId != CouponModel.NoCoupon;
        couponIcon.Setup(ItemType.consumable_item, isInUse ? coupon.UseCouponItemId : coupon.DiscountCouponItemId);
        stateText.SetLocalizationKey(isInUse ? "gacha.coupon.on" : "gacha.coupon.off");
        Node.SetState(States.On, isInUse);
        button.IsInteractable = !model.IsPlayedOut;
    }

    /// <summary>
    /// Added once. The listener reads the field at the click, so another SetUp needs no new
    /// listener.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
        ViewDirector.Current.Push("TownGachaCouponDialog", new TownGachaCouponDialogProperties
        {
            DiscountCouponItemId = coupon!.DiscountCouponItemId,
            LuckyCouponItemId = coupon.LuckyCouponItemId,
            UseCouponItemId = coupon.UseCouponItemId,
        }));
}
