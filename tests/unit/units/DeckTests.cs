/*
 * Checks how decks divide the player's units into teams, follow changes of units and equipment,
 * and pass edits on to the server. The constructor signs in a player with nine units, a filled
 * deck 1 and an empty deck 2, and xUnit runs it again for each test. Tests then change the
 * entities or edit through an EditableDeck, and read the outcome from the stored deck. An edit
 * stays in the editor until the success callback of its request runs.
 */
using Pellox.Common;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class DeckTests : ServicesTest
{
    /// <summary>
    /// Deck 1 has a gap at its third place and leaves units 8 and 9 out, which the team tests rely
    /// on. Each unit has the highest int as its power, so that sums leave the int range.
    /// </summary>
    public DeckTests()
    {
        GameData.UseReal();
        SignIn(new()
        {
            sub_units = [.. Enumerable.Range(1, 9).Select(id => Unit(id, power: int.MaxValue))],
            player_decks = [DeckOf(1, 1, 2, 0, 3, 4, 5, 6, 7), DeckOf(2)],
            assignment_decks =
            [
                new() { deck_number = 1, game_mode = (int)GameMode.stage }, new() { deck_number = 1, game_mode = (int)GameMode.boss },
            ],
        });
    }

    /// <summary>
    /// Looked up at each use, so assertions see the entity's present deck rather than one held from
    /// before a change.
    /// </summary>
    static Deck First => The<DeckEntity>().ProduceDeck!;

    [Fact]
    public void EveryUnitIsInExactlyOneTeam()
    {
        // The gap closes up: the first six units fill the first team, the seventh opens the second
        // team with five empty places, and 8 and 9 wait.
        Assert.Equal(
            [[1, 2, 3, 4, 5, 6], [7, 0, 0, 0, 0, 0], [8, 9]],
            First.Teams.Select(team => team.TeamUnits.Select(unit => unit.PlayerSubUnitId).ToArray()));
        // Seven times the highest int fits only in a long; a sum kept in an int would overflow.
        Assert.Equal(7L * int.MaxValue, First.TotalBattlePoint);
    }

    [Fact]
    public void ListenersAlreadySeeTheNewRecordOfAUnit()
    {
        var grown = Unit(2, power: 7);
        grown.character.sub_equipment_slots = [(int)EquipmentType.ring];
        IPlayerUnit? seen = null;
        // The deck is read inside the handler, so the new record must already be in its place when
        // the badge message goes out. Updating the deck after the message would leave the former
        // record in seen.
        Broker.Default.Subscribe<UpdateDeckBadge>(_ => seen = First.PlayerDeck.player_deck_units[1].PlayerUnit);

        grown.ToUpdateEntity();

        Assert.Same(grown, seen);
        Assert.Equal(7, First.SubUnits[1].TotalBattlePoint);
        Assert.Equal([true, true, true, true, false, false], First.SubUnits[1].Equipments.Select(slot => slot.IsOpened));
    }

    [Fact]
    public void AUnitThatLeavesThePlayerLeavesTheDeck()
    {
        Fixture.Finish(new UnitDisassembleResponse(), new UnitDisassembleRequest { player_sub_unit_ids = [2, 9] });
        // Unit 2 leaves no gap, as the others move up, and 9 disappears from the waiting team as
        // well.
        Assert.Equal([1, 3, 4, 5, 6, 7], First.SubUnits.Select(unit => unit.PlayerSubUnitId));
        Assert.Equal(8, Assert.Single(First.GetTeam(TeamType.Waiting)!.TeamUnits).PlayerSubUnitId);
    }

    [Theory]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7, 0 }, new int[0], true)]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7, 8 }, new int[0], false)]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7, 0 }, new[] { 8, 9 }, false)]
    public void SomebodyIsLeftOutWhoCouldFillAnEmptySlot(int[] placed, int[] linked, bool isLeftOut)
    {
        // In the first case the last slot is empty and 8 and 9 are free. In the second no slot is
        // empty, and in the third both spare units are already used as links, so nobody could step
        // in.
        var deck = DeckOf(1, placed);
        (deck.player_deck_units, deck.deck_link_player_sub_unit_ids) = (deck.player_deck_units[..placed.Length], linked);
        The<DeckEntity>().Update([deck]);
        Assert.Equal(isLeftOut, The<DeckEntity>().IsSomebodyLeftOut);
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void ASlotAsksForABetterPieceThatIsFree(bool isWornLocked, bool isBetterWorn, bool isBadge)
    {
        var armour = MasterDataManager.Current.Equipment.First(row => row is { EquipmentType: EquipmentType.armor, EquipmentSetId: 0 });
        var level = MasterDataManager.Current.EquipmentLevel.First(row => row.EquipmentId == armour.Id);
        EquipmentEquipment Piece(int id, int wearer) => new()
        {
            player_equipment_id = id, equipment_id = armour.Id, equipment_level_id = level.Id, strength = id,
            player_sub_unit_id = wearer, equipped_index = 2,
        };
        // Strength equals the id, so piece 2 beats piece 1, which unit 1 wears in slot 2. The
        // badge disappears when the worn piece is locked or when unit 2 wears the better one.
        new[] { Piece(1, wearer: 1), Piece(2, wearer: isBetterWorn ? 2 : 0) }.AddToEntity();
        The<PlayerEquipmentEntity>().UpdateLock(1, isWornLocked);
        // The deck works out its slots again here, after the pieces and the lock are stored.
        The<DeckEntity>().UpdateEquipments();

        var slot = First.SubUnits[0].GetEquipment(2)!;
        Assert.Equal((1, isBadge), (slot.PlayerEquipmentId, slot.IsBadge));
    }

    [Fact]
    public void AnEditSendsItsChangedSlotsAndLaterOnesDoNotLeakIntoTheDeck()
    {
        var editor = new EditableDeck(First, isEmptyDeck: false);
        editor.SetSubUnit(0, 3, isAlign: false);
        editor.RequestUpdate(null);
        // The failing answer keeps the request from completing by itself, so the test can look at
        // the deck in between and then call the success callback by hand.
        Services.Faults.Add("/api/deck/edit=500");
        Headless.Step();
        var task = (APIRequestTask<DeckEditRequest, DeckEditResponse>)TaskQueue.Current.ExecutedTask!;

        // Unit 3 goes to place 0 and unit 1 takes its former place 2. Place 1 still has unit 2 and
        // is therefore not sent.
        Assert.Equal([(0, 3), (2, 1)], task.Request.update_deck.player_deck_units.Select(slot => (slot.Position, slot.UnitId)));
        Assert.Equal([1, 2, 3], First.PlayerDeck.UnitIds(3));

        task.OnSuccessResponse!(new() { updated_deck_name = new() { deck_number = 1, deck_name = "***" } });
        Assert.False(editor.IsUpdateRequired());
        // Clearing the editor after the success must leave the stored deck at 3, 2, 1; it would
        // not if both shared their slots.
        editor.Clear();
        Assert.Equal([3, 2, 1], First.PlayerDeck.UnitIds(3));
        Assert.Equal(("***", "***"), (First.DeckName, editor.DeckName));
    }

    [Fact]
    public void ANewDeckStartsWithTheLeaderAndIsNotSentUntouched()
    {
        var editor = new EditableDeck(The<DeckEntity>().GetDeck(2)!, isEmptyDeck: true);
        Assert.Equal(1, Assert.Single(editor.TeamUnits).PlayerSubUnitId);
        // With only the leader in place there is nothing to send, unless the list passed in
        // contains a record for this same deck.
        Assert.False(editor.CanSendRequest([]));
        Assert.True(editor.CanSendRequest([new() { deck_number = 2 }]));

        editor.SetLinkUnits([8]);
        // Aligning moves unit 8 from place 5 to the first free place, 1. As a member of the team
        // it can no longer be a link, so the link list becomes empty.
        editor.SetSubUnit(5, 8, isAlign: true);
        Assert.True(editor.CanSendRequest([]));
        Assert.Equal([1, 8, 0], editor.ModifiedDeckClone().UnitIds(3));
        Assert.Empty(editor.ModifiedDeckClone().deck_link_player_sub_unit_ids);
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(2, 3)]
    [InlineData(3, 6)]
    public void LinkUnitsAddTheirLevels(int unitCount, int? level)
    {
        // The avatar is sr, so the row for ur with its 9 must not count and each unit adds 2. One
        // unit gives 2, below the lowest level 3; two give 4, which reaches 3; three give 6.
        var tables = GameData.Use(
            ("SubUnitAvatar", "WearableSubUnitId;Rarity\n1;sr"),
            ("LinkSkillSubUnit", "LinkSkillId;SubUnitId;Level;Rarity\n1;1;2;none\n1;1;9;ur"),
            ("LinkSkillLevel", "LinkSkillId;Level\n1;3\n1;6"));
        Assert.Equal(level, DeckLinkSkill.ActiveFor(Enumerable.Repeat(tables.SubUnitAvatar[0], unitCount)).SingleOrDefault()?.Level);
    }
}
