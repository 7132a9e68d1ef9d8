/*
 * Lists the player's parcels, waiting or received, and hands over those that the client asks for.
 * A parcel stays in the one list on the player and moves from waiting to history when ReceivedAt
 * is set. Receive gives the goods, welcomes performers and then cuts the history to its limit;
 * Received and Waiting supply the newest-first order for the answers.
 */
namespace Korvane.Services;

static class PresentHandlers
{
    const int PageSize = 20;
    const int HistorySize = 100;

    public static PresentListResponse List(PresentListRequest request, Call call)
    {
        // The whole tab is gathered before paging, so that total_count is not just that of the
        // page.
        var waiting = Waiting(call, request.type);
        return new()
        {
            type = request.type,
            total_count = waiting.Count,
            presents = [.. waiting.Skip(request.offset).Take(PageSize).Select(parcel => Describe(parcel, call))],
        };
    }

    public static PresentHistoryResponse History(PresentHistoryRequest request, Call call) => new()
    {
        presents = [.. Received(call.Player).Take(HistorySize).Select(parcel => Describe(parcel, call))],
    };

    /// <summary>A performer for whom there is no room keeps waiting.</summary>
    public static PresentReceiveResponse Receive(PresentReceiveRequest request, Call call)
    {
        var player = call.Player;
        // Parcels already received are left out, so asking twice gives nothing twice. The list
        // holds on to the rest, including those that can't be handed over, because the answer
        // reports on them below.
        var asked = player.Parcels.FindAll(parcel => request.present_ids.Contains(parcel.Id) && parcel.ReceivedAt is null);
        List<Performer> joined = [];
        foreach (var parcel in asked.Where(parcel => parcel.IsWaiting(call.Now) && (parcel.UnitId == 0 || !player.IsTroupeFull)))
        {
            // The loop's filter is asked parcel by parcel, so whoever has just joined counts when
            // the next performer's turn comes: with one place left, the first of two gets in and
            // the other keeps waiting.
            parcel.ReceivedAt = call.Now;
            call.Ledger.Give(parcel.Goods);
            if (parcel.UnitId != 0)
                joined.Add(parcel.Transfer is { } transfer ? player.Welcome(transfer, call.Now) : player.Welcome(parcel.UnitId, call.Now));
        }
        // The set is complete before the removal starts, so the list is not changed while it is
        // being read. Waiting parcels are never in it.
        player.Parcels.RemoveAll(Received(player).Skip(HistorySize).ToHashSet().Contains);
        return new()
        {
            type = request.type,
            total_count = Waiting(call, request.type).Count,
            has_expired = asked.Exists(parcel => parcel.ExpiresAt < call.Now),
            received_present_ids = [.. asked.Where(parcel => parcel.ReceivedAt is not null).Select(parcel => parcel.Id)],
            received_sub_units = [.. joined.Select(player.Describe)],
            received_player_breed_sub_units = [.. joined.Select(DuetHandlers.RecordOf)],
            received_earn_produce_sub_units = Busking.RecordsOf(joined),
            link_skill_condition_unit_count = player.LinkableCount,
        };
    }

    /// <summary>
    /// Parcels received in one call share their time, so the id settles their order.
    /// </summary>
    static IEnumerable<Parcel> Received(Player player) =>
        player.Parcels.Where(parcel => parcel.ReceivedAt is not null).OrderByDescending(parcel => (parcel.ReceivedAt, parcel.Id));

    static List<Parcel> Waiting(Call call, int tab) => [..
        call.Player.Parcels.Where(parcel => (int)parcel.Kind == tab && parcel.IsWaiting(call.Now))
            .OrderByDescending(parcel => (parcel.SentAt, parcel.Id))];

    /// <summary>
    /// A parcel with a performer always shows a quantity of 1. Its costume and talent come from the
    /// transfer if there is one, or else are the performer's first costume and the normal talent.
    /// </summary>
    static PresentPresent Describe(Parcel parcel, Call call) => new()
    {
        id = parcel.Id,
        message = parcel.Message.In(call.Player.Language),
        item_type = (int)parcel.Goods.Type,
        item_id = parcel.Goods.Id,
        item_quantity = parcel.UnitId == 0 ? (int)parcel.Goods.Quantity : 1,
        inserted_at = parcel.SentAt.ToISOString(),
        expire_at = parcel.ExpiresAt?.ToISOString() ?? "",
        received_at = parcel.ReceivedAt?.ToISOString() ?? "",
        sub_unit = parcel.UnitId == 0
            ? new()
            : new()
            {
                unit_id = parcel.UnitId,
                avatar_id = parcel.Transfer?.AvatarId ?? Performer.Costumes(parcel.UnitId)[0].Id,
                talent_type = (int)(parcel.Transfer?.Talent ?? UnitTalentType.normal),
            },
    };
}
