/*
 * Takes the day's counters from a player status and derives the challenges left from them: 3 free,
 * 1 purchased and 2 by ticket, less 4 clears, leave 2.
 */
namespace Pellox.Network.Models;

/// <summary>Today's challenges of the stage boss.</summary>
public sealed class Boss
{
    public int ClearCount { get; private set; }
    public int FreeChallengeCount { get; private set; }
    public int PurchasedChallengeCount { get; private set; }
    public int UsedChallengeTicketCount { get; private set; }
    public int RemainingChallengeCount => FreeChallengeCount + PurchasedChallengeCount + UsedChallengeTicketCount - ClearCount;

    public void SetBoss(ProduceBossPlayerStatus status)
    {
        FreeChallengeCount = status.daily_free_challenge_times;
        PurchasedChallengeCount = status.today_purchased_challenge_count;
        UsedChallengeTicketCount = status.today_used_challenge_ticket_count;
        // Comes last because it publishes this object; sent earlier, the message would let
        // listeners read the old allowances.
        SetClearCount(status.today_clear_count);
    }

    public void SetClearCount(int count)
    {
        ClearCount = count;
        Broker.Default.Publish(new UpdateProduceBossMessage(this));
    }
}
