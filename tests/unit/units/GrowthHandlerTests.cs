/*
 * Sends growth requests to the in-process game service and checks which it accepts, what they cost
 * and what they change. For drills and rehearsals the client draws its results from a seed given
 * by the server, using the same models as the server, and reports them; the tests forge such
 * reports one field at a time. Ask expects an answer and Refused a refusal, and
 * AssertBothSidesAgree compares client and server afterwards. Some tests edit the server's ledger
 * directly to reach a state that the preset does not offer. Figures needed for comparison are read
 * before the first request that changes them.
 */
using Korvane.Services;
using Korvane.Town.Breed;
using Korvane.Town.Member.Lesson;
using Korvane.Town.Member.Training;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class GrowthHandlerTests : PlayerTest
{
    const int Scroll = 3, Notes = 5, DuetSheet = 27;

    public GrowthHandlerTests() => SignIn(Preset.Mid);

    static UnitPlayerSubUnit Lead => Units[0];
    /// <summary>
    /// Evaluated at each use: once a partner has been in a duet its BredCount is no longer 0 and
    /// this yields another unit. A test that wants to look at the same partner later must keep it
    /// in a local.
    /// </summary>
    static UnitPlayerSubUnit Partner => Units.First(unit => unit != Lead && unit.BreedRecord is { BredCount: 0 });

    [Fact]
    public void ADrillReportCountsOnceAndOnlyIfItFollowsFromTheSeed()
    {
        var (scrolls, presence) = (Quantity(Scroll), Lead.character.total_battle_point);
        var status = Ask(new UnitTrainingStatusRequest { player_sub_unit_id = Lead.id });
        var model = new TrainingStatusModel(Lead.character.UnitType, status.before_base_parameter, status.max_base_parameter);
        var drills = new TrainingExecutionModel(status.training_seeds[1]);
        // The drills are run on the client's model alone; the server learns of them only through
        // the report built below.
        drills.Training(model, 3, UnitTrainingType.auto, new(TrainingItemRank.B, ItemType.consumable_item, Scroll, 1));
        model.OnSave();
        var execution = drills.TakeExecution(isApply: true);

        // Each entry spoils one thing in an otherwise honest report: a step too many or none,
        // another seed, unit or training, an item that was not used, or an unknown training type.
        Action<UnitTrainingSubmitRequest>[] forgeries =
        [
            report => report.execution = [.. execution, true],
            report => report.execution = [],
            report => report.training_seed.seed[0]++,
            report => report.training_seed.player_sub_unit_id = Units[1].id,
            report => report.training_seed.training_id = (int)TrainingItemRank.S,
            report => report.use_item_id = Notes,
            report => report.training_type = 9,
        ];
        Assert.All(forgeries, forge => Refused(Report(forge)));
        // The honest report comes after the forgeries, so its success also shows that none of them
        // used up the seed. Sent a second time, the same report must fail.
        Ask(Report(_ => { }));
        Refused(Report(_ => { }));

        // One scroll is charged for each reported step, and the lead's battle points rise by
        // exactly the gain in training value that the client worked out.
        Assert.Equal(scrolls - execution.Length, Quantity(Scroll));
        Assert.Equal(model.CurrentParameter.TrainingValue - status.before_base_parameter.training_value,
            Lead.character.total_battle_point - presence);
        AssertBothSidesAgree();

        UnitTrainingSubmitRequest Report(Action<UnitTrainingSubmitRequest> change) => Changed(change, new()
        {
            execution = execution,
            training_seed = drills.GetUnitTrainingSeed(),
            training_type = (int)UnitTrainingType.auto,
            use_item_type = (int)ItemType.consumable_item,
            use_item_id = Scroll,
        });
    }

    [Fact]
    public void ASkipEndsAtTheLimitsAndChargesOnlyForWhatItDrew()
    {
        // Every drilled value starts 2 below its limit, so a skip of 500 must end long before its
        // count.
        Services.Game.EditPlayer(
            ledger => ledger.Player.Troupe[0].Drilled = [.. ledger.Player.Troupe[0].DrillLimits.Select(limit => limit - 2)]);
        // Counts below 1 and above 500 are refused, while 500 itself is accepted further down.
        Assert.All([0, -1, 501], count => Refused(Skip(count)));
        var coins = Me.money;
        var skipped = Ask(Skip(500));
        // The answer's before_base_parameter holds the values reached by the skip, which is why it
        // can equal the maximum although the unit began below it.
        Assert.Equal(skipped.max_base_parameter.training_value, skipped.before_base_parameter.training_value);
        Assert.InRange(skipped.executed_count, 1, 100);
        // The charge follows the executed count, not the 500 asked for, at 140 coins times the
        // rank for each drill.
        Assert.Equal(coins - skipped.executed_count * 140 * Me.rank, Me.money);

        static UnitTrainingSkipRequest Skip(int count) =>
            new() { execution_count = count, player_sub_unit_id = Lead.id, training_id = 1, use_item_type = (int)ItemType.money };
    }

    [Fact]
    public void ARankThatComesWhileAResultWaitsMakesNoDrillDearer()
    {
        // Asking for the status gives the lead a waiting result at the present rank, before the
        // ledger's experience is doubled.
        Ask(new UnitTrainingStatusRequest { player_sub_unit_id = Lead.id });
        var (coins, rank) = (Me.money, Me.rank);
        Services.Game.EditPlayer(ledger => ledger.Player.Exp *= 2);
        // The waiting drill still costs the former rank's price. The next one is drawn at the new
        // rank, so after both the player has less than two drills at the old price would have
        // left.
        Assert.Equal(coins - 140 * rank, Paid());
        Assert.True(Paid() < coins - 2 * 140 * rank);

        // Gives the money left after one more drill, not the price of that drill, so the calls
        // build on each other.
        long Paid()
        {
            Ask(new UnitTrainingSkipRequest
            {
                execution_count = 1, player_sub_unit_id = Lead.id, training_id = 1, use_item_type = (int)ItemType.money,
            });
            return Me.money;
        }
    }

    [Fact]
    public void InterimReportsKeepAFormerRanksPriceOnlyForTheRunThatWasBegunAtIt()
    {
        var drills = new TrainingExecutionModel(Ask(new UnitTrainingStatusRequest { player_sub_unit_id = Lead.id }).training_seeds[0]);
        var (former, present) = (Me.rank, 0);
        Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.Exp *= 2;
            present = ledger.Player.Rank;
        });
        // The calls run from left to right and each carries on with the same drills and money. The
        // first two reports are charged at the rank from before the edit, and the third at the new
        // one.
        Assert.Equal<long>([former, former, present], [RankPaidFor(), RankPaidFor(), RankPaidFor()]);

        // Reports all steps up to the next failure, which is put back.
        long RankPaidFor()
        {
            var (coins, steps, hasFailed) = (Me.money, new List<bool>(), false);
            // The server's figures are read here so that the client draws from the same starting
            // values and limits.
            Services.Game.EditPlayer(ledger =>
            {
                var (four, limits) = (ledger.Player.Troupe[0].DrilledFour, ledger.Player.Troupe[0].LimitFour);
                while (!hasFailed)
                {
                    var change = drills.Draw(four, limits);
                    hasFailed = change.HasLoss;
                    steps.Add(!hasFailed);
                    // A step with a loss is reported as false and its change is left out, so the
                    // next report starts from the values before it. Two good steps and a failure,
                    // for example, are sent as true, true, false.
                    four += hasFailed ? default : change;
                }
            });
            Ask(new UnitTrainingPassingRequest
            {
                execution = [.. steps],
                training_seed = drills.GetUnitTrainingSeed(),
                training_type = (int)UnitTrainingType.auto,
                use_item_type = (int)ItemType.money,
            });
            // Turns the coins paid back into a rank: 3 steps at rank 10 cost 4200, and 4200 / 420
            // is 10. The loop adds at least one step, so the divisor is not zero.
            return (coins - Me.money) / (140 * steps.Count);
        }
    }

    [Fact]
    public void ARehearsalReportCountsOnceAndOnlyIfItFollowsFromTheSeed()
    {
        var (notes, points) = (Quantity(Notes), Lead.character.total_lesson_point);
        var lessons = new LessonExecutionModel(Ask(new UnitLessonTopRequest()).lesson_seeds[0]);
        // Two rehearsals are drawn before any report, so an honest one carries a count of 2 and
        // the sum of both gains.
        var added = lessons.Lesson()!.Value.AddLessonPoint + lessons.Lesson()!.Value.AddLessonPoint;

        // The count is tried too low, negative and at the int limit, where multiplying or adding
        // could overflow. The last entry sends the same honest result twice within one report.
        Action<UnitLessonExecutionRequest>[] forgeries =
        [
            report => report.lesson_execution_infos[0].add_point += 10,
            report => report.lesson_execution_infos[0].execution_count = 1,
            report => report.lesson_execution_infos[0].execution_count = -2,
            report => report.lesson_execution_infos[0].execution_count = int.MaxValue,
            report => report.lesson_execution_infos = [lessons.GetLessonInfo(), lessons.GetLessonInfo()],
        ];
        Assert.All(forgeries, forge => Refused(Report(forge)));
        Ask(Report(_ => { }));
        Refused(Report(_ => { }));
        // The unit list is fetched again before the lead's points are read, so that they come from
        // the server's record.
        Ask(new UnitListRequest());
        Assert.Equal((notes - 2, points + added), (Quantity(Notes), Lead.character.total_lesson_point));

        UnitLessonExecutionRequest Report(Action<UnitLessonExecutionRequest> change) =>
            Changed(change, new() { player_sub_unit_id = Lead.id, lesson_execution_infos = [lessons.GetLessonInfo()] });
    }

    [Fact]
    public void NobodyLooksForABetterSeedWithoutPaying()
    {
        // Neither asking again nor asking for another unit may give other drill seeds, or a player
        // could go on asking until a good one came.
        var (drills, rehearsals) = (DrillSeeds(Lead), RehearsalSeeds());
        Assert.Equal(drills, DrillSeeds(Partner));
        Assert.Equal(drills, DrillSeeds(Lead));
        var lessons = new LessonExecutionModel(Ask(new UnitLessonTopRequest()).lesson_seeds[0]);
        lessons.Lesson();
        Ask(new UnitLessonExecutionRequest { player_sub_unit_id = Lead.id, lesson_execution_infos = [lessons.GetLessonInfo()] });
        // Only the seed of the item that was used moves on; the seeds of the other items stay as
        // they were.
        Assert.NotEqual(rehearsals[0], RehearsalSeeds()[0]);
        Assert.Equal(rehearsals[1..], RehearsalSeeds()[1..]);

        uint[][] DrillSeeds(UnitPlayerSubUnit unit) =>
            [.. Ask(new UnitTrainingStatusRequest { player_sub_unit_id = unit.id }).training_seeds.Select(seed => seed.seed)];
        uint[][] RehearsalSeeds() => [.. Ask(new UnitLessonTopRequest()).lesson_seeds.Select(seed => seed.seed)];
    }

    [Fact]
    public void TopBillingNeedsTheFullLevelAndItsPriceAndBringsAKnack()
    {
        var (billing, knacks) = (Lead.character.breakthrough, Lead.character.passive_skill_ids.Length);
        // Refused at first because the lead has not reached the last lesson level. The edit below
        // supplies both the points and the items.
        Refused(Request(_ => { }));
        Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.Troupe[0].LessonPoints = ledger.Player.Troupe[0].Lessons.Last().TotalLessonPoint;
            ledger.Give(Goods.Item(11, 30));
        });
        // Signing in again brings the ledger's edits to the client, whose unit and stock would
        // otherwise be out of date.
        SignIn();
        // Only the first item of the price is offered, so a partial payment has to be turned down
        // whole.
        Refused(Request(request => request.use_items = request.use_items[..1]));
        Ask(Request(_ => { }));
        // The count was read before the first success, so this request names a stage that the lead
        // has already left.
        Refused(Request(_ => { }));
        Assert.Equal((billing + 1, knacks + 1), (Lead.character.breakthrough, Lead.character.passive_skill_ids.Length));
        AssertBothSidesAgree();

        UnitBreakthroughRequest Request(Action<UnitBreakthroughRequest> change) => Changed(change, new()
        {
            player_sub_unit_id = Lead.id,
            current_breakthrough_count = billing,
            use_items = BreakthroughCost.Of(Lead.Unit!, billing + 1, ItemTypeExtensions.ToPossession).ToUseItems(),
        });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADuetWaitsOverARestartAndChangesOnlyIfItIsTaken(bool isChange)
    {
        // The lead is kept as text because the record itself may change; declining the duet must
        // later give exactly the same text. The partner is kept because the property would pick
        // another unit after the duet.
        var (before, sheets, partner) = (RecordJson.Inert.Write(Lead), Quantity(DuetSheet), Partner);
        var sung = Ask(Duet(_ => { }));
        Assert.Equal(sheets - 3, Quantity(DuetSheet));
        Assert.True(partner.BreedRecord is { IsCoolDown: true, BredCount: 1 });
        // A second duet is refused while the first still waits for its choice.
        Refused(Duet(_ => { }));
        var price = MasterDataManager.Current.PassiveSkillForgettingItemSetting[0];
        // The full price is offered for a skill that can be removed, so the error code shows that
        // the waiting duet alone is the reason.
        Assert.Equal(ErrorCodes.DuetWaits, Refused(new UnitPassiveSkillForgetRequest
        {
            player_sub_unit_id = Lead.id,
            target_passive_skill_ids = [Lead.character.GetRemovablePassiveSkills().First().Id],
            consume_item_info = new Goods(price.ItemType, price.ItemId, price.ItemQuantity).ToRecord(),
        }));

        AssertBothSidesAgree();
        Assert.True(EntityRepository.Get<PlayerBreedEntity>().IsBreeding);
        // Continuing must return the stored outcome. Drawing again would let a player restart
        // until the result pleased.
        Assert.Equal(sung.after_passive_skill_ids, Ask(new UnitBreedContinueRequest()).after_passive_skill_ids);
        // Either choice brings exactly one item: a consumable when the change is taken, a fragment
        // when it is declined. The choice closes the duet, so a second one is refused.
        var brought = Assert.Single(Ask(new UnitBreedChoiceRequest { is_change = isChange }).division_updated_items);
        Refused(new UnitBreedChoiceRequest { is_change = true });

        var limit = Ask(new UnitTrainingStatusRequest { player_sub_unit_id = Lead.id }).max_base_parameter.agility;
        // The limit is asked from the server afresh and must match the side that was chosen.
        Assert.Equal((isChange ? sung.after_max_base_parameter : sung.before_max_base_parameter).agility, limit);
        Assert.Equal(isChange ? ItemType.consumable_item : ItemType.sub_unit_fragment, (ItemType)brought.type);
        if (isChange)
            Assert.Equal([.. sung.after_sub_equipment_slots, sung.after_talent_type],
                [.. Lead.character.sub_equipment_slots, Lead.character.talent_type]);
        else
            Assert.Equal(before, RecordJson.Inert.Write(Lead));
        AssertBothSidesAgree();
    }

    [Fact]
    public void ADuetThatNoScreenWouldAskForIsRefused()
    {
        // Covers the lead as its own partner, a partner still cooling down, a locked lead, a
        // missing or negative payment, four crystals, a crystal with an unknown id, and an item
        // that is no support item.
        Action<UnitBreedPreparationRequest>[] forgeries =
        [
            duet => duet.consumed_sub_unit_id = Lead.id,
            duet => duet.consumed_sub_unit_id = Units.First(unit => unit != Lead && unit.BreedRecord!.IsCoolDown).id,
            duet => duet.base_sub_unit_id = Units.First(unit => unit.character.IsLockedBreed).id,
            duet => duet.consume_item_info_list = [],
            duet => duet.consume_item_info_list[0].quantity = -3,
            duet => duet.unit_crystal_sub_unit_ids = [101, 102, 103, 104],
            duet => duet.unit_crystal_sub_unit_ids = [404],
            duet => duet.consume_support_item_list = [Goods.Item(Notes, 1).ToRecord()],
        ];
        Assert.All(forgeries, forge => Refused(Duet(forge)));

        Ask(Duet(duet => duet.is_advertisement_freeplay = true));
        // The default choice declines the change and closes the duet, so the refusal after it
        // concerns the second free play and not an open duet.
        Ask(new UnitBreedChoiceRequest());
        Refused(Duet(duet => duet.is_advertisement_freeplay = true));
        AssertBothSidesAgree();
    }

    [Fact]
    public void PropsThatNoLongerFitTheirPlaceComeOff()
    {
        Ask(Duet(_ => { }));
        // The stored outcome is set to rings alone before it is taken, so the test does not depend
        // on the draw. Two pieces the lead wears then no longer match their slots and must come
        // off.
        Services.Game.EditPlayer(ledger => Array.Fill(ledger.Player.OpenDuet!.SubSlots, EquipmentType.ring));
        Assert.Equal(2, Ask(new UnitBreedChoiceRequest { is_change = true }).removed_player_equipment_ids.Length);
        AssertBothSidesAgree();
    }

    /// <summary>
    /// Hands back the request it has changed, so that an honest request and a forged one can be
    /// built in a single expression.
    /// </summary>
    static T Changed<T>(Action<T> change, T request)
    {
        change(request);
        return request;
    }

    /// <summary>
    /// Built anew for each call, since the forgeries write into the request and its lists. Lead and
    /// Partner are looked up at that moment too.
    /// </summary>
    static UnitBreedPreparationRequest Duet(Action<UnitBreedPreparationRequest> change) => Changed(change, new()
    {
        base_sub_unit_id = Lead.id,
        consumed_sub_unit_id = Partner.id,
        consume_item_info_list = [Goods.Item(DuetSheet, BreedCostModel.CostAt(Lead.BreedLevel)).ToRecord()],
    });
}
