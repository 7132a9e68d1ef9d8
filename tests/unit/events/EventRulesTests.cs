/*
 * Checks the rules of the events: tries and their price, the tower, replays, rewards for damage,
 * guild prizes, the final ranking and how hard the quests are. Tests send requests through `Ask`
 * and `Refused` and move the calendar with `Wait`. `Arrive` signs in and opens the event index,
 * which loads the state that `Tries` reads. Where play would take too long, `EditPlayer` reaches
 * into the player's saved data, to set points or to look through the parcels in which prizes
 * arrive.
 */
using Korvane.Services;
using Korvane.Services.Battles;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class EventRulesTests : PlayerTest
{
    /// <summary>
    /// In order: a raid, a tower, a raid boss, two quests of that raid and an item, all by their
    /// ids in the master data.
    /// </summary>
    const int Umbrellas = 2, Lighthouse = 4, Kettle = 9, Matinee = 201, Gala = 203, Ticket = 30;
    const string NoTries = "Korvane.GameEvent.RemainingChallengeCountNotEnoughError";

    /// <summary>
    /// Reads the client's own copy, not the server's. It changes only when an answer brings new
    /// numbers, so after a `Wait` the index has to be asked for before this is read.
    /// </summary>
    static int Tries => EntityRepository.Get<GameEventEntity>()
        .Find(Umbrellas, RaidType.event_raid, RaidMode.single)!.challenge_count.remaining_count;

    [Fact]
    public void OnlyAWinCostsATryAndTheFirstPaysOnce()
    {
        Arrive(Preset.Mid);
        var lost = Ask(Solo(Gala)).battle_result;
        // A lost fight leaves all five tries, so the five wins below are just enough to use them
        // up.
        Assert.Equal((false, 5, 0), (lost.IsWin, Tries, lost.drop_items.Length));

        GameEventBattleResult[] wins = [.. Enumerable.Range(0, 5).Select(_ => Ask(Solo(Matinee)).battle_result)];
        // Only the first win pays the one-time prize; the later four give no `free_hime`.
        Assert.Equal([true, false, false, false, false],
            wins.Select(win => win.drop_items.Any(item => item.type == (int)ItemType.free_hime)));
        Assert.Equal((0, NoTries), (Tries, Refused(Solo(Matinee))));
        AssertBothSidesAgree();
    }

    [Fact]
    public void BoughtTriesAreSpentLastAndOutlastTheNight()
    {
        Arrive(Preset.Mid);
        var glass = ItemType.hime.ToPossession(0);
        Ask(Buy(3));
        // Five daily tries and three bought ones make 8. The price rises with the number bought:
        // 20, 20, then 40.
        Assert.Equal((8, glass - 20 - 20 - 40), (Tries, ItemType.hime.ToPossession(0)));
        // `int.MaxValue` is included so that a price or a sum that overflows cannot slip through
        // as a small one.
        Assert.All([0, -1, 8, int.MaxValue], quantity => Refused(Buy(quantity)));
        Refused(new GameEventChallengeCountPurchaseByItemRequest
        {
            raid_id = Umbrellas, raid_type = (int)RaidType.event_raid, raid_mode = (int)RaidMode.single,
            item_type = (int)ItemType.consumable_item, item_id = Ticket + 1, quantity = 1,
        });
        // Six fights take the five daily tries and one bought one, which leaves the 2 expected
        // after the night.
        for (var fight = 0; fight < 6; fight++)
            Ask(Solo(Matinee));

        // The raid is shut at this hour. Two hours later it is open again and the daily tries are
        // back.
        Wait(TimeSpan.FromHours(15.5));
        Assert.Equal("Korvane.GameEvent.RaidNotOpenError", Refused(Solo(Matinee)));
        Wait(TimeSpan.FromHours(2));
        Ask(new GameEventIndexRequest());
        Assert.Equal(5 + 2, Tries);
        Wait(TimeSpan.FromDays(8));
        Ask(new GameEventIndexRequest());
        // After eight more days the bought tries have lapsed and only the daily five remain.
        Assert.Equal(5, Tries);
    }

    [Fact]
    public void TheTowerIsClimbedInOrderAndOnlyWhatWasWonIsSkipped()
    {
        Arrive(Preset.Mid);
        Refused(new GameEventTowerQuickStartRequest { stage_id = 402 });
        // Stage 401 has not been won yet, so there is nothing to skip.
        Refused(Skip(1));
        Ask(new GameEventTowerQuickStartRequest { stage_id = 401 });
        // The win took one of five tries, so 4 is the most that can be skipped; 5 is just over.
        Assert.All([0, -2, 5, 11], count => Refused(Skip(count)));

        var skip = Ask(Skip(4));
        var coins = skip.skip_result.drop_items.Single(item => item.type == (int)ItemType.money);
        Assert.Equal((0, 4 * 1100), (skip.challenge_count.remaining_count, coins.after_quantity - coins.before_quantity));
        // Four skips have been made, but only the fight that was really played is in the history.
        Assert.Single(Ask(new GameEventTowerHistoryListRequest { tower_id = Lighthouse }).histories);
        AssertBothSidesAgree();

        static GameEventTowerSkipStartRequest Skip(int count) => new() { stage_id = 401, challenge_count = count };
    }

    [Fact]
    public void AReplayIsTheFightThatWasPlayed()
    {
        Arrive(Preset.Mid);
        var played = Ask(Solo(Gala)).battle_result.battle_log;
        // A second fight shows that the list runs from newest to oldest, and makes sure that the
        // replay below picks its fight by room and not simply the latest.
        Ask(Solo(Matinee));
        var history = Ask(new GameEventHistoryListRequest
        {
            raid_id = Umbrellas, raid_type = (int)RaidType.event_raid, raid_mode = (int)RaidMode.single,
        }).histories;
        Assert.Equal([Matinee, Gala], history.Select(fight => fight.quest_id));
        var replayed = Ask(new GameEventHistoryReplayRequest { room_id = history[1].room_id }).battle_log;
        // The logs are separate objects, so they are compared by their JSON text.
        Assert.Equal(RecordJson.Wire.Write(played), RecordJson.Wire.Write(replayed));
    }

    [Fact]
    public void TheGuestPaysForDamageAndForEachLapOnce()
    {
        Arrive(Preset.Mid);
        var first = Ask(new GameEventRaidBossRoomSingleStartRequest { raid_boss_id = Kettle });
        // The rate is a percentage: above 100 at least one lap is done, and below the maximum the
        // boss still stands.
        Assert.InRange(first.damage_rate, 101, first.hp_max_rate - 1);
        Assert.Equal((first.damage_rate / 100, 2), (first.single_damage_reward_received_borderline, first.challenge_count.remaining_count));
        Assert.NotEmpty(first.damage_updated_items);

        var second = Ask(new GameEventRaidBossRoomSingleStartRequest { raid_boss_id = Kettle });
        // Whole laps come from integer division. After 250, a second fight at 280 is still at 2
        // laps and pays nothing, while 310 reaches the third and pays.
        Assert.Equal(second.damage_rate / 100 > first.damage_rate / 100, second.damage_updated_items.Length > 0);
        Assert.Equal(first.add_raid_point + second.add_raid_point, second.total_raid_point);
        AssertBothSidesAgree();
    }

    [Fact]
    public void AGuildsPrizesGoToANewcomerOnlyForWhatIsReachedWithThem()
    {
        Arrive(Preset.Mid);
        Ask(new GuildLeaveRequest());
        Ask(new GuildJoinRequest { guild_id = 3 });
        Ask(new GameEventIndexRequest());
        // The guild has a past of its own, but a newcomer with a single point gets nothing for it.
        Assert.Equal(0, PrizesAfter(points: 1));
        Assert.NotEqual(0, PrizesAfter(points: 20_000));
    }

    [Fact]
    public void WhoeverChangesGuildMissesNoPrizeAndGetsNoneTwice()
    {
        Arrive(Preset.Mid);
        Carry();
        Wait(TimeSpan.FromDays(7));
        SignIn();
        // The guild is past the eighth by now, and was past the third when they came.
        Assert.Equal(5, PrizesAfter(points: 50));
        Ask(new GuildLeaveRequest());
        Ask(new GuildJoinRequest { guild_id = 3 });
        Ask(new GuildLeaveRequest());
        FoundAGuild();
        // The count covers all parcels so far: the five already sent and three more. A prize paid
        // twice would push it above 8.
        Assert.Equal(8, PrizesAfter(points: 10_500));
    }

    /// <summary>
    /// One case signs in daily, the other once after forty days; both must end with the same
    /// prizes. The event index is not asked for after the start, so signing in alone has to deliver
    /// them.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    public void WhoeverHasScoredForTheGuildIsSentItsPrizesWithoutOpeningTheEventsAgain(int everyDays)
    {
        Arrive(Preset.Veteran);
        Carry();
        var before = Prizes();
        for (var day = 0; day < 40; day += everyDays)
        {
            Wait(TimeSpan.FromDays(everyDays));
            SignIn();
        }
        // The guild reaches the last of them shortly before the season ends.
        var (sent, track) = (Prizes(), MasterDataManager.Current.RaidGuildEventRewardDetail);
        Assert.True(sent.Length > before.Length);
        // Comparing with the tail of the track checks three things at once: nothing is missing in
        // between, the order is right and the very last prize has come.
        Assert.Equal(track.TakeLast(sent.Length).Select(row => (row.ItemType, row.ItemId, (long)row.ItemQuantity)), sent);

        (ItemType, int, long)[] Prizes()
        {
            (ItemType, int, long)[] prizes = [];
            // Parcels are recognised by the opening words of their English message, so rewording
            // it makes this find nothing.
            Services.Game.EditPlayer(ledger => prizes = [..
                from parcel in ledger.Player.Parcels
                where parcel.Message.English.StartsWith("Your guild has moved the piano", StringComparison.Ordinal)
                select (parcel.Goods.Type, parcel.Goods.Id, parcel.Goods.Quantity)]);
            return prizes;
        }
    }

    [Fact]
    public void AGuildsPlaceIsThatOfTheLastDayWhoeverHasJoinedSince()
    {
        Arrive(Preset.Mid);
        Ask(new GuildLeaveRequest());
        FoundAGuild();
        Carry();
        var (first, last) = (Place(), 0);
        for (var day = 0; day < 20 && Letter() == ""; day++)
        {
            // Noted before the day passes, so when the letter arrives this still holds the place
            // of the last day before it.
            last = Place();
            Wait(TimeSpan.FromDays(1));
            SignIn();
        }
        // A smaller number is a better place: the new guild must have climbed, or the first day's
        // place would pass as the last.
        Assert.True(last < first);
        Assert.Equal($"All Hands: you finished in place {last}.", Letter());

        int Place() => Ask(new GameEventGuildEventRankingIndexRequest { raid_id = 5 }).group_rank;

        string Letter()
        {
            var letter = "";
            Services.Game.EditPlayer(ledger => letter = ledger.Player.Parcels.Select(parcel => parcel.Message.English)
                .FirstOrDefault(text => text.StartsWith("All Hands", StringComparison.Ordinal), ""));
            return letter;
        }
    }

    /// <summary>
    /// The last two numbers bound the wins out of 20 fights. Newcomers may lose two at most, while
    /// a veteran at rank 60 must win at least 3 and lose at least 3.
    /// </summary>
    [Theory]
    [InlineData(6, 101, 18, 20)]
    [InlineData(6, 201, 18, 20)]
    [InlineData(6, 301, 18, 20)]
    [InlineData(6, 501, 18, 20)]
    [InlineData(24, 202, 18, 20)]
    [InlineData(60, 203, 3, 17)]
    public void NewcomersWinTheFirstQuestsAndVeteransHaveToTryForTheLast(int rank, int questId, int least, int most)
    {
        SignIn(Preset.New);
        var player = new Player();
        // The troupe is seeded by the rank and the fights by 0 to 19, so the number of wins is the
        // same on each run.
        Troupes.Raise(player, rank, performers: rank < 20 ? 12 : 40, new Random(rank));
        var quest = EventQuest.Of(MasterDataManager.Current.RaidQuest.First(row => row.Id == questId));
        var wins = Enumerable.Range(0, 20).Count(seed => Korvane.Services.Scene.IsWin(
            Fight.Play(player.CastFor(GameMode.raid), quest.OpponentsAt(Engagement.LevelOf(player)), quest.MaxTurn, seed)));
        Assert.InRange(wins, least, most);
    }

    static GameEventQuestQuickStartRequest Solo(int questId) =>
        new() { raid_id = Umbrellas, raid_type = (int)RaidType.event_raid, raid_mode = (int)RaidMode.single, quest_id = questId };

    static GameEventChallengeCountPurchaseByCoinRequest Buy(int quantity) =>
        new() { raid_id = Umbrellas, raid_type = (int)RaidType.event_raid, raid_mode = (int)RaidMode.single, quantity = quantity };

    /// <summary>
    /// Plays one fight for the guild, which makes the player someone who has scored for it. The
    /// start needs the room id that the create request answers with.
    /// </summary>
    void Carry()
    {
        var room = Ask(new GameEventGuildEventCreateRequest { raid_id = 5, raid_type = (int)RaidType.guild_event, quest_id = 501 });
        Ask(new GameEventGuildEventStartRequest { room_id = room.room_id });
    }

    void FoundAGuild() => Ask(new GuildCreateRequest
    {
        name = "Gulls", icon_id = 1, icon_background_id = 1, interaction_policy_id = 1, guild_raid_policy_id = 1,
    });

    /// <summary>How many of All Hands' prizes have come by then.</summary>
    int PrizesAfter(int points)
    {
        var prizes = 0;
        // Points are written straight into the player's progress; the index request after it is
        // what makes the server send the prizes due.
        Services.Game.EditPlayer(ledger => ledger.Player.Season.ProgressOf(RaidType.guild_event, 5).Points = points);
        Ask(new GameEventIndexRequest());
        Services.Game.EditPlayer(ledger => prizes = ledger.Player.Parcels.Count(parcel =>
            parcel.Message.English.StartsWith("Your guild has moved the piano", StringComparison.Ordinal)));
        return prizes;
    }

    /// <summary>
    /// The event index has to follow the sign-in, because the event requests and `Tries` build on
    /// what it loads.
    /// </summary>
    void Arrive(Preset preset)
    {
        SignIn(preset);
        Ask(new GameEventIndexRequest());
    }
}
