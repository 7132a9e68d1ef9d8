/*
 * Works out how the player's cast fares in one scene and pays for it. A watched show is paid by
 * Reward, with amounts rolled by the dice. Absences and marathons are not fought show by show:
 * ShowsIn turns seconds into shows and wins by means of Pace, and PayAtOnce pays the scene's
 * average for them. Both ways end in Pay, which applies the bonuses and keeps the counts. The cast
 * is read when a Scene is made, and Pace and Harmonies are kept once worked out, so a changed
 * lineup needs a new Scene.
 */
using Korvane.Network.Models;
using Korvane.Services.Battles;
using Pellox.Network.Models;

namespace Korvane.Services;

/// <summary>The player's stage cast in one scene: how its shows go, and what they pay today.</summary>
sealed class Scene(Ledger ledger, Random dice, ProduceStageData stage)
{
    /// <summary>
    /// The win rate moves in steps of one twelfth. More shows would make it finer, but each is a
    /// whole fight to compute whenever a Scene first needs its Pace.
    /// </summary>
    const int SampleShows = 12;

    readonly Player player = ledger.Player;
    readonly Cast cast = ledger.Player.CastFor(GameMode.stage), guests = Opponents.OfShow(stage);
    readonly UnitPlayerSubUnit[] units = ledger.Player.Describe(ledger.Player.LineupFor(GameMode.stage));

    /// <summary>
    /// Distinct matters to Pay, which adds the wins once for each id here.
    /// </summary>
    public IEnumerable<int> UnitIds => units.Select(unit => unit.character.unit_id).Distinct();

    /// <summary>The troupe's knacks that raise the exp. Only those in the cast are at work.</summary>
    public PassiveSkillEffectivePassiveSkill[] ExpKnacks => [..
        from id in player.Troupe.SelectMany(performer => performer.KnackIds).Intersect(ExpEffects.Select(row => row.PassiveSkillId))
        select new PassiveSkillEffectivePassiveSkill { id = id, is_active = IsInCast(id) }];

    /// <summary>The Harmonies of the Chorus that raise what shows bring.</summary>
    public LinkSkillLevelData[] Harmonies => field ??= [..
        from harmony in DeckLinkSkill.ActiveFor(player.LineupFor(GameMode.stage).LinkedIds.Select(id => player.Performer(id).Avatar))
        where harmony.MemoriaSkill?.SkillEffect?.EffectType == MemoriaEffectType.stage_gain_rate_up
        select Tables.LinkSkillLevel.First(row => row.LinkSkillId == harmony.LinkSkillId && row.Level == harmony.Level)];

    /// <summary>Today's weekday bonuses.</summary>
    public IEnumerable<ProduceCampaignWeekdayData> Campaigns => Weekdays.CampaignsAt(ledger.Now);

    /// <summary>
    /// Judged by a few shows with fixed seeds, so that it stands still while the cast does. It is without bonuses: the client adds them.
    /// </summary>
    public ProduceStageStatistics Pace => field ??= Measure();

    /// <summary>
    /// ExpKnacks shows these and ExpRate adds them up, so both go by the same rows.
    /// </summary>
    static IEnumerable<PassiveSkillEffectData> ExpEffects =>
        Tables.PassiveSkillEffect.Where(effect => effect.PassiveLogicType == PassiveLogicType.produce_exp_up_rate);

    EffectiveLinkSkillModel Chorus => new(Array.ConvertAll(Harmonies, level => level.Id));

    double CoinRate => Rate(ProduceCampaignType.money) * (1 + Chorus.MoneyBonusPercentage / 100);

    /// <summary>
    /// The weekday's bonus multiplies the sum of all others: 50 percent by weekday and 20 by the
    /// pass alone give 1.5 * 1.2 = 1.8. The Genesis and knack bonuses are added undivided, so they
    /// are fractions, where 0.1 means a tenth more. Every Genesis row reached counts, not just the
    /// highest.
    /// </summary>
    double ExpRate => Rate(ProduceCampaignType.exp) * (1
        + Chorus.ExpBonusPercentage / 100
        + player.PassBuff(StageUpPassBuffType.produce_normal_stage_exp_up, ledger.Now) / 100.0
        + Tables.GenesisBonus.Where(row => row.GenesisCount <= player.FirstCastCount).Sum(row => row.ExpBonus)
        + ExpEffects.Where(row => IsInCast(row.PassiveSkillId)).Sum(row => double.Parse(row.Param1, DateTimeUtils.BaseCultureInfo)));

    public static bool IsWin(BattleBattleResult log) => log.battle_result_type == (int)BattleResultType.win;

    public static BattleBattleResource Resource(Player player, GameMode mode) =>
        new() { deck_name = player.LineupFor(mode).Name, opening_seconds = CommonSettingType.stage_opening_seconds.ToValue() };

    /// <summary>
    /// Measure passes the seeds 0 to 11, and a running show its own, with which its log can be
    /// worked out again.
    /// </summary>
    public BattleBattleResult Play(int seed) => Fight.Play(cast, guests, stage.MaxTurn, seed);

    /// <summary>From a show's beginning to its last blow.</summary>
    public static double FightSeconds(BattleBattleResult log) =>
        CommonSettingType.stage_opening_seconds.ToValue() + log.total_battle_milliseconds / 1000.0;

    /// <summary>From one show's beginning to the next one's.</summary>
    public double SlotSeconds(BattleBattleResult log) => Math.Max(
        stage.MinBattleSeconds,
        FightSeconds(log) + CommonSettingType.stage_ending_seconds.ToValue() + CommonSettingType.stage_cooldown_seconds.ToValue());

    public ProduceReward Reward(bool isWin)
    {
        var haul = new Haul(ledger, dice, stage);
        // The upper bound of Next is exclusive, hence the + 1 that lets the maximum come up.
        var (coins, exp) = (dice.Next(stage.MinMoney, stage.MaxMoney + 1), dice.Next(stage.MinExp, stage.MaxExp + 1));
        // A lost show has 0 wins: it earns no coins or exp, but still counts as a show.
        Pay(haul, shows: 1, wins: isWin ? 1 : 0, coins, exp);
        return haul.ToReward();
    }

    /// <summary>The shows of an absence, after the one that was left without being paid.</summary>
    public ProduceBatchBattleResult MakeUpFor(int seconds, Show? unpaid)
    {
        var (shows, wins) = ShowsIn(seconds);
        if (unpaid is not null)
        {
            (shows, wins) = (shows + 1, wins + (unpaid.IsWin ? 1 : 0));
            // ShowsIn has not seen this show's time, so its length is added only now, for the
            // total that is reported.
            seconds += (int)(unpaid.EndsAt - unpaid.StartedAt).TotalSeconds;
        }
        return shows == 0 ? new() : PayAtOnce(new Haul(ledger, dice, stage), shows, wins, seconds, rate: 1);
    }

    public ProduceBatchBattleResult PlayMarathon(int seconds, bool isByTicket)
    {
        var (shows, wins) = ShowsIn(seconds);
        // Comes on top of the usual coin and exp bonuses. Marathon and ticket campaigns multiply:
        // 50 and 20 percent give 1.8 with a ticket and 1.5 without.
        var rate = Rate(ProduceCampaignType.bulk_battle_reward) * (isByTicket ? Rate(ProduceCampaignType.bulk_battle_ticket) : 1);
        return PayAtOnce(new Haul(ledger, dice, stage, isMarathon: true), shows, wins, seconds, rate);
    }

    (int Shows, int Wins) ShowsIn(int seconds)
    {
        // Whole shows only; the remaining seconds bring nothing. At 50 seconds a show, 7200
        // seconds hold 144 shows, and a win rate of 0.75 makes 108 of them wins. Math.Round takes
        // a half to the even number, so 6 shows at that rate give 4 wins, not 5.
        var shows = seconds / Pace.average_battle_seconds;
        return (shows, (int)Math.Round(shows * Pace.win_rate));
    }

    ProduceBatchBattleResult PayAtOnce(Haul haul, int shows, int wins, int seconds, double rate)
    {
        // The rate raises coins and exp only; Pay looks for drops by the bare number of wins.
        Pay(haul, shows, wins, stage.AverageMoney * rate, stage.AverageExp * rate);
        return haul.ToBatch(shows, wins, seconds);
    }

    /// <summary>
    /// Takes coins and exp for a single win, before the scene's own bonuses.
    /// </summary>
    void Pay(Haul haul, int shows, int wins, double coins, double exp)
    {
        haul.Earn(wins * coins * CoinRate, wins * exp * ExpRate);
        haul.Find(stage.DropId, wins);
        // Lost shows count towards this goal, while the performers' counts below go up by wins
        // alone.
        player.Count(Goal.Shows, shows);
        foreach (var unitId in UnitIds)
            player.ShowsByUnitId[unitId] = player.ShowsByUnitId.GetValueOrDefault(unitId) + wins;
    }

    bool IsInCast(int knackId) => units.Any(unit => unit.character.passive_skill_ids.Contains(knackId));

    /// <summary>
    /// Bonuses of one type are added before they become a factor: 20 and 30 give 1.5, and no
    /// campaign gives 1.
    /// </summary>
    double Rate(ProduceCampaignType type) => 1 + Campaigns.Where(row => row.BonusType == type).Sum(row => row.BonusValue) / 100.0;

    ProduceStageStatistics Measure()
    {
        // Made into a list because it is gone through twice below; otherwise each fight would be
        // played again.
        var logs = Enumerable.Range(0, SampleShows).Select(Play).ToList();
        var (seconds, won) = ((int)logs.Average(SlotSeconds), logs.Count(IsWin) / (double)SampleShows);
        // Both divisions drop the fraction: an average of 47.9 seconds becomes 47, and 3600 / 47
        // gives 76 shows an hour.
        var anHour = 3600 / seconds;
        return new()
        {
            average_battle_seconds = seconds,
            battle_count_per_hour = anHour,
            win_rate = (float)won,
            gained_money_per_hour = (int)(anHour * won * stage.AverageMoney),
            gained_exp_per_hour = (int)(anHour * won * stage.AverageExp),
        };
    }
}
