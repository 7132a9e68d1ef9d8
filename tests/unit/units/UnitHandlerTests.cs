/*
 * Checks the rules for changing units: costume upgrades, awakening and its levels, missions,
 * send-offs and deck edits. Most tests first send requests that break one rule each and expect a
 * refusal, then send the valid one, which shows that the refusals hung on that rule alone. Small
 * local functions build the request variants around one chosen unit. Where a request succeeds, the
 * reply, the repository or a fresh list request is checked.
 */
using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class UnitHandlerTests : PlayerTest
{
    const int Voucher = 25, Polish = 1;

    static Deck FirstCast => EntityRepository.Get<DeckEntity>().GetDeck(1)!;

    [Fact]
    public void ACostumeTakesExactlyItsPrice()
    {
        SignIn(Preset.Veteran);
        var unit = Units.First(unit => unit.Avatar!.Rarity == AvatarRarity.r);
        // Costume ids of a unit follow one another, so the next step is the current id plus one.
        var (kind, next) = (unit.character.unit_id, unit.character.avatar_id + 1);
        // 200 of each lies well above the price of 40, so the refusals of stubs and vouchers below
        // come from how the payment is made up, not from an empty purse.
        Services.Game.EditPlayer(ledger => ledger.Give(Goods.Stubs(kind, 200), Goods.Item(Voucher, 200), Goods.Stubs(101, 200)));

        // One short of the price of 40.
        Refused(Upgrade(next, Goods.Stubs(kind, 39)));
        Refused(Upgrade(next, Goods.Stubs(101, 40)));
        Refused(Upgrade(next, Goods.Item(Polish, 40)));
        // The parts add up to 40, since 41 - 1 = 40, but a negative part is not accepted as
        // payment.
        Refused(Upgrade(next, Goods.Stubs(kind, 41), Goods.Item(Voucher, -1)));
        // Offers the price of two steps, 2 x 40, to skip one costume; the steps have to be taken
        // singly.
        Refused(Upgrade(next + 1, Goods.Stubs(kind, 80)));
        // Stubs of the unit and vouchers may be mixed as long as the sum is exact: 3 + 37 = 40.
        Assert.Equal(next, Ask(Upgrade(next, Goods.Stubs(kind, 3), Goods.Item(Voucher, 37))).updated_unit.character.avatar_id);
        // The costume is already owned, so even the right price is refused and nothing can be paid
        // twice.
        Refused(Upgrade(next, Goods.Stubs(kind, 40)));

        UnitAvatarUpgradeRequest Upgrade(int avatarId, params Goods[] payment) =>
            new() { player_sub_unit_id = unit.id, avatar_id = avatarId, consume_item_list = [.. payment.Select(part => part.ToRecord())] };
    }

    [Fact]
    public void ALampIsLitOnceAndItsLevelsComeInOrder()
    {
        SignIn(Preset.Veteran);
        var id = Units.First(unit => unit is { Unit.IsLiteAwaken: false, IsAwakened: false }).id;
        // A level cannot be raised before the lamp is lit; the same request succeeds further down.
        Refused(Raise(from: 1, amber: 20));
        Refused(new UnitLiteAwakenRequest { player_sub_unit_id = id, current_item_info = Light().current_item_info });
        // Claims one more than the client holds. The stated balance has to match the real one for
        // the request to pass.
        Refused(Light(imagined: 1));
        Ask(Light());
        // Light reads the balance again when it is called, so this refusal comes from the unit
        // being lit already and not from an outdated balance.
        Refused(Light());
        Refused(Raise(from: 1, amber: 1));
        Assert.Equal(2, Ask(Raise(from: 1, amber: 20)).player_earn_produce_sub_unit.earn_level);
        // The unit now stands at level 2, so a request that still starts from 1 is refused. A
        // repeated click cannot pay for the same step twice.
        Refused(Raise(from: 1, amber: 20));
        // A lit unit cannot be sent off, even with confirmation.
        Refused(new UnitDisassembleRequest { player_sub_unit_ids = [id], is_confirmed = true });
        AssertBothSidesAgree();

        UnitAwakenRequest Light(int imagined = 0) => new()
        {
            player_sub_unit_id = id, current_item_info = new Goods(ItemType.oshi, 0, ItemType.oshi.ToPossession() + imagined).ToRecord(),
        };

        UnitEarnLevelEnhanceRequest Raise(int from, int amber) =>
            new() { player_sub_unit_id = id, current_earn_level = from, use_item = new Goods(ItemType.oshi, 0, amber).ToRecord() };
    }

    [Fact]
    public void HomeworkThatWasReachedIsCollectedAfterThePropsAreOffByTheCopyThatIsShown()
    {
        const int Wanted = 15_000;
        SignIn(Preset.Mid);
        var (id, kind, presence) = (Units[0].id, Units[0].character.unit_id, Units[0].character.total_battle_point);
        Services.Game.EditPlayer(ledger =>
        {
            // Adds exactly what is missing to reach the goal. With a Presence of 12,000, for
            // example, 3,000 would be added.
            ledger.Player.Performer(id).Drilled[0] += Wanted - presence;
            // A second unit of the same kind is moved to the front of the troupe, so a search by
            // kind alone would meet it before the original.
            var copy = ledger.Player.Welcome(kind, ledger.Now);
            ledger.Player.Troupe.Remove(copy);
            ledger.Player.Troupe.Insert(0, copy);
        });

        var nothing = Enumerable.Range(1, 3).Select(slot => new EquipmentEquippedEquipment { equipped_index = slot });
        // Three entries without a prop id empty slots 1 to 3, which pushes Presence below the goal
        // again.
        var bare = Ask(new UnitEquipmentOverwriteRequest { player_sub_unit_id = id, equipped_equipments = [.. nothing] });
        Assert.True(bare.updated_sub_unit.character.total_battle_point < Wanted);
        var homework = bare.sub_unit_mission.Mission!;
        // The mission keeps the 15,000 reached while the props were on, although the unit is
        // weaker by now.
        Assert.Equal(Wanted, homework.Conditions.Single().AchievedCount);
        // The reward has to go to the unit that was stripped, not to the copy standing before it
        // in the troupe.
        Assert.Equal(id, Ask(new SubUnitMissionReceiveRequest { sub_unit_mission_id = homework.Id }).updated_unit.id);
    }

    [Fact]
    public void ASendOffClosesTheGapOnBothSidesAndLeavesTheProps()
    {
        SignIn(Preset.Mid);
        // Copied before the send-off, because FirstCast shows the closed-up deck afterwards.
        int[] cast = [.. FirstCast.SubUnits.Select(unit => unit.PlayerSubUnitId)];
        // Picks somebody in the deck whom no other rule protects: awakened units cannot be sent
        // off, and members of a PvP deck are left out too.
        var id = FirstCast.SubUnits.First(unit => !unit.PlayerUnit!.IsAwakenedOrLiteAwakened()
            && !EntityRepository.Get<MultiPvpEntity>().IsDeckUnit(unit.PlayerSubUnitId)).PlayerSubUnitId;
        Refused(new UnitDisassembleRequest { is_confirmed = true });
        Refused(new UnitDisassembleRequest { player_sub_unit_ids = [id, id], is_confirmed = true });
        // Without is_confirmed the request is only answered with a refusal; the same id passes
        // once the flag is set.
        Assert.Contains("IncludePvpDeck", Refused(new UnitDisassembleRequest { player_sub_unit_ids = [id] }));

        Assert.NotEmpty(Ask(new UnitDisassembleRequest { player_sub_unit_ids = [id], is_confirmed = true }).removed_player_equipment_ids);

        // Those behind the gap move up and the free place, id 0, goes to the end. A cast of 11,
        // 12, 13 without 12 becomes 11, 13, 0.
        int[] packed = [.. cast.Except([id]), 0];
        Assert.Equal(packed, FirstCast.PlayerDeck.Slots.Select(slot => slot.UnitId));
        // The same order is requested afresh, so the local deck and the delivered one are both
        // checked.
        Assert.Equal(packed, Ask(new DeckListRequest()).player_decks[0].Slots.Select(slot => slot.UnitId));
        AssertBothSidesAgree();
    }

    [Fact]
    public void NobodyStandsInACastAndInItsChorus()
    {
        SignIn(Preset.Veteran);
        // Two separate clones, so that each deck breaks the rule in one direction only and the
        // repository's deck is left alone.
        var (singerOnStage, actorInChorus) = (FirstCast.Clone(), FirstCast.Clone());
        singerOnStage.player_deck_units[0].UnitId = singerOnStage.deck_link_player_sub_unit_ids[0];
        actorInChorus.deck_link_player_sub_unit_ids = [actorInChorus.player_deck_units[0].UnitId];
        Assert.All([singerOnStage, actorInChorus], deck => Refused(new DeckEditRequest { update_deck = deck }));
    }

    [Fact]
    public void ACastKeepsToTheRules()
    {
        SignIn(Preset.New);
        int[] everybody = [.. Units.Select(unit => unit.id)];
        // Place 2 is emptied and its unit moved to the linked units. Nobody stands twice in this
        // deck, so its refusal has another ground than the one in the test above.
        var deck = FirstCast.Clone();
        (deck.player_deck_units[2].UnitId, deck.deck_link_player_sub_unit_ids) = (0, [deck.player_deck_units[2].UnitId]);

        Refused(new DeckEditRequest { update_deck = deck });
        Refused(new DeckAssignmentEditRequest { update_assignment_decks = [new() { game_mode = (int)GameMode.raid, deck_number = 1 }] });
        Refused(new PvpDeckSyncRequest());
        Refused(new UnitDisassembleRequest { player_sub_unit_ids = everybody, is_confirmed = true });
        AssertBothSidesAgree();
    }
}
