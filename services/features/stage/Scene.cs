using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>The player's stage cast in one scene: how its shows go, and what they pay today.</summary>
sealed class Scene(Ledger ledger, ProduceStageData stage)
{
    const int SampleShows = 12;

    readonly Player player = ledger.Player;
    readonly Cast cast = ledger.Player.CastFor(GameMode.stage), guests = Opponents.OfShow(stage);
    readonly UnitPlayerSubUnit[] units = ledger.Player.Describe(ledger.Player.LineupFor(GameMode.stage));

    public IEnumerable<int> UnitIds => units.Select(unit => unit.character.unit_id).Distinct();

    /// <summary>The knacks in the cast that raise the exp.</summary>
    public PassiveSkillEffectData[] ExpKnacks => [.. Tables.PassiveSkillEffect.Where(effect =>
        effect.PassiveLogicType == PassiveLogicType.produce_exp_up_rate
        && units.Any(unit => unit.character.passive_skill_ids.Contains(effect.PassiveSkillId)))];

    /// <summary>Today's weekday bonuses.</summary>
    public IEnumerable<ProduceCampaignWeekdayData> Campaigns
    {
        get
        {
            var setId = Tables.ProduceCampaignWeekdayPeriod.FirstOrDefault(row => ledger.Now.IsWithin(row.StartAt, row.EndAt))?.WeekdaySetId
                ?? Tables.ProduceCampaignWeekdaySet.First(row => row.IsDefault).Id;
            var mondayFirst = 1 << ((int)ledger.Now.GameDate.DayOfWeek + 6) % 7;
            return Tables.ProduceCampaignWeekday.Where(row => row.WeekdaySetId == setId && (row.DayOfWeek & mondayFirst) != 0);
        }
    }

    /// <summary>Judged by a few shows with fixed seeds, so that it stands still while the cast does.</summary>
    public ProduceStageStatistics Pace => field ??= Measure();

    double CoinRate => 1 + Bonus(ProduceCampaignType.money);

    double ExpRate => 1 + Bonus(ProduceCampaignType.exp)
        + player.PassBuff(StageUpPassBuffType.produce_normal_stage_exp_up, ledger.Now) / 100.0
        + ExpKnacks.Sum(effect => double.Parse(effect.Param1, DateTimeUtils.BaseCultureInfo));

    public static bool IsWin(BattleBattleResult log) => log.battle_result_type == (int)BattleResultType.win;

    public static BattleBattleResource Resource(Player player, GameMode mode) =>
        new() { deck_name = player.LineupFor(mode).Name, opening_seconds = CommonSettingType.stage_opening_seconds.ToValue() };

    public BattleBattleResult Play(int seed) => Fight.Play(cast, guests, stage.MaxTurn, seed);

    /// <summary>From one show's beginning to the next one's.</summary>
    public double SlotSeconds(BattleBattleResult log) => Math.Max(
        stage.MinBattleSeconds,
        CommonSettingType.stage_opening_seconds.ToValue() + log.total_battle_milliseconds / 1000.0
            + CommonSettingType.stage_ending_seconds.ToValue() + CommonSettingType.stage_cooldown_seconds.ToValue());

    public ProduceReward Reward(bool isWin)
    {
        var haul = new Haul(ledger, stage);
        var (coins, exp) = (Random.Shared.Next(stage.MinMoney, stage.MaxMoney + 1), Random.Shared.Next(stage.MinExp, stage.MaxExp + 1));
        Pay(haul, shows: 1, wins: isWin ? 1 : 0, coins, exp);
        return haul.ToReward();
    }

    /// <summary>All the shows that fit into the time, at once.</summary>
    public ProduceBatchBattleResult PlayFor(int seconds, bool isMarathon)
    {
        var shows = seconds / Pace.average_battle_seconds;
        if (shows <= 0)
            return new();
        var haul = new Haul(ledger, stage, isMarathon);
        var rate = 1 + (isMarathon ? Bonus(ProduceCampaignType.bulk_battle_reward) : 0);
        Pay(haul, shows, (int)(shows * Pace.win_rate), stage.AverageMoney * rate, stage.AverageExp * rate);
        return haul.ToBatch(shows, seconds, Pace);
    }

    void Pay(Haul haul, int shows, int wins, double coins, double exp)
    {
        haul.Earn(wins * coins * CoinRate, wins * exp * ExpRate);
        haul.Find(stage.DropId, wins);
        player.Count(Goal.Shows, shows);
        foreach (var unitId in UnitIds)
            player.ShowsByUnitId[unitId] = player.ShowsByUnitId.GetValueOrDefault(unitId) + wins;
    }

    double Bonus(ProduceCampaignType type) => Campaigns.Where(row => row.BonusType == type).Sum(row => row.BonusValue) / 100.0;

    ProduceStageStatistics Measure()
    {
        var logs = Enumerable.Range(0, SampleShows).Select(Play).ToList();
        var (seconds, won) = ((int)logs.Average(SlotSeconds), logs.Count(IsWin) / (double)SampleShows);
        var anHour = 3600 / seconds;
        return new()
        {
            average_battle_seconds = seconds,
            battle_count_per_hour = anHour,
            win_rate = (float)won,
            gained_money_per_hour = (int)(anHour * won * stage.AverageMoney * CoinRate),
            gained_exp_per_hour = (int)(anHour * won * stage.AverageExp * ExpRate),
        };
    }
}
