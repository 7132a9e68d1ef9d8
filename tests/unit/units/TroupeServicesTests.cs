/*
 * Sends item, pass, deck and equipment requests for a signed-in player and compares the outcome
 * with what EntityRepository then holds. A test signs in with a preset, may change the player's
 * ledger through Services.Game.EditPlayer, and then sends requests through Ask, AskTwice or
 * Refused. Expected values are mostly taken from the repository before a request and compared with
 * a fresh read after it. The last two tests feed the proposals of EquipmentAutoSelectionAllModel
 * against that same state.
 */
using Korvane.Common.Equipment;
using Korvane.Services;
using Thandry.Services.Network;
using TeamUnit = Korvane.Network.Models.TeamUnit;

namespace Korvane.Tests;

public sealed class TroupeServicesTests : PlayerTest
{
    const int SpareKey = 7, SurpriseBox = 8;

    /// <summary>
    /// Looks the deck up again on each access, so it shows the state after the latest reply. A
    /// value to compare with later has to be cloned or copied first.
    /// </summary>
    static DeckPlayerDeck FirstDeck => EntityRepository.Get<DeckEntity>().GetDeck(1)!.PlayerDeck;
    static IEnumerable<EquipmentEquipment> Props => EntityRepository.Get<PlayerEquipmentEntity>().Equipments;

    [Fact]
    public void ABoxIsOpenedOnceAndARefusalCostsNothing()
    {
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger => ledger.Give(Goods.Item(SurpriseBox, 3), Goods.Item(SpareKey, 2)));

        // From 3 boxes and 2 keys, one box and one key are gone after AskTwice, leaving 2 and 1.
        // The repeated request is therefore not charged a second time.
        AskTwice(new ItemOpenBoxRequest { item_id = SurpriseBox, quantity = 1 });
        AssertBothSidesAgree();
        Assert.Equal((2, 1), (Quantity(SurpriseBox), Quantity(SpareKey)));
        // Two boxes are left but only one key, so a quantity of 2 fails for want of a key. Zero
        // and -1 fail because they are no amount to open.
        foreach (var quantity in new[] { 2, 0, -1 })
            Refused(new ItemOpenBoxRequest { item_id = SurpriseBox, quantity = quantity });
        AssertBothSidesAgree();
    }

    [Fact]
    public void FreeSeaGlassIsSpentBeforePaid()
    {
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger => ledger.Give(new Goods(ItemType.paid_hime, 0, 1000)));
        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 20);
        Ask(new StageUpPassListRequest());

        // The purse states the balance the buyer believes in, free and paid together: 300 free
        // plus the 1000 paid just given make 1300.
        var purse = new Goods(ItemType.hime, 0, 1300).ToRecord();
        var changes = AskTwice(new StageUpPassBuyRequest { pass_id = 2, current_item_info = purse }).updated_items;
        // The pass costs 900. The 300 free are used up first and the remaining 600 come from the
        // paid 1000, which leaves 400. The purchase also adds 45 points, from 20 to 65.
        Assert.Equal(
            [(ItemType.free_hime, 300, 0), (ItemType.paid_hime, 1000, 400), (ItemType.vip_point, 20, 65)],
            changes.Select(row => (row.ItemType, row.before_quantity, row.after_quantity)));
        // The first bonus of the day must go through, or the refusal of the same request on the
        // next line would prove nothing.
        Ask(new StageUpPassReceiveDailyBonusRequest { pass_id = 2 });
        Assert.EndsWith("AlreadyReceivedDailyBonusError", Refused(new StageUpPassReceiveDailyBonusRequest { pass_id = 2 }));
        AssertBothSidesAgree();
    }

    [Fact]
    public void ADeckEditMergesTheChangedPlaces()
    {
        SignIn(Preset.Mid);
        // The edit is made on a clone, so the repository's deck stays as it was until a request is
        // accepted.
        var edited = FirstDeck.Clone();
        edited.name = "Matinee";
        edited.SetSubUnit(0, edited.player_deck_units[7].player_sub_unit_id);
        // Name and linked units come from the edited clone on each call; only the list of places
        // varies. That lets a test send a part of the swap.
        DeckEditRequest Edit(params DeckPlayerDeckUnit[] places) => new()
        {
            update_deck = new()
            {
                deck_number = 1,
                name = edited.name,
                deck_link_player_sub_unit_ids = edited.deck_link_player_sub_unit_ids,
                player_deck_units = places,
            },
        };

        // Half of the swap would leave somebody in two places.
        Refused(Edit(edited.player_deck_units[0]));
        AskTwice(Edit(edited.player_deck_units[0], edited.player_deck_units[7]));
        AssertBothSidesAgree();
        // Only places 0 and 7 were sent, so equality of the whole deck also shows that the places
        // left out were kept rather than emptied.
        Assert.True(FirstDeck.Equals(edited));
    }

    [Fact]
    public void PropsChangeTheirWearer()
    {
        SignIn(Preset.Mid);
        // The prop must be worn, so that its score counts towards a wearer, and stand at level 0,
        // so that five steps end at exactly level 5.
        var coat = Props.First(prop => prop is { IsEquipped: true, grow_level: 0, equipped_index: 2 });
        // A local function rather than a value, because the unit must be read anew after the
        // polish.
        int Presence() => Units.First(unit => unit.id == coat.player_sub_unit_id).character.total_battle_point;
        var (before, wearer) = (Presence(), coat.player_sub_unit_id);

        var polish = new EquipmentEnhanceRequest { player_equipment_id = coat.player_equipment_id, enhance_count = 5, enhanced_level = 5 };
        var polished = AskTwice(polish).equipment;
        // Presence may grow only by the difference between the two scores. This relies on coat
        // still being the row read before the polish.
        Assert.Equal(before + polished.Score - coat.Score, Presence());
        var sale = new EquipmentSalePlayerEquipmentIdsRequest { player_equipment_ids = [coat.player_equipment_id] };
        // The prop is still worn and cannot be sold. The same request passes once slot 2 has been
        // emptied below.
        Refused(sale);

        // An entry with a slot but no prop id empties that slot.
        Ask(new UnitEquipmentOverwriteRequest { player_sub_unit_id = wearer, equipped_equipments = [new() { equipped_index = 2 }] });
        var coins = Me.money;
        Ask(sale);
        Assert.Equal(coins + coat.SalePrice, Me.money);
        AssertBothSidesAgree();
    }

    [Fact]
    public void OneBestFitLeadsToTheBestThereIs()
    {
        SignIn(Preset.Mid);
        // The ids are copied into a list first, because the requests inside the loop update the
        // repository that is being read.
        foreach (var id in EntityRepository.Get<PlayerUnitEntity>().SubUnits.Select(unit => unit.id).ToList())
        {
            var before = Member().TotalBattlePoint;
            var best = Fit();
            Assert.True(best >= before);
            // Takes off what is worn by pairing each filled slot with prop id 0. The second Fit
            // then starts from nothing and must reach the same total, so the result may not depend
            // on what was worn before.
            Wear([.. Member().Equipments.Where(slot => !slot.IsEmpty).Select(slot => (slot.Index, 0))]);
            Assert.Equal(best, Fit());

            // Builds a new TeamUnit from the repository on each call; one built earlier would not
            // show the props changed by Wear since.
            TeamUnit Member()
            {
                var member = TeamUnit.Create(EntityRepository.Get<PlayerUnitEntity>().SubUnits.First(unit => unit.id == id), 0);
                member.SetEquipments(Props);
                return member;
            }

            // Asks for proposals and wears them until none is returned, since one round can open
            // the way to another. The loop ends only if the selection stops proposing changes once
            // nothing better is left.
            long Fit()
            {
                while (new EquipmentAutoSelectionAllModel(Member().Equipments, Member().SubUnit!.Id).Select() is [_, ..] changes)
                    Wear(changes);
                return Member().TotalBattlePoint;
            }

            void Wear((int Index, int PropId)[] changes) => Ask(new UnitEquipmentOverwriteRequest
            {
                player_sub_unit_id = id,
                is_inheritance = true,
                equipped_equipments = [.. changes.Select(change =>
                    new EquipmentEquippedEquipment { equipped_index = change.Index, equipped_player_equipment_id = change.PropId })],
            });
        }
    }

    [Fact]
    public void TheBestFitLeavesAPropWhereAloneItFits()
    {
        SignIn(Preset.Mid);
        // Filled inside the EditPlayer callback and read after it, because the ids exist only once
        // the props have been made.
        var (id, best, personal) = (0, 0, 0);
        Services.Game.EditPlayer(ledger =>
        {
            var player = ledger.Player;
            // First finds a weapon with an exclusive effect, then a performer it suits, then an
            // ordinary weapon for that same performer. Each First throws if the tables or the
            // troupe offer no match.
            var kind = MasterDataManager.Current.Equipment.First(row =>
                row.EquipmentType == EquipmentType.weapon && row.HasExclusiveEffect());
            var performer = player.Troupe.First(member => Korvane.Services.Props.Suits(kind, member, EquipmentType.weapon));
            var common = Korvane.Services.Props.Ordinary.First(row =>
                Korvane.Services.Props.Suits(row, performer, EquipmentType.weapon));
            (performer.Billing, performer.SubSlots) = (8, [EquipmentType.weapon, EquipmentType.armor, EquipmentType.ring]);
            // With the old props gone, only the three weapons made below compete for the slots.
            player.Props.Clear();
            (id, best, personal) = (performer.Id, Keep(common, 900), Keep(kind, 500));
            Keep(common, 100);

            // The fixed seed makes the same prop on each run, and the overwritten Extras leave
            // might as the only extra that differs between the two common weapons.
            int Keep(EquipmentData row, int might)
            {
                var prop = player.Keep(Korvane.Services.Props.Make(row, 1, EquipmentGradeType.s_grade, new Random(1)));
                prop.Extras = [might, 0, 0, 0];
                return prop.player_equipment_id;
            }
        });
        // Signs in after the ledger was edited, so that Units and Props below include the new
        // props.
        SignIn();
        var member = TeamUnit.Create(Units.First(unit => unit.id == id), 0);
        member.SetEquipments(Props);
        // The 500 prop takes slot 1 although the 900 one is stronger: 500 + 900 in slots 1 and 4
        // gives 1400 might, while 900 + 100 would give 1000. Comparing sets leaves the order of
        // the proposals open.
        Assert.Equal(
            new HashSet<(int, int)> { (1, personal), (4, best) },
            [.. new EquipmentAutoSelectionAllModel(member.Equipments, member.SubUnit!.Id).Select()]);
    }
}
