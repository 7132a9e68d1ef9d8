/*
 * Plays, skips and sells further tries at a scene's Finale. Start fights it and, on a win, pays
 * through Win; Skip pays through Win without a fight, for scenes already cleared. Both call
 * CheckAllowance before anything is won, and it weighs today's wins against the free, bought and
 * ticketed ones that AddWins raises. ClearedScene and ClearedAt carry the progress from one fight
 * to the next.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>A lost Finale costs nothing; a win pays like one show, finds more and counts against the day's allowance.</summary>
static class FinaleHandlers
{
    const int FreeWins = 5;
    const int ShowsWorthOfExp = 20;

    /// <summary>
    /// Read once and keyed by stage id, so a stage listed twice would fail when the dictionary is
    /// built.
    /// </summary>
    static readonly Dictionary<int, Goods[]> FirstClears =
        Sheets.Read("FirstClears").ToDictionary(line => line.Whole("StageId"), line => line.Goods());

    public static ProduceBossStartResponse Start(ProduceBossStartRequest request, Call call)
    {
        var player = call.Player;
        var stage = ShowHandlers.OpenStage(call, request.stage_id);
        // Asked before the fight although only a win counts, so that a win always has room in the
        // allowance.
        CheckAllowance(player, wins: 1);
        // Kept in a variable because ClearedScene is raised below, while the answer still needs to
        // know whether this was the first win.
        var isFirst = stage.Number > player.ClearedScene;
        var guests = Opponents.OfFinale(stage);
        // Weakens the guests in place, so it must come before the fight. The days run from the
        // last first win, or from the player's start if there was none.
        if (isFirst)
            Tire(guests, call.Now.DaysSince(player.ClearedAt ?? player.StartedAt));
        var log = Fight.Play(player.CastFor(GameMode.boss), guests, stage.MaxTurn, call.Dice.Next());

        // Haul notes coins and exp when it is made, so it has to exist before anything is paid.
        // After a loss its reward shows no gain.
        var haul = new Haul(call.Ledger, call.Dice, stage);
        if (Scene.IsWin(log))
        {
            Win(haul, stage, player, times: 1);
            if (isFirst)
            {
                (player.ClearedScene, player.ClearedAt) = (stage.Number, call.Now);
                // The lookup throws for a stage without a row, so each scene that can be won needs
                // one in FirstClears.
                call.Ledger.Give(FirstClears[stage.Id]);
                // Comes on top of the share Win has already paid, so a first win brings 21 times
                // the average exp in all.
                haul.Earn(coins: 0, stage.AverageExp * ShowsWorthOfExp);
            }
        }
        return new()
        {
            hotdeals = isFirst && Scene.IsWin(log) ? LuckyFindHandlers.AfterFirstWin(stage, call) : [],
            started_at = call.Now.ToISOString(),
            started_boss_battle_stage_id = stage.Id,
            realtime_battle_resource = Scene.Resource(player, GameMode.boss),
            realtime_battle_result = log,
            reward = haul.ToReward(),
            today_clear_count = player.Today.FinaleWins,
        };
    }

    public static ProduceBossSkipResponse Skip(ProduceBossSkipRequest request, Call call)
    {
        var (player, stage) = (call.Player, Tables.ProduceStage.Row(request.stage_id));
        // Scene numbers rise with progress, so this one comparison covers everything up to the
        // last cleared scene.
        if (stage.Number > player.ClearedScene)
            throw Refusal.Impossible("Only a Finale that was won can be skipped.");
        if (request.challenge_count > CommonSettingType.max_challenge_and_lesson_skip_count.ToValue())
            throw Refusal.Impossible("So many Finales cannot be skipped at once.");
        CheckAllowance(player, PriceBands.Positive(request.challenge_count));
        var haul = new Haul(call.Ledger, call.Dice, stage);
        Win(haul, stage, player, request.challenge_count);
        return new() { reward = haul.ToReward(), today_clear_count = player.Today.FinaleWins };
    }

    public static ProduceBossAddChallengesResponse AddWins(ProduceBossAddChallengesRequest request, Call call)
    {
        var (today, count) = (call.Player.Today, PriceBands.Positive(request.quantity));
        var payment = (ProducePaymentType)request.payment_type;
        if (payment is not (ProducePaymentType.ticket or ProducePaymentType.coin))
            throw Refusal.Impossible("Further wins cost a ticket or Sea Glass.");
        // Tickets are used up before the counter rises, and they have no daily limit here, unlike
        // wins bought with Sea Glass.
        if (payment == ProducePaymentType.ticket)
        {
            ItemHandlers.Use(ItemHandlers.ItemFor(ConsumableItemEffectType.produce_boss_challenge_ticket), count, call);
            today.FinaleTickets += count;
        }
        else
        {
            // The limit holds for the day's total: with 2 bought and a limit of 3, asking for 2
            // more is refused whole.
            if (today.FinalesBought + count > VipBonusType.produce_boss_challenge_purchase_limit.TotalBonusValue(call.Player.PatronLevel))
                throw new Refusal(ErrorCodes.UsedUp, "No more wins can be bought today.");
            // The price is worked out from the number bought before this purchase, so the counter
            // may only rise afterwards.
            call.Ledger.PayForMore(Tables.ProduceBossChallengeRequiredCoin, today.FinalesBought, count);
            today.FinalesBought += count;
        }
        return new() { quantity = count, boss_status = Status(call.Player) };
    }

    public static ProduceBossPlayerStatus Status(Player player) => new()
    {
        daily_free_challenge_times = FreeWins,
        today_clear_count = player.Today.FinaleWins,
        today_purchased_challenge_count = player.Today.FinalesBought,
        today_used_challenge_ticket_count = player.Today.FinaleTickets,
    };

    static void CheckAllowance(Player player, int wins)
    {
        // With 5 wins and 1 bought, one more passes (6 > 6 is false) and two are refused.
        if (player.Today.FinaleWins + wins > FreeWins + player.Today.FinalesBought + player.Today.FinaleTickets)
            throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
    }

    /// <summary>
    /// Shared by Start and Skip, so a skipped Finale counts and pays like a fought one. Callers
    /// check the allowance first; nothing here does.
    /// </summary>
    static void Win(Haul haul, ProduceStageData stage, Player player, int times)
    {
        player.Today.FinaleWins += times;
        player.Count(Goal.Finales, times);
        // Multiplied as doubles and cut to whole numbers only once, in Earn.
        haul.Earn(stage.AverageMoney * (double)times, stage.AverageExp * (double)times);
        haul.Find(Tables.ProduceBossSetting.Row(stage.BossSettingId).DropId, times);
    }

    /// <summary>Nobody is stuck for good: after three nights, an unbeaten Finale is 5% weaker each day, at most 40%.</summary>
    static void Tire(Cast guests, int days)
    {
        // Up to day 2 the factor is 1, on day 3 it is 0.95, and from day 10 on it stays at 0.6.
        var left = 1 - 0.05 * Math.Clamp(days - 2, 0, 8);
        foreach (var stats in guests.Fighters.Select(guest => guest.Stats))
            (stats.max_hp, stats.max_attack) = ((int)(stats.max_hp * left), (int)(stats.max_attack * left));
    }
}

public sealed partial class Player
{
    /// <summary>The last scene whose Finale was won. A scene's number is its id.</summary>
    public int ClearedScene { get; set; }

    /// <summary>
    /// Null until a first win is recorded; Start then counts the days from StartedAt.
    /// </summary>
    public DateTimeOffset? ClearedAt { get; set; }
}

public sealed partial class Today
{
    public int FinaleWins { get; set; }
    public int FinalesBought { get; set; }
    public int FinaleTickets { get; set; }
}
