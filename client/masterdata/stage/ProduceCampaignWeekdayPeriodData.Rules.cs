/*
 * Compares the period with the server's time on every read, caching nothing.
 */
namespace MasterData;

public sealed partial class ProduceCampaignWeekdayPeriodData
{
    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);
}
