namespace Korvane.Services;

/// <summary>Passes that run for some days, with goods to collect on each.</summary>
static class SeasonTicketHandlers
{
    const int DaysToRenew = 3;

    static readonly Dictionary<int, Sheet.Line> Offers = Sheets.Read("SeasonTickets").ToDictionary(line => line.Whole("Id"));

    public static StageUpPassListResponse List(StageUpPassListRequest request, Call call) =>
        new() { list = [.. Offers.Keys.Select(id => Group(id, call))] };

    public static StageUpPassDetailResponse Detail(StageUpPassDetailRequest request, Call call) =>
        new() { pass_group = Group(request.pass_group_id, call), pass_list = [Pass(request.pass_group_id, call)] };

    /// <summary>Renewing adds to the days that are left.</summary>
    public static StageUpPassBuyResponse Buy(StageUpPassBuyRequest request, Call call)
    {
        var (id, running) = (request.pass_id, Running(request.pass_id, call));
        if (!Pass(id, call).is_allow_purchase)
            throw new Refusal("Korvane.StageUpPass.OutOfPurchasePeriodError");
        call.Ledger.Pay(Goods.SeaGlass(Offer(id).Whole("Price")));
        var days = Offer(id).Whole("Days");
        call.Player.Passes[id] =
            new() { EndsAt = running?.EndsAt.AddDays(days) ?? call.Now.EndOfDays(days), Purchases = 1 + (running?.Purchases ?? 0) };
        return new() { pass_id = id, pass_group = Group(id, call), pass_list = [Pass(id, call)] };
    }

    public static StageUpPassReceiveDailyBonusResponse Collect(StageUpPassReceiveDailyBonusRequest request, Call call)
    {
        var id = request.pass_id;
        if (Running(id, call) is null)
            throw new Refusal("Korvane.StageUpPass.OutOfBonusPeriodError");
        if (!call.Player.Today.CollectedPassIds.Add(id))
            throw new Refusal("Korvane.StageUpPass.AlreadyReceivedDailyBonusError");
        call.Ledger.Give(Offer(id).Goods());
        return new() { pass_group = Group(id, call), pass_list = [Pass(id, call)] };
    }

    public static StageUpPassPlayerPass[] Active(Call call) => [..
        from pass in call.Player.Passes
        where call.Now <= pass.Value.EndsAt
        select new StageUpPassPlayerPass
        {
            pass_id = pass.Key,
            expire_at = pass.Value.EndsAt.ToISOString(),
            is_daily_bonus_received = call.Player.Today.CollectedPassIds.Contains(pass.Key),
        }];

    static Sheet.Line Offer(int id) => Offers.GetValueOrDefault(id) ?? throw Refusal.Impossible($"There is no pass {id}.");

    static SeasonTicket? Running(int id, Call call) =>
        call.Player.Passes.GetValueOrDefault(id) is { } pass && call.Now <= pass.EndsAt ? pass : null;

    static StageUpPassPassGroup Group(int id, Call call) => new()
    {
        pass_group_id = id,
        resource_id = id,
        name = Offer(id).Words("Name").In(call.Player.Language),
        description = Offer(id).Words("Description").In(call.Player.Language),
        pass_type = (int)Enum.Parse<StageUpPassType>(Offer(id)["Type"]),
        payment_type = (int)StageUpPassPaymentType.hime,
        is_daily_bonus_receive = Running(id, call) is not null && !call.Player.Today.CollectedPassIds.Contains(id),
    };

    static StageUpPassPass Pass(int id, Call call)
    {
        var (offer, running) = (Offer(id), Running(id, call));
        return new()
        {
            pass_id = id,
            resource_id = id,
            stage_number = 1,
            receivable_days = offer.Whole("Days"),
            payment_item = Goods.SeaGlass(offer.Whole("Price")).ToRecord(),
            daily_rewards = [.. offer.Goods().Select(goods => goods.ToRecord())],
            is_pass_active = running is not null,
            is_allow_purchase = running is null || running.EndsAt.DaysSince(call.Now) < DaysToRenew,
            is_daily_bonus_received = call.Player.Today.CollectedPassIds.Contains(id),
            consecutive_purchased_count = running?.Purchases ?? 0,
            pass_expire_at = running?.EndsAt.ToISOString() ?? "",
        };
    }
}

public sealed class SeasonTicket
{
    public DateTimeOffset EndsAt { get; init; }

    /// <summary>Without a gap.</summary>
    public int Purchases { get; init; }
}

public sealed partial class Player
{
    /// <summary>By pass id.</summary>
    public Dictionary<int, SeasonTicket> Passes { get; init; } = [];

    /// <summary>What the running passes add up to.</summary>
    public int PassBuff(StageUpPassBuffType type, DateTimeOffset now) => (
        from pass in Passes
        where now <= pass.Value.EndsAt
        from buff in Tables.StageUpPassBuff.AllWith(row => row.EffectGroupId, Tables.StageUpPass.Row(pass.Key).EffectGroupId)
        where buff.BuffType == type
        select buff.BuffValue).Sum();
}

public sealed partial class Today
{
    public HashSet<int> CollectedPassIds { get; init; } = [];
}
