/*
 * Starts the game under wrong computer clocks and checks that the services' clock neither closes
 * content nor pays for the same time twice. Wait moves the computer's clock; RestartServices goes
 * before it where the change is to be met at a start, and is left out where a running game sees
 * its clock corrected. Computer is the raw clock, Services.Clock.Now the one the game goes by, and
 * their difference is the lead that the tests measure. WhatIsOpen writes down a player's chances,
 * so that two players can be compared as text.
 */
using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>The computer's clock is wrong for some starts, and then right again.</summary>
public sealed class WrongClockTests : PlayerTest
{
    /// <summary>
    /// Both are in hours: EmptyBattery is 15 years of 365 days back, or -131,400 hours.
    /// </summary>
    const int Day = 24, EmptyBattery = -15 * 365 * Day;

    DateTimeOffset Computer => Services.Clock.Source.GetUtcNow();

    /// <param name="hours">The error.</param>
    /// <param name="first">The day on which it begins.</param>
    /// <param name="days">So many starts, a day apart.</param>
    /// <param name="daysAhead">By which the harbour's date stays ahead. At the next start it goes on from where it was.</param>
    [Theory]
    [InlineData(9, 2, 1, 0)]
    [InlineData(-9, 2, 1, 0)]
    [InlineData(Day, 2, 7, 0)]
    [InlineData(-Day, 2, 7, 0)]
    [InlineData(60 * Day, 2, 1, 59)]
    [InlineData(365 * Day, 2, 1, 364)]
    [InlineData(EmptyBattery, 2, 1, 0)]
    [InlineData(EmptyBattery, 0, 1, 0)]
    public void AfterwardsNothingIsClosedOrPaidTwice(int hours, int first, int days, int daysAhead)
    {
        const int daysAfter = 2;
        var (evening, dates, begun, paid) = (Computer.AddHours(7.5), new HashSet<DateOnly>(), default(DateTimeOffset), 0);
        // With first 2 and days 7 there are 11 starts, and the error holds for days 2 to 8.
        for (var day = 0; day < first + days + daysAfter; day++)
        {
            RestartServices();
            var error = first <= day && day < first + days ? hours : 0;
            // The target is absolute, so one day's error is not carried into the next; the wait is
            // negative when the clock has to go back.
            Wait(evening.AddDays(day).AddHours(error) - Computer);
            var isStamped = SignIn(day == 0 ? Preset.Mid : null).monthly_login_bonuses[0].is_received;
            // Add returns true only for a date not yet seen, so a stamp is due exactly on the
            // first start of each game date.
            Assert.Equal(dates.Add(Services.Clock.Now.GameDate), isStamped);
            begun = day == 0 ? Services.Clock.Now : begun;
            paid += Ask(new ProduceStageStartRequest()).start_result.batch_battle_result.total_seconds;
            if (isStamped)
                PlayADay();
        }
        // For 60 days: the start of day 2 happens on day 62, and the next, with the computer on
        // day 3, goes on from 62, which leaves 59. The tolerance of 0.01 is about 14 minutes.
        Assert.Equal(daysAhead, (Services.Clock.Now - Computer).TotalDays, 0.01);
        // The seconds paid may not exceed those that passed on the services' clock since the first
        // sign-in, so hours paid twice would show as a sum that is too high.
        Assert.InRange(paid, Day * 3600, (Services.Clock.Now - begun).TotalSeconds);

        // Whoever begins at this moment finds no more.
        Wait(TimeSpan.FromDays(1));
        SignIn();
        var open = WhatIsOpen();
        Services.Game.StartOver();
        SignIn(Preset.Mid);
        Assert.Equal(WhatIsOpen(), open);
    }

    /// <summary>By the computer's time service, a while after the start.</summary>
    [Theory]
    [InlineData(-8 / 60.0)]
    [InlineData(-9)]
    [InlineData(15 * 365 * Day)]
    public void TimeGoesOnWhenARunningGamesClockIsSetRight(double hours)
    {
        SignIn(Preset.Mid);
        // A positive error has to be made first: the game starts 15 years in the past, and the
        // wait further down then sets the clock right.
        if (hours > 0)
        {
            RestartServices();
            Wait(TimeSpan.FromHours(-hours));
            SignIn();
        }
        var show = Ask(new ProduceStageStartRequest());
        var before = Services.Clock.Now;
        Wait(TimeSpan.FromHours(hours));
        Assert.InRange((Services.Clock.Now - before).TotalMinutes, 0, 1);
        Wait(show.EndTime - Services.Clock.Now + TimeSpan.FromSeconds(1));
        Ask(new ProduceStageEndRequest());
        Assert.True(Ask(new ProduceStageStartRequest()).start_result.is_new_battle_started);
    }

    [Theory]
    [InlineData(200)]
    [InlineData(5000)]
    public void AnEmptyBatteryAddsNothingToALead(int daysBack)
    {
        const int ahead = 40;
        // With daysBack 200 the computer stands at 0, 40, 0, -200 and 0 days, so it ends where it
        // began. The lead of 40 gained at the second start must remain, without the 200 of the
        // last step.
        foreach (var days in (int[])[0, ahead, -ahead, -daysBack, daysBack])
        {
            RestartServices();
            Wait(TimeSpan.FromDays(days));
            SignIn(Preset.Mid);
        }
        Assert.Equal(ahead, (Services.Clock.Now - Computer).TotalDays, 0.01);
    }

    [Fact]
    public void WhoeverHasOnlySeenAWrongFirstDayIsStillANewcomer()
    {
        Wait(TimeSpan.FromHours(EmptyBattery));
        SignIn(Preset.New);
        RestartServices();
        Wait(TimeSpan.FromHours(-EmptyBattery));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.Contains(
            new Errands(ledger.Player, ledger.Now).Campaigns, term => term.Deeds == ledger.Player.Ever));
    }

    /// <summary>Whether the player or only the clock was away.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(200, true)]
    [InlineData(-1, false)]
    public void AParcelThatWaitedWaitsForThreeDaysAfterTheReturn(int hoursLeft, bool isKept)
    {
        SignIn(Preset.Mid);
        var id = 0;
        Services.Game.EditPlayer(ledger =>
        {
            Post.Send(ledger.Player, ledger.Now, new("", ""), [Goods.Coins(1)]);
            (id, ledger.Player.Parcels[^1].ExpiresAt) = (ledger.Player.Parcels[^1].Id, ledger.Now.AddHours(hoursLeft));
        });
        // Parcels with 2 and 200 hours left both run out within the 60 days, yet are kept; the one
        // that had expired an hour before the absence is not.
        Wait(TimeSpan.FromDays(60));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.Equal(
            isKept, ledger.Player.Parcels.Exists(parcel => parcel.Id == id && parcel.IsWaiting(ledger.Now.AddDays(3)))));
    }

    void PlayADay()
    {
        Ask(new ProduceBossSkipRequest { stage_id = 1, challenge_count = 5 });
        Ask(new HomeRewardReceiveRequest { home_reward_id = Ask(new HomeRequest()).home_reward.receivable_home_reward_id });
        for (var tries = 0; tries < 5; tries++)
        {
            var rival = Ask(new PvpRequest()).opponent_players[0];
            Ask(new PvpBattleRequest
            {
                target_player_id = rival.player_id, target_world_id = rival.world_id, target_ranking = rival.ranking,
            });
        }
        while (Ask(new PvpExRequest()) is { opponent_players: [var guest, ..], pvp_ex_challenge.remaining_challenge_count: > 0 })
            Ask(new PvpExBattleRequest { target_player_id = guest.player_id, target_world_id = guest.world_id });
        // Send is used here and not Ask, so a raid that refuses does not end the test.
        foreach (var poster in Ask(new GameEventIndexRequest()).raid_info_list.Where(one => one.raid_type == (int)RaidType.event_raid))
            Send(new GameEventQuestQuickStartRequest
            {
                raid_id = poster.raid_id, raid_type = poster.raid_type, raid_mode = poster.raid_mode, quest_id = 201,
            });
    }

    /// <summary>
    /// It plays finales itself, so a second call for the same player on the same day would not
    /// start from the same state.
    /// </summary>
    string WhatIsOpen()
    {
        var (show, home, battles, cup) = (
            Ask(new ProduceStageStartRequest()), Ask(new HomeRequest()), Ask(new BattleListRequest()), Ask(new PvpExRequest()));
        var guild = Ask(new GuildInfoRequest()).guild_raid;
        var finales = Ask(new ProduceBossSkipRequest { stage_id = 1, challenge_count = 5 }).today_clear_count;
        return $"""
            show ends soon: {show.EndTime < Services.Clock.Now.AddMinutes(5)}
            gift {home.home_reward.receivable_home_reward_id}, free wares {home.has_free_shop_articles}, call {home.gacha.has_free_playable}
            duels {EntityRepository.Get<PvpEntity>().ChallengeOverview.remaining_challenge_count}
            festival {battles.gvg.tour_status} {battles.gvg.is_gvg_participant}
            cup {cup.is_in_term} {cup.pvp_ex_challenge.remaining_challenge_count} {cup.pvp_ex_challenge.next_challenge_count_reset_at}
            catch {guild.can_join_battle} {guild.remaining_challenge_count} {guild.remaining_weekly_challenge_count}
            finales {finales}
            {string.Join('\n', Ask(new GameEventIndexRequest()).raid_info_list.Select(poster =>
                $"{poster.RaidType} {poster.raid_id} {poster.raid_mode}: {poster.IsOpenTime} {poster.challenge_count.remaining_count}"))}
            """;
    }
}
