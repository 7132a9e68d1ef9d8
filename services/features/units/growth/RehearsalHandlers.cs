/*
 * Raises performers by rehearsals and by Billing. Top hands out a seed for each rehearsal item;
 * Execute charges for each report, has Replay repeat it from the stored seed, adds the points and
 * replaces the seeds that were used. Breakthrough needs a performer at full level and raises
 * Billing by one. PayAsAgreed is shared with the Duet handlers and compares the price with what
 * the client agreed to before charging.
 */
using Korvane.Town.Member.Lesson;

namespace Korvane.Services;

/// <summary>Rehearsals, which the client draws and which are drawn again here, and Top Billing.</summary>
static class RehearsalHandlers
{
    /// <summary>
    /// With nothing marked as used, stored seeds are given out again and only missing ones are
    /// drawn.
    /// </summary>
    public static UnitLessonTopResponse Top(UnitLessonTopRequest request, Call call) => new() { lesson_seeds = Seeds(call, used: []) };

    /// <summary>The performer is sent back only with a new level; the client counts mere points itself.</summary>
    public static UnitLessonExecutionResponse Execute(UnitLessonExecutionRequest request, Call call)
    {
        var (player, reports) = (call.Player, request.lesson_execution_infos);
        var performer = player.Performer(request.player_sub_unit_id);
        if (!player.HasUnlocked(PlayerRankBonusType.unlock_lesson) || performer.IsAtFullLevel)
            throw Refusal.Outdated("The performer cannot rehearse.");
        // Seeds are replaced only after the loop, so a second report on the same item would be
        // checked against a seed that had already been used.
        if (reports is [] || reports.DistinctBy(report => report.item_id).Count() < reports.Length)
            throw Refusal.Impossible("A report names each item that was used, and each once.");

        var levelBefore = performer.Lesson.StarLevel;
        foreach (var report in reports)
        {
            // Paid first, so that the count is one that the player could afford.
            call.Ledger.Pay(Goods.Item(report.item_id, report.execution_count));
            performer.LessonPoints = checked(performer.LessonPoints + Replay(player, report));
            player.Count(Goal.Rehearsals, report.execution_count);
        }
        return new()
        {
            lesson_seeds = Seeds(call, reports),
            updated_unit = performer.Lesson.StarLevel > levelBefore ? player.Describe(performer) : new(),
            hotdeals = LuckyFindHandlers.AfterRehearsal(performer, call),
        };
    }

    public static UnitBreakthroughResponse Breakthrough(UnitBreakthroughRequest request, Call call)
    {
        var player = call.Player;
        var performer = player.Performer(request.player_sub_unit_id);
        // The count in the request keeps a repeated call from paying twice: sent again with 2
        // after Billing has become 3, it is refused.
        if (request.current_breakthrough_count != performer.Billing || !performer.IsAtFullLevel
            || performer.Billing >= performer.Avatar.RaritySetting!.MaxBreakthroughCount)
            throw Refusal.Outdated("The performer's name cannot be painted larger now.");
        var price = BreakthroughCost.Of(performer.Unit, performer.Billing + 1, player.Quantity).ToUseItems();
        if (price is [])
            throw Refusal.Impossible("That Billing has no price.");
        // The Duet's Knacks were drawn from the list as it stood, and Apply adds them without
        // looking for duplicates, so a Knack drawn now could end up there twice.
        if (player.OpenDuet?.PerformerId == performer.Id)
            throw new Refusal(ErrorCodes.DuetWaits, "The Duet may be about to teach the Knack that the Billing brings.");
        call.Ledger.PayAsAgreed(price, request.use_items);

        performer.Billing++;
        // Billing has been raised by now, so this draws what the new number brings, not the old.
        performer.DrawWhatBillingBrings(performer.Billing, call.Dice);
        return new() { updated_unit = player.Describe(performer), link_skill_condition_unit_count = player.LinkableCount };
    }

    /// <summary>Refuses the call unless the player has agreed to exactly this price.</summary>
    public static void PayAsAgreed(this Ledger ledger, ItemEntity[] price, ItemEntity[] agreed)
    {
        static Goods ToGoods(ItemEntity item) => new((ItemType)item.type, item.id, item.quantity);
        // Order and number of entries count as well as type, id and quantity.
        if (!price.Select(ToGoods).SequenceEqual(agreed.Select(ToGoods)))
            throw new Refusal(ErrorCodes.PriceChanged, "That is not the price.");
        ledger.Pay(price.Select(ToGoods));
    }

    static int Replay(Player player, UnitLessonExecutionInfo report)
    {
        var seed = Array.Find(player.RehearsalSeeds, seed => seed.item_id == report.item_id);
        if (seed is null || report.execution_count == 0)
            throw Refusal.Outdated("No such rehearsals were begun.");
        var rehearsals = new LessonExecutionModel(seed);
        for (var count = 0; count < report.execution_count; count++)
            rehearsals.Lesson();
        var own = rehearsals.GetLessonInfo();
        // Points and final seed must both agree, so a wrong count of rehearsals shows even if the
        // points happen to match.
        return own.add_point == report.add_point && own.seed.SequenceEqual(report.seed)
            ? own.add_point
            : throw Refusal.Outdated("The rehearsals do not follow from their seed.");
    }

    static UnitLessonSeed[] Seeds(Call call, UnitLessonExecutionInfo[] used)
    {
        // Keeps the seeds that no report has used. The line below goes by the table of items, so a
        // seed whose item is no longer listed is dropped, and a used or missing one is drawn anew.
        var kept = call.Player.RehearsalSeeds.Where(seed => !used.Any(report => report.item_id == seed.item_id)).ToList();
        return call.Player.RehearsalSeeds = [.. Tables.LessonItem.Select(item => item.LessonConsumableItemId)
            .Select(id => kept.Find(seed => seed.item_id == id) ?? new() { item_id = id, seed = call.Dice.Seed() })];
    }
}
