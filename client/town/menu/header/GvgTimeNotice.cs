/*
 * Shows which part of the festival day is running and counts down to its end. Setup compares the
 * clock with the schedule, and each countdown is given Setup again, so the notice passes from one
 * part to the next until the day is over.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>On a day of the Square Festival: which part of it is on, and for how long.</summary>
public sealed class GvgTimeNotice : MenuComponent
{
    public Text titleText = null!;
    public Countdown timer = null!;

    protected override void OnCreated()
    {
        On<UpdateGvgParticipant>(Setup);
        Setup();
    }

    void Setup()
    {
        timer.Stop();
        // Hidden first, so that each way out below leaves no old notice standing; Show brings it
        // back.
        Node.SetActive(false);
        var now = ServerDateTime.Now;
        if (EntityRepository.GetOrNull<GvgEntity>() is not { IsTodayTourActiveAndParticipant: true, Schedule: { } schedule } festival
            || !festival.IsOpenDay(now))
        {
            return;
        }
        if (festival.IsDeclareWarWithInPeriod(now))
            Show("menu.festival.until_dares_end", schedule.DeclareWarEndAt, isLive: false);
        else if (festival.IsPreConquerWithInPeriod(now))
            Show("menu.festival.until_lighting", schedule.ConquerStartAt, isLive: false);
        else if (festival.IsConquerWithInPeriod(now))
            Show("menu.festival.until_end", schedule.ConquerEndAt, isLive: true);
        else if (now < schedule.DeclareWarStartAt)
            timer.Start(schedule.DeclareWarStartAt, Setup);
    }

    void Show(string titleKey, DateTimeOffset endAt, bool isLive)
    {
        Node.SetActive(true);
        Node.SetState("live", isLive);
        titleText.SetLocalizationKey(titleKey);
        timer.Start(endAt, Setup);
    }
}
