namespace Korvane.Services;

/// <summary>One turn at the line.</summary>
/// <param name="Who">A townsperson's number, or <see cref="ThePlayer"/>.</param>
public sealed record Catch(DateTimeOffset At, int GuildId, long Damage, int Who = Catch.ThePlayer, bool IsSpare = false)
{
    public const int ThePlayer = 0;
}

public sealed partial class Player
{
    /// <summary>The player's own, of this week and the last.</summary>
    public List<Catch> Catches { get; init; } = [];

    public long BestCatch { get; set; }
}

public sealed partial class Today
{
    /// <summary>It is measured when it is first seen, so that it does not change with the guild during the day.</summary>
    public long CatchSize { get; set; }
}

/// <summary>
/// The Big Catch as it stands at one call. The townsfolk's turns follow from the day, and come out as the clock passes them.
/// </summary>
sealed class BigCatch(Player player, DateTimeOffset now)
{
    const int TriesADay = 2;
    const int SpareTriesAWeek = 3;
    const double ShareOfTheUsualToLand = 0.7;

    public GuildRaidScheduleData? Schedule => ScheduleAt(now);
    public GuildRaidBossData? Boss => Schedule?.GuildRaidBossSchedule?.GuildRaidBoss;
    public string Date => now.GameDate.ToString("O");

    /// <summary>Whoever has changed guilds waits for the morning.</summary>
    public bool CanJoin =>
        player.GuildId != 0 && player.HasUnlocked(PlayerRankBonusType.unlock_guild_raid) && !player.Today.HasLeftAGuild && Boss is not null;

    public int TriesLeft => TriesADay - player.Catches.Count(one => !one.IsSpare && one.At.GameDate == now.GameDate);

    public int FreeSparesLeft =>
        Math.Max(0, SpareTriesAWeek - player.Catches.Count(one => one.IsSpare && one.At.WeekStart == now.WeekStart));

    /// <summary>Each Big Catch Line is one more, once the week's own are used.</summary>
    public int SpareTriesLeft => FreeSparesLeft + (int)player.Quantity(ItemType.consumable_item, LineId);

    /// <summary>What a skip repeats: the player's last turn at this week's catch.</summary>
    public long LastDamage => player.Catches.LastOrDefault(one => one.At.WeekStart == now.WeekStart)?.Damage ?? 0;

    public GuildRaidOverview Overview => new()
    {
        can_join_battle = CanJoin,
        is_show_badge = TriesLeft > 0,
        remaining_challenge_count = TriesLeft,
        remaining_weekly_challenge_count = SpareTriesLeft,
    };

    public long Size => player.Today.CatchSize > 0 ? player.Today.CatchSize : player.Today.CatchSize = Measure();

    public static int LineId =>
        Tables.ConsumableItem.First(item => item.EffectType == ConsumableItemEffectType.guild_raid_challenge_ticket).Id;

    public static GuildRaidScheduleData? ScheduleAt(DateTimeOffset time) =>
        Tables.GuildRaidSchedule.FirstOrDefault(row => time.IsWithin(row.StartAt, row.EndAt));

    /// <summary>What a cast of that Skipper Rank does in one turn.</summary>
    public static long UsualDamage(int rank) => 5_000L * rank + 32L * rank * rank;

    /// <summary>Everybody's turns in a period, as far as they have been taken.</summary>
    public List<Catch> In(GuildRaidRankingPeriod period) => period switch
    {
        GuildRaidRankingPeriod.daily => Of(now.DayStart, 1),
        GuildRaidRankingPeriod.yesterday => Of(now.DayStart.AddDays(-1), 1),
        GuildRaidRankingPeriod.weekly => Of(now.WeekStart, 7),
        GuildRaidRankingPeriod.last_week => Of(now.WeekStart.AddDays(-7), 7),
        _ => throw Refusal.Impossible($"There is no period {period}."),
    };

    public List<Catch> Of(DateTimeOffset start, int days)
    {
        var townsfolk =
            from day in Enumerable.Range(0, days)
            from guild in player.Guilds
            from mate in guild.People
            from turn in TurnsOf(mate, guild, start.AddDays(day))
            where turn.At >= guild.CameAt.GetValueOrDefault(mate.Number, guild.FoundedAt)
            select turn;
        return [.. townsfolk.Concat(player.Catches).Where(turn => turn.At >= start && turn.At < start.AddDays(days) && turn.At <= now)];
    }

    /// <summary>By the sum of their damage, the best first.</summary>
    public static List<(int Key, long Score)> Ranked(IEnumerable<Catch> catches, Func<Catch, int> key) =>
        [.. catches.GroupBy(key).Select(all => (all.Key, Score: all.Sum(one => one.Damage))).OrderByDescending(line => line.Score)];

    static IEnumerable<Catch> TurnsOf(Townsperson mate, Guild guild, DateTimeOffset dayStart)
    {
        var luck = GuildLife.LuckOf(mate, dayStart.GameDate, matter: 2);
        var at = dayStart.AddMinutes(luck.Next(18 * 60));
        for (var turn = 0; turn < TriesADay && luck.Next(10) > 0; turn++, at = at.AddMinutes(luck.Next(2, 150)))
            yield return new(at, guild.Id, (long)(UsualDamage(mate.Rank) * (0.8 + 0.4 * luck.NextDouble())), mate.Number);
    }

    long Measure()
    {
        var usual = TriesADay * player.Mates.Select(mate => mate.Rank).Append(player.Rank).Sum(UsualDamage);
        return (long)Math.Ceiling(usual * ShareOfTheUsualToLand / 10_000) * 10_000;
    }
}
