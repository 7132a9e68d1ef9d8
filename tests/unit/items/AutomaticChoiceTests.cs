/*
 * Checks the choices that the game makes for the player: material for sheen, props for unpicking
 * and the best fit for worn slots. The sheen tests start from the props of PropTest, while the
 * others clear Owned and fill it with props of their own, so that the expected order can be worked
 * out by hand. Coat builds such a prop, and BestFitAmong turns the worn ones into slots and runs
 * the selection over them.
 */
using Korvane.Common.Equipment;
using Korvane.Services;

namespace Korvane.Tests;

public sealed class AutomaticChoiceTests : PropTest
{
    /// <summary>
    /// A drop is worth 10 points. From 40, six drops lead to 100; from 530, two reach 550 exactly;
    /// from 535, two end at 555 and waste 5. At 550 nothing more is chosen.
    /// </summary>
    [Theory]
    [InlineData(40, 6, false)]
    [InlineData(530, 2, false)]
    [InlineData(535, 2, true)]
    [InlineData(550, 0, false)]
    public void SheenIsChosenUntilThePropIsFull(int points, int drops, bool isWasteful)
    {
        var selection = new EquipmentAbsorptionSelectionModel(new() { equipment_id = Baguette, ace_aura_point = points });
        selection.DoAutoSelect();
        Assert.Equal((10 * drops, 0), (selection.AddedPoints(Sheen.Ace), selection.AddedPoints(Sheen.Legend)));
        Assert.Equal(isWasteful, selection.WillWasteAuraLevelExp);
    }

    [Fact]
    public void APropThatIsKeptSafeIsOfferedForItsSheenButNeverChosen()
    {
        // Without Lamp Drops in stock the choice has to fall on props.
        Arrange(ledger => ledger.Pay(Goods.Item(LampDrop, ledger.Player.Quantity(ItemType.consumable_item, LampDrop))));
        Ask(new EquipmentChangeLockRequest { player_equipment_id = IdOf(1), is_lock = true });
        var selection = new EquipmentAbsorptionSelectionModel(Spare(Baguette));
        selection.DoAutoSelect();
        // The locked prop is still among the candidates, so a player can pick it by hand; the
        // automatic choice takes the other one.
        Assert.Equal([Spare(1), Spare(26)], selection.Candidates().Select(material => material.Equipment));
        Assert.Equal([Spare(26)], selection.Materials.Select(material => material.Equipment));
    }

    [Fact]
    public void TheLeastPropsAreProposedForUnpicking()
    {
        Owned.Clear();
        // The id equals the grade, so the ids expected below show the order by grade directly.
        Owned.AddEquipments([.. new[] { 4, 1, 5, 2 }.Select(grade => new EquipmentEquipment
        {
            player_equipment_id = grade, equipment_id = Baguette, equipment_level_id = 100 * Baguette + 1, grade_type = grade,
        })]);
        Assert.Equal([1, 2, 4, 5], Owned.Equipments.RemakeSourceSelections().Select(piece => piece.player_equipment_id));
    }

    [Fact]
    public void BestFitReplacesTheWeakestAndChangesNothingYet()
    {
        // Levels 15, 5 and 1 are worn, 20 and 35 are spare. Coat 4 therefore goes to slot 4, in
        // place of level 5, the weakest that may be replaced.
        EquipmentEquipment[] coats = [Coat(1, 15, slot: 2), Coat(2, 5, slot: 4), Coat(3, 1, slot: 5), Coat(4, 20), Coat(5, 35)];

        // The best coat is beyond the rank, and the worst is kept safe.
        Assert.Equal([(4, 4)], BestFitAmong(coats, keptSafeId: 3));
        // Select returns proposals, so the worn coats must still be worn after it.
        Assert.All(coats[..3], coat => Assert.True(coat.IsEquipped));
    }

    [Fact]
    public void WhatBestFitReplacesLeavesItsPolishBehind()
    {
        // With the polish of its own slot, the first coat would do better than the second in the second's. Without it, it does worse.
        EquipmentEquipment[] coats = [Coat(1, 5, slot: 2, polish: 30, might: 12), Coat(2, 10, slot: 4, polish: 10), Coat(3, 20)];
        // Coat 3 goes to slot 2: coat 1 is the weaker one once its 30 levels of polish no longer
        // count for it.
        Assert.Equal([(2, 3)], BestFitAmong(coats));
    }

    /// <summary>
    /// Slot 0 stands for a spare coat; any other number is also used as the id of the wearer.
    /// </summary>
    static EquipmentEquipment Coat(int id, int level, int slot = 0, int polish = 0, int might = 0)
    {
        var coat = new EquipmentEquipment
        {
            player_equipment_id = id, equipment_id = 22, equipment_level_id = 2200 + level, grow_level = polish, strength = might,
            equipped_index = slot, player_sub_unit_id = slot,
        };
        // The status is worked out from the fields set above, so it has to come last.
        coat.status_max = coat.GetMaxStatus(polish);
        return coat;
    }

    /// <summary>
    /// Spare coats get no slot and reach the selection through Owned, which is why it is filled
    /// first. Locking goes by id and needs the coat to be there already.
    /// </summary>
    static (int Index, int PropId)[] BestFitAmong(EquipmentEquipment[] coats, int? keptSafeId = null)
    {
        Owned.Clear();
        Owned.AddEquipments(coats);
        if (keptSafeId is { } id)
            Owned.UpdateLock(id, isLock: true);
        var slots = coats.Where(coat => coat.IsEquipped).Select(coat =>
        {
            var slot = new TeamUnitEquipment(coat.equipped_index);
            slot.SetEquipmentType(EquipmentType.armor, EquipableUnitType.all);
            slot.SetEquipment(coat);
            return slot;
        });
        return new EquipmentAutoSelectionAllModel([.. slots], 101).Select();
    }
}
