/*
 * Serves the galley, where seated performers gain drill points while the Stew Pot empties. Look,
 * Seat, Choose, Use and UseMany first call Stir, which settles the time since the last stirring
 * with the seats and suppers as they were, and they send its gains in the answer. Seats and pot
 * may change only after that, or the past hours would be reckoned by the new state. Buy and Extend
 * do not stir: one deals only with the ledger, the other only makes the pot larger.
 */
namespace Korvane.Services;

static class GalleyHandlers
{
    const int GainAnHour = 4;

    /// <summary>
    /// Initializers run from top to bottom, so Stir must stay first: the gauge, suppers and slots
    /// below it have to be read after it.
    /// </summary>
    public static BackstageResponse Look(BackstageRequest request, Call call) => new()
    {
        updated_sub_units = Stir(call),
        gauge = call.Player.Galley.Gauge,
        box_lunches = call.Player.Galley.SupperRecords,
        slots = Slots(call.Player),
        parameter_up_rate_by_flower_stand = RateOf(call.Player.OwnGuild()),
    };

    public static BackstageUnitChangeResponse Seat(BackstageUnitChangeRequest request, Call call)
    {
        var (player, galley, gains) = (call.Player, call.Player.Galley, Stir(call));
        // An index outside the list gives no slot and is refused like a closed one.
        if (Slots(player).ElementAtOrDefault(request.slot_index) is not { is_open: true })
            throw Refusal.Outdated($"Seat {request.slot_index} is not open.");
        // The seat is cleared first, so that id 0 simply leaves it empty and a performer may be
        // seated again where they already sat.
        galley.Seats.Remove(request.slot_index);
        if (request.sub_unit_id != 0)
        {
            var performer = player.Performer(request.sub_unit_id);
            if (galley.Seats.Values.Any(seat => seat.PerformerId == performer.Id))
                throw Refusal.Outdated("Nobody takes two seats.");
            galley.Seats[request.slot_index] = new() { PerformerId = performer.Id, Parameter = (UnitParameterType)performer.Unit.UnitType };
        }
        return new() { updated_sub_units = gains, gauge = galley.Gauge, box_lunches = galley.SupperRecords, slots = Slots(player) };
    }

    public static BackstageUnitParameterChangeResponse Choose(BackstageUnitParameterChangeRequest request, Call call)
    {
        var (galley, gains, parameter) = (call.Player.Galley, Stir(call), (UnitParameterType)request.parameter_type);
        // Only this range is let through because a seat subtracts strength from its parameter to
        // get the index into Drilled and DrillLimits.
        if (!galley.Seats.TryGetValue(request.slot_index, out var seat)
            || parameter is < UnitParameterType.strength or > UnitParameterType.vitality)
            throw Refusal.Outdated("The seat is empty, or that does not grow by eating.");
        // A new seat starts with no gain, so a fraction of a point earned for one parameter does
        // not pass to another.
        galley.Seats[request.slot_index] = new() { PerformerId = seat.PerformerId, Parameter = parameter };
        return new() { updated_sub_units = gains, gauge = galley.Gauge, box_lunches = galley.SupperRecords, slots = Slots(call.Player) };
    }

    public static BackstageBoxLunchUseResponse Use(BackstageBoxLunchUseRequest request, Call call)
    {
        var (galley, gains) = (call.Player.Galley, Stir(call));
        Serve(Tables.BackstageBoxLunch.Row(request.box_lunch_id), 1, call);
        return new() { updated_sub_units = gains, gauge = galley.Gauge, box_lunches = galley.SupperRecords };
    }

    public static BackstageBoxLunchBulkUseResponse UseMany(BackstageBoxLunchBulkUseRequest request, Call call)
    {
        var (galley, gains) = (call.Player.Galley, Stir(call));
        foreach (var item in request.box_lunch_list.Where(item => item.quantity != 0))
        {
            // Suppers are named here by their consumable item, whereas Use names the row of the
            // supper itself.
            var supper = Tables.BackstageBoxLunch.FirstOrDefault(row => row.ConsumableItemId == item.id)
                ?? throw Refusal.Impossible($"Item {item.id} is no supper.");
            // A quantity too large for an int becomes the largest int instead of wrapping round to
            // some other number.
            Serve(supper, PriceBands.Positive(int.CreateSaturating(item.quantity)), call);
        }
        return new() { updated_sub_units = gains, gauge = galley.Gauge, box_lunches = galley.SupperRecords };
    }

    public static BackstageBoxLunchBuyResponse Buy(BackstageBoxLunchBuyRequest request, Call call)
    {
        call.Player.OwnGuild();
        var (supper, count) = (Allowed(Tables.BackstageBoxLunch.Row(request.box_lunch_id), call), PriceBands.Positive(request.quantity));
        call.Ledger.Pay(new Goods(supper.NeedsItemType, supper.NeedsItemId, supper.NeedsItemQuantity).Times(count));
        // Buying only puts the item in the player's hands; the pot is filled when Serve takes it
        // back.
        call.Ledger.Give(Goods.Item(supper.ConsumableItemId, count));
        return new();
    }

    public static BackstageGaugeExtendResponse Extend(BackstageGaugeExtendRequest request, Call call)
    {
        call.Player.OwnGuild();
        var (galley, before) = (call.Player.Galley, call.Ledger.Spendable(ItemType.hime, 0));
        call.Ledger.PayForMore(Tables.BackstageExtendGauge, galley.Extensions, request.extend_gauge_count);
        // The price is found from what PayForMore took: 500 before and 300 after make 200.
        // Extensions grows only if that matches what the client showed, and PayForMore needs the
        // old number of extensions.
        if (before - call.Ledger.Spendable(ItemType.hime, 0) != request.needs_coin_quantity_for_check)
            throw new Refusal(ErrorCodes.PriceChanged, "That is not the price that the player has seen.");
        galley.Extensions += request.extend_gauge_count;
        return new() { gauge = galley.Gauge };
    }

    /// <summary>
    /// The percentages are added up before they multiply: 10 and 15 make 4 an hour into 5. What
    /// suppers bring is reckoned later, in the galley.
    /// </summary>
    static float RateOf(Guild guild) =>
        GainAnHour * (1 + guild.ValuesOf(FlowerStandUnlockEffectType.backstage_parameter_up_percentage).Sum() / 100f);

    static BackstageUpdatedSubUnit[] Stir(Call call) => call.Player.Galley.Stir(call.Player, RateOf(call.Player.OwnGuild()), call.Now);

    static BackstageBoxLunchData Allowed(BackstageBoxLunchData supper, Call call) =>
        call.Player.PatronLevel >= supper.OpenVipLevel ? supper : throw Refusal.Impossible("That supper is for higher Patrons.");

    static void Serve(BackstageBoxLunchData supper, int count, Call call)
    {
        // Allowed runs before Pay, so a supper refused for the Patron level costs nothing.
        call.Ledger.Pay(Goods.Item(Allowed(supper, call).ConsumableItemId, count));
        call.Player.Galley.Add(supper, count);
    }

    /// <summary>One for every seat that a tree can bring.</summary>
    static BackstageSlot[] Slots(Player player) => [.. Tables.FlowerStandUnlockEffect
        .Where(effect => effect.UnlockEffectType == FlowerStandUnlockEffectType.backstage_add_slot_count)
        .SelectMany(effect => Enumerable.Repeat(effect, effect.Value))
        .Select((effect, index) =>
        {
            // The index runs on over all the effects: one worth two seats and then one worth a
            // single seat make 0, 1 and 2. It is also the key of Galley.Seats, so the order of the
            // table's rows decides which seat is which.
            var slot = new BackstageSlot
            {
                slot_index = index,
                is_open = player.OwnGuild().LevelOf(effect.FlowerStandId) >= effect.Level,
                opened_flower_stand_id = effect.FlowerStandId,
                opened_flower_stand_level = effect.Level,
            };
            if (!player.Galley.Seats.TryGetValue(index, out var seat))
                return slot;
            // Stir has by now removed the seats of those no longer in the Troupe, which is why
            // Slots is called after it.
            var performer = player.Performer(seat.PerformerId);
            (slot.sub_unit_id, slot.parameter_type) = (performer.Id, (int)seat.Parameter);
            (slot.parameter_value, slot.max_parameter_value) = (seat.ValueOf(performer), seat.LimitOf(performer));
            // Room does not go below 0, so a value above its limit also counts as full.
            slot.is_max_parameter = seat.RoomOf(performer) == 0;
            return slot;
        })];
}
