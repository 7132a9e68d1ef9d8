/*
 * Decides whether a weekday rule holds today and gives the text that describes it.
 */
namespace MasterData;

public sealed partial class ElementalEventAreaOpenConditionData
{
    /// <summary>Sunday when the value names no day.</summary>
    public DayOfWeek DayOfWeek => Enum.TryParse<DayOfWeek>(Value, out var day)
        ? day
        : DataFault.Report<DayOfWeek>($"{nameof(ElementalEventAreaOpenConditionData)} ValueのDayOfWeekへのParseに失敗しました。Value:{Value}");

    bool NamesWeekday => AreaOpenConditionType == ElementalEventOpenConditionType.day_of_week;

    /// <summary>
    /// The type is checked first, so Value isn't parsed for other kinds of rule.
    /// </summary>
    public bool IsOpen() => NamesWeekday && GameDay.Today.DayOfWeek == DayOfWeek;

    /// <summary>
    /// The day is cast to its number, so Monday gives the key DayOfWeek_1.
    /// </summary>
    public string ToConditionText() => NamesWeekday
        ? LocalizationText.Get($"DayOfWeek_{(int)DayOfWeek}")
        : DataFault.ReportText($"{nameof(ElementalEventAreaOpenConditionData)} ToConditionTextが未実装です。");
}
