/*
 * Holds the guild raid overview and answers how many challenges the player has left. A new
 * overview replaces the old one, while a status response or leaving the guild rewrites its counts
 * in place through SetChallenges. Both ways publish UpdateGuildRaidEntity at the end.
 */
namespace Korvane.Network.Entities;

public sealed class GuildRaidEntity : Entity<GuildRaidEntity>
{
    public GuildRaidEntity(GuildRaidOverview challengeOverview) => Update(challengeOverview);

    public GuildRaidOverview ChallengeOverview { get; private set; } = new();
    /// <summary>
    /// Gives 0 while joining is barred, even if the overview still says 3.
    /// </summary>
    public int RemainingDailyCount => ChallengeOverview.can_join_battle ? ChallengeOverview.remaining_challenge_count : 0;
    public int RemainingWeeklyCount => ChallengeOverview.can_join_battle ? ChallengeOverview.remaining_weekly_challenge_count : 0;

    public void Update(GuildRaidOverview overview)
    {
        ChallengeOverview = overview;
        // Changes the passed overview itself: its badge survives only if the player can join.
        overview.is_show_badge &= overview.can_join_battle;
        Broker.Default.Publish(new UpdateGuildRaidEntity());
    }

    public void Update(GuildRaidStatusResponse response) =>
        SetChallenges(
            response.info.can_join_battle, response.info.remaining_challenge_count, response.info.remaining_weekly_challenge_count);

    public void LeaveGuild() => SetChallenges(canJoin: false, daily: 0, weekly: 0);

    void SetChallenges(bool canJoin, int daily, int weekly)
    {
        ChallengeOverview.can_join_battle = canJoin;
        (ChallengeOverview.remaining_challenge_count, ChallengeOverview.remaining_weekly_challenge_count) = (daily, weekly);
        // Reads can_join_battle through RemainingDailyCount, so it must follow the writes above.
        ChallengeOverview.is_show_badge |= RemainingDailyCount > 0;
        Broker.Default.Publish(new UpdateGuildRaidEntity());
    }
}
