/*
 * Decides whether a weekday bonus applies today and turns its percentage into a factor.
 */
namespace MasterData;

public sealed partial class ProduceCampaignWeekdayData
{
    public const int SundayValue = 64;

    /// <summary>
    /// DayOfWeek is a bit mask and the shift binds before the &amp;: a day value of 7 tests 1
    /// &lt;&lt; 6 = 64, and a mask of 3 fits the values 1 and 2.
    /// </summary>
    public bool IsMatchDayOfWeek => (DayOfWeek & 1 << (GameDay.Today.DayOfWeek.DayOfWeekToValue() - 1)) != 0;

    /// <summary>
    /// 50 gives 1.5 and 0 gives 1, which leaves the gain as it is.
    /// </summary>
    public float ScaleFactor => BonusValue / 100f + 1;

    public string ToName() => LocalizationText.Format("produce_campaign_format", BonusType.ToName(), ScaleFactor);
}
