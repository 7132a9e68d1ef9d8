/*
 * Shows the balloon's message, and adds the step, lap and lucky coupon texts only where they
 * apply.
 */
namespace Korvane.Town.Gacha;

/// <summary>The promise above the buttons; for a step-up also which step is next.</summary>
public sealed class GachaBalloon : Component
{
    public Text stepText = null!;
    public Text lapText = null!;
    public Text messageText = null!;
    public Text couponRate = null!;

    public void Setup(BalloonModel? balloon, CouponModel? coupon, GachaType gachaType)
    {
        Node.SetActive(balloon is not null);
        // The old texts stay in place while hidden; the next balloon overwrites them.
        if (balloon is null)
            return;
        messageText.Value = balloon.Message;
        stepText.Node.SetActive(gachaType == GachaType.stepup_gacha);
        stepText.Format(balloon.NowStepNumber, balloon.MaxStepNumber);
        // Null hides the text, so a lap count appears only for a step-up that has one.
        lapText.SetOrHide(gachaType == GachaType.stepup_gacha ? balloon.CurrentLapCount : null);
        couponRate.SetOrHide(coupon is { IsUseLuckyCoupon: true } ? coupon.LuckyRate : null);
    }
}
