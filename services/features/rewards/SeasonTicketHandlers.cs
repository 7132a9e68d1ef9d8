/*
 * Answers the requests about season tickets and tells other code which tickets are running. The
 * rules for buying and collecting lie in TicketCounter: a request finds its counter, lets it act
 * if need be, and reads the answer from it. Tickets are kept in Player.Passes, and the day's
 * collections in Today.CollectedPassIds.
 */
namespace Korvane.Services;

/// <summary>Passes that run for some days, with goods to collect on each.</summary>
static class SeasonTicketHandlers
{
    public static StageUpPassListResponse List(StageUpPassListRequest request, Call call) =>
        new() { list = [.. TicketCounter.All(call).Select(counter => counter.Group)] };

    public static StageUpPassDetailResponse Detail(StageUpPassDetailRequest request, Call call)
    {
        var counter = TicketCounter.OfGroup(request.pass_group_id, call);
        return new() { pass_group = counter.Group, pass_list = counter.Passes };
    }

    public static StageUpPassBuyResponse Buy(StageUpPassBuyRequest request, Call call)
    {
        var counter = TicketCounter.OfPass(request.pass_id, call);
        counter.Buy(request.pass_id, request.current_item_info);
        // Group and Passes are worked out at each read, so after Buy they already show the new
        // ticket.
        return new() { pass_id = request.pass_id, pass_group = counter.Group, pass_list = counter.Passes };
    }

    public static StageUpPassReceiveDailyBonusResponse Collect(StageUpPassReceiveDailyBonusRequest request, Call call)
    {
        var counter = TicketCounter.OfPass(request.pass_id, call);
        counter.Collect(request.pass_id);
        return new() { pass_group = counter.Group, pass_list = counter.Passes };
    }

    public static int[] GroupsToClimb(Call call) =>
        [.. TicketCounter.All(call).Where(counter => counter.CanClimb).Select(counter => counter.Id)];

    /// <summary>
    /// A ticket that has run out can stay in Passes until a later purchase replaces or clears it,
    /// so the end is checked here. The last moment still counts as running, as in TicketCounter.
    /// </summary>
    public static StageUpPassPlayerPass[] Active(Call call) => [..
        from pass in call.Player.Passes
        where call.Now <= pass.Value.EndsAt
        select new StageUpPassPlayerPass
        {
            pass_id = pass.Key,
            expire_at = pass.Value.EndsAt.ToISOString(),
            is_daily_bonus_received = call.Player.Today.CollectedPassIds.Contains(pass.Key),
        }];
}

/// <summary>
/// Not changed once made: Buy stores a new ticket with the new end and count.
/// </summary>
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
    /// <summary>
    /// Collect relies on Add returning false for a pass already in the set.
    /// </summary>
    public HashSet<int> CollectedPassIds { get; init; } = [];
}
