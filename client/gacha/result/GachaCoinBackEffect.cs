/*
 * Shows a refund as an item icon whose number climbs from zero to the full quantity, until the
 * close button hides it.
 */
namespace Korvane.Town.Gacha.Result;

/// <summary>What a draw pays back, counted up over the cards.</summary>
public sealed class GachaCoinBackEffect : Component
{
    public Timeline effectTimeline = null!;
    public CommonItemIcon itemIcon = null!;
    public Text itemQuantityText = null!;
    public CommonPushButton closeButton = null!;
    public float duration = .9f;

    public void Play(ItemEntity refund)
    {
        Node.SetActive(true);
        itemIcon.Setup(refund.ItemType, refund.id);
        itemQuantityText.Set(0);
        // The cast drops fractions, so half of 25 shows as 12. Multiplying as double keeps large
        // quantities more exact than float would.
        Tweens.Progress(this, duration, share => itemQuantityText.Set((long)(share * (double)refund.quantity))).SetEase(Ease.Linear);
        SeType.GachaBackCoinEffect.Play();
        effectTimeline.Play();
    }

    protected override void OnCreated() =>
        closeButton.OnClickUp.AddListener(() => Timers.After(0, () => Node.SetActive(false)).AddTo(this));
}
