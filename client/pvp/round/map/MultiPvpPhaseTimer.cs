/*
 * Shows the name of the present phase and counts down to its end. OnUpdate redraws once a second,
 * but asks CurrentPhase only after being enabled or when the known end has passed. CurrentPhase
 * checks today's play first, then the wait for this week's first day, then the next week.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The phase of the week, and how long it lasts.</summary>
public sealed class MultiPvpPhaseTimer : Component
{
    public Text phaseText = null!;

    (string Name, DateTimeOffset EndAt)? phase;
    long shownSecond;

    /// <summary>Its end is unset after the season.</summary>
    static (string Name, DateTimeOffset EndAt) CurrentPhase()
    {
        var (now, standby) = (ServerDateTime.Now, LocalizationText.Get("round.phase.standby"));
        if (Entry.Today is { } today)
        {
            if (now < Round.StartBattlePhaseAt)
                return (standby, Round.StartBattlePhaseAt);
            if (now < Round.EndBattlePhaseAt)
                return (MultiPvpUtility.PhaseToName(Round.CurrentPhaseCount),
                    now < Round.StartMiddlePointPhaseAt ? Round.StartMiddlePointPhaseAt : Round.EndBattlePhaseAt);
            // Another day of play follows, at the same hour tomorrow. After the last day the code
            // falls through to the next week.
            if (today != Entry.LastDay)
                return (standby, Round.StartBattlePhaseAt.AddDays(1));
        }
        else if (Round.CurrentWeek is { } week && Entry.GetStartBattleAt(week.StartAt.Date) is var start && now < start)
            return (standby, start);
        // A next week of another season counts as none.
        if (Round.NextWeek is not { } next || next.Season.Id != Round.CurrentSeason?.Id)
            return (LocalizationText.Get("round.phase.season_end"), default);
        return now < Round.NextEntryEndAt
            ? (LocalizationText.Get("round.phase.entry"), Round.NextEntryEndAt)
            : (standby, Round.Overview.next_multi_pvp_entry.GetStartBattleAt(next.StartAt.Date));
    }

    /// <summary>
    /// Forgets the phase, so that the first update after a pause asks for it anew.
    /// </summary>
    protected override void OnEnabled() => (phase, shownSecond) = (null, 0);

    protected override void OnUpdate()
    {
        var now = ServerDateTime.Now;
        if (now.ToUnixTimeSeconds() == shownSecond)
            return;
        shownSecond = now.ToUnixTimeSeconds();
        // An unset end lies before any present time; without the second check the phase would be
        // worked out again each second.
        if (phase is not { } known || (known.EndAt <= now && !known.EndAt.IsDefault()))
            phase = CurrentPhase();
        var (name, left) = (phase.Value.Name, phase.Value.EndAt - now);
        // An unset end makes this negative, so the name stands alone. TotalHours runs past a day:
        // 1 day and 2 hours give 26.
        if (left > TimeSpan.Zero)
            phaseText.FormatLive(name, (int)left.TotalHours, left);
        else
            phaseText.Value = name;
    }
}
