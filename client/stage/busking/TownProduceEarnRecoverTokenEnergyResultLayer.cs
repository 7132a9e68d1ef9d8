/*
 * Shows a refill by running the gauge from the old energy to the new one, and offers the close
 * button when that is done.
 */
namespace Korvane.Town.ProduceEarn;

public sealed class TownProduceEarnRecoverTokenEnergyResultLayer : ViewLayer<TownProduceEarnRecoverTokenEnergyResultProperties>
{
    public CommonPushButton closeButton = null!;
    public AvatarLargeMask avatarLarge = null!;
    public TokenEnergyGauge tokenEnergyGauge = null!;
    public Text changeText = null!;
    public float gaugeAnimationDuration = 1;

    protected override void OnLayerAppearOnce()
    {
        var (before, after) = (Properties.BeforeTokenEnergy, Properties.AfterTokenEnergy);
        closeButton.OnClickUp.AddListener(() => CloseView());
        avatarLarge.Setup(Properties.SubUnitId);
        changeText.Set(after - before);
        // Set before the tween so that the gauge starts from the old amount; each step then calls
        // the same Setup, which moves both bars and the number together.
        tokenEnergyGauge.Setup(before);
        Tweens.To(this, () => before, tokenEnergyGauge.Setup, after, gaugeAnimationDuration)
            .SetEase(Ease.Linear).OnComplete(() => closeButton.Node.SetActive(true));
    }
}
