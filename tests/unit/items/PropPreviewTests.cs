/*
 * Compares the client's forecasts with the answers of the services. The tests build a preview or a
 * price from a model, send the matching request through Ask and compare the two. Forecasts have to
 * be made before the request, because they describe the state that the request changes. Spent
 * turns the reported item changes into costs, so a gain comes out negative. Several tests end with
 * AssertBothSidesAgree as a last check.
 */
using Korvane.Common;
using Korvane.Common.Equipment;
using Korvane.Services;
using Korvane.Town.Inventory;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>What a sheet reckons beforehand is what the services then take and give.</summary>
public sealed class PropPreviewTests : PropTest
{
    [Theory]
    [InlineData(LastLampPole)]
    [InlineData(Scarves)]
    [InlineData(Teaspoon)]
    public void PolishingCostsWhatTheButtonSaysAndEndsAtTheRank(int kindId)
    {
        // The prop is looked up anew in each round, since the answer has changed its polish. The
        // loop ends when that polish reaches the player's rank, and the last round may hold fewer
        // than ten steps.
        while (Spare(kindId) is { IsReachedPlayerRankGrowLevel: false } prop)
        {
            var (count, cost) = EquipmentMultiStrengthenModel.Of(prop, 10, isForce: false);
            var level = prop.grow_level + count;
            // The request states both the number of steps and the level they lead to, and the two
            // have to match.
            var request = new EquipmentEnhanceRequest { player_equipment_id = IdOf(kindId), enhance_count = count, enhanced_level = level };
            var answer = Ask(request);
            Assert.All(cost.Items, item => Assert.Equal(item.quantity, Spent(answer.updated_items, item.ItemType, item.id)));
            Assert.Equal((prop.GetMinStatus(level), prop.GetMaxStatus(level)), (answer.equipment.status_min, answer.equipment.status_max));
        }
        Assert.Equal(Me.rank, Spare(kindId).grow_level);
    }

    /// <summary>
    /// Goes through the level rows of the game data and asks that polish 1 gives a higher maximum
    /// status than polish 0. A row where rounding swallowed the first step would fail here.
    /// </summary>
    [Fact]
    public void TheFirstPolishIsNeverForNothing() => Assert.All(MasterDataManager.Current.EquipmentLevel, level =>
    {
        var kind = MasterDataManager.Current.Equipment.FirstOrDefault(level.EquipmentId)!;
        Assert.True(kind.GetMaxStatus(1, level.Id, hasStar: false) > kind.GetMaxStatus(0, level.Id, hasStar: false));
    });

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(4, 4)]
    public void PolishingSeveralTimesStopsWhereTheMoneyDoes(int payableLevels, int offered)
    {
        // Takes the price of one level more than should be payable and leaves the player one coin
        // short of it. For 4, that is the price of five levels less one coin, so four are offered
        // although ten were asked for.
        var price = EquipmentMultiStrengthenModel.Of(Spare(Scarves), payableLevels + 1, isForce: true).Cost.Money;
        Arrange(ledger => ledger.Pay(Goods.Coins(ledger.Player.Quantity(ItemType.money) - price + 1)));
        Assert.Equal(offered, EquipmentMultiStrengthenModel.Of(Spare(Scarves), 10, isForce: false).MultiExecutableCount);
    }

    [Fact]
    public void ARefitGivesThePreviewAndTakingApartReturnsItsCost()
    {
        // Both values have to be read before the refit, which changes the prop and raises what it
        // gives back.
        var (prop, before) = (Spare(LastLampPole), new PaybackResourcesModel(Spare(LastLampPole)));
        // The preview takes the polish from the prop through grownAs; a bare prop of the new level
        // would have another score.
        var preview = EquipmentUtility.CreatePreview(LastLampPole, 915, prop.star_count, grownAs: prop);
        var refit = Ask(new EquipmentEvolutionRequest { player_equipment_id = IdOf(LastLampPole), destination_equipment_level_id = 915 });
        Assert.Equal((preview.Score, preview.grade_type), (refit.equipment.Score, refit.equipment.grade_type));

        var payback = new PaybackResourcesModel(refit.equipment);
        // What the refit cost is added in full to what taking the prop apart returns.
        Assert.Equal(before.Money + Spent(refit.updated_items, ItemType.money), payback.Money);
        var returned = Ask(new EquipmentFragmentPaybackRequest { player_equipment_id = IdOf(LastLampPole) }).updated_items;
        // The model keeps money apart from the items, while the answer lists it as one more item,
        // so it is added here. Sets are compared because the order does not matter.
        Assert.Equal([.. payback.Items, new(ItemType.money, 0, payback.Money)], returned.ToThumbnails().ToHashSet());
        AssertBothSidesAgree();
    }

    [Fact]
    public void PartsMakeThePropThatWasShown()
    {
        // The dialog shows the prop before it exists, so score and grade are compared and not the
        // whole prop, which gets an id of its own when made.
        var shown = EquipmentPanel.Parameter.CreateForMountDialog(12, 1201, starCount: 1).Model;
        var made = Ask(new EquipmentFragmentCompositionRequest { equipment_fragment_id = 12 }).inserted_equipment;
        Assert.Equal((shown.Score, shown.grade_type), (made.Score, made.grade_type));
    }

    [Fact]
    public void UnpickingYieldsTheSumOfEachDayOfTheWeek()
    {
        // Collects whether a day paid more than the plain prices. Seven waits of one day cover the
        // whole week, wherever it starts.
        HashSet<bool> bonuses = [];
        for (var day = 0; day < 7; day++)
        {
            Wait(TimeSpan.FromDays(1));
            // The props used up on earlier days are gone from the list, so the last three are
            // different ones each time.
            var props = Owned.Equipments.RemakeSourceSelections().TakeLast(3).ToArray();
            var (points, money) = RemakeYield.Of(props);
            var ids = Array.ConvertAll(props, prop => prop.player_equipment_id);
            var changes = Ask(new EquipmentRemakePlayerEquipmentIdsRequest { player_equipment_ids = ids }).updated_items;
            // Points and money are gained here, hence the minus signs.
            Assert.Equal((-points, -money), (Spent(changes, ItemType.remake_point), Spent(changes, ItemType.money)));
            bonuses.Add(points > props.Sum(prop => prop.GradeSettingData!.RemakePrice));
        }
        // Without a day that pays extra, the loop would have compared plain sums alone and shown
        // nothing about the bonus.
        Assert.Contains(true, bonuses);
    }

    [Fact]
    public void EveryHeirBecomesItsPreview()
    {
        var source = Spare(Scarves);
        // The heirs form a chain: the updated heir is the source of the next round, so an error in
        // one step carries on into the next.
        foreach (var heir in new[] { Spare(GullTails), Spare(26), Spare(23) })
        {
            var preview = new EquipmentInheritMergeModel(source, heir).Merge();
            var request = new EquipmentInheritanceRequest
            {
                source_player_equipment_id = source.player_equipment_id,
                dest_player_equipment_id = heir.player_equipment_id,
            };
            var answer = Ask(request);
            // The printed forms are compared, which covers the printed fields at once instead of a
            // chosen few.
            Assert.Equal($"{preview}", $"{answer.dest_updated_equipment}");
            source = answer.dest_updated_equipment;
        }
        AssertBothSidesAgree();
    }

    /// <summary>Polish, Lamp Sheen and Moon Sheen of the prop that is worn, and of the one that takes its place.</summary>
    [Theory]
    [InlineData(12, 60, 0, 0, 0, 30)]
    [InlineData(12, 0, 30, 5, 60, 0)]
    [InlineData(5, 30, 30, 12, 0, 0)]
    [InlineData(5, 100, 0, 12, 30, 30)]
    [InlineData(0, 30, 0, 0, 0, 30)]
    public void AChangedPropIsAsItWasShownAndNoSheensAreBlended(
        int wornPolish, int wornLamp, int wornMoon, int polish, int lamp, int moon)
    {
        var wearerId = EntityRepository.Get<DeckEntity>().ProduceDeck!.SubUnits[0].PlayerSubUnitId;
        var (wornId, coatId) = (Owned.Find(wearerId).First(piece => piece.equipped_index == 2).player_equipment_id, IdOf(26));
        // The values are set on the ledger, and Arrange then signs in again so that the client
        // sees them.
        Arrange(ledger =>
        {
            var (worn, coat) = (ledger.Player.Prop(wornId), ledger.Player.Prop(coatId));
            worn.PolishTo(wornPolish);
            coat.PolishTo(polish);
            (worn.ace_aura_point, worn.legend_aura_point, coat.ace_aura_point, coat.legend_aura_point) = (wornLamp, wornMoon, lamp, moon);
        });
        // These have to be read after Arrange; props taken before it would not show the polish and
        // sheens just set.
        var (old, heir) = (Owned.Get(wornId)!, Owned.Get(coatId)!);
        // The preview is made before the request, while the two props still have their old values.
        var preview = heir.CopyInPlaceOf(old);
        Ask(new UnitEquipmentOverwriteRequest
        {
            player_sub_unit_id = wearerId,
            is_inheritance = true,
            equipped_equipments = [new() { equipped_index = 2, equipped_player_equipment_id = coatId }],
        });
        // The coat is worn by now and the preview is not, so the comparison uses an unworn copy.
        // The old prop is left with the lower polish: with 12 worn and 5 on the coat, it keeps 5.
        Assert.Equal(($"{preview}", Math.Min(wornPolish, polish)), ($"{Owned.Get(coatId)!.CopyUnworn()}", Owned.Get(wornId)!.grow_level));
        // The two pairs of sheens may change places but must stay whole. With (0, 30) and (60, 0),
        // a result of (60, 30) would be a blend and fail. The set leaves open which prop has which
        // pair.
        Assert.Equal(
            new HashSet<(int, int)> { (wornLamp, wornMoon), (lamp, moon) },
            [SheensOf(wornId), SheensOf(coatId)]);
        AssertBothSidesAgree();

        (int, int) SheensOf(int id) => (Owned.Get(id)!.ace_aura_point, Owned.Get(id)!.legend_aura_point);
    }

    [Fact]
    public void TuningKeepsTheSumAndWhatIsHeld()
    {
        // This score is read once and is the measure for the twelve rounds, whereas the values in
        // "before" are read again in each round.
        var prop = Spare(Scarves);
        for (var round = 0; round < 12; round++)
        {
            // Even rounds hold nothing and odd ones hold agility. The type sent is one more than
            // the number of attributes held: 1 for a free round, 2 here.
            int[] held = round % 2 == 0 ? [] : [(int)EquipmentAttributeType.agility];
            var before = Spare(Scarves);
            var answer = Ask(new EquipmentCustomizeRequest
            {
                player_equipment_id = IdOf(Scarves), customize_type = held.Length + 1, locked_attributes = held,
            });
            Assert.Equal((prop.Score, 4), (answer.equipment.Score, answer.equipment.AdditionalStatusCount));
            // A round that changed nothing would keep the sum as well, so the values must differ.
            Assert.NotEqual(before.CustomizableParameters, answer.equipment.CustomizableParameters);
            if (held is [])
                Assert.Equal(prop.NextLevelNecessaryCustomizeMoney, Spent(answer.updated_items, ItemType.money));
            else
                Assert.Equal(before.agility, answer.equipment.agility);
        }
    }

    [Fact]
    public void SheenRaisesItsWearerByWhatThePanelSays()
    {
        var (coat, wearer) = (Spare(26), EntityRepository.Get<DeckEntity>().ProduceDeck!.SubUnits[0]);
        // The coat is put on first, because the gain is measured on the wearer.
        Ask(new UnitEquipmentOverwriteRequest
        {
            player_sub_unit_id = wearer.PlayerSubUnitId,
            equipped_equipments = [new() { equipped_index = 2, equipped_player_equipment_id = coat.player_equipment_id }],
        });
        // Read once the coat is on, so that its own defence is already counted and the later
        // difference is due to the sheen.
        var guard = wearer.SubPlayerUnit!.battle_parameter.physical_defense;
        var answer = Ask(new EquipmentAuraAbsorptionRequest
        {
            target_player_equipment_id = coat.player_equipment_id, item_ids = [LampDrop, LampDrop, LampDrop],
        });
        var gain = answer.updated_equipments[0].AceUnitParameterValue - coat.AceUnitParameterValue;
        // The gain must be above 0, or the next comparison would also hold if the sheen did
        // nothing for the wearer.
        Assert.True(answer.is_aura_level_up && gain > 0);
        Assert.Equal(guard + gain, answer.updated_sub_unit.battle_parameter.physical_defense);
    }

    [Fact]
    public void TheMakersOfferOutlastsARestartAndIsWhatIsMade()
    {
        // Gives the player the points with which the offer is paid below.
        Arrange(ledger => ledger.Give(new Goods(ItemType.remake_point, 0, 500)));
        var offer = Ask(new EquipmentDesignRequest());
        AssertBothSidesAgree();
        var request = new EquipmentDesignMakeRequest { equipment_id = offer.equipment.equipment_id, result_type = offer.make_result_type };
        var made = Ask(request);
        // The offered prop gets its id when it is made. Copying that id over lets the printed
        // forms be equal if the rest is.
        offer.equipment.player_equipment_id = made.inserted_equipment.player_equipment_id;
        Assert.Equal($"{offer.equipment}", $"{made.inserted_equipment}");
        Assert.Equal(offer.MakeResultType.ToPrice(), Spent(made.updated_items, ItemType.remake_point));
    }
}
