/*
 * Checks the client's game event models on hand-made data: stale indexes, poster status, closing
 * times, badges, floors and elemental decks. Tests load tables through GameData, stop the clock
 * where time matters, then hand a response to OnFinishResponse or build a model directly.
 * ListTower does this for the tower tests and returns the same object it put into the response, so
 * later changes show on it.
 */
using Korvane.Town.Live.GameEvent;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class GameEventTests : EngineTest
{
    const int TowerId = 4;

    [Theory]
    [InlineData("2024-06-01 03:30", "2024-06-01 04:59", false)]
    [InlineData("2024-06-01 03:30", "2024-06-01 05:10", true)]
    [InlineData("2024-06-01 05:10", "2024-06-01 16:59", false)]
    [InlineData("2024-06-01 16:00", "2024-06-02 01:00", true)]
    [InlineData("2024-06-01 23:00", "2024-06-02 05:00", true)]
    public void AResetHourAsksForANewIndex(string fetched, string now, bool needsRefresh)
    {
        // The reset hours are 5 and 17. An index is stale once one of them lies between fetching
        // and now, the hour itself included: 23:00 to 5:00 is stale, 5:10 to 16:59 is not.
        var tower = ListTower(fetched, new());

        StoppedClock.At(now);
        tower.Refresh();

        Assert.Equal(needsRefresh, tower.IsNeedsRefresh);
    }

    /// <summary>
    /// The tower shuts from 3 to 5 and its term ends at 04:59:59. At 3:30 a night earlier it will
    /// open again, so OutOfTerm; on the last night the term is over before the doors would open, so
    /// Ended.
    /// </summary>
    [Theory]
    [InlineData("2024-06-01 12:00", GameEventStatus.WithinPeriod)]
    [InlineData("2024-06-02 03:30", GameEventStatus.OutOfTerm)]
    [InlineData("2024-06-03 03:30", GameEventStatus.Ended)]
    public void OnTheLastNightThePosterPromisesNothing(string now, GameEventStatus status) =>
        Assert.Equal(status, ListTower(now, new()).StatusOnPoster());

    [Theory]
    [InlineData("2024-06-01 01:00", "2024-06-01 02:59:59")]
    [InlineData("2024-06-01 13:00", "2024-06-01 13:59:59")]
    [InlineData("2024-06-01 22:00", "2024-06-02 02:59:59")]
    public void TheDoorsOfAnEveningCloseAfterMidnight(string now, string closing)
    {
        // The rows ending at 23:59 and starting at 0:00 join into one opening, so 22:00 closes at
        // 02:59:59 the next day.
        GameData.Use(("RaidRegularOpenTime", "StartHour;StartMinute;EndHour;EndMinute\n0;0;2;59\n5;0;13;59\n15;0;23;59"));
        StoppedClock.At(now);
        var houseShow = new GameEventRaidInfo { raid_type = (int)RaidType.regular_raid, raid_mode = (int)RaidMode.multi };

        Assert.Equal(ServerDateTime.ParseOrDefault(closing), houseShow.NextClosing());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLastChallengePutsOutTheBadgeUnlessThereIsNoLimit(bool isUnlimited)
    {
        var tower = ListTower("2024-06-01 12:00", new() { remaining_count = 1, is_unlimited = isUnlimited });
        Assert.True(tower.IsShowBadge);

        new GameEventTowerSkipStartResponse
        {
            // The new count leaves remaining_count at 0, so only is_unlimited can keep the badge
            // lit.
            raid_id = TowerId, raid_type = tower.raid_type, raid_mode = tower.raid_mode,
            challenge_count = new() { is_unlimited = isUnlimited },
        }.OnFinishResponse();

        Assert.Equal((isUnlimited, !isUnlimited), (tower.IsShowBadge, tower.IsNeedsRefreshBanner));
    }

    [Theory]
    [InlineData(0, "o--")]
    [InlineData(2, "xxo")]
    [InlineData(3, "xxx")]
    public void OnlyTheLowestUnclearedFloorIsOpen(int cleared, string floors)
    {
        // The quests are listed as floors 3, 1, 2, but the expected string starts at floor 1, so
        // the model has to sort them.
        var tables = GameData.Use(
            ("RaidEncoreEventQuestGroupDifficulty", "QuestGroupId\n1"),
            ("RaidEncoreEventQuest", "Id;QuestGroupId;FloorNumber\n3;1;3\n1;1;1\n2;1;2"));

        var map = new EncoreEventMapModel(tables.RaidEncoreEventQuestGroupDifficulty.Single(), [.. Enumerable.Range(1, cleared)]);

        Assert.Equal(floors, string.Concat(map.QuestModels.Select(floor => floor.IsCleared ? 'x' : floor.IsLocked ? '-' : 'o')));
    }

    [Fact]
    public void AnElementalDeckTakesItsElementAndIsEditedOnACopy()
    {
        var tables = GameData.UseReal();
        var area = tables.ElementalEventArea.First();
        var element = area.ConditionalDeckSetting!.ElementType;
        // The third unit is of another element.
        var units = Enumerable.Range(1, 3).Select(id => Unit(id)).ToArray();
        // Ids 1 and 2 get a sub unit of the deck's element, id 3 the first one of any other.
        foreach (var unit in units)
            unit.character.unit_id = tables.SubUnit.First(row => (row.ElementType == element) == (unit.id < 3)).Id;
        var record = new GameEventElementalEventPlayerDeck
        {
            conditional_deck_setting_id = area.ConditionalDeckSettingId,
            player_deck_units = [new() { position = 2, player_sub_unit_id = 1 }],
        };
        SignIn(new() { sub_units = units, elemental_event_player_decks = [record] });
        var model = The<GameEventEntity>().ElementalEvents.Get(area.ElementalEventId);

        var editor =
            new ElementalEventEditableDeck(area.ElementalEventId, model.GetDeck(area.ConditionalDeckSettingId), isEmptyDeck: false);
        Assert.Equal(Enumerable.Range(0, 12), editor.SubUnitSlots.Select(slot => slot.DeckUnit.Position));
        Assert.Equal(2, editor.Deck.GetTeam(TeamType.Waiting)!.TeamUnits.Single().PlayerSubUnitId);

        // Power is 100 a unit, so a second makes 200, while the model must not learn of unit 2.
        editor.SetUnitsAtEmpty([2]);
        Assert.Equal((200, true, false), (editor.TotalDeckPower, editor.IsUpdateRequired(), model.IsDeckUnit(2)));

        editor.Cancel();
        Assert.Equal((100, false), (editor.TotalDeckPower, editor.IsUpdateRequired()));
    }

    static GameEventRaidInfo ListTower(string now, GameEventChallengeCount challenges)
    {
        GameData.Use(
            ("CommonSetting", $"SettingType\n{string.Join('\n', Enum.GetNames<CommonSettingType>())}"),
            ("Tower", $"Id;StartAt;EndAt\n{TowerId};2024-01-01;2024-06-03 04:59:59"));
        // The clock is set before the response is handled, since callers pass the time of fetching
        // here.
        StoppedClock.At(now);
        SignIn();
        var tower = new GameEventRaidInfo
        {
            raid_id = TowerId, raid_type = (int)RaidType.tower, raid_mode = (int)RaidMode.single,
            reset_hours = [5, 17], challenge_count = challenges,
        };
        new GameEventIndexResponse
        {
            raid_info_list = [tower], prohibited_period = new() { start_hour = 3, end_hour = 5 },
        }.OnFinishResponse();
        return tower;
    }
}
