/*
 * Counts down to the next boundary of the battle day and names it. Setup picks the boundary and
 * gives itself to the countdown, so the tag moves on from one to the next. When none is left it
 * turns inactive, and LiveButton, which hears of each setting of IsActive, takes it out of the
 * rotation.
 */
using Korvane.Town.MultiPvp;

namespace Korvane.Common.GlobalMenu;

/// <summary>On a day of the Lamp Round: what comes next, and how soon.</summary>
public sealed class MultiPvpInfo : BaseLiveButtonTag
{
    public Text titleText = null!;
    public Countdown timer = null!;

    protected override void OnCreated()
    {
        On<UpdateMultiPvpOverviewMessage>(Setup);
        Setup();
    }

    void Setup()
    {
        timer.Stop();
        // Strictly before: at the boundary itself the next one is taken. If all have passed, the
        // default tuple comes back, and its null Key marks the end.
        var next = Boundaries().FirstOrDefault(boundary => ServerDateTime.Now < boundary.At);
        IsActive = next.Key is not null;
        if (next.Key is null)
            return;
        Node.SetState("live", next.IsInBattle);
        titleText.SetLocalizationKey(next.Key);
        timer.Start(next.At, Setup);
    }

    /// <summary>
    /// Listed in the order of the day, since Setup takes the first one still ahead. The flag
    /// belongs to the stretch before the boundary: until_start is not yet battle, until_middle is.
    /// Empty when there is no matched round in battle, or under maintenance or suspension.
    /// </summary>
    static (DateTimeOffset At, string Key, bool IsInBattle)[] Boundaries()
    {
        if (EntityRepository.GetOrNull<MultiPvpEntity>() is not { IsMatched: true, Overview: var overview } round
            || overview.is_multi_pvp_maintenance || overview.is_multi_pvp_suspension || !overview.current_multi_pvp_entry.IsCurrentInBattle)
        {
            return [];
        }
        return
        [
            (MultiPvpTimeSettingType.fixed_unit_status_time.ToDateTime(), "menu.round.until_fixed", false),
            (round.StartBattlePhaseAt, "menu.round.until_start", false),
            (round.StartMiddlePointPhaseAt, "menu.round.until_middle", true),
            (round.EndBattlePhaseAt, "menu.round.until_end", true),
        ];
    }
}
