/*
 * Carries a Duet between two performers through a result that is saved between calls. Prepare
 * checks both, charges the player, draws the result and stores it as OpenDuet; Continue previews
 * it without changing the lead; Choose clears it and then applies it or leaves it. Prepare refuses
 * while a result waits, and the other two refuse while none does. Apply alone writes a result to a
 * performer, and Continue runs it on a copy. RecoverCount and EndRest undo, for a price, the count
 * and the rest that Prepare puts on the partner.
 */
using Korvane.Town.Breed;
using Korvane.Town.Member.Training;

namespace Korvane.Services;

/// <summary>Duets: paid for and drawn in one call, taken or left in another. The partner stays, and rests their voice.</summary>
static class DuetHandlers
{
    const int MostBundlesAtOnce = 3;
    const int MostBundlesEver = 30;

    /// <summary>Of their own, for a performer who is left as they were.</summary>
    const int StubsForKeeping = 10;

    static readonly TimeSpan VoiceRest = TimeSpan.FromHours(8);

    public static void Share(PlayerInitializeResponse response, Call call)
    {
        response.player_breed_sub_units = [.. call.Player.Troupe.Select(RecordOf)];
        response.is_breeding = call.Player.OpenDuet is not null;
    }

    public static UnitBreedTopResponse Top(UnitBreedTopRequest request, Call call)
    {
        var lead = Lead(call.Player, request.base_player_sub_unit_id);
        return new()
        {
            current_training_value = lead.DrilledFour.TrainingValue,
            max_training_value = lead.LimitFour.TrainingValue,
            is_enable_crystal_bonus = lead.Duets.StubBundles < MostBundlesEver,
            freeplay_executed_count_with_advertisement = call.Player.Today.FreeDuets,
            breed_value_duplication_rates = [..
                from other in call.Player.Troupe
                where other != lead
                select new UnitBreedTopResponseBreedValueDuplicationRates { psid = other.Id, rate = DuetDraw.Likeness(lead, other) }],
        };
    }

    public static UnitBreedPreparationResponse Prepare(UnitBreedPreparationRequest request, Call call)
    {
        var player = call.Player;
        var (lead, partner) = (Lead(player, request.base_sub_unit_id), player.Performer(request.consumed_sub_unit_id));
        // A second Duet would overwrite the one that waits, which has been paid for. The training
        // needed is reckoned from limits that already include the gains of earlier Duets.
        if (player.OpenDuet is not null
            || lead.DrilledFour.TrainingValue < TrainingRules.RequiredForBreeding(lead.Avatar.Rarity, lead.LimitFour.TrainingValue))
            throw Refusal.Outdated("The performer is not ready for a Duet.");
        // A rest that ends at this very moment no longer holds the partner back, nor does a
        // missing one, as comparing null gives false. The next count must have a row: if the table
        // ended at 5, a partner with a count of 5 would be refused until RecoverCount sets it to
        // 0.
        if (partner == lead || partner.Billing < CommonSettingType.unit_breed_consumed_breakthrough_count.ToValue()
            || partner.Duets.RestsUntil > call.Now || GaugeAt(partner.Duets.TimesPartnered + 1) is null)
            throw Refusal.Outdated("The partner cannot sing.");

        // The song is priced by the lead's Level, so it must be paid before the Level rises below.
        // The later payments can still refuse after this one, which relies on the call being a
        // transaction.
        PayForTheSong(request, lead, call);
        PayStubs(request.unit_crystal_sub_unit_ids, lead, call.Ledger);
        var dropId = PayDrop(request.consume_support_item_list, lead, call.Ledger);
        var draw = new DuetDraw(lead, partner, call.Dice);
        player.OpenDuet = draw.Sing(request.unit_crystal_sub_unit_ids, dropId);
        // The Level, the partner's count and rest, and the tally by unit stay as set here whether
        // the result is taken or left.
        lead.Duets.Level++;
        partner.Duets.TimesPartnered++;
        partner.Duets.RestsUntil = call.Now + VoiceRest;
        player.DuetsByUnitId[lead.UnitId] = player.DuetsByUnitId.GetValueOrDefault(lead.UnitId) + 1;

        // Reads the result back from OpenDuet, so that must be set by now. Continue makes no use
        // of its request, hence the empty one.
        var outcome = Continue(new(), call);
        return new()
        {
            before_max_base_parameter = outcome.before_max_base_parameter,
            after_max_base_parameter = outcome.after_max_base_parameter,
            after_max_base_parameter_without_crystal_bonus = Limits(lead, draw.Gains([])),
            after_battle_skill_level_ids = outcome.after_battle_skill_level_ids,
            after_passive_skill_ids = outcome.after_passive_skill_ids,
            after_sub_equipment_slots = outcome.after_sub_equipment_slots,
            after_talent_type = outcome.after_talent_type,
            base_player_breed_sub_unit = RecordOf(lead),
            consumed_player_breed_sub_unit = RecordOf(partner),
            character_rank_unit_conditions = [DuetCount(player, lead.UnitId)],
        };
    }

    public static UnitBreedContinueResponse Continue(UnitBreedContinueRequest request, Call call)
    {
        var duet = Open(call.Player);
        var lead = call.Player.Performer(duet.PerformerId);
        // Apply edits the list of Knacks in place, so the sketch needs its own, or a mere preview
        // would change the lead. Drilled can be shared because Apply leaves it alone.
        var sketch = new Performer
        {
            UnitId = lead.UnitId,
            AvatarId = lead.AvatarId,
            Billing = lead.Billing,
            Drilled = lead.Drilled,
            LearntKnackIds = [.. lead.LearntKnackIds],
        };
        Apply(duet, sketch);
        var after = Parameters.Of(sketch, []).character;
        // The limits come from the lead, as the sketch has fresh Duets without earlier gains. If
        // the lead's limit is 100 with those and this Duet adds 5, the answer says 100 before and
        // 105 after.
        return new()
        {
            base_player_sub_unit_id = lead.Id,
            before_max_base_parameter = Limits(lead, new int[4]),
            after_max_base_parameter = Limits(lead, duet.LimitGains),
            after_battle_skill_level_ids = after.battle_skill_level_ids,
            after_passive_skill_ids = after.passive_skill_ids,
            after_sub_equipment_slots = after.sub_equipment_slots,
            after_talent_type = after.talent_type,
        };
    }

    /// <summary>Taking the result brings a Flair Drop for the next time; leaving it brings stubs.</summary>
    public static UnitBreedChoiceResponse Choose(UnitBreedChoiceRequest request, Call call)
    {
        var (player, duet) = (call.Player, Open(call.Player));
        var lead = player.Performer(duet.PerformerId);
        // Cleared for either choice, so that a second call finds no Duet and is refused.
        player.OpenDuet = null;
        player.NoteHeight(lead);
        if (request.is_change)
            Apply(duet, lead);
        call.Ledger.Give(request.is_change ? Goods.Item(call.Dice.Pick(FlairDrops).Id, 1) : Goods.Stubs(lead.UnitId, StubsForKeeping));

        // Apply may have changed what the sub slots ask for. A worn prop's index counts from 1 and
        // Slots from 0, so a prop at 4 is compared with Slots[3].
        var misfits = Array.FindAll(player.WornBy(lead), prop => prop.Kind.EquipmentType != lead.Slots[prop.equipped_index - 1]);
        foreach (var prop in misfits)
            (prop.player_sub_unit_id, prop.equipped_index) = (0, 0);
        return new()
        {
            base_player_sub_unit = player.Describe(lead),
            base_player_breed_sub_unit = RecordOf(lead),
            division_updated_items = call.Ledger.TakeChanges(),
            removed_player_equipment_ids = [.. misfits.Select(prop => prop.player_equipment_id)],
        };
    }

    public static UnitBreedFullRecoverBreededCountResponse RecoverCount(UnitBreedFullRecoverBreededCountRequest request, Call call)
    {
        var performer = call.Player.Performer(request.player_sub_unit_id);
        if (performer.Duets.TimesPartnered == 0)
            throw Refusal.Outdated("The performer's voice is fresh.");
        // The row exists because Prepare lets the count rise only to a number that has one. A rest
        // under way goes on, as this resets the count alone.
        var price = Goods.SeaGlass(GaugeAt(performer.Duets.TimesPartnered)!.RequiredGaugeRecoveryHimeQuantity);
        call.Ledger.PayAsAgreed([price.ToRecord()], [request.consume_item_info]);
        performer.Duets.TimesPartnered = 0;
        return new() { player_breed_sub_unit = RecordOf(performer) };
    }

    /// <summary>The price falls while the request is under way, so less may be charged than was agreed to, and never more.</summary>
    public static UnitBreedFullRecoverCooldownResponse EndRest(UnitBreedFullRecoverCooldownRequest request, Call call)
    {
        var performer = call.Player.Performer(request.player_sub_unit_id);
        var seconds = Math.Max(0, ((performer.Duets.RestsUntil ?? call.Now) - call.Now).TotalSeconds);
        // A part of a unit costs a whole one: if the unit were 600 seconds, 601 left would cost
        // two. A rest that is over or missing costs 0.
        var price = (long)Math.Ceiling(seconds / CommonSettingType.recovery_breeded_cooldown_minimum_second_unit.ToValue())
            * CommonSettingType.recovery_breeded_cooldown_consume_quantity_per_unit.ToValue();
        // PayAsAgreed would demand equality and refuse a price that has fallen since the client
        // reckoned it, so the agreed quantity serves as an upper bound.
        if (request.consume_item_info.type != (int)ItemType.hime || request.consume_item_info.quantity < price)
            throw new Refusal(ErrorCodes.PriceChanged, "That is not the price.");
        call.Ledger.Pay(Goods.SeaGlass(price));
        performer.Duets.RestsUntil = null;
        return new() { player_breed_sub_unit = RecordOf(performer) };
    }

    public static UnitPlayerBreedSubUnit RecordOf(Performer performer) => new()
    {
        id = performer.Id,
        breed_level = performer.Duets.Level,
        breeded_count = performer.Duets.TimesPartnered,
        breeded_cooldown_end_at = performer.Duets.RestsUntil?.ToISOString() ?? "",
        passive_skill_acquired_number_by_breed = performer.Duets.KnacksTaught,
    };

    public static CharacterCharacterRankUnitCondition DuetCount(Player player, int unitId) => new()
    {
        character_rank_condition_type = (int)CharacterRankConditionType.required_breed_count,
        sub_unit_id = unitId,
        value = player.DuetsByUnitId.GetValueOrDefault(unitId),
    };

    static ConsumableItemData[] FlairDrops =>
        Tables.ConsumableItem.AllWith(item => item.EffectType, ConsumableItemEffectType.breed_talent_type_bonus_item);

    static BreedCoolDownData? GaugeAt(int timesPartnered) => Tables.BreedCoolDown.FirstWith(row => row.BreededCount, timesPartnered);

    static OpenDuet Open(Player player) => player.OpenDuet ?? throw Refusal.Outdated("No Duet waits for a choice.");

    static Performer Lead(Player player, int id) =>
        player.Performer(id) is var lead && lead.Billing >= CommonSettingType.unit_breed_breakthrough_count.ToValue()
            ? lead
            : throw Refusal.Impossible("The performer's Billing is too low for a Duet.");

    static void PayForTheSong(UnitBreedPreparationRequest request, Performer lead, Call call)
    {
        if (request.is_advertisement_freeplay)
        {
            // Compares the count as it was before being raised: with two free Duets a day, 0 and 1
            // pass and 2 is refused.
            if (call.Player.Today.FreeDuets++ >= BreedAdvertisementFreePlayCountData.CountAt(call.Now))
                throw new Refusal(ErrorCodes.UsedUp, "Today's free Duets have been sung.");
            return;
        }
        var cost = new BreedCostModel(lead.UnitId, BreedCostModel.CostAt(lead.Duets.Level), call.Player.Quantity);
        if (cost.IsShortage())
            throw new Refusal(ErrorCodes.NotEnough, "The player cannot pay for a Duet.");
        call.Ledger.PayAsAgreed(cost.ConsumeItemEntities, request.consume_item_info_list);
    }

    static void PayStubs(int[] unitIds, Performer lead, Ledger ledger)
    {
        // The bundles counted are those of results already taken, since Apply adds them. At 29
        // three more may still go in, at 30 none; an empty list passes even then.
        if (unitIds.Length > (lead.Duets.StubBundles < MostBundlesEver ? MostBundlesAtOnce : 0))
            throw Refusal.Outdated("The Duet takes no more stubs.");
        ledger.Pay(unitIds.Select(id => Goods.Stubs(id, CommonSettingType.breed_crystal_bonus_required_fragment_quantity.ToValue())));
    }

    static int PayDrop(ItemEntity[] items, Performer lead, Ledger ledger)
    {
        if (items is [])
            return 0;
        if (FlairDrops.Row(items[0].id).EffectValue == (int)lead.Talent)
            throw Refusal.Outdated("The performer has that Flair already.");
        // The whole list must equal this one drop, so a second entry or a quantity other than 1 is
        // refused.
        ledger.PayAsAgreed([Goods.Item(items[0].id, 1).ToRecord()], items);
        return items[0].id;
    }

    static void Apply(OpenDuet duet, Performer lead)
    {
        (lead.Talent, lead.SubSlots, lead.SongLevel) = (duet.Talent, duet.SubSlots, duet.SongLevel);
        // If the lead knew 1 and 2, the Duet makes that 1 and 3, and 4 was learnt meanwhile, the
        // list goes from 1, 2, 4 to 4 and then to 4, 1, 3.
        lead.LearntKnackIds.RemoveAll(duet.FormerKnackIds.Contains);
        lead.LearntKnackIds.AddRange(duet.LearntKnackIds);
        // Gains and bundles are this Duet's own share and are added, while KnacksTaught is a new
        // total and replaces the old.
        lead.Duets.LimitGains = [.. lead.Duets.LimitGains.Zip(duet.LimitGains, (had, gain) => had + gain)];
        lead.Duets.StubBundles += duet.StubBundles;
        lead.Duets.KnacksTaught = duet.KnacksTaught;
    }

    /// <summary>
    /// Needs four gains: Zip stops at the shorter list, and the indexing would then throw.
    /// </summary>
    static UnitBaseParameter Limits(Performer performer, int[] gains)
    {
        int[] limits = [.. performer.DrillLimits.Zip(gains, (limit, gain) => limit + gain)];
        return new() { strength = limits[0], agility = limits[1], intelligence = limits[2], vitality = limits[3] };
    }
}

public sealed partial class Player
{
    public Dictionary<int, int> DuetsByUnitId { get; init; } = [];
}
