/*
 * Sends requests that the services have to turn down and checks at the end that nothing was paid
 * for them. One test covers them in turn, using a worn prop and spare ones as examples of what may
 * not be touched. The coins are noted before the first request and compared after the last, so a
 * request that was charged by mistake shows up there.
 */
using Korvane.Services;

namespace Korvane.Tests;

public sealed class PropRefusalTests : PropTest
{
    [Fact]
    public void WhatNoSheetWouldAskIsRefusedAndCostsNothing()
    {
        // Sets up the Gull Tails for the tuning request further down, which tries to hold
        // attribute 1 on them.
        Arrange(ledger => ledger.Player.Prop(IdOf(GullTails)).Extras = [9, 1, 1, 0]);
        var worn = Owned.Equipments.Equipped().First().player_equipment_id;
        var (plain, sheen, coat) = (IdOf(Teaspoon), IdOf(Baguette), IdOf(Scarves));
        var coins = Me.money;

        // The numbers fit a polish of 9: 16 steps would end at 25, above the rank of 24; -1 would
        // go down to 8; and a single step cannot end at 9.
        Refused(new EquipmentEnhanceRequest { player_equipment_id = plain, enhance_count = 16, enhanced_level = 25 });
        Refused(new EquipmentEnhanceRequest { player_equipment_id = plain, enhance_count = -1, enhanced_level = 8 });
        Refused(new EquipmentEnhanceRequest { player_equipment_id = plain, enhance_count = 1, enhanced_level = 9 });
        // Type 1 goes with nothing held and type 2 with something. Refused are a mismatch between
        // the two, three attributes, the same one twice, the id 9 and the type 3.
        foreach (var (type, held) in new (int, int[])[] { (1, [1]), (2, []), (2, [1, 2, 3]), (2, [1, 1]), (2, [9]), (3, []) })
            Refused(new EquipmentCustomizeRequest { player_equipment_id = coat, customize_type = type, locked_attributes = held });
        Refused(new EquipmentCustomizeRequest { player_equipment_id = IdOf(GullTails), customize_type = 2, locked_attributes = [1] });
        // A prop cannot inherit from itself, and the other two heirs are the Baguette and a worn
        // prop.
        foreach (var heir in new[] { coat, sheen, worn })
            Refused(new EquipmentInheritanceRequest { source_player_equipment_id = coat, dest_player_equipment_id = heir });
        Refused(new EquipmentEvolutionRequest { player_equipment_id = IdOf(LastLampPole), destination_equipment_level_id = 920 });
        Refused(new EquipmentFragmentPaybackRequest { player_equipment_id = plain });

        // The same lists are tried for selling and for unpicking: none at all, one prop twice, a
        // worn one, and two particular props.
        foreach (var ids in new int[][] { [], [plain, plain], [worn], [sheen], [IdOf(ApplauseShell)] })
        {
            Refused(new EquipmentSalePlayerEquipmentIdsRequest { player_equipment_ids = ids });
            Refused(new EquipmentRemakePlayerEquipmentIdsRequest { player_equipment_ids = ids });
        }
        // Among these are an empty request, Thread as material, seven drops at once and the target
        // given as its own material.
        foreach (var (items, props) in new (int[], int[])[]
            { ([], []), ([MoonDrop], []), ([Thread], []), ([.. Enumerable.Repeat(LampDrop, 7)], []), ([], [sheen]), ([], [plain]) })
        {
            Refused(new EquipmentAuraAbsorptionRequest
            {
                target_player_equipment_id = sheen, item_ids = items, player_equipment_ids = props,
            });
        }
        foreach (var giver in new[] { sheen, coat, IdOf(1) })
            Refused(new EquipmentAuraUnionRequest { base_player_equipment_id = sheen, material_player_equipment_id = giver });

        // No offer was asked for in this test before this request.
        Refused(new EquipmentDesignMakeRequest { equipment_id = 1, result_type = 1 });
        // The largest int is included because a price multiplied by it could overflow and look
        // payable.
        foreach (var (kind, quantity) in new[] { (1, 0), (1, -1), (1, 2), (1, int.MaxValue), (LastLampPole, 1) })
            Refused(new EquipmentSpecialDesignMakeRequest { special_equipments = [new() { equipment_id = kind, quantity = quantity }] });
        Refused(new EquipmentBulkBattleAutoDisposalRequest { remake_grade_types = [1] });
        Refused(new ItemOpenBoxRequest { item_id = 9, quantity = 3 });

        AssertBothSidesAgree();
        Assert.Equal(coins, Me.money);
    }
}
