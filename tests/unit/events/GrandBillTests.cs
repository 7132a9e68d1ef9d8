/*
 * Plays the ranking event through requests, from the Heats into the Final, and covers headliners,
 * places, winds, rooms, posters and the reward form. Each test signs in a preset player, sends
 * requests through Ask or expects an error from Refused, and moves time on with Wait. Time only
 * runs forward within a test, so the steps must stay in the order of the event's periods. Where
 * play alone would take too long or cannot reach a state, EditPlayer changes the server's ledger
 * directly.
 */
using Korvane.Services;
using Korvane.Town.Live;
using Korvane.Town.Live.GameEvent;
using Thandry.Services.Network;

namespace Korvane.Tests;

// The tests' day is the last of the Heats.
public sealed class GrandBillTests : PlayerTest
{
    const int Bill = 3, Neri = 1, Odile = 2;

    [Theory]
    [InlineData(Neri, 1)]
    [InlineData(Odile, 0.1)]
    public void TheHeatsGoIntoTheFinalWholeOnlyWithTheSameHeadliner(int forTheFinal, double share)
    {
        // One win in the Heats is carried through three days. On the first the headliner cannot be
        // changed, on the second it can be changed but not fixed, and on the third the Final takes
        // over the points.
        SignIn(Preset.Veteran);
        var points = Win().my_overall_ranking.score;
        Assert.Equal("Korvane.GameEvent.NotBestCharacterChangeablePeriodError", Refused(Change(Odile)));

        Wait(TimeSpan.FromDays(1));
        Assert.Equal("Korvane.GameEvent.NotBestCharacterFixablePeriodError",
            Refused(new GameEventRankingEventFixBestCharacterRequest { ranking_event_id = Bill, fix_best_character_id = Neri }));
        // Naming the headliner for the Final leaves the score of the Heats as it was; the share is
        // taken only when the Final begins.
        Assert.Equal(points, Ask(Change(forTheFinal)).my_ranking.score);

        Wait(TimeSpan.FromDays(1));
        var final = Index();
        Assert.False(final.is_fix_best_character);
        // The overall score passes over whole. The headliner's score is multiplied by the share
        // and cut to a whole number, so 1,234 points would leave 123 for Odile.
        Assert.Equal((points, (long)(points * share)), (final.my_overall_ranking.score, final.my_best_character_ranking.score));
    }

    [Fact]
    public void APlaceIsTheSameInTheListAndPaysOnceItsRoundIsCounted()
    {
        SignIn(Preset.Veteran);
        Assert.False(Index().my_overall_ranking.is_ranked_in);
        var mine = Win().my_overall_ranking;
        var list = Ask(new GameEventRankingEventOverallRankingRequest { ranking_event_id = Bill });
        // The player's own line is looked up in the second group, and its rank has to equal the
        // one the win reported.
        Assert.Equal(2, list.ranking_groups.Length);
        Assert.Equal(mine.rank, list.ranking_groups[1].ranking_entities.Single(line => line.player_name == Me.name).rank);
        Assert.Equal(0, PlaceParcels());

        Wait(TimeSpan.FromDays(1));
        var paid = PlaceParcels();
        Assert.NotEqual(0, paid);
        // Another day and another request must not pay the same place twice, so the count stays
        // equal.
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(paid, PlaceParcels());

        // The points of the Heats hold a place in the Final, without a fight there.
        Wait(TimeSpan.FromDays(5));
        Assert.True(PlaceParcels() > paid);
    }

    [Fact]
    public void AWindIsBoughtOnceAtItsOwnPriceAndLastsItsWins()
    {
        SignIn(Preset.Veteran);
        // The first request is refused because no win has brought an offer yet, the one at price 1
        // because the wind costs 30, and the last because it has already been bought.
        Refused(Wind(price: 30));
        Assert.True(Win().present_chance.is_appearance_present_chance);
        Refused(Wind(price: 1));
        Ask(Wind(price: 30));
        Refused(Wind(price: 30));
        // The bonus holds for three wins and is gone on the fourth.
        Assert.Equal([0.5f, 0.5f, 0.5f, 0], Enumerable.Range(0, 4).Select(_ => Win().battle_result.present_bonus_rate).ToArray());
        AssertBothSidesAgree();
    }

    [Theory]
    [InlineData(0, 5, false)] // with the last try
    [InlineData(14.4, 1, true)]
    [InlineData(14.6, 1, false)] // at 2:36, and the doors shut at 3:00
    public void AWindIsOnlyOfferedWhileItCanBeUsedUp(double hoursFromNoon, int wins, bool isOffered)
    {
        SignIn(Preset.Veteran);
        Wait(TimeSpan.FromHours(hoursFromNoon));
        // With wins - 1 still to go, the offer falls due on the last win played here: 4 for the
        // fifth win, 0 for the first.
        Services.Game.EditPlayer(ledger => ledger.Player.Season.ProgressOf(RaidType.ranking_event, Bill).Wind.WinsUntilOffer = wins - 1);
        var answer = Enumerable.Range(0, wins).Select(_ => Win()).Last();
        Assert.Equal(isOffered, answer.present_chance.is_appearance_present_chance);
        if (isOffered)
            Assert.True(answer.present_chance.ExpireAt <= ServerDateTime.ParseOrDefault("2025-06-18 02:30"));
    }

    [Fact]
    public void AWindIsNotSoldToWhoeverHasNoTryLeft()
    {
        SignIn(Preset.Veteran);
        // The offer has to exist first, or the refusal below would come from its absence and not
        // from the missing tries.
        Assert.True(Win().present_chance.is_appearance_present_chance);
        Services.Game.EditPlayer(ledger =>
        {
            // Both modes are lowered by 5, so that neither has a try left to use the wind on.
            foreach (var mode in new[] { RaidMode.single, RaidMode.multi })
                ledger.Player.Season.EventTriesAdded[$"{RaidType.ranking_event} {Bill} {mode}"] = -5;
        });
        Assert.Equal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError", Refused(Wind(price: 30)));
    }

    [Fact]
    public void AWinTogetherIsOnTheBillAndRaisesTheWindAsWell()
    {
        SignIn(Preset.Veteran);
        // The two index requests fill the client's entity before the room is played; the
        // assertions below read that entity, not the answer.
        Ask(new GameEventIndexRequest());
        Index();
        var room = Ask(new GameEventRoomCreateRequest
        {
            raid_id = Bill, raid_type = (int)RaidType.ranking_event, raid_mode = (int)RaidMode.multi, quest_id = 301,
        });
        Assert.True(Ask(new GameEventRoomStartRequest { room_id = room.room_id }).battle_result.IsWin);
        var events = EntityRepository.Get<GameEventEntity>();
        Assert.True(events is { IsDirtyMyRanking: true, BestCharacterMyRanking.is_ranked_in: true });
        Assert.True(events.Find(Bill, RaidType.ranking_event, RaidMode.multi)!.present_chance.is_appearance_present_chance);
    }

    [Fact]
    public void OnTheLastNightThePosterPromisesTheFinalOrNothing()
    {
        SignIn(Preset.Mid);
        // Noon plus 15.5 hours is 3:30, when the doors are shut. The next opening is then the
        // start of the second term, the Final.
        Wait(TimeSpan.FromHours(15.5));
        Assert.All([RaidMode.single, RaidMode.multi], mode =>
            Assert.Equal(MasterDataManager.Current.RaidRankingEventTerm[1].StartAt, Opening(RaidType.ranking_event, mode)));
        Wait(TimeSpan.FromDays(7));
        Assert.Null(Opening(RaidType.tower, RaidMode.single));

        DateTimeOffset? Opening(RaidType type, RaidMode mode) =>
            Ask(new GameEventIndexRequest()).raid_info_list.First(info => info.RaidType == type && info.RaidMode == mode).NextOpening();
    }

    [Fact]
    public void OnlyAWinnerHasAKeyAndItCannotBreakOutOfTheAddress()
    {
        SignIn(Preset.Veteran);
        Refused(new PhysicalRewardTopRequest { ranking_event_id = Bill });
        // The ampersand, equals sign and hash in the key must come out as %26, %3D and %23, or
        // they would add a parameter or cut the address short.
        Assert.EndsWith("&uk=a%26uid%3D1%23", TownRealRewardDialogLayer.FormUrl("/../x", "a&uid=1#")!.AbsoluteUri,
            StringComparison.Ordinal);
    }

    static GameEventRankingEventChangeBestCharacterRequest Change(int to) => new() { ranking_event_id = Bill, to_best_character_id = to };

    static GameEventRankingEventPresentChanceSelectBonusRequest Wind(int price) =>
        new() { ranking_event_id = Bill, present_bonus_id = 2, payment_item = new() { type = (int)ItemType.hime, quantity = price } };

    GameEventRankingEventIndexResponse Index() =>
        Ask(new GameEventRankingEventIndexRequest { ranking_event_id = Bill, raid_mode = (int)RaidMode.single });

    GameEventQuestQuickStartResponse Win() => Ask(new GameEventQuestQuickStartRequest
    {
        raid_id = Bill, raid_type = (int)RaidType.ranking_event, raid_mode = (int)RaidMode.single, quest_id = 301,
    });

    int PlaceParcels()
    {
        // The index is requested first, so the parcels are counted after the server has answered
        // at the present time.
        Index();
        var count = 0;
        Services.Game.EditPlayer(ledger =>
            count = ledger.Player.Parcels.Count(parcel => parcel.Message.English.StartsWith("Grand Bill", StringComparison.Ordinal)));
        return count;
    }
}
