namespace Korvane.Services;

/// <summary>
/// The Square Festival's days, weeks and seasons, caught up from the clock. Every guild takes part, on all days of a season but Sundays.
/// </summary>
/// <param name="news">Receives what those who are connected must be told.</param>
sealed partial class Festival(Player player, DateTimeOffset now, List<Notice> news)
{
    const int GroupSize = 4, DaysAWeek = 7, PointsALevel = 600;

    public Player Player => player;
    public DateTimeOffset Now => now;
    public FestivalState State => player.Festival;
    public List<Notice> News => news;
    public FestivalHours Hours => new(State.Day, State.QuickStart);
    public BattleGroup? OwnGroup => GroupOf(player.GuildId);

    /// <summary>For a handler. While the player is connected the broker moves the festival on, so that they miss no notice.</summary>
    public static Festival Of(Call call)
    {
        var festival = new Festival(call.Player, call.Now, []);
        if (!call.Services.Realtime.IsConnected(call.Player))
            festival.CatchUp();
        return festival;
    }

    public static BattleListResponseGvg Today(Call call)
    {
        var festival = Of(call);
        if (!call.Services.Realtime.IsConnected(call.Player))
            festival.SetPace(call.Services.HasQuickFestival);
        var (hours, state) = (festival.Hours, festival.State);
        if (hours.Season is not { } season)
            return new() { tour_status = (int)GvgTourStatusType.out_of_season };
        var status = hours.IsResultsDay ? GvgTourStatusType.keep_result
            : hours.IsRestDay ? GvgTourStatusType.suspension
            : state.Leagues.Count < 2 ? GvgTourStatusType.condition_unmet
            : GvgTourStatusType.active;
        return new()
        {
            tour_status = (int)status,
            is_gvg_participant = festival.OwnGroup is not null,
            current_battle_group_id = festival.OwnGroup?.Id ?? 0,
            current_season = new() { id = season.Id, start_at = season.StartAt.ToISOString(), end_at = season.EndAt.ToISOString() },
            current_week_number = hours.WeekNumber,
            schedule = hours.ToRecord(call.Now),
            current_season_ranking = festival.Standing(season.Id),
            current_season_total_tour_point = state.OwnPoints,
            current_season_player_reward_ids = [.. state.PrizeIds],
            previous_season_ranking = hours.IsResultsDay ? festival.Standing(season.Id) : state.LastSeason,
            previous_season_total_tour_point = hours.IsResultsDay ? state.OwnPoints : state.OwnPointsLastSeason,
        };
    }

    /// <summary>For a player who begins with a past: they have played every evening, and have had the prizes for it.</summary>
    public void Backdate(int pointsAnEvening)
    {
        CatchUp();
        if (Hours.Season is not { } season)
            return;
        State.OwnPoints = pointsAnEvening * Math.Max(1, State.Day.DaysSince(season.StartAt) - (Hours.WeekNumber - 1));
        State.OwnPointsLastSeason = pointsAnEvening * season.TotalWeekNumber * (DaysAWeek - 1);
        State.PrizeIds.UnionWith(EarnedPrizes.Select(row => row.Id));
    }

    public void CatchUp()
    {
        // The town has a past: its festival began a week before this season, whenever the player first looks.
        var earliest = (new FestivalHours(now.DayStart).Season?.StartAt ?? now.DayStart).AddDays(-DaysAWeek);
        while (State.Day < now.DayStart)
        {
            if (Hours.IsOn)
                State.Groups.ForEach(group => new Evening(this, group).Finish());
            BeginDay(State.Day < earliest ? earliest : Hours.NextDay);
        }
        if (State.GuildId == 0)
            State.GuildId = player.GuildId;
        foreach (var group in State.Groups.Where(group => group.Step > 0))
            new Evening(this, group).PlayUntil(now);
        ReplyIfDue();
    }

    public BattleGroup? GroupOf(int guildId) => State.Groups.Find(group => group.GuildOf(guildId) is not null);

    /// <summary>From here on today is played show by show for that group. None if there is nothing to see.</summary>
    public Evening? Attend(int groupId)
    {
        if (State.Day != now.DayStart || !Hours.IsMapOpen || State.Groups.Find(group => group.Id == groupId) is not { } attended)
            return null;
        var evening = new Evening(this, attended);
        evening.PlayUntil(now);
        return evening;
    }

    /// <summary>The guilds of these leagues, the best first. Equal points share a place.</summary>
    public IEnumerable<(int GuildId, int Place)> Table(Func<GvgClassType, bool> isListed) =>
        Places(State.Leagues.Where(entry => isListed(entry.Value)).Select(entry => entry.Key), id => State.Points[id]);

    public static IEnumerable<(T Item, int Place)> Places<T>(IEnumerable<T> items, Func<T, int> points)
    {
        var ordered = items.OrderByDescending(points).ToList();
        return ordered.Select(item => (item, 1 + ordered.Count(other => points(other) > points(item))));
    }

    GvgRankingInfo Standing(int seasonId) => State.Leagues.TryGetValue(player.GuildId, out var league)
        ? new()
        {
            season_id = seasonId,
            guild_class = (int)league,
            rank_in_guild_class = Table(other => other == league).First(row => row.GuildId == player.GuildId).Place,
            season_total_tour_point = State.Points[player.GuildId],
        }
        : new();

    /// <summary>A quick day waits for its first visitor, and when it is over the next one does.</summary>
    void SetPace(bool isQuick)
    {
        var isUnderWay = State.QuickStart is not null && now < Hours.ShowsEnd && State.Groups.Exists(group => group.Step > 0);
        if (isQuick ? !isUnderWay : State.QuickStart is not null)
            BeginDay(now.DayStart, isQuick ? now : null);
    }

    void BeginDay(DateTimeOffset day, DateTimeOffset? quickStart = null)
    {
        var hours = new FestivalHours(day);
        var weekStart = hours.Season?.StartAt.AddDays(DaysAWeek * (hours.WeekNumber - 1)) ?? default;
        if (weekStart != State.WeekStart)
            SendWeeklyPrize();
        (State.Day, State.QuickStart) = (day, quickStart);
        if (hours.Season is { } season && season.StartAt != State.SeasonStart)
            BeginSeason(season);
        if (weekStart != State.WeekStart)
            BeginWeek(weekStart);
        if (State.GuildId != player.GuildId)
            State.Chat.Clear();
        State.GuildId = player.GuildId;
        State.Entries.Clear();
        State.Casts.Clear();
        State.Groups.ForEach(group => new Evening(this, group).Sweep());
    }

    // Half of a guild's points stay, so that the leagues do not all begin again as one.
    void BeginSeason(GvgSeasonData season)
    {
        State.LastSeason = player.StartedAt < season.StartAt ? Standing(season.Id - 1) : new();
        foreach (var guildId in State.Points.Keys.ToList())
            State.Points[guildId] /= 2;
        (State.SeasonStart, State.OwnPointsLastSeason, State.OwnPoints) = (season.StartAt, State.OwnPoints, 0);
        State.PrizeIds.Clear();
    }

    void BeginWeek(DateTimeOffset weekStart)
    {
        (State.WeekStart, State.PlayedFor) = (weekStart, 0);
        State.Leagues.Clear();
        foreach (var guild in Guilds)
        {
            State.Points.TryAdd(guild.Id, PointsALevel * (guild.Level - 1));
            State.Leagues[guild.Id] = Tables.GvgClassDetail.Last(row => row.PointRangeFrom <= State.Points[guild.Id]).GuildClassType;
        }
        var drawn = Guilds.Select(guild => guild.Id).OrderByDescending(id => id == player.GuildId).ThenByDescending(id => State.Points[id]);
        State.Groups = [.. drawn.Chunk(GroupSize).Select((guildIds, index) => Draw(index + 1, guildIds))];
        // From the Alleys alone, nobody could dare another guild, and the week's first evening would pass without a show.
        State.Groups.ForEach(group => new Evening(this, group).TossForPlaces());
    }

    /// <summary>Everybody begins the week with an Alley, as far from the others as the map allows.</summary>
    BattleGroup Draw(int groupId, int[] guildIds)
    {
        var group = new BattleGroup
        {
            Id = groupId,
            Guilds = [.. guildIds.Select(id => new Contender { Id = id, League = State.Leagues[id], SeasonPoints = State.Points[id] })],
            LastWeek = State.Groups.Find(before => before.Id == groupId)?.Guilds ?? [],
            Squares = [.. Tables.GvgSite.Select(site => new Square { Id = site.Id })],
        };
        var alleys = Tables.GvgSite.Where(site => site.SiteScale?.IsAllocationTarget == true).ToList();
        foreach (var (index, guildId) in guildIds.Index())
            group.Squares.First(square => square.Id == alleys[index * alleys.Count / guildIds.Length].Id).HostId = guildId;
        return group;
    }
}
