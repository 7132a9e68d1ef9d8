/*
 * Turns the event's schedule into rows of day and hours and shows them in a scrolling list. The
 * rows are built once, before the list is set up, and the cells read them by index.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>When an event can be played: a row for each day that is left, or for each of the House Show's daily hours.</summary>
public sealed class TownGameEventScheduleDialogLayer : ViewLayer<GameEventScheduleProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    protected override void InitializeOnce()
    {
        // A regular raid gets one row per window, so a day with three windows gives three rows;
        // other kinds get one row per day with its windows joined.
        var (days, today) = (GameEventSchedule.DaysOf(Properties.RaidType, Properties.RaidId).ToList(), ServerDateTime.Now.Date);
        (string Day, string Hours, bool IsToday)[] rows = Properties.RaidType == RaidType.regular_raid
            ? [.. days.SelectMany(day => day).Select(window =>
                (LocalizationText.Get("events.daily"), GameEventSchedule.Spell([window]), false))]
            : [.. days.Select(day => (LocalizationText.Format("events.day", day.Key), GameEventSchedule.Spell(day), day.Key == today))];
        scroll.Fill<GameEventScheduleEventCell>(cell =>
        {
            (cell.dayText.Value, cell.timeText.Value) = (rows[cell.Index].Day, rows[cell.Index].Hours);
            cell.Node.SetState(States.On, rows[cell.Index].IsToday);
        });
        scroll.Setup(rows.Length);
        // Starts at today's row. Without one, as with a regular raid, FindIndex gives -1 and the
        // list starts at the top.
        scroll.ScrollToViewIndex(Math.Max(0, Array.FindIndex(rows, row => row.IsToday)), isFitToTop: true);
        this.OpenUntilClosed(dialog);
    }
}

public sealed class GameEventScheduleEventCell : InfiniteGridCell
{
    public Text dayText = null!;
    public Text timeText = null!;
}
