/*
 * Checks the client's side of the map game against small tables and a stopped clock, with
 * responses built by hand instead of asked for. The constructor loads the tables, stops the clock
 * at noon and enters the map, so each test starts with one site for the player and one for a
 * rival. Responses take effect through OnFinishResponse, which changes the MultiPvpEntity that the
 * tests then read. A test that needs another hour moves StoppedClock first and, where the hour of
 * signing in matters, enters again.
 */
using Korvane.Town.MultiPvp;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class MultiPvpTests : EngineTest
{
    // A Monday, the first battle day of the first half.
    const string Day = "2024-06-03";

    public MultiPvpTests()
    {
        // The first line of each table names its columns. The seasons have no id of their own, and
        // the tests count on 1 and 2 in the order of the rows.
        GameData.Use(
            ("CommonSetting", $"SettingType\n{string.Join('\n', Enum.GetNames<CommonSettingType>())}"),
            ("MultiPvpSetting", "SettingType;Value\nnext_battle_start_seconds;60\nmax_unit_useable_count;3\narrival_to_battle_seconds;10"),
            ("MultiPvpTimeSetting", "SettingType;Time\ngame_start_phase_time;10:00\ngame_phase_time;16:00\ngame_end_phase_time;22:00"),
            ("MultiPvpBattleDayOfWeekSetting", "IsFirstHalf;DayOfWeek;Day\ntrue;monday;1\ntrue;tuesday;2"),
            ("MultiPvpSeason", "TotalWeekNumber;StartDate\n2;2024-01-01 05:00\n4;2024-01-08 05:00"),
            ("MultiPvpLeague", "League\nbronze1"),
            ("MultiPvpSite", "Id\n1\n2"));
        // Has to come before EnterMap, because the hour of signing in decides which recoveries are
        // still to come.
        StoppedClock.At($"{Day} 12:00");
        EnterMap();
    }

    static MultiPvpMapInformation Map => The<MultiPvpEntity>().MapInformation!;

    [Theory]
    [InlineData("21:00", "2024-06-04 11:00", "21:30", 3600)]
    [InlineData("12:00", $"{Day} 12:30", "12:15", 900)]
    public void TravelTimeLeavesOutTheNight(string setOut, string arrival, string now, int secondsLeft)
    {
        StoppedClock.At($"{Day} {now}");
        var team = new MultiPvpSiteEntry { entered_at = $"{Day} {setOut}", arrival_schedule_at = arrival };

        // From 21:00 to the close at 22:00 is one hour, and from 10:00 to 11:00 the next day
        // another. That makes 7200 seconds, though 14 hours pass on the clock.
        Assert.Equal((secondsLeft * 2d, 0.5f), (team.GetTotalProgressTimeSpan().TotalSeconds, team.GetProgress(secondsLeft)));
    }

    [Theory]
    [InlineData("12:01:00", 0, SiteDetailMode.Result)]
    [InlineData("12:01:01", 0, SiteDetailMode.WaitRequest)]
    [InlineData("12:01:01", 1, SiteDetailMode.Result)]
    [InlineData("12:05:00", 1, SiteDetailMode.InBattle)]
    [InlineData("12:10:00", 1, SiteDetailMode.Replacing)]
    public void ASiteShowsWhatIsGoingOn(string now, int defenders, SiteDetailMode mode)
    {
        StoppedClock.At($"{Day} {now}");
        // The result of 12:00 shows for the 60 seconds of the setting, 12:01:00 included, and
        // longer if the site has defenders. The later team stands first, so the battle at 12:05 is
        // found only if the earliest arrival counts. From 12:10 the replacing goes before the
        // battle.
        var site = new MultiPvpSiteDetail
        {
            last_site_history = new() { progress_status = (int)MultiPvpProgressStatus.attack_win, log_display_at = $"{Day} 12:00" },
            site_entries = [new() { arrival_schedule_at = $"{Day} 13:00" }, new() { arrival_schedule_at = $"{Day} 12:05" }],
            site_defense_info = new() { decks = new MultiPvpSiteDetailSiteDefenseDeck[defenders] },
            next_request_at = $"{Day} 12:05",
            site_replace_start_at = $"{Day} 12:10",
            site_replace_completed_at = $"{Day} 12:11",
        };

        Assert.Equal(mode, site.Mode);
    }

    [Fact]
    public void ALostSiteIsOneChangeAndOnePopup()
    {
        // The list gives the new owners, with both sites now Ann's, and the log tells how site 1
        // was lost.
        var loss = new MultiPvpMapDifferenceResponse
        {
            difference_map_info = new()
            {
                player_site_info = new()
                {
                    is_updated = true,
                    player_site_list = [new() { player_id = "me" }, new() { player_id = "ann", site_ids = [1, 2] }],
                },
            },
            last_log_display_at = $"{Day} 12:00",
            last_log_id = 5,
            multi_pvp_logs =
            [
                new()
                {
                    log_id = 5, log_display_at = $"{Day} 12:00", site_id = 1, attack_player_id = "ann", defense_player_id = "me",
                    progress_status = (int)MultiPvpProgressStatus.site_conquered,
                },
            ],
        };
        loss.OnFinishResponse();
        // The same answer may come twice. The log with id 5 is known by then and must add neither
        // a change nor a popup.
        loss.OnFinishResponse();

        var change = Assert.Single(Map.ChangeOwnerSiteInformationList);
        Assert.Equal((1, "me", "ann"), (change.SiteId, change.PrevOwnerPlayer?.PlayerId, change.CurrentOwnerPlayer?.PlayerId));
        Assert.Equal(MultiPvpNotificationType.DefenseFailed, Map.DequeueNotification()?.NotificationType);
        Assert.Null(Map.DequeueNotification());

        // Entering the same group again keeps the place in the log, while another group begins at
        // 0.
        EnterMap();
        Assert.Equal(5, The<MultiPvpEntity>().LastLogId);
        EnterMap(battleGroupId: 2);
        Assert.Equal(0, The<MultiPvpEntity>().LastLogId);
    }

    [Theory]
    [InlineData("12:00", 2)]
    [InlineData("17:00", 1)]
    [InlineData("23:00", 0)]
    public void UnitsRecoverOnceAtEachPointAfterSignIn(string signedIn, int uses)
    {
        StoppedClock.At($"{Day} {signedIn}");
        EnterMap();

        // Uses come back at 16:00 and 22:00. Someone who signed in at 12:00 gets both, at 17:00
        // only the second and at 23:00 none. The repeated 16:00 and the late 23:30 must add
        // nothing.
        foreach (var time in new[] { "16:00", "16:00", "22:00", "23:30" })
        {
            StoppedClock.At($"{Day} {time}");
            The<MultiPvpEntity>().RecoverUnitUsableCount();
        }

        Assert.Equal(uses, Map.GetUseableUnitCount());
    }

    [Theory]
    [InlineData("2024-01-01 04:59", null, null)]
    [InlineData("2024-01-08 04:59", 1, 1)]
    [InlineData("2024-01-08 05:00", 2, 1)]
    [InlineData("2024-01-15 05:00", 2, 2)]
    [InlineData("2024-02-05 05:00", null, null)]
    public void TheWeekIsThatOfTheLatestRunningSeason(string now, int? seasonId, int? weekNumber)
    {
        StoppedClock.At(now);
        // The first season runs from 1 to 15 January and the second from 8 January to 5 February,
        // changing at 05:00. From 8 January both run, and the one that began later counts,
        // starting at its own week 1. The end itself is outside.
        var week = MultiPvpWeek.CreateCurrentWeek(isFirstHalf: true);

        Assert.Equal((seasonId, weekNumber), (week?.Season.Id, week?.WeekNumber));
    }

    /// <summary>
    /// Signs in before the top response arrives, as the overview names the group that the map
    /// belongs to.
    /// </summary>
    static void EnterMap(long battleGroupId = 1)
    {
        var overview = new MultiPvpOverview
        {
            multi_pvp_battle_group_id = battleGroupId,
            current_multi_pvp_entry = new() { is_first_half = true },
        };
        SignIn(new() { multi_pvp_overview = overview }, new() { rank = 1, player_id = "me" });
        var top = new MultiPvpTopInfo
        {
            battle_group_league = (int)MultiPvpLeagueType.bronze1,
            battle_group_players =
                [new() { player_id = "me", multi_pvp_site_ids = [1] }, new() { player_id = "ann", multi_pvp_site_ids = [2] }],
            player_multi_pvp_sub_units = [new()],
        };
        new MultiPvpTopResponse { result = top }.OnFinishResponse();
    }
}
