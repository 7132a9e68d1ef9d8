/*
 * Works out what a player can buy, renew and collect in one group of season tickets. The ladder is
 * the group's offers in sheet order, and the player's tickets are read from Player.Passes. Nothing
 * is cached: LastEnd gives the streak, the streak decides what Held returns, and OnOffer, Buy and
 * the records build on that. A purchase changes all of these, so Buy must read the old state
 * before it stores the new ticket.
 */
namespace Korvane.Services;

/// <summary>
/// One kind of Season Ticket, as it stands for the caller. A single ticket can be renewed in its last days. On a ladder the next can be
/// bought once the last has run out, and whoever waits too long begins again at the bottom.
/// </summary>
sealed class TicketCounter
{
    /// <summary>
    /// With 3 days left by DaysSince a single ticket is not yet on offer; with 2 it is.
    /// </summary>
    const int DaysToRenew = 3;
    const int DaysToClimb = 7;

    static readonly List<Sheet.Line> Kinds = Sheets.Read("SeasonTicketKinds");
    static readonly List<Sheet.Line> Offers = Sheets.Read("SeasonTickets");

    readonly Call call;
    readonly Sheet.Line kind;
    readonly List<Sheet.Line> ladder;

    TicketCounter(Sheet.Line kind, Call call) =>
        (this.call, this.kind, ladder) = (call, kind, Offers.FindAll(offer => offer.Whole("Group") == kind.Whole("Id")));

    public int Id => kind.Whole("Id");

    /// <summary>A higher step is on offer, for a while.</summary>
    public bool CanClimb => IsLadder && OnOffer is { } offer && offer != ladder[0];

    public StageUpPassPassGroup Group => new()
    {
        pass_group_id = Id,
        resource_id = kind.Whole("Picture"),
        name = kind.Words("Name").In(call.Player.Language),
        description = kind.Words("Description").In(call.Player.Language),
        pass_type = (int)Type,
        payment_type = (int)StageUpPassPaymentType.hime,
        is_daily_bonus_receive = ladder.Exists(offer => IsRunning(offer) && !IsCollected(offer)),
    };

    public StageUpPassPass[] Passes => [.. ladder.Select(Describe)];

    StageUpPassType Type => Enum.Parse<StageUpPassType>(kind["Type"]);
    bool IsLadder => Type == StageUpPassType.stage_up;
    /// <summary>
    /// Max skips offers without a ticket. When there are none at all, default puts the end in the
    /// year 1, so no streak is running.
    /// </summary>
    DateTimeOffset LastEnd => ladder.Max(offer => call.Player.Passes.GetValueOrDefault(IdOf(offer))?.EndsAt) ?? default;
    DateTimeOffset StreakEnd => LastEnd.AddDays(IsLadder ? DaysToClimb : 0);
    bool IsInStreak => call.Now <= StreakEnd;

    /// <summary>
    /// The first offer below its limit wins, and a limit of 0 never fills up. On a ladder with
    /// limits 1, 1 and 0, buying the first step once makes the second the offer when the first has
    /// run out. After the streak Held gives null for each step, and the first is on offer again.
    /// </summary>
    Sheet.Line? OnOffer => call.Now <= LastEnd && (IsLadder || LastEnd.DaysSince(call.Now) >= DaysToRenew)
        ? null
        : ladder.Find(offer => offer.Whole("Limit") is var limit && (limit == 0 || (Held(offer)?.Purchases ?? 0) < limit));

    public static IEnumerable<TicketCounter> All(Call call) => Kinds.Select(kind => new TicketCounter(kind, call));

    public static TicketCounter OfGroup(int groupId, Call call) =>
        All(call).FirstOrDefault(counter => counter.Id == groupId) ?? throw Refusal.Impossible($"There is no group of passes {groupId}.");

    public static TicketCounter OfPass(int passId, Call call) => OfGroup(OfferOf(passId).Whole("Group"), call);

    /// <summary>Renewing adds to the days that are left.</summary>
    public void Buy(int passId, ItemEntity shownPurse)
    {
        var offer = OfferOf(passId);
        if (!call.Player.HasOpened(StageLocks.StageUpPass))
            throw new Refusal("Korvane.Shop.NotSatisfyOpenConditionsError");
        if (offer != OnOffer)
            throw new Refusal("Korvane.StageUpPass.OutOfPurchasePeriodError");
        var price = Goods.SeaGlass(offer.Whole("Price"));
        call.Ledger.RequireAsShown([price], shownPurse);
        call.Ledger.Pay(price);
        var (held, days) = (Held(offer), offer.Whole("Days"));
        var endsAt = IsRunning(offer) ? held!.EndsAt.AddDays(days) : call.Now.EndOfDays(days);
        // Tickets of a broken streak have to go. The new end starts a streak again, and an old
        // ticket for step 2 would then count as held, with its old purchases.
        if (!IsInStreak)
            ladder.ForEach(step => call.Player.Passes.Remove(IdOf(step)));
        call.Player.Passes[passId] = new() { EndsAt = endsAt, Purchases = 1 + (held?.Purchases ?? 0) };
    }

    public void Collect(int passId)
    {
        if (!IsRunning(OfferOf(passId)))
            throw new Refusal("Korvane.StageUpPass.OutOfBonusPeriodError");
        if (!call.Player.Today.CollectedPassIds.Add(passId))
            throw new Refusal("Korvane.StageUpPass.AlreadyReceivedDailyBonusError");
        call.Ledger.Give(OfferOf(passId).Goods());
    }

    static int IdOf(Sheet.Line offer) => offer.Whole("Id");

    static Sheet.Line OfferOf(int passId) =>
        Offers.Find(offer => IdOf(offer) == passId) ?? throw Refusal.Impossible($"There is no pass {passId}.");

    /// <summary>
    /// Outside the streak a ticket still lying in Passes counts as not held, so its purchases start
    /// from 0 again.
    /// </summary>
    SeasonTicket? Held(Sheet.Line offer) => IsInStreak ? call.Player.Passes.GetValueOrDefault(IdOf(offer)) : null;

    /// <summary>
    /// Without a held ticket the comparison is with null, which gives false.
    /// </summary>
    bool IsRunning(Sheet.Line offer) => call.Now <= Held(offer)?.EndsAt;

    bool IsCollected(Sheet.Line offer) => call.Player.Today.CollectedPassIds.Contains(IdOf(offer));

    /// <summary>
    /// step counts from 0 along the ladder: the third offer has step 2, stage_number 3 and the
    /// kind's picture number plus 2.
    /// </summary>
    StageUpPassPass Describe(Sheet.Line offer, int step) => new()
    {
        pass_id = IdOf(offer),
        resource_id = kind.Whole("Picture") + step,
        stage_number = step + 1,
        has_stage_up_period = step > 0,
        receivable_days = offer.Whole("Days"),
        payment_item = Goods.SeaGlass(offer.Whole("Price")).ToRecord(),
        daily_rewards = [.. offer.Goods().Select(goods => goods.ToRecord())],
        is_pass_active = IsRunning(offer),
        is_allow_purchase = offer == OnOffer,
        is_daily_bonus_received = IsCollected(offer),
        consecutive_purchase_limit = offer.Whole("Limit"),
        consecutive_purchased_count = Held(offer)?.Purchases ?? 0,
        pass_expire_at = IsRunning(offer) ? Held(offer)!.EndsAt.ToISOString() : "",
        purchase_expire_at = CanClimb && offer == OnOffer ? StreakEnd.ToISOString() : "",
    };
}
