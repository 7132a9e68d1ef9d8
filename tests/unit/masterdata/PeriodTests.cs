/*
 * Checks how game data with dates, hours and weekdays answers at a given instant. The tests load a
 * few rows with GameData.Use, stop the server clock with StoppedClock.At, and then ask the rows,
 * which compare their periods with that clock. Several cases sit exactly on a boundary, because
 * whether the end instant still counts differs from one kind of row to another.
 */
namespace Korvane.Tests;

public class PeriodTests : EngineTest
{
    /// <summary>
    /// Columns shared by the open-time sheets; each sheet puts the Id of its owner in front.
    /// </summary>
    const string Hours = "OpenYear;OpenMonth;OpenDay;EndYear;EndMonth;EndDay;StartHour;EndHour";

    /// <summary>
    /// Server time is nine hours ahead of UTC, so 10:00 at -05:00 is 15:00 UTC and midnight of the
    /// next day here. Text that can't be read gives the default date instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("2024-01-01 10:00", "2024-01-01T10:00:00.0000000+09:00")]
    [InlineData("2024-01-01T10:00:00Z", "2024-01-01T19:00:00.0000000+09:00")]
    [InlineData("2024-01-01T10:00:00-05:00", "2024-01-02T00:00:00.0000000+09:00")]
    [InlineData("soon", "0001-01-01T00:00:00.0000000+00:00")]
    public void ADateWithoutOffsetIsServerTime(string text, string expected) =>
        Assert.Equal(expected, ServerDateTime.ParseOrDefault(text).ToString("O"));

    [Fact]
    public void TheClockFollowsTheServerAndBoundsIncludeTheirInstant()
    {
        StoppedClock.At("2024-06-01 12:00");
        var now = ServerDateTime.ParseOrDefault("2024-06-01 12:01:30");
        // The device clock stands 90 seconds behind the server's answer, and Now must make up the
        // difference. The answer is passed in UTC, yet EqualsExact also demands the server's
        // offset in the result.
        ServerDateTime.SetResponseDateTime(now.ToUniversalTime());

        Assert.True(now.EqualsExact(ServerDateTime.Now));
        // Both bounds include their own instant, and a blank end leaves the period open.
        // IsValidWithNotDefault, in contrast, refuses a blank end.
        Assert.True(ServerDateTime.IsValidWith(now, now) && ServerDateTime.IsValidWith(default(DateTime).AddHours(3), default));
        Assert.False(ServerDateTime.IsValidWithNotDefault(now, default) || ServerDateTime.IsValidEndAt(now.AddSeconds(-1)));
    }

    /// <summary>
    /// Hours 22 to 26 mean 22:00 until 02:00 the next day, so the window opened on June 3 still
    /// runs on June 4 at 01:00. Between windows the closing minute counts in full: 02:00:59.9 is
    /// inside and 02:01 is not. After the last window the event is Ended already at 02:00:59,
    /// although OpenEndAt is June 10.
    /// </summary>
    [Theory]
    [InlineData("2024-05-31 23:59", GameEventStatus.Notice)]
    [InlineData("2024-06-01 21:59:59", GameEventStatus.OutOfTerm)]
    [InlineData("2024-06-01 22:00", GameEventStatus.WithinPeriod)]
    [InlineData("2024-06-03 02:00:59.9", GameEventStatus.WithinPeriod)]
    [InlineData("2024-06-03 02:01", GameEventStatus.OutOfTerm)]
    [InlineData("2024-06-04 01:00", GameEventStatus.WithinPeriod)]
    [InlineData("2024-06-04 02:00:59", GameEventStatus.Ended)]
    public void DailyWindowsRunPastMidnight(string now, GameEventStatus status)
    {
        var tables = GameData.Use(
            ("RaidEvent", "OpenStartAt;OpenEndAt\n2024-06-01;2024-06-10"),
            ("RaidEventOpenTime", $"EventRaidId;{Hours}\n1;2024;6;1;2024;6;3;22;26"),
            ("RaidGuildEvent", "Id\n1\n2"),
            ("RaidGuildEventOpenTime", $"GuildEventId;{Hours}\n1;2024;6;1;2024;6;3;22;26"));
        StoppedClock.At(now);

        Assert.Equal(status, tables.RaidEvent[0].OfCurrentZone(false, RaidMode.multi).Status);
        Assert.Equal(status == GameEventStatus.WithinPeriod, tables.RaidGuildEvent[0].OfCurrentZone(false, RaidMode.multi).IsOpenTime);
        // The second guild event has no opening hours, so it stays OutOfTerm at each of the
        // instants.
        Assert.Equal(GameEventStatus.OutOfTerm, tables.RaidGuildEvent[1].OfCurrentZone(false, RaidMode.multi).Status);
    }

    /// <summary>
    /// The qualifying term has no opening hours and is therefore OutOfTerm even while it runs, but
    /// challenges are already sold. On June 5, its end instant, the qualifying term is over and the
    /// link moves on to the final, which keeps it after June 10.
    /// </summary>
    [Theory]
    [InlineData("2024-05-31", GameEventStatus.Preparation, RaidRankingEventZoneType.BeforeQualifyingTerm, 1, false)]
    [InlineData("2024-06-01", GameEventStatus.OutOfTerm, RaidRankingEventZoneType.QualifyingTerm, 1, true)]
    [InlineData("2024-06-05", GameEventStatus.Preparation, RaidRankingEventZoneType.AfterQualifyingTerm, 2, false)]
    [InlineData("2024-06-08 11:00", GameEventStatus.WithinPeriod, RaidRankingEventZoneType.FinalTerm, 2, true)]
    [InlineData("2024-06-10", GameEventStatus.Ended, RaidRankingEventZoneType.AfterFinalTerm, 2, false)]
    public void ARankingEventPassesThroughItsTerms(string now, GameEventStatus status, RaidRankingEventZoneType stage, int term, bool sells)
    {
        var ranking = GameData.Use(
            ("RaidRankingEvent", "Id\n1"),
            ("RaidRankingEventTerm",
                "RankingEventId;TermType;StartAt;EndAt\n1;qualifying;2024-06-01;2024-06-05\n1;final;2024-06-07;2024-06-10"),
            ("RaidRankingEventOpenTime", $"RankingEventTermId;{Hours}\n2;2024;6;7;2024;6;9;10;12")).RaidRankingEvent[0];
        StoppedClock.At(now);

        Assert.True(ranking.OfCurrentZone(false, RaidMode.multi).IsEqual(new GameEventTimeZone(status, stage)));
        // The terms are numbered 1 and 2 in sheet order, so the Id less one is the index.
        Assert.Same(MasterDataManager.Current.RaidRankingEventTerm[term - 1], ranking.GetExternalLink());
        Assert.Equal(sells, RaidType.ranking_event.GetChallengeCountAddable(1) is not null);
    }

    [Fact]
    public void EachKindKeepsItsOwnViewOfTheEndInstant()
    {
        const string period = "EndAt\n2024-06-10";
        // The four tables share one end, and the clock stands exactly on it. Tower still counts
        // the instant and RaidEvent doesn't; RaidBoss allows battle while its zone has ended, and
        // ConsumableItem is valid and expired at once.
        var tables = GameData.Use(("Tower", period), ("RaidEvent", period), ("RaidBoss", period), ("ConsumableItem", period));
        StoppedClock.At("2024-06-10");

        Assert.True(tables.Tower[0].IsWithinPeriod);
        Assert.False(tables.RaidEvent[0].IsWithinPeriod);
        Assert.True(tables.RaidBoss[0].IsWithinBattlePeriod && tables.RaidBoss[0].OfCurrentZone(false, RaidMode.multi).IsEnded);
        Assert.True(tables.ConsumableItem[0] is { IsValid: true, IsExpired: true });
    }

    /// <summary>
    /// June 10, 2024 is a Monday, but the game day changes at 05:00, so 04:59 still belongs to
    /// Sunday. A time before five falls on the next calendar date of its game day: from 05:00 on
    /// June 10, the phase ending at 02:00 means June 11.
    /// </summary>
    [Theory]
    [InlineData("2024-06-10 00:00", false, "2024-06-10 02:00")]
    [InlineData("2024-06-10 04:59", false, "2024-06-10 02:00")]
    [InlineData("2024-06-10 05:00", true, "2024-06-11 02:00")]
    public void MondayBeginsAtFive(string now, bool isMonday, string phaseEnd)
    {
        var tables = GameData.Use(
            ("MultiPvpBattleDayOfWeekSetting", "DayOfWeek\nmonday"),
            ("MultiPvpTimeSetting", "SettingType;Time\ngame_end_phase_time;02:00"),
            ("ProduceCampaignWeekday", "DayOfWeek\n1\n64"));
        StoppedClock.At(now);

        Assert.Equal(isMonday, tables.MultiPvpBattleDayOfWeekSetting[0].IsMatchCurrentDayOfWeek);
        // The rows hold 1 for Monday and 64 for Sunday, so exactly one of them matches in each
        // case.
        Assert.Equal([isMonday, !isMonday], tables.ProduceCampaignWeekday.Select(day => day.IsMatchDayOfWeek));
        Assert.Equal(ServerDateTime.ParseOrDefault(phaseEnd), MultiPvpTimeSettingType.game_end_phase_time.ToDateTime());
    }

    [Theory]
    [InlineData("2023-12-31", 1)]
    [InlineData("2024-02-01", 1)]
    [InlineData("2024-03-01", 2)]
    public void AWorldGroupMovesWithTheSeasons(string now, int universal)
    {
        // The later assignment is listed first, so the result can't hang on sheet order. The row
        // that starts with season 0 holds even before the first season, and season 2 takes over on
        // its very start date.
        var tables = GameData.Use(
            ("GvgSeason", "StartDate\n2024-01-01\n2024-03-01"), ("Universal", "Id\n1\n2"), ("WorldGroup", "Id\n1"),
            ("WorldGroupAssignment", "WorldGroupId;UniversalId;StartSeasonId\n1;2;2\n1;1;0"));
        StoppedClock.At(now);

        Assert.Equal(universal, tables.WorldGroup[0].Universal!.Id);
    }
}
