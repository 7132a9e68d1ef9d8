/*
 * Decides whether the player may change the deck now, from the entry, the clock and the weekday.
 * GetEditMode tests the battle days first, then the hours in which editing is open, and last the
 * two matching nights, whose weekdays come from GetStartBattleDayOfWeek.
 */
namespace Korvane.Town.MultiPvp;

public enum UnitEditMode { Editable, UneditableByInBattle, UneditableByFirstHalfMatching, UneditableBySecondHalfMatching }

public static partial class MultiPvpUtility
{
    /// <summary>The deck is locked through the battle days, and in the night before them while the players are matched.</summary>
    public static UnitEditMode GetEditMode()
    {
        var (war, now) = (EntityRepository.Get<MultiPvpEntity>(), ServerDateTime.Now);
        var entry = war.Overview.current_multi_pvp_entry;
        if (war.IsMatched && entry.Today is { } today
            && (today != entry.LastDay || now < MultiPvpTimeSettingType.game_end_phase_time.ToDateTime()))
            return UnitEditMode.UneditableByInBattle;
        // Leaves just the hours after entry ends and before the day changes for the matching
        // checks below. Both limits themselves still count as editable.
        if (now.TimeOfDay >= GameDay.ChangeDayClock || now.TimeOfDay <= MultiPvpTimeSettingType.entry_end_time.ToTimeOfDay())
            return UnitEditMode.Editable;
        if (now.DayOfWeek == GetStartBattleDayOfWeek(isFirstHalf: true) && war.NextWeek is { IsFirstHalf: true })
            return UnitEditMode.UneditableByFirstHalfMatching;
        return now.DayOfWeek == GetStartBattleDayOfWeek(isFirstHalf: false) && war.CurrentWeek is { IsFirstHalf: false }
            ? UnitEditMode.UneditableBySecondHalfMatching
            : UnitEditMode.Editable;
    }

    /// <summary>
    /// Builds a throwaway entry so that the weekday comes from the same FirstDay rule as real
    /// entries. Without a first day it falls back to the enum's default.
    /// </summary>
    public static DayOfWeek GetStartBattleDayOfWeek(bool isFirstHalf) =>
        new MultiPvpOverviewEntry { is_first_half = isFirstHalf }.FirstDay?.DayOfWeek.ToDayOfWeek() ?? default;
}
