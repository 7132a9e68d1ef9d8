/*
 * Runs the busking: who stands in the street, what the gathered time pays and how Breath is handed
 * on. Assign books the time so far and sets the deck; PassTheHat turns the time into scores,
 * spends Breath on them, gives as much Glass and starts the clock again. Both ask IsHatDue and
 * Allowance first, with opposite answers to the former, so a due hat must be passed before the
 * deck can change. Backdate sets up the same state for a player who did not earn it by playing.
 */
namespace Korvane.Services;

/// <summary>Buskers gather time by the clock. Passing the hat turns it into Crated Glass, each piece paid with one Breath.</summary>
static class BuskingHandlers
{
    const int ScoreAGlass = 2000;
    const double ShareALevel = 0.1;

    public static EarnInfoResponse Info(EarnInfoRequest request, Call call) => new() { earn_produce_simple_latest_data = Latest(call) };

    public static EarnProduceDeckAssignmentResponse Assign(EarnProduceDeckAssignmentRequest request, Call call)
    {
        var (player, ids) = (call.Player, request.player_sub_unit_ids);
        // Takes the last row whose count has been reached, so the table must run from low to high.
        var room = Tables.PlayerEarnDeckSubUnitLimit.Last(row => row.UnitAwakenCount <= player.LampsLit).LimitMemberCount;
        // An id given twice leaves fewer distinct ids than places and is refused. An empty list is
        // accepted and clears the street.
        if (ids.Length > room || ids.Distinct().Count() < ids.Length)
            throw Refusal.Impossible($"There is room for {room} different buskers.");
        // ToList makes BuskerOf check every performer, so one with an unlit lamp is refused even
        // behind one without Breath.
        if (ids.Select(id => BuskerOf(player.Performer(id))).ToList().Exists(busker => busker.Breath < 1))
            throw new Refusal("Korvane.Earn.ProduceZeroTokenEnergyInEarnDeckError");

        // Otherwise the strongest could be brought in only for the passing of the hat.
        if (IsHatDue(call) || Allowance(player) < 1)
            throw new Refusal("Korvane.Earn.ProduceExchangeSecondsLimitForDeckAssignmentError");
        // Must come before the deck changes, because time only counts while somebody is playing.
        // The other way round, the hours of an empty street would be credited to the new buskers.
        player.Busking.Gather(call.Now);
        player.Busking.DeckIds = ids;
        return new();
    }

    public static EarnProduceExchangeResponse PassTheHat(EarnProduceExchangeRequest request, Call call)
    {
        var (player, busking) = (call.Player, call.Player.Busking);
        if (!IsHatDue(call) || Allowance(player) < 1)
            throw new Refusal("Korvane.Earn.ProduceReceivedExportHimeZeroError");
        // Time beyond today's allowance pays nothing and is not carried over: of 10000 seconds
        // with 3000 left, 3000 count, and the clock still restarts from 0.
        var seconds = Math.Min(busking.SecondsAt(call.Now), Allowance(player));
        // Hours, raised by a tenth for each level of expectation and then by the two bonuses: 7200
        // seconds at expectation 5 without bonuses give 2 * 1.5 = 3.
        var rate = seconds / 3600.0 * (1 + ShareALevel * Busking.ExpectationIn(player.CurrentScene))
            * (1 + new LampRound(player, call.Now).EarnBonusRate + CupHandlers.Open(call).EarnBonusRate);
        var deck = Array.ConvertAll(busking.DeckIds, player.Performer);
        // Scores are taken before Breath is spent, since a busker with none left has no pull.
        var scores = Array.ConvertAll(deck, performer => (int)(Busking.PullOf(player, performer) * rate));
        // ToArray makes SpendBreath run exactly once for each busker. The result is read several
        // times, and a lazy query would spend again each time.
        var given = deck.Zip(scores, SpendBreath).ToArray();
        call.Ledger.Give(new Goods(ItemType.export_hime, 0, given.Sum(one => one.before_token_energy - one.after_token_energy)));

        // Booked before the answer is built, which reports the remaining allowance.
        player.Today.BuskingSecondsClaimed += seconds;
        (busking.GatheredSeconds, busking.GatheredAt) = (0, call.Now);
        // One exhausted busker sends the whole deck home, in keeping with Assign, which takes
        // nobody without Breath.
        if (given.Any(one => one.after_token_energy == 0))
            busking.DeckIds = [];
        return new()
        {
            consumption_token_energies = given,
            score = scores.Sum(),
            player_sub_units = Busking.RecordsOf(deck),
            earn_deck_player_sub_unit_ids = busking.DeckIds,
            earn_produce_simple_latest_data = Latest(call),
            earn_receive_limit_seconds = Allowance(player),
        };
    }

    public static EarnProduceRecoverTokenEnergyResponse Recover(EarnProduceRecoverTokenEnergyRequest request, Call call)
    {
        var (player, most) = (call.Player, CommonSettingType.token_energy_limit.ToValue());
        var (taker, giver) = (player.Performer(request.base_player_sub_unit_id), player.Performer(request.consumed_player_sub_unit_id));
        var (busker, breath) = (BuskerOf(taker), BuskerOf(giver).Breath);
        // The taker must have room and the giver something to give, and nobody can hand Breath to
        // themselves.
        if (taker == giver || breath < 1 || busker.Breath >= most)
            throw Refusal.Outdated("No Breath can be handed on between these two.");
        // Anything above the limit is lost: with a limit of 200, 150 and 80 make 200.
        busker.Breath = Math.Min(most, busker.Breath + breath);
        return new()
        {
            removed_player_equipment_ids = player.SendOff([giver.Id], request.is_confirmed),
            player_earn_produce_sub_unit = Busking.RecordOf(taker),
        };
    }

    public static EarnProduceSimpleLatestData Latest(Call call) => new()
    {
        token_power = call.Player.Busking.DeckIds.Sum(id => Busking.PullOf(call.Player, call.Player.Performer(id))),
        total_seconds = call.Player.Busking.SecondsAt(call.Now),
    };

    /// <summary>The seconds for which the hat can still be passed today.</summary>
    public static int Allowance(Player player) =>
        CommonSettingType.earn_produce_total_seconds_exchange_limit.ToValue() - player.Today.BuskingSecondsClaimed;

    /// <summary>For a player with a game behind them: lit lamps with all kinds of Breath, and a hat that is worth passing.</summary>
    public static void Backdate(Player player, DateTimeOffset now, int lamps)
    {
        int[] breaths = [0, 50, 100, 160];
        var cast = player.Lineups.Values.SelectMany(lineup => lineup.Places.Concat(lineup.LinkedIds)).ToHashSet();
        // False sorts before true, so performers with the small lamp come last and TakeLast
        // prefers them.
        var spare = player.Troupe.Where(performer => !cast.Contains(performer.Id)).OrderBy(performer => performer.Unit.IsLiteAwaken);
        foreach (var (performer, breath) in spare.TakeLast(breaths.Length).Zip(breaths))
            player.LightLamp(performer, performer.Unit.IsLiteAwaken).Breath = breath;
        // Lights enough to reach the wanted total, but at least enough for the deck: with 10
        // wanted and 3 lit, max(5, 7) = 7. ToList fixes the choice before lighting changes what
        // the filter tests. At least two performers must be found, as the first two are adjusted
        // below.
        var first = player.Troupe.Where(performer => performer is { Unit.IsAwaken: true, Busker: null })
            .Take(Math.Max(lamps / 2, lamps - player.LampsLit)).ToList();
        first.ForEach(performer => player.LightLamp(performer, isLite: false));
        (first[0].Busker!.Level, first[1].Busker!.Breath) = (Tables.EarnLevel[^1].Level, breaths[1]);
        player.Busking.DeckIds = [.. first.Take(lamps / 2).Select(performer => performer.Id)];
        // The deck is already set, so these 19 hours count as playing time, up to the limit in
        // SecondsAt.
        player.Busking.GatheredAt = now.AddHours(-19);
    }

    static Busker BuskerOf(Performer performer) => performer.Busker ?? throw Refusal.Impossible($"The lamp of {performer.Id} is not lit.");

    /// <summary>
    /// An empty street is never due, however many seconds are still booked.
    /// </summary>
    static bool IsHatDue(Call call) => call.Player.Busking is { DeckIds: not [] } busking
        && busking.SecondsAt(call.Now) >= CommonSettingType.earn_exchange_interval_seconds.ToValue();

    static EarnProduceConsumptionTokenEnergy SpendBreath(Performer performer, int score)
    {
        var busker = BuskerOf(performer);
        var before = busker.Breath;
        // Rounds up to whole Breath: a score of 0 costs 0, 1 to 2000 cost 1, and 2001 costs 2. A
        // busker with 3 left and a score of 9000 pays 3, not 5, and brings only 3 Glass.
        busker.Breath = Math.Max(0, before - (score + ScoreAGlass - 1) / ScoreAGlass);
        return new() { player_sub_unit_id = performer.Id, before_token_energy = before, after_token_energy = busker.Breath };
    }
}
