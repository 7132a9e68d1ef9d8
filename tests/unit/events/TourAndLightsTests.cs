/*
 * Covers the area event and the elemental event. Quests are played through requests, and the area
 * test feeds the cleared ids from the answer into a client-side selector model to see what opened.
 * The elemental tests need a stored deck before a quest can start, which Cast sends and Strongest
 * supplies with units of one element.
 */
using Korvane.Services;
using Korvane.Town.Live.GameEvent;

namespace Korvane.Tests;

public sealed class TourAndLightsTests : PlayerTest
{
    // The tests' day is a Tuesday, the Gale's.
    const int Gale = 2, GaleMatinee = 821, FlameMatinee = 811;

    [Fact]
    public void AnAreaOpensByWhatWasWonAndIsAnnouncedOnce()
    {
        SignIn(Preset.Veteran);
        var areas = new AreaEventAreaSelectorModel(MasterDataManager.Current.AreaEvent[0], []);
        Assert.Equal([3, 2, 1], areas.AreaModels.Select(area => area.Area.Id));
        Assert.Empty(areas.NewlyOpened);
        // Both are still locked: 721 belongs to the second area, and 712 waits for 711.
        Refused(new GameEventAreaEventQuickStartRequest { quest_id = 721 });
        Refused(new GameEventAreaEventQuickStartRequest { quest_id = 712 });

        var won = Ask(new GameEventAreaEventQuickStartRequest { quest_id = 711 });
        Assert.True(won.total_point > 0);
        areas.Refresh(won.cleared_quest_ids);
        Assert.Equal((2, 1), (Assert.Single(areas.NewlyOpened).Area.Id, areas.PrevFocusModel!.Area.Id));
        // Saving marks the opened areas as seen, so they are not announced again.
        areas.SaveToViewedCurrentOpenedAreas();
        Assert.Empty(areas.NewlyOpened);
        Ask(new GameEventAreaEventQuickStartRequest { quest_id = 721 });
        AssertBothSidesAgree();

        // Of an area's two conditions the one that is met says nothing any more.
        Assert.Equal(AreaEventReleaseConditionType.all_quests_in_area, areas.AreaModels[0].ConditionType);
        // Only the client's model hears of 712 and 713, which were not played, so this stays after
        // the check that both sides agree.
        areas.Refresh([711, 712, 713]);
        Assert.Equal(AreaEventReleaseConditionType.target_quest, areas.AreaModels[0].ConditionType);
    }

    [Fact]
    public void ALightsCastTakesOnlyItsOwnAndEachOnce()
    {
        SignIn(Preset.Veteran);
        var (gale, flame) = (Strongest(UnitElementType.wind)[0], Strongest(UnitElementType.fire)[0]);
        (int Position, int Id)[][] impossible = [[(0, flame)], [(0, gale), (1, gale)], [(12, gale)], [(-1, gale)], [(0, 999_999)]];
        // In turn: another element, one unit in two places, positions just outside 0 to 11 on
        // either side, and an unknown id.
        Assert.All(impossible, slots => Refused(Cast(slots)));
    }

    [Fact]
    public void ALightsBillIsPlayedInOrderOnItsDayAndBeginsAnew()
    {
        SignIn(Preset.Veteran);
        // Refused because no cast has been stored yet.
        Refused(Start(GaleMatinee));
        // Index pairs each id with its place from 0, which gives the position and id that Cast
        // expects.
        Ask(Cast([.. Strongest(UnitElementType.wind).Take(12).Index()]));
        Assert.Equal("Korvane.GameEvent.RaidNotOpenError", Refused(Start(FlameMatinee)));
        Refused(Start(GaleMatinee + 1));

        var won = Ask(Start(GaleMatinee));
        Assert.Equal((GaleMatinee, 4), (won.top_cleared_quest_id, won.challenge_count.remaining_count));
        Refused(Start(GaleMatinee));

        Wait(TimeSpan.FromDays(5));
        // The quest can be played again, but its first-clear reward is not paid a second time.
        Assert.False(Ask(Start(GaleMatinee)).battle_result.is_first_clear_reward);
    }

    static int[] Strongest(UnitElementType light) =>
        [.. Units.Where(unit => unit.Unit!.ElementType == light).OrderByDescending(unit => unit.character.total_battle_point)
            .Select(unit => unit.id)];

    static GameEventElementalEventQuestQuickStartRequest Start(int questId) => new() { quest_id = questId };

    static GameEventElementalEventDeckUpdateRequest Cast((int Position, int Id)[] slots) => new()
    {
        update_deck = new()
        {
            conditional_deck_setting_id = Gale,
            player_deck_units = Array.ConvertAll(slots, slot =>
                new GameEventElementalEventPlayerDeckUnit { position = slot.Position, player_sub_unit_id = slot.Id }),
        },
    };
}
