namespace Korvane.Services;

/// <summary>The guild's event: what its members score is added up, and the sum's prizes come to each of them by post.</summary>
sealed class AllHands : EventKind
{
    const int PointsALap = 50;
    const int OverkillLaps = 3;
    const int TownsfolkPointsADay = 220;

    static readonly Words PrizeNote = new("Your guild has moved the piano a little further.", "ギルドのみんなで、ピアノがまた少し進みました。");

    public static int PointsOf(EventFight fight) => fight.HasPaid ? PointsFor(fight.Quest.Id, fight.DamageRate) : 0;

    public static int PointsOf(Engagement engagement, int guildId, DateTimeOffset? at = null) => (int)(
        engagement.Call.Player.Guilds.Where(guild => guild.Id == guildId).SelectMany(guild => guild.People)
            .Sum(person => engagement.ScoreOf(person, TownsfolkPointsADay, at))
        + (guildId == engagement.Call.Player.GuildId ? engagement.Progress.Points : 0));

    public static int RankOf(Engagement engagement, int guildId, DateTimeOffset? at = null) =>
        1 + engagement.Call.Player.Guilds.Count(guild => PointsOf(engagement, guild.Id, at) > PointsOf(engagement, guildId, at));

    public static GameEventGuildEventListResponse Quests(GameEventGuildEventListRequest request, Call call)
    {
        var engagement = Engagement.Of(call, RaidType.guild_event, request.raid_id).Open();
        var standing = engagement.Describe().guild_event;
        return new()
        {
            challenge_count = engagement.Tries.ToRecord(),
            prohibited_period = Engagement.Interval,
            raid_level = engagement.Level,
            rank = standing.rank,
            ranking_status = standing.ranking_status,
            total_guild_point = standing.total_guild_point,
            quests = [.. engagement.RaidQuests.Select(quest => new GameEventGuildEventQuest
            {
                id = quest.Id,
                is_clear = engagement.Progress.Cleared.ContainsKey(quest.Id),
                is_recruiting = TownRooms.For(engagement, quest.Id).Any(),
                max_event_point = PointsFor(quest.Id, 100 * LapsOf(engagement, quest.Id)),
                recommended_point = engagement.RecommendedFor(quest),
            })],
        };
    }

    public override bool Admits(Player player) => player.GuildId != 0;

    public override Refusal NotAdmitted => new("Korvane.Guild.MemberNotFoundError");

    public override void Describe(Engagement engagement, GameEventRaidInfo info)
    {
        if (engagement.Call.Player.GuildId is not (not 0 and var guildId))
            return;
        SendPrizes(engagement);
        info.guild_event = new()
        {
            is_recruiting = engagement.IsRecruiting,
            rank = RankOf(engagement, guildId),
            ranking_status = (int)AllHandsRankingHandlers.StatusOf(engagement),
            total_guild_point = PointsOf(engagement, guildId),
        };
    }

    public override void Prepare(EventFight fight)
    {
        fight.Laps = LapsOf(fight.Engagement, fight.Quest.Id);
        fight.CountsDamage = fight.Laps > 1;
    }

    public override void Settle(EventFight fight)
    {
        SendPrizes(fight.Engagement);
        fight.Engagement.Progress.Points += PointsOf(fight);
        SendPrizes(fight.Engagement);
        AllHandsRankingHandlers.PromisePrizes(fight.Engagement);
    }

    static int LapsOf(Engagement engagement, int questId) =>
        questId == ((RaidGuildEventData)engagement.Row).OverkillableQuestId ? OverkillLaps : 1;

    static int PointsFor(int questId, int damageRate) => PointsALap * Tables.RaidQuest.Row(questId).ChallengeLevel * damageRate / 100;

    /// <summary>Only to those who have carried something themselves, and for what was reached since they joined.</summary>
    static void SendPrizes(Engagement engagement)
    {
        var (progress, call) = (engagement.Progress, engagement.Call);
        var joinedAt = call.Player.Membership.JoinedAt;
        if (progress.GuildPointsSince != joinedAt)
        {
            progress.GuildPointsSince = joinedAt;
            progress.GuildPointsPaid = Math.Max(progress.GuildPointsPaid, PointsOf(engagement, call.Player.GuildId, joinedAt));
        }
        if (progress.Points == 0)
            return;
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

    /// <summary>When the player joined the guild whose total that is.</summary>
    public DateTimeOffset GuildPointsSince { get; set; }
}
