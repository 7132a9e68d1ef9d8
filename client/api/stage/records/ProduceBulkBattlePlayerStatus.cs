/*
 * Counts today's bulk battles separately for each payment type; of these, tickets alone carry a
 * limit count.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBulkBattlePlayerStatus
{
    public int today_executed_count_with_advertisement;
    public int today_executed_count_with_coin;
    public int today_executed_count_with_free;
    public int today_executed_count_with_ticket;
    public int today_limit_count_with_ticket;
}
