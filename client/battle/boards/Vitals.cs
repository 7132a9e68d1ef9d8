/*
 * Fills the gauges from an avatar's shares and lets a strip of lost HP drain behind them. ShowHp
 * notes where the strip starts and restarts one kept tween; Setup takes the same path, then halts
 * the tween, so that a new unit does not look freshly hit.
 */
namespace Korvane.Town.Battle;

/// <summary>A unit's bars of HP and SP. What a blow took lingers for a moment. It holds the state "low" when little HP is left.</summary>
public sealed class Vitals : Component
{
    public Gauge hpGauge = null!;
    public Gauge spGauge = null!;
    public Image lostHp = null!;
    public Text hpText = null!;
    public Text? spText;
    public float lowShare = .35f;
    public float lingerSeconds = .35f;
    public float drainSeconds = .35f;

    float lostFrom;

    Tweener Draining => field ??= Tweens
        .Progress(this, drainSeconds, share => lostHp.FillAmount = float.Lerp(lostFrom, hpGauge.Value, share))
        .SetDelay(lingerSeconds).OnComplete(() => lostHp.FillAmount = 0).Keep().Pause();

    public void Setup(Avatar avatar)
    {
        ShowHp(avatar);
        ShowSp(avatar);
        Draining.Pause();
        lostHp.FillAmount = 0;
    }

    /// <summary>
    /// Blows in quick succession add up: with the strip still at 0.9 and the gauge at 0.8, a blow
    /// to 0.5 drains from 0.9.
    /// </summary>
    public void ShowHp(Avatar avatar)
    {
        (lostFrom, hpGauge.Value) = (Math.Max(lostHp.FillAmount, hpGauge.Value), avatar.HpShare);
        hpText.FormatLive(avatar.CurrentHp);
        Node.SetState("low", avatar.HpShare < lowShare);
        if (lostFrom <= hpGauge.Value)
            return;
        Draining.Restart();
        lostHp.FillAmount = lostFrom;
    }

    public void ShowSp(Avatar avatar)
    {
        spGauge.Value = avatar.SpShare;
        spText?.FormatLive(avatar.CurrentSp);
    }
}
