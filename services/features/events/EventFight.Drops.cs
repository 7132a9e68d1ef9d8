/*
 * Pays out an event fight: tries, drops, experience and the prize for a quick win. Play calls Pay
 * once the fight is over and has paid, while Skip stands alone and repeats the drops without a
 * fight. Both go through Drop, which gives to the ledger and raises Player.Exp, so each notes the
 * experience beforehand and takes the ledger's changes afterwards.
 */
namespace Korvane.Services;

sealed partial class EventFight
{
    /// <summary>
    /// Rolled once for each group of random rewards, not for each item in it.
    /// </summary>
    const double ChanceOfAFind = 0.4;

    /// <summary>The drops of so many wins at a quest that was won before, without the fights.</summary>
    public GameEventSkipResult Skip(int times)
    {
        // Refusals come first, before anything is dropped.
        engagement.Open().Tries.Spend(times);
        var before = Player.Exp;
        for (var time = 0; time < times; time++)
            Drop(isFirst: false);
        Player.Count(Goal.EventWins, times);
        return new()
        {
            execution_count = times,
            before_exp = before,
            after_exp = Player.Exp,
            drop_items = Call.Ledger.TakeChanges(),
            item_gain_bonus_rates = Result.item_gain_bonus_rates,
        };
    }

    void Pay()
    {
        var cleared = engagement.Progress.Cleared;
        engagement.Tries.Spend();
        // The order matters: TryAdd enters the quest as cleared, so a fight whose damage counts
        // but stays at 80 percent must not reach it. The 0 stands for cleared without a grade.
        Result.is_first_clear_reward = DamageRate >= 100 && cleared.TryAdd(quest.Id, 0);
        Drop(Result.is_first_clear_reward);
        (Result.drop_items, Result.after_exp) = (Call.Ledger.TakeChanges(), Player.Exp);
        if (DamageRate >= 100)
            Player.Count(Goal.EventWins);
        // Beyond this the fight was won, so the quest already has its entry in cleared.
        if (CountsDamage || quest.GradeFor(Result.battle_log.turn_logs.Length) is not { } grade)
            return;

        (Result.has_clear_turn, Result.clear_turn, Result.battle_score) =
            (true, Result.battle_log.turn_logs.Length, (int)grade.BattleScore);
        // The lowest score is kept: after 5, a 3 replaces it and a 7 doesn't. 0 is no score yet
        // and always gives way.
        if (cleared[quest.Id] == 0 || grade.BattleScore < cleared[quest.Id])
            cleared[quest.Id] = grade.BattleScore;
        IReward prize = grade;
        Call.Ledger.Give(new Goods(prize.ItemType, prize.ItemId, prize.ItemQuantity));
        Result.score_reward = Call.Ledger.TakeChanges().FirstOrDefault() ?? new();
    }

    void Drop(bool isFirst)
    {
        var (setting, level) = (quest.Setting, engagement.Level);
        var rewards = engagement.Type.ClearRewardsAll().Where(reward =>
            reward.RewardGroupId == setting.NormalClearRewardGroupId || isFirst && reward.RewardGroupId == setting.FirstClearRewardGroupId);
        // Runs lazily, so the dice fall while the loop below goes through the finds; going through
        // them twice would roll again. A group that passes gives one pick.
        var finds = setting.RandomRewardsAll().GroupBy(find => find.RewardGroupId)
            .Where(_ => Call.Dice.NextDouble() < ChanceOfAFind)
            .Select(group => Call.Dice.Pick([.. group]));
        var costumes = Player.Describe(Lineup).Select(unit => unit.character.avatar_id).ToList();
        var bonus = new EventBonus(engagement);
        foreach (var reward in rewards.Concat(finds))
        {
            var rate = bonus.RateFor(reward, costumes, PresentBonusRate);
            var quantity = reward.CorrectedItemQuantity(quest.CorrectionGroupId, level);
            // Halves round to the even number: 10 at a rate of 0.25 is 12.5 and gives 12, while 30
            // gives 38.
            Call.Ledger.Give(new Goods(reward.ItemType, reward.ItemId, (long)Math.Round(quantity * (1.0 + rate))));
            NoteBonus(reward, rate, bonus.RateFor(reward, costumes, presentRate: 0));
        }
        Result.present_bonus_rate = PresentBonusRate;
        Player.Exp += (long)(quest.Exp * (quest.CorrectionAt(engagement.Type, level)?.CorrectExpRate ?? 1));
    }

    /// <summary>
    /// Notes an item's first rate only, so repeated drops, as in Skip, add no second entry.
    /// </summary>
    void NoteBonus(IGameEventReward reward, float rate, float postcardRate)
    {
        if (rate <= 0
            || Result.item_gain_bonus_rates.Any(noted => noted.item_type == (int)reward.ItemType && noted.item_id == reward.ItemId))
            return;
        Result.item_gain_bonus_rates =
            [.. Result.item_gain_bonus_rates, new() { item_type = (int)reward.ItemType, item_id = reward.ItemId, rate = rate }];
        Result.point_memoria_bonus_rate = Math.Max(Result.point_memoria_bonus_rate, postcardRate);
    }
}
