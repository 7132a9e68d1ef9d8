/*
 * Shows money and coin, both of which go through CountTo. The first Refresh sets them outright,
 * and each later player update counts on from whatever amount is on display at that moment.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>The smallest purse: two amounts only, each counting to its new amount.</summary>
public sealed class PlayerWallet : MenuComponent
{
    public Text moneyText = null!;
    public Text coinText = null!;
    public CommonPushButton chargeButton = null!;
    public float duration = 1;

    /// <summary>
    /// The amount now on display and the tween that moves it, for each text. A text without an
    /// entry yet starts from 0 with no tween.
    /// </summary>
    readonly Dictionary<Text, (long Shown, Tweener? Count)> counters = [];

    public void OnUpdateMoney(long targetValue, bool isAnimated) => CountTo(moneyText, targetValue, isAnimated);

    public void OnUpdateCoin(long targetValue, bool isAnimated) => CountTo(coinText, targetValue, isAnimated);

    protected override void OnCreated()
    {
        chargeButton.OnClickUp.AddListener(() => Publish(new OpenChargeTopMessage(default)));
        On<UpdatePlayerEntityMessage>(() => Refresh(isAnimated: true));
        Refresh(isAnimated: false);
    }

    void Refresh(bool isAnimated)
    {
        OnUpdateMoney(Player is null ? 0 : ItemType.money.ToPossession(), isAnimated);
        OnUpdateCoin(Player is null ? 0 : ItemType.hime.ToPossession(), isAnimated);
    }

    void CountTo(Text text, long target, bool isAnimated)
    {
        var (start, count) = counters.GetValueOrDefault(text);
        // The old count has to stop first, or two tweens would write the same text by turns.
        count?.Kill();
        count = null;
        if (isAnimated)
            counters[text] = (start, count = Tweens.Progress(this, duration, share => Show(share)));
        else
            Show(1);

        void Show(double share)
        {
            // A negative target counts as 0. From 100 to 200, a share of 0.25 gives 100 + 25 =
            // 125, and a share of 1 gives 200.
            var amount = start + (long)(share * (Math.Max(target, 0) - start));
            counters[text] = (amount, count);
            text.Set(amount);
        }
    }
}
