/*
 * Holds the player's stage progress, the skills and campaigns that raise its yield, and the bulk
 * battle counters, and answers questions derived from them. Set takes in a stage start: it stores
 * the stage, campaigns, boss and skills, then has SetStatistics work those bonuses into
 * Statistics. The bonus percentages, the performance rating and the inventory estimate are
 * computed on each read from this state, master data and other entities. Exp and Money in
 * Statistics, by contrast, keep the bonuses that held at the last SetStatistics call. Changes of
 * batch result, bulk status and stage are announced through Broker.
 */
namespace Korvane.Network.Entities;

/// <summary>The stage loop: where the party fights, how well it does there, and today's counters.</summary>
public sealed class ProduceEntity : Entity<ProduceEntity>
{
    readonly EarnProduceStageExpectationLevel[] earnExpectationLevels;

    public ProduceEntity(
        ProduceBulkBattlePlayerStatus bulkBattleStatus, EquipmentBulkBattleAutoSaleInfo[] bulkBattleAutoSales,
        EquipmentBulkBattleAutoRemakeInfo[] bulkBattleAutoRemakes, EarnProduceStageExpectationLevel[] earnExpectationLevels)
    {
        (BulkBattleAutoSales, BulkBattleAutoRemakes) = (bulkBattleAutoSales, bulkBattleAutoRemakes);
        this.earnExpectationLevels = earnExpectationLevels;
        SetBulkBattleStatus(bulkBattleStatus);
    }

    public int CurrentStageId { get; private set; }
    public int ClearedMaxStageId { get; private set; }
    public int ClearedMaxStageNumber { get; private set; }
    public bool IsRespondedFirstProduceStageStart { get; private set; }

    /// <summary>Null until the first stage has started.</summary>
    public Boss? Boss { get; private set; }

    /// <summary>
    /// One instance for the life of the entity; SetStatistics refills it in place, so a reference
    /// held elsewhere sees the new figures.
    /// </summary>
    public Statistics Statistics { get; } = new();

    /// <summary>The latest batch in which a battle was fought.</summary>
    public ProduceBatchBattleResult? LastBatchBattleResult { get; private set; }

    public ProduceCampaignWeekdayData[] CampaignWeekdays { get; private set; } = [];
    public PassiveSkillEffectivePassiveSkill[] EffectivePassiveSkills { get; private set; } = [];
    /// <summary>
    /// Starts with an empty model rather than null, so the bonus properties can be read before the
    /// first stage start.
    /// </summary>
    public EffectiveLinkSkillModel EffectiveLinkSkillModel { get; private set; } = new([]);
    public int GenesisUnitCount { get; private set; }
    public ProduceBulkBattlePlayerStatus BulkBattleStatus { get; private set; } = new();
    public EquipmentBulkBattleAutoSaleInfo[] BulkBattleAutoSales { get; }
    public EquipmentBulkBattleAutoRemakeInfo[] BulkBattleAutoRemakes { get; }

    public float MoneyBonusPercentage => EffectiveLinkSkillModel.MoneyBonusPercentage;

    /// <summary>
    /// The sources are percentages that add up: 10 from skills, 5 from link skills and 15 from
    /// genesis give 30. Weekday campaigns are left out, because Statistics multiplies them in
    /// separately. Inactive passive skills count for nothing.
    /// </summary>
    public float ExpBonusPercentage =>
        EffectivePassiveSkills.Where(skill => skill.is_active).Sum(skill => skill.TotalPercentage)
        + EffectiveLinkSkillModel.ExpBonusPercentage
        + PassBuff(StageUpPassBuffType.produce_normal_stage_exp_up)
        + GenesisBonusPercentage;

    /// <summary>
    /// Thresholds accumulate: each row whose count has been reached adds its bonus. The rows hold
    /// fractions, hence the factor 100. With rows of 0.05 from 10 units and 0.1 from 20, a count of
    /// 25 gives 15 percent, and a count of 12 gives 5.
    /// </summary>
    public float GenesisBonusPercentage =>
        100 * MasterDataManager.Current.GenesisBonus.Where(row => row.GenesisCount <= GenesisUnitCount).Sum(row => row.ExpBonus);

    /// <summary>Judged by the time that one win takes, against the stage's target.</summary>
    public ProducePerformanceType CurrentStagePerformanceType
    {
        get
        {
            // The win rate is tested first, which avoids a division by zero below and also skips
            // the stage lookup, with its error log, while there are no statistics yet.
            if (Statistics.WinRate <= 0 || CurrentStage is not { } stage)
                return ProducePerformanceType.bad;
            // Battles of 30 seconds at a win rate of 50 take 60 seconds per win; against a target
            // of 40 that is a ratio of 150. Lower is better.
            var ratio = (int)(Statistics.BattleSeconds / (Statistics.WinRate / 100f) / stage.TargetBattleSeconds * 100);
            // Picks the tightest limit that still lies above the ratio. With limits of 100, 160
            // and 200, a ratio of 150 gets the row of 160. A ratio equal to a limit falls through
            // to the next one, and one beyond the last limit is rated bad.
            var row = MasterDataManager.Current.ProducePerformance
                .Where(row => row.GroupId == stage.PerformanceGroupId && ratio < row.Ratio)
                .MinBy(row => row.Ratio);
            return row?.PerformanceType ?? ProducePerformanceType.bad;
        }
    }

    ProduceStageData? CurrentStage => MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(CurrentStageId);

    /// <summary>
    /// A stage without an entry has level 0.
    /// </summary>
    public int GetEarnExpectationLevel(int stageId) =>
        earnExpectationLevels.FirstWith(level => level.stage_id, stageId)?.expectation_level ?? 0;

    public bool IsFreeBulkBattle()
    {
        // Free runs granted by the pass are used up before the coin price is looked at. Without a
        // pass the allowance is 0, so this test fails.
        if (BulkBattleStatus.today_executed_count_with_free < PassBuff(StageUpPassBuffType.produce_bulk_produce_free_count))
            return true;
        var prices = MasterDataManager.Current.ProduceBulkBattleRequiredCoin;
        // Prices are listed by the ordinal of the day's paid run: after two paid runs, row 3
        // applies. Past the end of the table the last row goes on applying. With an empty table
        // the comparison is against null, which is false, so the run is not free.
        var next = prices.FirstWith(row => row.OrdinalNumber, BulkBattleStatus.today_executed_count_with_coin + 1);
        return (next ?? prices.LastOrDefault())?.RequiredCoin < 1;
    }

    /// <summary>When the drops will have filled the inventory. Unset when it is full already, or nothing drops.</summary>
    public DateTimeOffset CalcInventoryCapacityFullDateTime()
    {
        var free = EntityRepository.Get<PlayerEquipmentEntity>()?.FreeInventoryCount ?? 0;
        if (free <= 0)
            return NoEstimate("既にルームで装備が満杯です");
        var autoSale = EntityRepository.Get<EquipmentAutoSaleInfoEntity>();
        // Only won battles are counted as dropping: an expected 0.5 items at a win rate of 80
        // makes 0.4 per battle. A missing stage gives 0, which the next line must catch before it
        // divides.
        var perBattle = (CurrentStage?.CalcEquipmentDropExpectedValue(autoSale.IsAutoSale) ?? 0) * Statistics.WinRate / 100;
        // With 20 free slots and 0.4 items per battle, 50 battles are needed; at 30 seconds each
        // the inventory is full in 1500 seconds.
        return perBattle <= 0 ? NoEstimate("装備ドロップの期待値が0です") : ServerDateTime.Now.AddSeconds(free / perBattle * Statistics.BattleSeconds);
    }

    public void Set(ProduceStageStartResponse response)
    {
        SetBatchBattleResult(response.start_result.batch_battle_result, isBulk: false);
        SetCurrentStageId(response.StageId);
        SetClearedMaxStageId(response.status.stage.cleared_max_stage_id);
        CampaignWeekdays =
            [.. MasterDataManager.Current.ProduceCampaignWeekday.Where(row => response.campaign_weekday_ids.Contains(row.Id))];
        Boss = new Boss();
        Boss.SetBoss(response.status.boss);
        IsRespondedFirstProduceStageStart = true;
        EffectivePassiveSkills = response.produce_passive_skills;
        EffectiveLinkSkillModel = new(response.effective_link_skill_level_ids);
        // Must come last: it reads the campaigns, passive skills and link skills assigned above,
        // and would otherwise compute the hourly figures with the previous bonuses.
        SetStatistics(response.start_result.stage_statistics, response.genesis_count);
    }

    /// <summary>
    /// A result without battles leaves the last one in place, but the message still goes out, with
    /// its first argument false.
    /// </summary>
    public void SetBatchBattleResult(ProduceBatchBattleResult result, bool isBulk)
    {
        var hasBattles = result.battle_count > 0;
        if (hasBattles)
            LastBatchBattleResult = result;
        Broker.Default.Publish(new UpdateProduceEntityMessage(hasBattles, isBulk));
    }

    public void SetBulkBattleStatus(ProduceBulkBattlePlayerStatus status)
    {
        BulkBattleStatus = status;
        Broker.Default.Publish(new UpdateProduceBulkBattlePlayerStatusMessage());
    }

    /// <summary>
    /// Setting the same stage again is silent, so the stage message marks a real change.
    /// </summary>
    public void SetCurrentStageId(int stageId)
    {
        if (stageId == CurrentStageId)
            return;
        CurrentStageId = stageId;
        Broker.Default.Publish(new UpdateProduceStageMessage());
    }

    /// <summary>
    /// The number is looked up here, together with the id, so that the two stay in step; it is 0
    /// when master data has no such stage.
    /// </summary>
    public void SetClearedMaxStageId(int stageId)
    {
        (ClearedMaxStageId, ClearedMaxStageNumber) = (stageId, MasterDataManager.Current.ProduceStage.FirstOrDefault(stageId)?.Number ?? 0);
        // A cleared stage may open an evolution.
        EntityRepository.Get<PlayerEntity>()?.PublishMessage();
    }

    public void SetStatistics(ProduceStageStatistics stageStatistics, int genesisCount)
    {
        // Stored before Setup is called, because ExpBonusPercentage reads it through
        // GenesisBonusPercentage.
        GenesisUnitCount = genesisCount;
        var (expCampaign, moneyCampaign) = (CampaignBonus(ProduceCampaignType.exp), CampaignBonus(ProduceCampaignType.money));
        Statistics.Setup(stageStatistics, ExpBonusPercentage, expCampaign, MoneyBonusPercentage, moneyCampaign);
    }

    /// <summary>
    /// Overwrites the flag of each entry in place: grades in the list are switched on and the
    /// others off, so an empty list switches off the whole set. No message is published here.
    /// </summary>
    public void UpdateBulkBattleSaleAndRemake(int[] validSaleGradeTypes, int[] validRemakeGradeTypes)
    {
        foreach (var sale in BulkBattleAutoSales)
            sale.is_auto_sale = validSaleGradeTypes.Contains(sale.grade_type);
        foreach (var remake in BulkBattleAutoRemakes)
            remake.is_auto_remake = validRemakeGradeTypes.Contains(remake.grade_type);
    }

    static int PassBuff(StageUpPassBuffType type) => EntityRepository.Get<StageUpPassEntity>()?.GetBuffValue(type) ?? 0;

    /// <summary>
    /// Logs why there is no estimate and returns the default date, which callers must treat as
    /// unset rather than as a time.
    /// </summary>
    static DateTimeOffset NoEstimate(string reason)
    {
        Log.Info(reason);
        return default;
    }

    /// <summary>
    /// The first matching row decides; further rows of the same type are not added. Without a match
    /// the bonus is 0, which leaves the gains unchanged.
    /// </summary>
    int CampaignBonus(ProduceCampaignType type) => CampaignWeekdays.FirstWith(row => row.BonusType, type)?.BonusValue ?? 0;
}
