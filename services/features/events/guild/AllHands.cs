namespace Korvane.Services;

/// <summary>The guild's event: what its members score is added up, and the sum's prizes come to each of them by post.</summary>
sealed class AllHands : EventKind
{
    const int PointsALap = 50;
    const int OverkillLaps = 3;

    static readonly Words PrizeNote = new("Your guild has moved the piano a little further.", "ギルドのみんなで、ピアノがまた少し進みました。");

    public static int PointsOf(EventFight fight) => fight.HasPaid ? PointsFor(fight.Quest.Id, fight.DamageRate) : 0;

    public static GuildScores ScoresOf(Engagement engagement) => new(engagement.Call.Player, (RaidGuildEventData)engagement.Row);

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
        var (scores, now) = (ScoresOf(engagement), engagement.Call.Now);
        info.guild_event = new()
        {
            is_recruiting = engagement.IsRecruiting,
            rank = scores.RankOf(guildId, now),
            ranking_status = (int)AllHandsRankingHandlers.StatusOf(engagement),
            total_guild_point = scores.PointsOf(guildId, now),
        };
    }

    public override void Prepare(EventFight fight)
    {
        fight.Laps = LapsOf(fight.Engagement, fight.Quest.Id);
        fight.CountsDamage = fight.Laps > 1;
    }

    public override void Settle(EventFight fight)
    {
        if (PointsOf(fight) is not (> 0 and var points))
            return;
        var scores = ScoresOf(fight.Engagement);
        scores.Progress.Points += points;
        scores.Player.Membership.HasCarried = true;
        SendPrizes(scores, fight.Engagement.Call.Now);
    }

    /// <summary>What a guild has reached by the time that the player joins it is not theirs to be paid for.</summary>
    public static void Join(Player player, DateTimeOffset now)
    {
        foreach (var scores in ScoresOf(player))
            scores.Progress.GuildPointsPaid = scores.PointsOf(player.GuildId, now);
    }

    /// <summary>
    /// Before the player's season turns: what their guild has reached since the last call, with or without them, up to the season's end.
    /// Only to those who have carried something themselves.
    /// </summary>
    public static void DeliverWhatIsDue(Player player, DateTimeOffset now)
    {
        foreach (var scores in ScoresOf(player).Where(scores => player.GuildId != 0 && scores.Progress.Points > 0))
            SendPrizes(scores, now);
    }

    static IEnumerable<GuildScores> ScoresOf(Player player) => Tables.RaidGuildEvent.Select(row => new GuildScores(player, row));

    static int LapsOf(Engagement engagement, int questId) =>
        questId == ((RaidGuildEventData)engagement.Row).OverkillableQuestId ? OverkillLaps : 1;

    static int PointsFor(int questId, int damageRate) => PointsALap * Tables.RaidQuest.Row(questId).ChallengeLevel * damageRate / 100;

    static void SendPrizes(GuildScores scores, DateTimeOffset now)
    {
        var (player, progress) = (scores.Player, scores.Progress);
        var total = Math.Max(progress.GuildPointsPaid, scores.PointsOf(player.GuildId, now));
        // Only what is passed is looked at, and a former guild may have brought some of that.
        var track = Tables.RaidGuildEventRewardGroup.Where(group => group.GuildEventId == scores.Row.Id)
            .Select(group => (group.Borderline, Tables.RaidGuildEventRewardDetail
                .Where(row => row.RewardGroupId == group.Id && progress.GuildPrizeIds.Add(row.Id)).Cast<IReward>()));
        Post.Send(player, now, PrizeNote, track.Passed(progress.GuildPointsPaid, total));
        progress.GuildPointsPaid = total;
        if (player.Membership.HasCarried)
            AllHandsRankingHandlers.PromisePrizes(scores, now);
    }
}

public sealed partial class EventProgress
{
    /// <summary>The guild's total up to which its prizes have been sent, or were none of the player's.</summary>
    public int GuildPointsPaid { get; set; }

    public HashSet<int> GuildPrizeIds { get; init; } = [];
}
