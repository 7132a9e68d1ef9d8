/*
 * Splits today's boss activity into clears, purchased challenges and used tickets.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBossPlayerStatus
{
    public int daily_free_challenge_times;
    public int today_clear_count;
    public int today_purchased_challenge_count;
    public int today_used_challenge_ticket_count;
}
