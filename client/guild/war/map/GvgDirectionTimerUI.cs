/*
 * Shows the next milestone of the day with a countdown, the number of war declarations left and
 * two gauges for the halves of the conquer phase. UpdateUI redraws everything from War.Schedule
 * and War.InternalStatus, and runs again on a status change, on a declared war and when the
 * countdown reaches the checkpoint. Between those calls a timer moves only the gauges, once a
 * second.
 */
using static MasterData.GvgServerInternalStatus;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The day's next milestone with the time until it, the Dares left, and how far the shows have come.</summary>
public sealed class GvgDirectionTimerUI : Component
{
    public CustomText tourStatusText = null!;
    public GvgCountdown tourTimer = null!;
    public Text invalidText = null!;
    public Text remainingWarDeclarableCountText = null!;
    public Node goConquerGauge = null!;
    public Gauge firstHalfSlider = null!;
    public Gauge secondHalfSlider = null!;

    public void UpdateUI()
    {
        var (schedule, status) = (War.Schedule, War.InternalStatus);
        Node.SetActive(War.TourStatusType != GvgTourStatusType.keep_result);
        goConquerGauge.SetActive(status == conquer);
        remainingWarDeclarableCountText.Node.SetActive(status == declare_war
            && War is { IsOwnTour: true, IsCurrentGuildWhenMatching: true });
        remainingWarDeclarableCountText.Format(War.WarDeclarableCount, CommonSettingType.gvg_declare_war_limit.ToValue());
        // Comes after the gauge's SetActive, since the update skips a gauge that is not active in
        // the hierarchy.
        UpdateConquerGauge();
        (int Text, DateTimeOffset At)? milestone = status switch
        {
            pre_declare_war => (11, schedule.DeclareWarStartAt),
            declare_war => (18, schedule.DeclareWarEndAt),
            pre_conquer => (16, schedule.ConquerStartAt),
            conquer when ServerDateTime.Now < schedule.CheckPointAt => (13, schedule.CheckPointAt),
            conquer => (14, schedule.ConquerEndAt),
            post_conquer => (11, schedule.NextDayEntryStartAt),
            _ => null,
        };
        // A status without a milestone leaves the text and countdown as they were. Otherwise the
        // number completes the text key, so 18 gives TownGvgMapLayer-18.
        if (milestone is not var (text, at))
            return;
        tourStatusText.TextValue = LocalizationText.Get($"TownGvgMapLayer-{text}");
        invalidText.Node.SetActive(false);
        // At the checkpoint UpdateUI runs again and, with the time now past it, picks the conquer
        // end as the next milestone. At any other milestone nothing follows until the server
        // reports a new status, so invalidText is shown meanwhile.
        tourTimer.Setup(at, at == schedule.CheckPointAt ? UpdateUI : () => invalidText.Node.SetActive(true));
    }

    protected override void OnCreated()
    {
        this.OnVessa<VessaReceivedSuccessDeclareWarMessage>(_ => UpdateUI());
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ => UpdateUI());
        Timers.Every(1, UpdateConquerGauge, Clock.Unscaled).AddTo(this);
    }

    void UpdateConquerGauge()
    {
        if (!goConquerGauge.ActiveInHierarchy)
            return;
        var (schedule, now) = (War.Schedule, ServerDateTime.Now);
        var (start, checkpoint) = (schedule.ConquerStartAt, schedule.CheckPointAt);
        // Each half is a share of its own span and is not clamped here. With a start at 20:00, a
        // checkpoint at 20:30 and an end at 21:00, 20:15 gives 0.5 and -0.5, and 20:45 gives 1.5
        // and 0.5.
        firstHalfSlider.Value = (float)((now - start) / (checkpoint - start));
        secondHalfSlider.Value = (float)((now - checkpoint) / (schedule.ConquerEndAt - checkpoint));
    }
}
