/*
 * Sets the clock wrong, signs in, sets it right again and checks that the player has lost nothing
 * and gained nothing twice. Wait moves the clock by a difference and SignIn lets the game notice,
 * so the two go in pairs, and LookAround opens the parts of the game that settle what is due. Some
 * tests compare the whole saved player or a summary of the wealth, others follow one thing, such
 * as points, a place on the ladder or a rest. The tests with Diary leave the game out and give
 * thousands of visits straight to Visits, which decides how much of an absence is paid.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Korvane.Services;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Tests;

/// <summary>The clock is wrong for some starts, ahead or behind, and then right again.</summary>
public sealed class ClockLeapTests : PlayerTest
{
    /// <summary>What may grow while the clock is wrong, and what only says when something happened.</summary>
    static readonly string[] MayDiffer =
    [
        "Holdings", "Parcels", "Props", "LastId", "Exp", "Ever", "ShowsByUnitId", "PrizesSent", "ParcelRounds", "LuckyFinds", "Guilds",
        "GuildDays", "Membership.Baskets", "Membership.KnackIds", "Membership.SeenLevel", "Show", "SeenAt", "ArrivedAt", "SignedInAt",
        "Standings", "Other", "Unseen", "Cup.Tries", "Cup.NextRefillAt", "Cup.CaughtUpTo", "Cup.Bouts", "Cup.RivalNumbers",
        "Cup.Week.Points", "Cup.Week.Shows", "Cup.Week.VisitedUntil", "Cup.OtherWeeks", "LampScore",
        "Duels.Bouts", "Duels.RivalNumbers", "Busking.GatheredAt", "RollCall", "Season.CampaignCards", "Season.Deeds.AnnouncedErrands",
        "Season.Deeds.Counts.RollCalls", "Season.Deeds.Counts.Shows", "SinceReturn.AnnouncedErrands", "SinceReturn.Counts.RollCalls",
        "SinceReturn.Counts.Shows", "Today.Deeds.Counts.Shows", "Today.CupTries", "Visits",
    ];

    /// <summary>After a start at each of those hours.</summary>
    [Theory]
    [InlineData(-800 * 24)]
    [InlineData(-61 * 24)]
    [InlineData(-15 * 24)]
    [InlineData(-8 * 24)]
    [InlineData(-2 * 24)]
    [InlineData(-24)]
    [InlineData(-9)]
    [InlineData(9)]
    [InlineData(24)]
    [InlineData(2 * 24)]
    [InlineData(8 * 24)]
    [InlineData(15 * 24)]
    [InlineData(61 * 24)]
    [InlineData(800 * 24)]
    [InlineData(-61 * 24, 61 * 24)]
    [InlineData(61 * 24, -61 * 24)]
    [InlineData(-61 * 24, -60 * 24, -59 * 24, -58 * 24, -57 * 24, -56 * 24)]
    [InlineData(61 * 24, 62 * 24, 63 * 24, 64 * 24, 65 * 24, 66 * 24)]
    [InlineData(-24, -48, -72, -96, -120, -144)]
    [InlineData(24, 48, 72, 96, 120, 144)]
    [InlineData(-43 * 24, 1, -12)]
    public void EverythingIsThereAgain(params int[] hours)
    {
        SignIn(Preset.Mid);
        // The weekly contest is open at this hour, and PlayAContest needs it.
        Wait(TimeSpan.FromHours(7.1));
        SignIn();
        PlayAContest();
        // Both books are marked as bought, so that a purchase lost on the way would show among the
        // differences.
        Services.Game.EditPlayer(ledger => ledger.Player.Season.Deeds.TourBook.IsBought = ledger.Player.Ever.TourBook.IsBought = true);
        // Whatever a first look creates or settles has to be in the earlier picture too, or it
        // would pass for a difference.
        LookAround();
        var (before, points) = (Saved(), Points());

        var last = 0;
        foreach (var hour in hours)
        {
            // The hours are distances from the right time and not from each other. For -1032, 1
            // and -12 the clock moves by -1032, +1033 and -13, and the last wait of +12 brings it
            // home.
            Wait(TimeSpan.FromHours(hour - last));
            SignIn();
            LookAround();
            last = hour;
        }
        Wait(TimeSpan.FromHours(-last));
        SignIn();
        // A path is excused by its beginning, so "Duels.Bouts" covers all that lies below it, and
        // "Show" also covers longer names that start the same way. A new entry should therefore be
        // as long as possible.
        Assert.DoesNotContain(Differences("", before, Saved()), path => !MayDiffer.Any(path.StartsWith));
        // The points of the cup and the lamps are among the excused paths, so they are compared
        // here as the game counts them at this moment.
        Assert.Equal(points, Points());

        // What was won too early is yet to come.
        (int Cup, int Lamps, int Festival) Points()
        {
            var points = (0, 0, 0);
            Services.Game.EditPlayer(ledger =>
            {
                var (player, now) = (ledger.Player, ledger.Now);
                points = (player.Cup.Week.PointsOf(Contest.Own, now), new Korvane.Services.LampRound(player, now).Points,
                    new Festival(player, now, []).OwnPoints);
            });
            return points;
        }
    }

    [Fact]
    public void WhatWasPlayedSinceTheClockWasRightGoesOnWhenItsDateComes()
    {
        SignIn(Preset.Mid);
        Wait(TimeSpan.FromHours(12));
        SignIn();
        Wait(TimeSpan.FromHours(-12));
        // Three starts four minutes apart, by which the game can tell that the clock is right
        // again.
        for (var look = 0; look < 3; look++, Wait(TimeSpan.FromMinutes(4)))
            SignIn();
        ClimbTheLadder();
        // With the 12 minutes from above this passes the date of the wrong start, whose older
        // ladder mustn't replace the new one.
        Wait(TimeSpan.FromHours(13));
        SignIn();
        // Rivals may have pushed the player down a little. A missing entry has the index -1 and
        // fails as well.
        Services.Game.EditPlayer(ledger => Assert.InRange(ledger.Player.Duels.Ladder.IndexOf(Contest.Own), 0, 9));
    }

    [Fact]
    public void TwoWrongStartsAfterEachOtherTakeNothingFromTheLastRightOne()
    {
        SignIn(Preset.Mid);
        for (var start = 0; start < 3; start++)
        {
            Wait(TimeSpan.FromDays(3));
            SignIn();
        }
        ClimbTheLadder();
        // The climb happens on day 9. Days 11 and 23 are the two wrong starts, and the wait of -13
        // days ends on day 10, shortly after the climb.
        Wait(TimeSpan.FromDays(2));
        SignIn();
        Wait(TimeSpan.FromDays(12));
        SignIn();
        Wait(TimeSpan.FromDays(-13));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.InRange(ledger.Player.Duels.Ladder.IndexOf(Contest.Own), 0, 9));
    }

    /// <summary>By the computer's time service, a moment after a week has begun in a running game.</summary>
    [Fact]
    public void ACorrectionByMinutesTakesNothingBack()
    {
        const int points = 1000;
        SignIn(Preset.Mid);
        Wait(TimeSpan.FromHours(5 * 24 + 16.5));
        SignIn();
        Services.Game.EditPlayer(ledger => ledger.Player.Cup.Week.Add(Contest.Own, points));
        // The clock goes 36 minutes on, 8 back and 12 on again, 40 in all. The points have to be
        // found in LastWeek afterwards, so the week must turn within that time and the turn must
        // not be undone.
        GoOn(minutes: 36);
        Wait(TimeSpan.FromMinutes(-8));
        GoOn(minutes: 12);
        LookAround();
        Services.Game.EditPlayer(ledger => Assert.True(ledger.Player.Cup.LastWeek.PointsOf(Contest.Own, ledger.Now) >= points));
    }

    [Fact]
    public void WhatIsPlayedInTheMinuteAfterTheClockWasSetBackStays()
    {
        const int points = 1000;
        SignIn(Preset.Mid);
        GoOn(minutes: 40);
        // The game has seen 40 minutes and is now at 20, a time it has been through before.
        Wait(TimeSpan.FromMinutes(-20));
        SignIn();
        Services.Game.EditPlayer(ledger => ledger.Player.Cup.Week.Add(Contest.Own, points));
        // Goes well past the 40 minutes seen earlier, where the state from before the correction
        // could come back.
        Wait(TimeSpan.FromHours(5));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.True(ledger.Player.Cup.Week.PointsOf(Contest.Own, ledger.Now) >= points));
    }

    /// <summary>By an empty battery, again and again, and for longer than the clock is right in between.</summary>
    [Theory]
    [InlineData(-40)]
    [InlineData(40)]
    public void LongVisitsWithAWrongClockTakeNothingFromShortOnes(int days)
    {
        const int points = 1000;
        SignIn(Preset.Mid);
        GoOn(minutes: 60);
        Services.Game.EditPlayer(ledger => ledger.Player.Cup.Week.Add(Contest.Own, points));
        // Each round moves the right time on by 16 minutes, 12 of them spent at the wrong date.
        // The points are added once, before the loop, so one lost round fails all checks after it.
        for (var day = 0; day < 3; day++)
        {
            Wait(TimeSpan.FromDays(days));
            GoOn(minutes: 12);
            Wait(TimeSpan.FromDays(-days));
            GoOn(minutes: 4);
            Services.Game.EditPlayer(ledger => Assert.True(ledger.Player.Cup.Week.PointsOf(Contest.Own, ledger.Now) >= points));
        }
    }

    /// <summary>The clock is wrong at half of the starts, and mostly for longer than it is right.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NoPointsAreLostHoweverOftenTheClockIsWrong(int seed)
    {
        int[] errors = [-1000 * 24, -43 * 24, -12 * 24, -36, -9, -1, 1, 9, 36, 12 * 24, 43 * 24];
        var dice = new Random(seed);
        // The default date equals no real week, so the first evening starts the tallies.
        var (week, won, lamps) = (default(DateTimeOffset), 0, 0);
        SignIn(Preset.Mid);
        Wait(TimeSpan.FromHours(7.1));
        for (var evening = 0; evening < 12; evening++, Wait(TimeSpan.FromHours(24)))
        {
            if (dice.Next(2) == 0)
            {
                var error = dice.Pick(errors);
                Wait(TimeSpan.FromHours(error));
                GoOn(minutes: dice.Next(1, 20));
                LookAround();
                // Takes back the error but not the minutes spent in GoOn, which have passed on a
                // right clock as well.
                Wait(TimeSpan.FromHours(-error));
            }
            SignIn();
            LookAround();
            var rival = Ask(new PvpExRequest()).opponent_players[0];
            var bout = Ask(new PvpExBattleRequest { target_player_id = rival.player_id, target_world_id = rival.world_id });
            Services.Game.EditPlayer(ledger =>
            {
                var (player, now) = (ledger.Player, ledger.Now);
                // A new week starts from nothing. This has to come before the bout is added, since
                // that bout already belongs to the new week.
                if (week != now.WeekStart)
                    (week, won, lamps) = (now.WeekStart, 0, 0);
                won += bout.battle_result.change_point;
                Assert.True(player.Cup.Week.PointsOf(Contest.Own, now) >= won);
                var points = new Korvane.Services.LampRound(player, now).Points;
                // Within a week the lamps may bring points but never take any.
                Assert.True(points >= lamps);
                lamps = points;
                // The group is named after the day on which the week starts, so one left over from
                // a wrong date would show here.
                Assert.Equal(now.WeekStart.GameDate.DayNumber, player.Round.GroupId);
            });
        }
    }

    /// <summary>Until the time service has answered, or another system has put the clock into its own zone.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(1)]
    [InlineData(-1)]
    [InlineData(-9)]
    [InlineData(-2000 * 24)]
    public void AnAbsenceIsPaidThoughTheClockIsWrongForTheFirstMinute(int hours)
    {
        const int hoursAway = 10;
        SignIn(Preset.Mid);
        // Empties the hat, so that what it holds at the end comes from the absence alone.
        Send(new EarnProduceExchangeRequest());
        Ask(new ProduceStageStartRequest());
        var shows = Shows();
        // Ten hours pass, but the clock is off by the given error. With 9 it shows 19 hours, with
        // -9 only one.
        Wait(TimeSpan.FromHours(hoursAway + hours));
        SignIn();
        LookAround();
        // Takes away the error and adds the minute during which the clock was wrong.
        Wait(TimeSpan.FromHours(-hours) + TimeSpan.FromMinutes(1));
        SignIn();
        LookAround();
        // Whole hours are compared: the extra minute makes about 36,060 seconds, which still gives
        // 10.
        Services.Game.EditPlayer(ledger => Assert.Equal(hoursAway, ledger.Player.Busking.SecondsAt(ledger.Now) / 3600));
        Assert.True(Shows() - shows > hoursAway * 60);

        int Shows()
        {
            var count = 0;
            Services.Game.EditPlayer(ledger => count = ledger.Player.Ever[Goal.Shows]);
            return count;
        }
    }

    [Fact]
    public void ARestThatWasPaidOffDoesNotComeBack()
    {
        SignIn(Preset.Mid);
        var partner = Units[0].id;
        // The rest would last until hour 8, so it would still be running at the hour the clock
        // returns to.
        Services.Game.EditPlayer(ledger => ledger.Player.Performer(partner).Duets.RestsUntil = ledger.Now.AddHours(8));
        Wait(TimeSpan.FromHours(2));
        SignIn();
        Ask(new UnitBreedFullRecoverCooldownRequest
        {
            player_sub_unit_id = partner, consume_item_info = new() { type = (int)ItemType.hime, quantity = 100 },
        });
        // Back to a time before the payment, which must count all the same.
        Wait(TimeSpan.FromHours(-2));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.Null(ledger.Player.Performer(partner).Duets.RestsUntil));
    }

    [Fact]
    public void WhoeverSignsUpWithTheClockAheadIsANewcomerWhenItIsRight()
    {
        // The loop's own clock must never fall below its beginning, or the keys are deaf in all tests that follow.
        Wait(TimeSpan.FromDays(300));
        SignIn(Preset.New);
        // The sign-up now lies 300 days in the future.
        Wait(TimeSpan.FromDays(-300));
        SignIn();
        // A newcomer is known here by a campaign that counts on the deeds in Ever themselves.
        Services.Game.EditPlayer(ledger => Assert.Contains(
            new Errands(ledger.Player, ledger.Now).Campaigns, term => term.Deeds == ledger.Player.Ever));
    }

    /// <summary>By hours, from one to the next and then all over again.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    [InlineData(24)]
    [InlineData(-24)]
    [InlineData(40 * 24, -70 * 24)]
    [InlineData(-24, -48, -72)]
    [InlineData(72, 48, 24)]
    public void NothingIsGainedByGoingToAndFro(params int[] hours)
    {
        SignIn(Preset.Mid);
        Wait(TimeSpan.FromHours(7.1));
        // Each of the dates may pay for its own absence, but they come a day at a time.
        for (var date = 0; date <= hours.Length; date++)
            GoRound();
        // There has been one round more than there are dates, so whatever the dates may pay is
        // paid by now. The two rounds that follow must bring nothing.
        var before = Wealth();
        GoRound();
        GoRound();
        Assert.Equal(before, Wealth());

        void GoRound()
        {
            var last = 0;
            // The added 0 ends each round at the right time, so the next one starts from the same
            // place. For 960 and -1680 the clock moves by 960, -2640 and 1680.
            foreach (var hour in hours.Append(0))
            {
                Wait(TimeSpan.FromHours(hour - last));
                last = hour;
                SignIn();
                LookAround();
                if (Ask(new HomeRequest()).home_reward.receivable_home_reward_id is > 0 and var gift)
                    Ask(new HomeRewardReceiveRequest { home_reward_id = gift });
                Send(new EarnProduceExchangeRequest());
                // Ends when the rivals or the tries are used up, so no open try is left to look
                // like a gain in a later round.
                while (Ask(new PvpExRequest()) is { opponent_players: [var rival, ..], pvp_ex_challenge.remaining_challenge_count: > 0 })
                    Ask(new PvpExBattleRequest { target_player_id = rival.player_id, target_world_id = rival.world_id });
            }
        }
    }

    /// <summary>The player starts at each of those hours, though only some of them are true.</summary>
    [Theory]
    [InlineData(24, new[] { 480, 0, 456, 0, 432, 0 })]
    [InlineData(48, new[] { 480, 24, 481, 48 })]
    [InlineData(10, new[] { -480, 10 })]
    [InlineData(10, new[] { -480, -456, -432, 10 })]
    [InlineData(10, new[] { -50000, 0, -49976, 0, -49952, 10 })]
    public void AnAbsenceIsPaidOnce(int hours, int[] starts)
    {
        SignIn(Preset.Mid);
        // Settles what was due before, so the sum below starts with the ten hours that follow.
        Ask(new ProduceStageStartRequest());
        Wait(TimeSpan.FromHours(10));
        var (seconds, last) = (0, 0);
        // The 0 in front is the true return after ten hours, and the given starts are counted from
        // there.
        foreach (var hour in starts.Prepend(0))
        {
            Wait(TimeSpan.FromHours(hour - last));
            last = hour;
            SignIn();
            seconds += Ask(new ProduceStageStartRequest()).start_result.batch_battle_result.total_seconds;
        }
        // In the first row the clock ends where it began, and its three wrong dates may bring one
        // day together, 34 hours in all. In the third, 20 hours have truly passed and the leap
        // back by 480 adds nothing.
        Assert.Equal(10 + hours, seconds / 3600.0, 0.2);
    }

    [Fact]
    public void NoOrderOfVisitsPaysMoreThanThatOfTheirDates()
    {
        var dice = new Random(7);
        for (var run = 0; run < 300; run++)
        {
            // ToList fixes the dates. Without it each of the two calls below would draw its own.
            var dates = Enumerable.Range(0, dice.Next(2, 25)).Select(_ => dice.Next(1, 1500)).ToList();
            // The same dates in rising order set the upper limit, because there each hour lies in
            // just one absence.
            Assert.InRange(PaidFor(dates), 0, PaidFor(dates.Order()));
        }

        static double PaidFor(IEnumerable<int> dates)
        {
            var diary = new Diary();
            // The first visit only starts the diary. With no length, the whole time between two
            // visits is absence.
            diary.Visit(0, length: 0);
            foreach (var date in dates)
                diary.Visit(date, length: 0);
            return diary.Paid;
        }
    }

    /// <summary>From the sign-up on, at some of the starts or at nearly all.</summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(0.9)]
    public void AWrongFirstMinuteTakesNoHourAndPaysFewTwice(double share)
    {
        // All in hours: the empty battery throws the clock back by about 55 years, and four days
        // is the most that may be paid too much.
        const double minute = 1 / 60.0, emptyBattery = -480_000, few = 4 * 24;
        double[] errors = [-9, -1, -0.2, 0.2, 1, 9], lengths = [0.1, 1, 10], absences = [2, 8, 16, 23];
        var dice = new Random(7);
        for (var run = 0; run < 50; run++)
        {
            var (diary, now, due) = (new Diary(), 0.0, 0.0);
            for (var start = 0; start < 100; start++)
            {
                if (dice.NextDouble() < share)
                {
                    // One wrong start in seven has the empty battery, the others a small error.
                    diary.Visit(dice.Next(7) == 0 ? emptyBattery : now + dice.Pick(errors), minute);
                    // The wrong minute passes in truth too, whatever the clock showed.
                    now += minute;
                }
                var (length, absence) = (dice.Pick(lengths), dice.Pick(absences));
                diary.Visit(now, length);
                // Checked before this round's absence is added to due, as it isn't paid until the
                // next visit. Over 100 starts no more than six minutes may be missing.
                Assert.InRange(diary.Paid - due, -0.1, few);
                now += length + absence;
                due += absence;
            }
        }
    }

    /// <summary>In hours.</summary>
    sealed class Diary
    {
        /// <summary>
        /// Far enough from the calendar's beginning for the large steps back: from 2070 the empty
        /// battery leads to about 2015.
        /// </summary>
        static readonly DateTimeOffset Beginning = DateTimeOffset.UnixEpoch.AddYears(100);

        Visits? visits;
        /// <summary>
        /// The end of the last visit by the clock of that visit, so after a wrong start it is wrong
        /// too. Visits has to cope with just that.
        /// </summary>
        DateTimeOffset left;

        public double Paid { get; private set; }

        public void Visit(double at, double length)
        {
            var now = Beginning.AddHours(at);
            // On the first visit left equals now, so there is no absence to pay.
            if (visits is null)
                (visits, left) = (new(new() { StartedAt = now }), now);
            Paid += visits.Return(left, now) / 3600.0;
            left = now.AddHours(length);
        }
    }

    void GoOn(int minutes)
    {
        // Rounds up to steps of four minutes: 36 minutes are 9 starts, and 5 minutes are 2 starts
        // that take 8. The clock moves after each start, the last one included.
        for (; minutes > 0; minutes -= 4, Wait(TimeSpan.FromMinutes(4)))
            SignIn();
    }

    void ClimbTheLadder() => Services.Game.EditPlayer(ledger =>
    {
        // Taken out first, so the player doesn't stand on the ladder twice. Index 0 is the top.
        ledger.Player.Duels.Ladder.Remove(Contest.Own);
        ledger.Player.Duels.Ladder.Insert(0, Contest.Own);
    });

    void PlayAContest()
    {
        var rival = Ask(new PvpRequest()).opponent_players[0];
        Ask(new PvpBattleRequest { target_player_id = rival.player_id, target_world_id = rival.world_id, target_ranking = rival.ranking });
        var guest = Ask(new PvpExRequest()).opponent_players[0];
        Ask(new PvpExBattleRequest { target_player_id = guest.player_id, target_world_id = guest.world_id });
    }

    void LookAround()
    {
        Ask(new HomeRequest());
        Ask(new ProduceStageStartRequest());
        Ask(new PvpRequest());
        Ask(new PvpExRequest());
        Ask(new GuildInfoRequest());
        // An id of 0 means that there is no group whose map could be opened.
        if (Round.BattleGroupId != 0)
            Ask(new MultiPvpTopRequest { multi_pvp_battle_group_id = Round.BattleGroupId });
    }

    JsonNode Saved()
    {
        JsonNode? saved = null;
        Services.Game.EditPlayer(ledger =>
        {
            // Brings the hat up to the present first, so that both pictures are taken in the same
            // state.
            ledger.Player.Busking.Gather(ledger.Now);
            saved = JsonSerializer.SerializeToNode(ledger.Player, SavedJson.Options);
        });
        return saved!;
    }

    string Wealth()
    {
        var wealth = "";
        Services.Game.EditPlayer(ledger =>
        {
            var player = ledger.Player;
            // The hat is given in whole minutes, so the seconds that the test itself takes don't
            // count as a gain. Parcels are only counted, while holdings are listed one by one.
            wealth = $"""
                exp {player.Exp}, shows {player.Ever[Goal.Shows]}, duels {player.Ever[Goal.Duels]}
                hat {player.Busking.SecondsAt(ledger.Now) / 60}
                guilds {string.Join(' ', player.Guilds.Select(guild => guild.Exp))}
                parcels {player.Parcels.Count}
                {string.Join('\n', player.Holdings.Select(holding => $"{holding.Type} {holding.Id}: {holding.Quantity}"))}
                """;
        });
        return wealth;
    }

    /// <summary>Recordings aren't kept for long anyway.</summary>
    static IEnumerable<string> Differences(string path, JsonNode? one, JsonNode? other)
    {
        // Takes the keys of both sides, so a member that one side lacks is compared with null. One
        // that is missing here and null there makes no difference.
        if (one is JsonObject first && other is JsonObject second)
            return first.Concat(second).Select(member => member.Key).Distinct().Where(key => key is not ("Recording" or "History"))
                .SelectMany(key => Differences(path is "" ? key : $"{path}.{key}", first[key], second[key]));
        // Lists of equal length are compared item by item. If the lengths differ, the whole list
        // is reported under its own path, as after an insertion the positions no longer match.
        if (one is JsonArray left && other is JsonArray right && left.Count == right.Count)
            return left.Zip(right).SelectMany((pair, index) => Differences($"{path}[{index}]", pair.First, pair.Second));
        return JsonNode.DeepEquals(one, other) ? [] : [$"{path}: {one?.ToJsonString()} is {other?.ToJsonString()}"];
    }
}
