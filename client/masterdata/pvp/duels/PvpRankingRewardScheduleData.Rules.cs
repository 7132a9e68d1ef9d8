/*
 * Decides whether a period is open; both ends count, and a default ToDate means no end.
 */
namespace MasterData;

public sealed partial class PvpRankingRewardScheduleData
{
    public bool HasEnd => !ToDate.IsDefault();

    public bool IsWithinPeriod(DateTimeOffset now) => FromDate <= now && (!HasEnd || now <= ToDate);
}
