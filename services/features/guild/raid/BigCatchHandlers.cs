/*
 * Serves the guild's Big Catch: its status, a played turn, and a skip that repeats the last
 * damage. Battle and Skip both pass through Admit, which checks the day and the kind of try
 * without using anything up, and end in Haul, which charges, records and rewards the turn. The
 * tries left are not stored but counted by BigCatch from the player's Catches, so the order of
 * steps around adding a turn matters. Status mostly reads, but it can also pay out a catch that
 * has been landed.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

static class BigCatchHandlers
{
    const int FreshSeconds = 60;
    const int LongestLog = 40;
    /// <summary>
    /// Last week's ranking still reads turns that can be almost 14 days old, so a shorter memory
    /// would drop the player's own from it.
    /// </summary>
    const int DaysKept = 15;
    const int DamagePerAttack = 60;
    const double BigHitRate = 1.5;

    /// <summary>The odds of the boxes, from the plainest up.</summary>
    static readonly double[] BoxOdds = [45, 30, 16, 7, 2];

    public static GuildRaidStatusResponse Status(GuildRaidStatusRequest request, Call call)
    {
        var (player, guild, bigCatch) = (call.Player, call.Player.OwnGuild(), new BigCatch(call.Player, call.Now));
        var boss = bigCatch.Boss ?? throw new Refusal("Korvane.Maintenance.GuildRaidMaintenanceError");
        // Two days feed the damage log, while the total and the ranking below take today's part
        // alone.
        var recent = bigCatch.Of(call.Now.DayStart.AddDays(-1), days: 2).FindAll(one => one.GuildId == guild.Id);
        var today = recent.FindAll(one => one.At >= call.Now.DayStart);
        var damage = today.Sum(one => one.Damage);
        // Sorting comes before DistinctBy, which keeps the first turn it meets of each person, and
        // so their best. The places are numbered after that.
        GuildRaidDailyMaxDamageRanking[] best = [.. today.OrderByDescending(one => one.Damage).DistinctBy(one => one.Who)
            .Select((one, index) => new GuildRaidDailyMaxDamageRanking
            {
                ranking = index + 1, attack_player = Angler(one, player), attacked_at = one.At.ToISOString(), damage = one.Damage,
            })];
        // Building this reply has an effect: PayIfLanded posts the share and clears HookedCatch,
        // so the reward dialog shows once. The guild is compared first, so a catch hooked in
        // another guild is not paid from here and stays hooked.
        return new()
        {
            boss = new() { boss_id = boss.Id, boss_date = bigCatch.Date, total_damage = damage, total_hp = bigCatch.Size },
            info = new()
            {
                can_join_battle = bigCatch.CanJoin,
                battle_joinable_at = call.Now.DayStart.AddDays(bigCatch.CanJoin ? 0 : 1).ToISOString(),
                remaining_challenge_count = bigCatch.TriesLeft,
                remaining_weekly_challenge_count = bigCatch.SpareTriesLeft,
                max_damage = player.BestCatch,
                is_show_ranking_reward_dialog = (player.UnseenDailyPlaces ?? player.UnseenWeeklyPlaces) is not null,
                is_show_reward_dialog =
                    player.HookedCatch?.GuildId == guild.Id && CatchPrizes.PayIfLanded(player, call.Now),
            },
            daily_max_damage_rankings = best,
            my_daily_max_damage_ranking = Array.Find(best, line => line.attack_player.player_id == player.Id) ?? new(),
            damage_logs = [.. recent.OrderByDescending(one => one.At).Take(LongestLog).Select(one =>
                new GuildRaidDamageLog { attack_player = Angler(one, player), attacked_at = one.At.ToISOString(), damage = one.Damage })],
            last_owner_guild_raid_battle_history_damage = bigCatch.LastDamage,
            request_interval_seconds = FreshSeconds,
        };
    }

    public static GuildRaidBattleResponse Battle(GuildRaidBattleRequest request, Call call)
    {
        var (bigCatch, isSpare) = Admit(request.boss_date, request.consume_type, call);
        // The old best is read now because Haul raises BestCatch, and the record is judged against
        // this value.
        var (player, before) = (call.Player, call.Player.BestCatch);
        var lineup = player.LineupFor(GameMode.guild_raid);
        // Index runs before the empty places are dropped, so a pull keeps its place in the line:
        // items 5, 0, 7 give positions 0 and 2. Zip pairs by order alone, which relies on Fighters
        // following the filled places without gaps.
        GuildRaidDamageResult[] pulls = [.. lineup.Places.Take(Cast.FrontSize).Index().Where(place => place.Item != 0)
            .Zip(player.CastOf(lineup).Fighters, (place, fighter) => Pull(fighter, place.Index, bigCatch, call.Dice))];
        var damage = pulls.Sum(pull => pull.damage);
        return new()
        {
            damage_results = pulls,
            before_max_damage = before,
            is_new_record = damage > before,
            guild_hunt_rewards = Haul(bigCatch, damage, isSpare, call),
            guild_raid_participation_player_reward_ids = [.. Tables.GuildRaidParticipationReward.Select(row => row.Id)],
        };
    }

    public static GuildRaidBattleSkipResponse Skip(GuildRaidBattleSkipRequest request, Call call)
    {
        var (bigCatch, isSpare) = Admit(request.boss_date, request.consume_type, call);
        var damage = bigCatch.LastDamage;
        // LastDamage is 0 when there is no turn this week to repeat. A different number means that
        // the client shows an older turn. No try is lost by this refusal, as the turn is counted
        // in Haul.
        if (damage == 0 || damage != request.last_owner_guild_raid_battle_history_damage)
            throw Refusal.Outdated("That is not the player's last damage.");
        return new()
        {
            total_damage = damage,
            before_max_damage = call.Player.BestCatch,
            guild_hunt_rewards = Haul(bigCatch, damage, isSpare, call),
            guild_raid_participation_player_reward_ids = [.. Tables.GuildRaidParticipationReward.Select(row => row.Id)],
        };
    }

    /// <summary>
    /// Decides whether the turn may be taken and whether it is a spare one. The date must be that
    /// of the current game day, so a turn begun before the day changed is refused.
    /// </summary>
    static (BigCatch BigCatch, bool IsSpare) Admit(string date, int consumeType, Call call)
    {
        call.Player.OwnGuild();
        var bigCatch = new BigCatch(call.Player, call.Now);
        if (date != bigCatch.Date)
            throw new Refusal("Korvane.Guild.RaidBossFinishedError");
        // The number from the request is cast unchecked. An unknown kind, a player who cannot join
        // and a kind with no tries left all fall to the last arm.
        return (GuildRaidChallengeCountConsumeType)consumeType switch
        {
            GuildRaidChallengeCountConsumeType.daily when bigCatch is { CanJoin: true, TriesLeft: > 0 } => (bigCatch, false),
            GuildRaidChallengeCountConsumeType.weekly when bigCatch is { CanJoin: true, SpareTriesLeft: > 0 } => (bigCatch, true),
            _ => throw new Refusal(ErrorCodes.UsedUp, "The player has no such try."),
        };
    }

    static GuildRaidDamageResult Pull(Fighter fighter, int position, BigCatch bigCatch, Random dice)
    {
        var (unit, stats) = (Tables.SubUnit.Row(fighter.Card.unit_id), fighter.Stats);
        // Schedule cannot be null here: Admit demands CanJoin, which needs a Boss, and the Boss is
        // reached through the Schedule.
        var bonus = bigCatch.Schedule!.BonusRateOf(unit.WeaponType, unit.ElementType);
        // The chance grows with critical against max_attack and stays between 0.1 and 0.5: 800
        // against 1000 gives 0.2. Math.Max keeps a max_attack of 0 from dividing by zero.
        var isBig = dice.NextDouble() < Math.Clamp(0.25 * stats.critical / Math.Max(1, stats.max_attack), 0.1, 0.5);
        // Next leaves out its upper bound, hence the + 1. An attack of 100 with a bonus of 0.5 and
        // a big hit gives 60 * 100 * 1.5 * 1.5 = 13500.
        var damage = DamagePerAttack * dice.Next(stats.min_attack, stats.max_attack + 1) * (1 + bonus) * (isBig ? BigHitRate : 1);
        return new() { position = position, is_critical = isBig, damage = Math.Max(1, (long)damage) };
    }

    /// <summary>Counts the turn and gives what comes up with the line.</summary>
    /// <returns>What was in the boxes.</returns>
    static int[] Haul(BigCatch bigCatch, long damage, bool isSpare, Call call)
    {
        var player = call.Player;
        // Must come before the turn is added, because FreeSparesLeft counts Catches. At the week's
        // third spare it still reads 1 and costs nothing; after the add it would read 0 and charge
        // a line.
        if (isSpare && bigCatch.FreeSparesLeft == 0)
            call.Ledger.Pay(Goods.Item(BigCatch.LineId, 1));
        // The day's first turn hooks the catch with its guild, boss and size, so this too must run
        // before the add. Later turns leave it alone, and a catch already landed and cleared is
        // not hooked again that day.
        if (!player.Catches.Exists(one => one.At.GameDate == call.Now.GameDate))
            player.HookedCatch = new(call.Now.DayStart, player.GuildId, bigCatch.Boss!.Id, bigCatch.Size);
        player.Catches.RemoveAll(one => call.Now.DaysSince(one.At) > DaysKept);
        player.Catches.Add(new(call.Now, player.GuildId, damage, IsSpare: isSpare));
        player.BestCatch = Math.Max(player.BestCatch, damage);
        player.Count(Goal.BigCatches);
        // One box for each row whose TotalDamage is exceeded, not just met: with rows at 100, 200
        // and 300, a damage of 200 gives one box. The odds are indexed by the distance of the
        // rarity from n, so n takes 45.
        GuildHuntRewardData[] finds = [.. Tables.GuildHuntDamage.Where(row => damage > row.TotalDamage)
            .Select(_ => call.Dice.Draw(Tables.GuildHuntReward, row => BoxOdds[row.Rarity - GuildHuntRarity.n]))];
        // Given for taking the turn, whatever its damage.
        call.Ledger.Give(
            Tables.GuildRaidParticipationReward.Select(row => new Goods(row.RewardType, row.RewardItemId, row.RewardQuantity)));
        call.Ledger.Give(finds.Select(row => new Goods(row.RewardType, row.RewardItemId, row.RewardQuantity)));
        return [.. finds.Select(row => row.Id)];
    }

    static GuildRaidAttackPlayer Angler(Catch turn, Player player)
    {
        // The player's turns carry the number 0 and townsfolk are numbered from 1, so no match
        // means the player, and each value below falls back to theirs.
        var mate = Townsfolk.People.FirstOrDefault(person => person.Number == turn.Who);
        var profile = mate?.Profile ?? player.Profile;
        return new()
        {
            player_id = mate?.Id ?? player.Id,
            name = mate?.Name.In(player.Language) ?? player.Name,
            profile_icon_id = profile.IconId,
            profile_icon_frame_id = profile.IconFrameId,
        };
    }
}
