namespace Korvane.Services;

public sealed class RoundRecord
{
    public int[] DeckIds { get; set; } = [];
    public int[] LinkedIds { get; set; } = [];
    public DateTimeOffset WeekStart { get; set; }
    public bool IsFirstHalf { get; set; } = true;
    public bool WantsFirstHalf { get; set; } = true;
    public int ErrandPoints { get; set; }
    public int ErrandPointsLastWeek { get; set; }
    public int SeasonId { get; set; }

    /// <summary>The player's own of the season that began at <see cref="PointsSince"/>.</summary>
    public int Points { get; set; }

    public DateTimeOffset PointsSince { get; set; }

    /// <summary>0 in a week in which the player was not drawn.</summary>
    public long GroupId { get; set; }

    public bool PlayedLastWeek { get; set; }

    /// <summary>Laid out when the player first looks at it.</summary>
    public LampMap? Map { get; set; }

    /// <summary>A player who begins with a game behind them has also played this week so far.</summary>
    public DateTimeOffset PlaysItselfUntil { get; set; }
}

public sealed partial class Player
{
    public RoundRecord Round { get; init; } = new();
}

/// <summary>The player's weeks and seasons: who is drawn, for which days, and in which league.</summary>
sealed class LampRound(Player player, DateTimeOffset now)
{
    const int PointsARankADay = 7;

    RoundRecord Record => player.Round;
    MultiPvpSeasonData? Season => Tables.MultiPvpSeason.LastOrDefault(season => season.IsDateTimeWithinPeriod(now));

    DateTimeOffset[] Days => [.. new MultiPvpOverviewEntry { is_first_half = Record.IsFirstHalf }.BattleDays
        .Select(day => Record.WeekStart.AddDays((int)day.DayOfWeek - 1))];

    public bool IsDeckLocked => Record.GroupId != 0
        && now < Days[^1] - GameDay.ChangeDayClock + MultiPvpTimeSettingType.game_end_phase_time.ToTimeOfDay();

    /// <summary>The player's own of the season.</summary>
    public int Points
    {
        get => Record.PointsSince == SeasonStart ? Record.Points : 0;
        set => (Record.Points, Record.PointsSince) = (value, SeasonStart);
    }

    /// <summary>Everybody with points, from the first place down.</summary>
    public List<(int Number, int Points)> Standings => [.. Townsfolk.People
        .Select(person => (person.Number, Points: (person.Rank * PointsARankADay + person.Number % 7) * DaysOfSeason))
        .Prepend((Number: Contest.Own, Points))
        .Where(entry => entry.Points > 0)
        .OrderByDescending(entry => entry.Points)];

    public float EarnBonusRate => Record.PlayedLastWeek && PlaceOf(Contest.Own) is > 0 and var place
        ? Tables.MultiPvpRankingEarnBonus.LatestUpTo(row => row.StartSeasonId, Record.SeasonId)
            .FirstOrDefault(row => row.FromRanking <= place && (row.ToRanking == 0 || place <= row.ToRanking))?.Bonus - 1 ?? 0
        : 0;

    /// <summary>After months away it has left the game data. But one season follows the other, and all are as long.</summary>
    DateTimeOffset SeasonStart
    {
        get
        {
            var season = Season ?? Tables.MultiPvpSeason[0];
            var start = season.StartDate;
            while (start > now)
                start = start.AddDays(-7 * season.TotalWeekNumber);
            return start;
        }
    }

    int DaysOfSeason => Season is { } season ? now.DaysSince(season.StartDate) : 0;

    public static MultiPvpLeagueType LeagueOf(int points) => Tables.MultiPvpLeague.Last(row => row.PointRangeFrom <= points).League;

    public int PlaceOf(int number) => Standings.FindIndex(entry => entry.Number == number) + 1;

    public int PointsOf(int number) => Standings.Find(entry => entry.Number == number).Points;

    /// <summary>For a player who has a game behind them: they play in whichever half it is.</summary>
    public void Backdate()
    {
        Record.DeckIds = [.. player.Lineups.Values.SelectMany(lineup => lineup.Places.Take(2 * LampGame.TeamSize - 1)).Where(id => id != 0)
            .Take(MultiPvpSettingType.max_deck_select_count.ToValue())];
        Record.WantsFirstHalf = now.GameDate.DayOfWeek is >= DayOfWeek.Monday and <= DayOfWeek.Thursday;
        (Record.ErrandPoints, Record.PlaysItselfUntil) = (MultiPvpSettingType.mission_achieved_count_threshold.ToValue(), now);
        TurnWeek();
        Points = player.Rank * PointsARankADay * DaysOfSeason;
    }

    public LampRound CatchUp()
    {
        if (Record.Map is { } map)
            new LampGame(player, map, now).CatchUp();
        if (now.WeekStart > Record.WeekStart)
            TurnWeek();
        return this;
    }

    /// <summary>The draw is made at a sign-in, which is when the client learns of it.</summary>
    public MultiPvpOverview SignIn()
    {
        CatchUp();
        if (player.HasUnlocked(PlayerRankBonusType.unlock_multi_pvp))
        {
            Record.ErrandPoints = ErrandPointsOfWeek();
            var isInTime = now < Days[^1].AddDays(1) || Days[0] < Record.PlaysItselfUntil;
            if (Record.GroupId == 0 && IsQualified && Days[0] <= now && isInTime)
                Record.GroupId = Record.WeekStart.GameDate.DayNumber;
        }
        return new()
        {
            multi_pvp_battle_group_id = Record.GroupId,
            league = (int)(Record.Map?.League ?? LeagueOf(Points)),
            league_ranking = PlaceOf(Contest.Own),
            season_ranking_point = Points,
            earn_bonus_rate = EarnBonusRate,
            exists_usable_unit = Record.GroupId != 0 && Record.Map?.Own.Members.Values.Any(member => member.Oil > 0) != false,
            is_played_last_week = Record.PlayedLastWeek,
            limited_mission_point = Record.ErrandPoints,
            prev_limited_mission_point = Record.ErrandPointsLastWeek,
            current_multi_pvp_entry = new() { is_first_half = Record.IsFirstHalf },
            next_multi_pvp_entry = new() { is_first_half = Record.WantsFirstHalf },
        };
    }

    public LampGame Open(long groupId)
    {
        CatchUp();
        if (groupId == 0 || groupId != Record.GroupId || Season is not { } season)
            throw new Refusal("Korvane.MultiPvp.UnavailableTimeError");
        var week = Tables.MultiPvpWeekSetting.First(row => row.SeasonId == season.Id && row.WeekNumber == DaysOfSeason / 7 + 1);
        Record.Map ??= LampGame.Draw(player, groupId, LeagueOf(Points), week.MapId, Days, now);
        return new LampGame(player, Record.Map, now).CatchUp();
    }

    bool IsQualified => Season is not null
        && Record.DeckIds.Length >= MultiPvpSettingType.min_deck_select_count.ToValue()
        && Record.ErrandPointsLastWeek >= MultiPvpSettingType.mission_achieved_count_threshold.ToValue();

    /// <summary>Also of a season that has ended in the middle of it: the player had been told that they were enough.</summary>
    int ErrandPointsOfWeek()
    {
        var schedule = Tables.LimitedMissionSchedule[0];
        return new[] { player.LastSeason, player.Season }.OfType<Season>()
            .Where(season => season.StartedAt < Record.WeekStart.AddDays(7)
                && Record.WeekStart < season.StartedAt + (schedule.EndAt - schedule.StartAt))
            .Sum(Errands.PointsOfLimited);
    }

    void TurnWeek()
    {
        Record.PlayedLastWeek = Record.Map is not null;
        Record.ErrandPointsLastWeek = Math.Max(Record.ErrandPoints, ErrandPointsOfWeek());
        Record.SeasonId = Season?.Id ?? Record.SeasonId;
        (Record.WeekStart, Record.IsFirstHalf, Record.GroupId, Record.Map) = (now.WeekStart, Record.WantsFirstHalf, 0, null);
    }
}
