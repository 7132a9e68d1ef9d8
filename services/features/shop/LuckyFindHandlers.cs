/*
 * Makes one-day offers from the LuckyFinds sheet and sells them for Sea Glass. A long absence, a
 * stage win or a performer at full level leads to Offer, which either adds a find to
 * Player.LuckyFinds and returns its record, or returns an empty array. Buy and Open work on that
 * same list, and IsOpen decides for both whether a find still counts. A find's id is its place in
 * the list and also picks its line in the sheet, so finds must not be removed.
 */
namespace Korvane.Services;

/// <summary>Offers that stay for a day. They are rare: none in a player's first days, and at most one a week.</summary>
static class LuckyFindHandlers
{
    const int DaysOfPeace = 3;
    const int ScenesBetween = 5;
    const int LeastBilling = 3;

    static readonly TimeSpan Stay = TimeSpan.FromDays(1), Pause = TimeSpan.FromDays(7), LongAbsence = TimeSpan.FromHours(8);
    static readonly List<Sheet.Line> Stock = Sheets.Read("LuckyFinds");

    public static HotdealBuyResponse Buy(HotdealBuyRequest request, Call call)
    {
        // An unknown id, a find already bought and one past its day all end in the same refusal.
        if (call.Player.LuckyFinds.Find(find => find.Id == request.player_hotdeal_history_id) is not { } find || !IsOpen(find, call))
            throw new Refusal("Korvane.Hotdeal.PurchasedError");
        var line = LineOf(find);
        // If paying throws, nothing has been given and the find is still unbought.
        call.Ledger.Pay(Goods.SeaGlass(line.Whole("Price")));
        call.Ledger.Give(line.Goods());
        find.IsBought = true;
        return new() { player_hotdeal_history_id = find.Id };
    }

    public static HotdealHotdealProduct[] Open(Call call) =>
        [.. call.Player.LuckyFinds.Where(find => IsOpen(find, call)).Select(find => Describe(find, call))];

    public static HotdealHotdealProduct[] AfterAbsence(TimeSpan away, Call call) =>
        away >= LongAbsence ? Offer(HotdealTriggerType.player_rank_up, call) : [];

    /// <summary>
    /// Stages 5, 10 and 15 qualify; stage 7 leaves a remainder of 2 and brings nothing.
    /// </summary>
    public static HotdealHotdealProduct[] AfterFirstWin(ProduceStageData stage, Call call) =>
        stage.Number % ScenesBetween == 0 ? Offer(HotdealTriggerType.boss_clear, call) : [];

    public static HotdealHotdealProduct[] AfterRehearsal(Performer performer, Call call) =>
        performer is { IsAtFullLevel: true, Billing: >= LeastBilling } ? Offer(HotdealTriggerType.star_level, call) : [];

    static HotdealHotdealProduct[] Offer(HotdealTriggerType trigger, Call call)
    {
        var finds = call.Player.LuckyFinds;
        // The week runs from when a find was made, whether or not it was bought.
        if (call.Now.DaysSince(call.Player.StartedAt) < DaysOfPeace || finds.Exists(find => call.Now - find.MadeAt < Pause))
            return [];
        finds.Add(new() { Id = finds.Count + 1, Trigger = trigger, MadeAt = call.Now });
        return [Describe(finds[^1], call)];
    }

    static bool IsOpen(LuckyFind find, Call call) => !find.IsBought && call.Now.IsWithin(find.MadeAt, find.MadeAt + Stay);

    /// <summary>
    /// Ids start at 1 and wrap round the sheet: with 4 lines, find 4 takes index 3 and find 5 takes
    /// index 0 again.
    /// </summary>
    static Sheet.Line LineOf(LuckyFind find) => Stock[(find.Id - 1) % Stock.Count];

    static HotdealHotdealProduct Describe(LuckyFind find, Call call)
    {
        var line = LineOf(find);
        return new()
        {
            player_hotdeal_history_id = find.Id,
            hotdeal_id = line.Whole("Id"),
            trigger_type = (int)find.Trigger,
            comment = line.Words("Comment").In(call.Player.Language),
            end_at = (find.MadeAt + Stay).ToISOString(),
            hotdeal_items = [.. line.Goods().Select(goods => goods.ToRecord())],
            payment_item = new() { item_type = (int)ItemType.hime, quantity = line.Whole("Price") },
        };
    }
}

public sealed class LuckyFind
{
    public int Id { get; init; }
    public HotdealTriggerType Trigger { get; init; }
    public DateTimeOffset MadeAt { get; init; }
    public bool IsBought { get; set; }
}

public sealed partial class Player
{
    /// <summary>All that were ever offered.</summary>
    public List<LuckyFind> LuckyFinds { get; init; } = [];
}
