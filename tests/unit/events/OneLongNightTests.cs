/*
 * Covers the encore event, first on the server and then in the client's deck and sorting. The
 * first two tests begin a night by choosing a difficulty, take units from the pool and battle
 * floor by floor, with wounds and cleared floors kept between requests. The others build
 * EncoreEventDeck or unit lists by hand, using character codes as uuids so that Written can show a
 * deck as twelve characters.
 */
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using static Korvane.Town.Live.GameEvent.EncoreEventMemberSortFilterManager;

namespace Korvane.Tests;

public sealed class OneLongNightTests : PlayerTest
{
    const int Night = 6, FirstFloor = 611, FirstHardFloor = 621;

    [Fact]
    public void BothSidesKeepTheirWoundsAndWhoeverFallsStaysOut()
    {
        SignIn(Preset.Mid);
        Begin(RaidEncoreEventDifficulty.hard);
        var pool = Pool();
        Assert.All(pool, unit => Assert.True(unit.breakthrough >= 2));
        // A single unit, even the strongest, is meant to lose on the hard floor but still wound
        // the rivals.
        var alone = pool.MaxBy(unit => unit.total_battle_point)!.uuid;
        var before = RivalHp(FirstHardFloor);

        var lost = Ask(Battle(FirstHardFloor, alone));
        Assert.False(lost.RealtimeBattleResult.IsWin);
        Assert.Empty(lost.battle_result.drop_items);
        Assert.True(Pool().Single(unit => unit.uuid == alone).IsDead);
        // The range is inclusive: the rivals have lost at least 1 hp and have at least 1 left.
        Assert.InRange(RivalHp(FirstHardFloor), 1, before - 1);
        Refused(Battle(FirstHardFloor, alone));
    }

    [Fact]
    public void FloorsAreWonInOrderAndANewNightKeepsThePoints()
    {
        SignIn(Preset.Veteran);
        // No difficulty has been chosen yet, so there is no night to battle in.
        Refused(Battle(FirstFloor, 101));
        Begin(RaidEncoreEventDifficulty.normal);
        int[] cast = [.. Pool().OrderByDescending(unit => unit.total_battle_point).Take(12).Select(unit => unit.uuid)];
        // In turn: the second floor before the first, an empty cast, the same unit twice, and a
        // cast of unit 7 alone.
        GameEventEncoreEventBattleRequest[] impossibles =
            [Battle(FirstFloor + 1, cast), Battle(FirstFloor), Battle(FirstFloor, 101, 101), Battle(FirstFloor, 7)];
        foreach (var impossible in impossibles)
            Refused(impossible);
        Refused(new GameEventEncoreEventSelectDifficultyRequest { encore_event_id = Night, difficulty = 2 });

        // The same twelve win all nine floors. A fallen unit would get the next battle refused, so
        // this also needs nobody to fall.
        for (var floor = 0; floor < 9; floor++)
            Assert.True(Ask(Battle(FirstFloor + floor, cast)).RealtimeBattleResult.IsWin);
        // Even with every floor won, a reset on the same day is refused; it is accepted a day
        // later. It clears the difficulty and floors but leaves the 450 points.
        Refused(new GameEventEncoreEventResetRequest { encore_event_id = Night });
        AssertBothSidesAgree();

        Wait(TimeSpan.FromDays(1));
        Ask(new GameEventEncoreEventResetRequest { encore_event_id = Night });
        var map = Ask(new GameEventEncoreEventRequest { encore_event_id = Night });
        Assert.Equal((0, 0, 450), (map.difficulty, map.cleared_quest_ids.Length, map.total_point));
    }

    // A letter is somebody who is up, a capital somebody who has fallen, a dot an empty place.
    [Theory]
    [InlineData("a.b", true, "ab")]
    [InlineData("ab", false, "ab")]
    [InlineData("Ab", true, "b")]
    [InlineData("aB", false, "a")]
    [InlineData("a.Bc", true, "ac")]
    [InlineData("", false, "")]
    public void ACastClosesItsGaps(string places, bool hasGap, string packed)
    {
        var deck = EncoreEventDeck.Empty(Night);
        // Zip stops at the shorter side, so places beyond the string stay empty.
        foreach (var (slot, who) in deck.DeckUnits.Zip(places).Where(seat => seat.Second != '.'))
            slot.SetModel(new() { uuid = who, hp = char.IsLower(who) ? 1 : 0 });
        Assert.Equal(hasGap, deck.NeedsLeftAdjust());
        // Packing drops the fallen too. "aB" has no gap to close, since nobody stands after B, yet
        // it still becomes "a".
        deck.LeftAdjust();
        Assert.Equal(packed.PadRight(12, '.'), Written(deck));
    }

    [Theory]
    [InlineData(Night, "abc", "b.a")]
    [InlineData(Night, "aB", "..a")]
    [InlineData(Night, "a", "")]
    [InlineData(Night + 1, "ab", "")]
    public void AStoredCastLosesTheFallenAndIsDroppedWithAStranger(int eventId, string pool, string loaded)
    {
        SignIn(Preset.New);
        var deck = EncoreEventDeck.Empty(Night);
        var (first, third) = (deck.DeckUnits[0], deck.DeckUnits[2]);
        deck.Seat(first, new() { uuid = 'a' });
        deck.Seat(third, new() { uuid = 'b' });
        // Seating somebody who already has a place swaps the two: a at 0 and b at 2 become "b.a",
        // which is what gets saved.
        deck.Seat(third, first.Unit!);
        deck.Save();

        GameEventEncoreEventUnit[] units =
            [.. pool.Select(who => new GameEventEncoreEventUnit { uuid = char.ToLower(who), hp = char.IsLower(who) ? 1 : 0 })];
        // A fallen unit only loses its seat, so "aB" loads as "..a". A unit the pool doesn't know
        // empties the whole deck, and another event id finds nothing stored.
        Assert.Equal(loaded.PadRight(12, '.'), Written(EncoreEventDeck.Load(eventId, units)));
    }

    [Fact]
    public void TiesFollowTheSameDirectionAndTheFallenComeLast()
    {
        SignIn(Preset.New);
        GameEventEncoreEventUnit[] units =
        [
            new() { uuid = 1, hp = 0, sp = 9 }, new() { uuid = 2, hp = 5, sp = 3 }, new() { uuid = 3, hp = 5, sp = 1 },
            new() { uuid = 4, hp = 2 },
        ];
        // Hp rises from 2 to 5. Units 2 and 3 tie at 5 and the lower sp puts 3 first; unit 1 goes
        // last although its hp of 0 is the lowest.
        var sorted = ExecuteSortFilter(units, new FilterData(""), new SortData("", true, (int)SortType.Hp));
        Assert.Equal([4, 3, 2, 1], sorted.Select(unit => unit.uuid));
    }

    /// <summary>
    /// Casting back to a character gives readable text only for decks whose uuids were made from
    /// letters.
    /// </summary>
    static string Written(EncoreEventDeck deck) => string.Concat(deck.DeckUnits.Select(slot => slot.IsEmpty ? '.' : (char)slot.Uuid));

    static GameEventEncoreEventBattleRequest Battle(int floor, params int[] cast) =>
        new() { encore_event_id = Night, quest_id = floor, unit_uuids = cast };

    void Begin(RaidEncoreEventDifficulty difficulty) =>
        Ask(new GameEventEncoreEventSelectDifficultyRequest { encore_event_id = Night, difficulty = (int)difficulty });

    GameEventEncoreEventUnit[] Pool() => Ask(new GameEventEncoreEventUnitListRequest { encore_event_id = Night }).units;

    int RivalHp(int floor) =>
        Ask(new GameEventEncoreEventEnemyDetailRequest { encore_event_id = Night, quest_id = floor }).enemy_states.Sum(state => state.hp);
}
