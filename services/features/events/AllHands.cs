/*
 * Scores the guild event, in which a guild's total is the computed score of its townsfolk plus the
 * player's own points. A fight passes through Prepare, which sets the laps, and then Settle, which
 * books the points before prizes are sent. Describe sends prizes as well, since the total also
 * grows with time. EventProgress.GuildPointsPaid carries the mark from one sending to the next.
 */
namespace Korvane.Services;

/// <summary>The guild's event: what its members score is added up, and the sum's prizes come to each of them by post.</summary>
sealed class AllHands : EventKind
{
    const int PointsALap = 50;
    const int OverkillLaps = 3;
    const int TownsfolkPointsADay = 220;

    static readonly Words PrizeNote = new("Your guild has moved the piano a little further.", "ギルドのみんなで、ピアノがまた少し進みました。");

    /// <summary>
    /// Multiplies first, so the whole-number division cuts only the end result: level 3 at a
    /// DamageRate of 250 gives 50 * 3 * 250 / 100 = 375. A fight that hasn't paid gives 0.
    /// </summary>
    public static int PointsOf(EventFight fight) =>
        fight.HasPaid ? PointsALap * Tables.RaidQuest.Row(fight.Quest.Id).ChallengeLevel * fight.DamageRate / 100 : 0;

    /// <summary>
    /// The time given moves only the townsfolk's scores; the player's points count as they stand.
    /// </summary>
    public static int PointsOf(Engagement engagement, int guildId, DateTimeOffset? at = null) => (int)(
        engagement.Call.Player.Guilds.Where(guild => guild.Id == guildId).SelectMany(guild => guild.People)
            .Sum(person => engagement.ScoreOf(person, TownsfolkPointsADay, at))
        + (guildId == engagement.Call.Player.GuildId ? engagement.Progress.Points : 0));

    /// <summary>
    /// Only higher totals count, so equals share a rank: 900, 700, 700, 500 become 1, 2, 2, 4.
    /// </summary>
    public static int RankOf(Engagement engagement, int guildId, DateTimeOffset? at = null) =>
        1 + engagement.Call.Player.Guilds.Count(guild => PointsOf(engagement, guild.Id, at) > PointsOf(engagement, guildId, at));

    public override bool Admits(Player player) => player.GuildId != 0;

    public override void Describe(Engagement engagement, GameEventRaidInfo info)
    {
        // Leaves when GuildId is 0; otherwise the pattern binds it to guildId.
        if (engagement.Call.Player.GuildId is not (not 0 and var guildId))
            return;
        SendPrizes(engagement);
        info.guild_event = new()
        {
            is_recruiting = engagement.IsOpen,
            rank = RankOf(engagement, guildId),
            ranking_status = (int)AllHandsRankingHandlers.StatusOf(engagement),
            total_guild_point = PointsOf(engagement, guildId),
        };
    }

    public override void Prepare(EventFight fight)
    {
        // Must be set before the fight, because Laps multiplies the opponents' HP. A win then
        // makes a DamageRate of 300, and a fight not won still pays for its damage.
        if (fight.Quest.Id == ((RaidGuildEventData)fight.Engagement.Row).OverkillableQuestId)
            (fight.Laps, fight.CountsDamage) = (OverkillLaps, true);
    }

    public override void Settle(EventFight fight)
    {
        fight.Engagement.Progress.Points += PointsOf(fight);
        SendPrizes(fight.Engagement);
        AllHandsRankingHandlers.PromisePrizes(fight.Engagement);
    }

    /// <summary>Only to those who have carried something themselves.</summary>
    static void SendPrizes(Engagement engagement)
    {
        var (progress, call) = (engagement.Progress, engagement.Call);
        if (progress.Points == 0)
            return;
        // Never below what was already paid: if the total is lower, say in another guild, the mark
        // stays and the span to pay is empty.
        var total = Math.Max(progress.GuildPointsPaid, PointsOf(engagement, call.Player.GuildId));
        var track = Tables.RaidGuildEventRewardGroup.Where(group => group.GuildEventId == engagement.Id)
            .Select(group =>
                (group.Borderline, Tables.RaidGuildEventRewardDetail.Where(row => row.RewardGroupId == group.Id).Cast<IReward>()));
        Post.Send(call.Player, call.Now, PrizeNote, track.Passed(progress.GuildPointsPaid, total));
        progress.GuildPointsPaid = total;
    }
}

public sealed partial class EventProgress
{
    /// <summary>The guild's total up to which its prizes have been sent.</summary>
    public int GuildPointsPaid { get; set; }
}
