/*
 * Offers a draw for a video, or without one for holders of a pass: Setup fills the texts and
 * remembers the payment, and a press announces it the way a GachaButton does.
 */
namespace Korvane.Town.Gacha;

/// <summary>A draw for watching a video, or for having a pass that spares it.</summary>
public sealed class AdvertisementRewardGachaButton : Component
{
    public CommonPushButton button = null!;
    public Text countText = null!;
    public Text remainingCountText = null!;
    public Node goAdvertisementIcon = null!;

    PaymentModel? model;
    GachaSceneType currentGachaScene;

    public void Setup(PaymentModel payment, GachaSceneType scene)
    {
        (model, currentGachaScene) = (payment, scene);
        var isSpared = EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip;
        goAdvertisementIcon.SetActive(!isSpared);
        var (countKey, remainingKey) = isSpared ? ("gacha.confirm.yes", "gacha.video.spared") : ("gacha.video", "gacha.video.left");
        countText.Value = LocalizationText.Format(countKey, payment.Count);
        remainingCountText.Value = LocalizationText.Format(remainingKey, payment.FreeRemainingCount);
        // Only the colour shows that no free draw is left; the button still takes the press, so
        // that the toast can tell the player why.
        button.SetColor(payment.IsFreeCount);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (model is { IsFreeCount: true })
            GachaButton.Announce(model, currentGachaScene);
        else
            this.ShowLocalizedToast("gacha.video.none");
    });
}
