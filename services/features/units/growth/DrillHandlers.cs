/*
 * Trains performers by drawing each drill from a seed that the player's record keeps, one for each
 * kind of training. Status hands the seeds out; Passing and Submit send back what the client did
 * with one, and Replay repeats it; Skip draws here without a report. Each way asks Admit for the
 * price of a step and ends in Settle, which charges and saves. Passing leaves the seed where the
 * drawing stopped, so that the run can go on, while Submit and Skip replace it. DrillRank and
 * ReportedDrillRank decide which rank sets the price.
 */
using Korvane.Town.Member.Training;
using Four = Korvane.Town.Member.Training.TrainingMemberParameterModel;

namespace Korvane.Services;

/// <summary>Drills. The client draws them, and every report is drawn again here before it counts.</summary>
static class DrillHandlers
{
    /// <summary>Far more than lie between two reports; it only keeps a forged one from holding the services up.</summary>
    const int MostStepsInAReport = 5000;

    /// <summary>
    /// Asking again gives the same seeds, now assigned to this performer, as SeedFor draws only
    /// those that are missing. Both ranks are brought up to the present, so drills begun from here
    /// are priced by it.
    /// </summary>
    public static UnitTrainingStatusResponse Status(UnitTrainingStatusRequest request, Call call)
    {
        var performer = call.Player.Performer(request.player_sub_unit_id);
        (call.Player.DrillRank, call.Player.ReportedDrillRank) = (call.Player.Rank, call.Player.Rank);
        return new()
        {
            before_base_parameter = ToRecord(performer.DrilledFour),
            max_base_parameter = ToRecord(performer.LimitFour),
            training_seeds = [.. Tables.UnitTraining.Select(rank => SeedFor(performer, rank.Id, call))],
        };
    }

    public static UnitTrainingPassingResponse Passing(UnitTrainingPassingRequest request, Call call)
    {
        Replay(call, request.training_seed, request.execution, request.training_type, request.use_item_type, request.use_item_id);
        return new();
    }

    public static UnitTrainingSubmitResponse Submit(UnitTrainingSubmitRequest request, Call call)
    {
        var performer =
            Replay(call, request.training_seed, request.execution, request.training_type, request.use_item_type, request.use_item_id);
        return new()
        {
            training_seeds = [Reseed(call, performer, request.training_seed.training_id)],
            updated_units = [call.Player.Describe(performer)],
            character_rank_unit_conditions = [DrillCount(call.Player, performer.UnitId)],
        };
    }

    /// <summary>Successes are kept and failures put back. It stops at the limits, and charges only for what it has drawn.</summary>
    public static UnitTrainingSkipResponse Skip(UnitTrainingSkipRequest request, Call call)
    {
        var performer = call.Player.Performer(request.player_sub_unit_id);
        var price = Admit(call.Player, performer, request.training_id, UnitTrainingType.skip, request.use_item_type, request.use_item_id);
        var (current, limits) = (performer.DrilledFour, performer.LimitFour);
        if (request.execution_count is < 1 or > Constants.SkipAutoMaxExecutedCount)
            throw Refusal.Impossible($"{request.execution_count} drills cannot be skipped.");
        if (current.Reaches(limits))
            throw Refusal.Outdated("The performer has reached their limits.");

        var drills = new TrainingExecutionModel(SeedFor(performer, request.training_id, call));
        var (steps, successes) = (0, 0);
        for (; steps < request.execution_count && !current.Reaches(limits); steps++)
        {
            // A draw with a loss is dropped but still counts as a step: ten steps with three
            // losses cost ten and give seven successes.
            if (drills.Draw(current, limits) is { HasLoss: false } change)
                (current, successes) = (current + change, successes + 1);
        }
        Settle(call, performer, current, price, steps);
        // The successes are in current by now, so before_base_parameter carries the values
        // reached, not those from before the skip.
        return new()
        {
            before_base_parameter = ToRecord(current),
            max_base_parameter = ToRecord(limits),
            executed_count = steps,
            success_count = successes,
            training_seeds = [Reseed(call, performer, request.training_id)],
            updated_units = [call.Player.Describe(performer)],
            character_rank_unit_conditions = [DrillCount(call.Player, performer.UnitId)],
        };
    }

    public static CharacterCharacterRankUnitCondition DrillCount(Player player, int unitId) => new()
    {
        character_rank_condition_type = (int)CharacterRankConditionType.required_training_count,
        sub_unit_id = unitId,
        value = player.DrillsByUnitId.GetValueOrDefault(unitId),
    };

    static Performer Replay(Call call, UnitTrainingSeed reported, bool[] execution, int type, int itemType, int itemId)
    {
        var performer = call.Player.Performer(reported.player_sub_unit_id);
        var price = Admit(call.Player, performer, reported.training_id, (UnitTrainingType)type, itemType, itemId);
        // Both ids must match: once SeedFor has passed the seed to another performer, a report for
        // the former one is refused.
        var own = call.Player.DrillSeeds.Find(seed => (seed.player_sub_unit_id, seed.training_id) == (performer.Id, reported.training_id));
        if (own is null || execution.Length is 0 or > MostStepsInAReport)
            throw Refusal.Outdated("No such drills were begun.");

        var (drills, current, limits, hasFailed) = (new TrainingExecutionModel(own), performer.DrilledFour, performer.LimitFour, false);
        foreach (var isKept in execution)
        {
            // Each draw is given the values reached so far, so the steps must be repeated in order
            // and with the same choices. A change that isn't kept is still paid for.
            var change = drills.Draw(current, limits);
            hasFailed |= change.HasLoss;
            if (isKept)
                current += change;
        }
        // The reported seed is the state after the last drill, so it can be compared only when the
        // drawing is done. Storing it lets the next report go on from there.
        own.seed = drills.GetUnitTrainingSeed().seed;
        if (!own.seed.SequenceEqual(reported.seed))
            throw Refusal.Outdated("The drills do not follow from their seed.");
        Settle(call, performer, current, price, execution.Length);
        // A failure ends a run. The next may have begun before this report, at the price of the rank that the player had then.
        if (hasFailed)
            call.Player.DrillRank = call.Player.ReportedDrillRank;
        // Must follow the step above, which needs the older value. Say both ranks are 10 and the
        // player reaches 11 during a run: a report without a loss is charged at 10 and sets this
        // to 11; the next, with a loss, is still charged at 10, and only then does DrillRank
        // become 11.
        call.Player.ReportedDrillRank = call.Player.Rank;
        return performer;
    }

    /// <summary>The price of one step, if the player may drill that way with that item.</summary>
    static Goods Admit(Player player, Performer performer, int trainingId, UnitTrainingType type, int itemType, int itemId)
    {
        var rank = Tables.UnitTraining.Row(trainingId);
        // The type may be a bare number cast by Replay, so it need not be a defined member. The
        // player must meet the higher of the two Patron levels.
        if (!player.HasUnlocked(PlayerRankBonusType.unlock_training) || !Enum.IsDefined(type)
            || player.PatronLevel < Math.Max(rank.RequiredVipLevel(), type.RequiredVipLevel()))
            throw Refusal.Impossible("This drill is not open to the player.");
        // Until a rank has been fixed, the present one counts. The client picks which payment to
        // use, but the quantity is the one listed here.
        foreach (var (payment, id, quantity) in rank.Payments(performer.UnitId, player.DrillRank ?? player.Rank))
        {
            if (((int)payment, id) == (itemType, itemId))
                return new(payment, id, quantity);
        }
        throw Refusal.Impossible("That item does not pay for this drill.");
    }

    static void Settle(Call call, Performer performer, Four reached, Goods price, int steps)
    {
        var player = call.Player;
        call.Ledger.Pay(price.Times(steps));
        // Must keep the order in which ToFour reads the array back.
        performer.Drilled = [reached.Strength, reached.Agility, reached.Intelligence, reached.Vitality];
        player.Count(Goal.Drills, steps);
        player.DrillsByUnitId[performer.UnitId] = player.DrillsByUnitId.GetValueOrDefault(performer.UnitId) + steps;
    }

    static UnitTrainingSeed SeedFor(Performer performer, int trainingId, Call call)
    {
        // Looked up by training alone, so a seed passes unchanged from one performer to the next,
        // and switching performers brings no new draw.
        var seed = call.Player.DrillSeeds.Find(seed => seed.training_id == trainingId) ?? Reseed(call, performer, trainingId);
        seed.player_sub_unit_id = performer.Id;
        return seed;
    }

    /// <summary>
    /// Removes the old seed whoever held it, which keeps one for each training, and fixes the price
    /// of the coming run at the present rank.
    /// </summary>
    static UnitTrainingSeed Reseed(Call call, Performer performer, int trainingId)
    {
        var seed = new UnitTrainingSeed { player_sub_unit_id = performer.Id, training_id = trainingId, seed = call.Dice.Seed() };
        call.Player.DrillSeeds.RemoveAll(old => old.training_id == trainingId);
        call.Player.DrillSeeds.Add(seed);
        (call.Player.DrillRank, call.Player.ReportedDrillRank) = (call.Player.Rank, call.Player.Rank);
        return seed;
    }

    static UnitTrainingStatus ToRecord(Four four) => new()
    {
        strength = four.Strength,
        agility = four.Agility,
        intelligence = four.Intelligence,
        vitality = four.Vitality,
        training_value = four.TrainingValue,
    };
}
