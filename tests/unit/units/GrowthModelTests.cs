/*
 * Holds the growth models to figures worked out by hand: the random generator, drills, rehearsals,
 * prices and the inheritance of skills in a duet. Most tests first load small tables through
 * GameData.Use, or the real ones through UseReal, and then build a model on a fixed seed, so that
 * each draw can be foreseen. Errors the models are expected to log are collected with TakeErrors.
 * Drills and Status build the pair of models that the drill tests work with.
 */
using Korvane.Town.Breed;
using Korvane.Town.Member;
using Korvane.Town.Member.Lesson;
using Korvane.Town.Member.Training;

namespace Korvane.Tests;

/// <summary>Both sides share these models, so only figures worked out apart from them show that they draw as they must.</summary>
public sealed class GrowthModelTests : EngineTest
{
    static readonly TrainingItemModel Coins = new(TrainingItemRank.C, ItemType.money, 0, 1);

    [Fact]
    public void TheGeneratorGivesTheKnownNumbers()
    {
        var words = new Xorshift([1, 2, 3, 4]);
        // The seed's first word is the newest and the rest run from oldest to newest, so the first
        // draw starts from 2. 2 ^ (2 << 11) is 4098, with its own shift by 8 it becomes 4114, and
        // with the 1 it gives 4115.
        Assert.Equal<uint[]>([4115, 2056, 10284], [words.Next(), words.Next(), words.Next()]);
        Assert.Equal([10284u, 1, 4115, 2056], words.GetSeed());
        words.SetSeed([1, 2, 3, 4]);
        // Both bounds are included: 4115 % 100 + 1 is 16, 2056 % 100 + 1 is 57, and 10284 % 11 - 5
        // is 5.
        Assert.Equal((16, 57, 5), (words.Range(1, 100), words.Range(1, 100), words.Range(-5, 5)));
        words.SetSeed(1);
        // A single number is spread over four words that are not zero; for 1 they are 2 to the
        // powers 0, 13, 19 and 12.
        Assert.Equal([1u, 8192, 524288, 4096], words.GetSeed());
    }

    [Theory]
    [InlineData(1u, 0u, 3u, 4u)]
    [InlineData(1u, 2u, 3u)]
    public void AUselessSeedIsRefusedAndFreezesNothing(params uint[] seed)
    {
        // One seed contains a zero word and the other has just three words. Neither may be used: a
        // draw then changes nothing and returns at once, and a single error is logged.
        var drills = Drills("1;5;0;3", seed);
        Assert.False(drills.IsSeeded);
        Assert.Equal(0, drills.Draw(new(UnitType.strength), new(UnitType.strength, 9, 9, 9, 9)).TrainingValue);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void DrillsFollowFromTheirSeedAndFailuresThatWerePutBackLeadTheReport()
    {
        var (drills, status) = (Drills("1;5;1;3\n1;3;-2;2", [1, 2, 3, 4]), Status(10, 100));
        drills.Training(status, 10, UnitTrainingType.bulk, Coins);
        Assert.Equal(new(UnitType.strength, 2, 2, -1, 2), status.DiffBaseParameter);
        Assert.Equal([21249529u, 12591342, 25176466, 8396943], drills.GetUnitTrainingSeed().seed);
        // The drawn change stays apart from the current value until it is saved, so strength is
        // still 10.
        Assert.Equal(10, status.CurrentParameter.Strength);

        while (!drills.IsSuccess)
        {
            // The failure is put back and the status restored before each new drill; otherwise the
            // next difference would include the failed one. The seed is not turned back, so each
            // attempt draws something new.
            drills.ResetExecutionCount(isAllSent: false);
            status.OnRestore();
            drills.Training(status, 1, UnitTrainingType.normal, Coins);
        }
        Assert.Equal(new(UnitType.strength, 2, 1, 2, 2), status.DiffBaseParameter);
        Assert.Equal([2132833174u, 1325676533, 1288317474, 2197604994], drills.GetUnitTrainingSeed().seed);
        // The failures remain in the report in front of the success, because the server needs them
        // to reach the same point of the seed.
        Assert.Equal([false, false, false, true], drills.TakeExecution(isApply: true));
    }

    [Fact]
    public void AFailureThatWasPutBackIsNotKeptByALaterStop()
    {
        var drills = Drills("1;1;-1;-1", [1, 2, 3, 4]);
        drills.Training(Status(10, 100), 1, UnitTrainingType.normal, Coins);
        drills.ResetExecutionCount(isAllSent: false);
        // Even with isApply set, the step stays false, since its loss had been put back before the
        // stop.
        Assert.Equal([false], drills.TakeExecution(isApply: true));
    }

    [Theory]
    [InlineData(98, 5, 2)]
    [InlineData(100, 5, 0)]
    [InlineData(100, -3, -3)]
    public void ARiseStopsAtTheLimitAndAFallIsTakenWhole(int value, int drawn, int change)
    {
        var status = Status(value, 100);
        Drills($"1;1;{drawn};{drawn}", [1, 2, 3, 4]).Training(status, 10, UnitTrainingType.bulk, Coins);
        // 98 + 5 is cut to 100, a change of 2. A fall is not cut, but ten drills were asked for
        // and the change is -3, not -30, so the run does not go on after a loss.
        Assert.Equal(change, status.DiffBaseParameter.Vitality);
    }

    [Theory]
    [InlineData(10, 4, 3, 5, 34)]
    [InlineData(0, 0, 0, -1, -2)]
    public void TheTrainingValueIsRoundedDown(int strength, int agility, int intelligence, int vitality, int value) =>
        Assert.Equal(value, new TrainingMemberParameterModel(UnitType.strength, strength, agility, intelligence, vitality).TrainingValue);

    // The rolls are 16, 57, 85 and 30.
    [Theory]
    [InlineData(70, 25, new[] { 10, 10, 20, 10 })]
    [InlineData(16, 41, new[] { 10, 20, 50, 20 })]
    public void ARehearsalsRollStaysWithTheRowWhoseSumItEquals(int good, int lovely, int[] points)
    {
        // Sums of 70, 95 and 100 put the rolls in rows 1, 1, 2 and 1. With sums of 16, 57 and 100,
        // the rolls 16 and 57 equal a sum and stay in rows 1 and 2, while 85 falls in row 3 and 30
        // in row 2. The 10 points are multiplied by 1, 2 or 5.
        GameData.Use(
            ("LessonItem", "LessonConsumableItemId;EffectValue\n5;10"),
            ("LessonSuccess", $"SuccessType;Weight;UpRate\n1;{good};1\n2;{lovely};2\n3;{100 - good - lovely};5"));
        var lessons = new LessonExecutionModel(new() { item_id = 5, seed = [1, 2, 3, 4] });
        Assert.Equal(points, points.Select(_ => lessons.Lesson()!.Value.AddLessonPoint).ToArray());
    }

    [Theory]
    [InlineData(60, 9, "6x1 5x1")]
    [InlineData(5, 9, "5x1")]
    [InlineData(500, 1, "7x1 6x1 5x1")]
    public void ABatchTakesTheLargestThatFitsUntilTheLevelOrTheStockEnds(int missing, int stock, string used)
    {
        // For 60 missing points the 100 is too large, so 50 and then 10 are used. For 5 nothing
        // fits, and the smallest item is used although it overshoots. For 500 with one of each,
        // all three are spent, and the run ends at 160 with the level not reached.
        var tables = GameData.Use(
            ("SubUnit", "Id;LessonGroupId\n1;1"),
            ("Lesson", $"LessonGroupId;StarLevel;TotalLessonPoint\n1;1;0\n1;2;{missing}"),
            ("LessonItem", "LessonConsumableItemId;EffectValue\n5;10\n6;50\n7;100"),
            ("LessonSuccess", "SuccessType;Weight;UpRate\n1;1;1"));
        var models = Enumerable.Range(5, 3).Select(id => new LessonExecutionModel(new() { item_id = id, seed = [1, 2, 3, 4] }));
        var result = LessonBatchResultModel.Run(new(new() { character = new() { unit_id = 1 } }), tables.Lesson[1], models, _ => stock);
        Assert.Equal(used, string.Join(' ', result.ResultItems.Select(line => $"{line.ItemId}x{line.ExecutionCount}")));
    }

    /// <summary>
    /// Three paints are needed besides 5000 of item 0. Two held of the performer's own leave one to
    /// the general paint 11, and with nine held only three are taken.
    /// </summary>
    [Theory]
    [InlineData(0, "0x5000 11x3")]
    [InlineData(2, "0x5000 11x1 65x2")]
    [InlineData(9, "0x5000 65x3")]
    public void APerformersOwnPaintIsSpentFirst(int held, string price) => Assert.Equal(price, Written(
        BreakthroughCost.Of(GameData.UseReal().SubUnit[0], 1, (_, id) => id == 65 ? held : 0).ToUseItems()));

    [Theory]
    [InlineData(30, 500, "1x30 2x70", false)]
    [InlineData(150, 500, "1x100", false)]
    [InlineData(30, 0, "1x30", true)]
    [InlineData(0, 0, "0x0", true)]
    public void ADuetIsPaidInTheOrderOfUse(int own, int general, string price, bool isShortage)
    {
        // The rows are not listed in their UseOrder, so the model has to sort them: item 1, then
        // item 2. Of 100 needed, 30 come from the first and 70 from the second. With nothing in
        // stock the price still has one entry, 0x0, and counts as a shortage.
        GameData.Use(("BreedCostItemSetting", "CostItemType;CostItemId;SubUnitId;UseOrder\nhime;0;0;3\n111;2;0;2\n111;1;101;1"));
        var cost = new BreedCostModel(101, 100, (_, id) => id switch { 1 => own, 2 => general, _ => 0 });
        Assert.Equal((price, isShortage), (Written(cost.ConsumeItemEntities), cost.IsShortage()));
    }

    [Theory]
    [InlineData(5, 3, 25f)]
    [InlineData(5, 2, 33.33f)]
    [InlineData(0, 2, 0f)]
    public void TheChanceOfAKnackIsCutOff(int forgetWeight, int nothingWeight, float percent)
    {
        GameData.Use(
            ("BreedForgettingPassiveSkill", $"Id;Weight\n1;{forgetWeight}"),
            ("BreedIncreasePassiveSkill", $"IncreasePassiveSkillNumber;Weight\n0;{nothingWeight}\n1;1"));
        // The chance is the weight of one gain over all weights: 1 / (3 + 1) is 25, and 1 / (2 +
        // 1) is cut to 33.33. With no weight on the forgetting side the result is 0.
        Assert.Equal(percent, BreedPassiveSkillUtility.CalculateAcquireProbability(0));
    }

    [Fact]
    public void APartnersKnackRaisesTheSameLineAndOffersAnother()
    {
        GameData.UseReal();
        var lists = new BreedPassiveSkillLearnableModel(Neri(511, 523), Neri(512, 523, 533));
        // In these ids the last digit is the level and the digits before it the line. 512 raises
        // the lead's 511, and 523 is already known to both. The partner's 533 opens a new line,
        // which is offered at its first level, 531.
        Assert.Equal([512], lists.UpgradeSkills.Select(skill => skill.Id));
        Assert.Equal([531], lists.LearnableSkillsFromPartner.Select(skill => skill.Id));
        Assert.Equal([531, 541, 551, 561], lists.LearnableSkills.Select(skill => skill.Id));
    }

    [Fact]
    public void TheOutcomeMarksEachChangeAndSurvivesGapsInTheAnswer()
    {
        GameData.UseReal();
        var before = Neri(511, 521, 531);
        // The answer has gaps: one sub slot where the unit has two, and the id 404, unknown to the
        // tables, among both the battle and the passive skills. Each 404 logs an error and is left
        // out.
        var after = new BreedUnitInfoModel(before, new UnitBreedContinueResponse
        {
            after_talent_type = (int)UnitTalentType.agility,
            after_sub_equipment_slots = [1],
            after_battle_skill_level_ids = [10112, 404],
            after_passive_skill_ids = [101, 2, 512, 531, 561, 404],
        });
        Assert.Equal(2, TakeErrors().Count);
        // The slot missing from the answer keeps its former armor and is not marked as changed.
        Assert.Equal([(EquipmentType.weapon, true), (EquipmentType.armor, false)], after.SubEquipmentTypes);
        Assert.Equal(SkillChangeType.Upgrade, Assert.Single(after.BattleSkillModels).SkillChangeType);
        Assert.Equal(1, after.RarePassiveSkillCount);
        var pairs = TownBreedSkillCompareProperties.Of(new(before), after, 101, 0).BreedPassiveSkillModels;
        // A learnt skill has no former side and comes first. A forgotten one shows its own id on
        // both sides, so After is filled for each pair, even where the skill is gone.
        Assert.Equal(
            [" Learning 561", "511 Upgrade 512", "1 Change 2", "521 Forget 521", "531 Same 531"],
            pairs.Select(pair => $"{pair.Before?.PassiveSkillData.Id} {pair.After.SkillChangeType} {pair.After.PassiveSkillData.Id}"));
    }

    static string Written(ItemEntity[] items) => string.Join(' ', items.Select(item => $"{item.id}x{item.quantity}"));

    static UnitCharacter Neri(params int[] learnt) => new()
    {
        unit_id = 101,
        avatar_id = 1014,
        breakthrough = 3,
        talent_type = (int)UnitTalentType.strength,
        sub_equipment_slots = [3, 2],
        battle_skill_level_ids = [10111, 10121],
        passive_skill_ids = [101, 1, .. learnt],
    };

    /// <summary>
    /// An effect row such as "1;5;1;3" has weight 5 and draws from 1 to 3. The tables are loaded
    /// before the model is built on them.
    /// </summary>
    static TrainingExecutionModel Drills(string effects, uint[] seed)
    {
        GameData.Use(
            ("UnitTrainingEffectGroup", "TrainingId;GrowGroupId;GrowRate\n1;1;0"),
            ("UnitTrainingEffect", $"GrowGroupId;Weight;MinInt;MaxInt\n{effects}"));
        return new(new() { training_id = 1, seed = seed });
    }

    static TrainingStatusModel Status(int value, int limit) => new(
        UnitType.strength,
        new() { strength = value, agility = value, intelligence = value, vitality = value },
        new() { strength = limit, agility = limit, intelligence = limit, vitality = limit });
}
