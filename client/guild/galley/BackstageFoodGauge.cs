/*
 * Shows how full the pot is and how long it will last. Refresh draws the present state from the
 * galley's gauge, and Preview draws over it what adding points would give. Without a gauge both
 * leave the display as it was.
 */
using static Pellox.Town.Backstage.BackstageUtility;

namespace Pellox.Town.Backstage;

/// <summary>The Stew Pot.</summary>
public sealed class BackstageFoodGauge : Component
{
    public Gauge slider = null!;
    public Text timeText = null!;
    public Text? countText;

    /// <summary>Lies behind the slider, and blinks to show how full the pot would be.</summary>
    public Gauge? increasedGauge;

    public Text? popupText;
    public Timeline? popup;
    public int maxDisplayHours = 100;

    public void Refresh(bool isPaused)
    {
        if (Galley.Gauge is not { } gauge)
            return;
        slider.Value = gauge.GetGaugeRate(isPaused);
        countText?.FormatLive(gauge.GetRemainingPoint(isPaused), gauge.max_gauge_point);
        // Emptiness is tested before the pause, so an empty pot reads as empty even while paused.
        timeText.SetLive(gauge.IsOutOfTime(isPaused) ? LocalizationText.Get("galley.pot.empty")
            : isPaused || gauge.IsIndefiniteTime ? LocalizationText.Get("galley.pot.paused")
            : TimeText(gauge.GetRemainingTime(isPaused), maxDisplayHours));
    }

    public void PlayAnimation(long points)
    {
        popupText?.Set(points);
        popup?.Replay();
    }

    /// <summary>
    /// Refresh comes first, so that the slider shows the present level and only the texts and the
    /// gauge behind it show the new one.
    /// </summary>
    public void Preview(long addedPoints)
    {
        Refresh(Galley.IsPaused());
        if (Galley.Gauge is not { } gauge)
            return;
        // The maximum less the free points is what the pot holds now. With a maximum of 1000, 400
        // free and 100 added, that makes 700.
        var points = gauge.max_gauge_point - FreePoints + addedPoints;
        countText?.Format(points, gauge.max_gauge_point);
        timeText.Value = LocalizationText.Format("galley.pot.more", addedPoints);
        increasedGauge?.Node.SetActive(true);
        // The cast keeps the fraction, 0.7 for 700 of 1000; whole-number division would give 0 for
        // anything short of full.
        increasedGauge?.Value = (float)points / gauge.max_gauge_point;
    }
}
