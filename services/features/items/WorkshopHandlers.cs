/*
 * Changes a prop that the player owns, with one handler for each kind of work. Polish, Tune and
 * Refit check the request, charge the ledger and then alter the prop in place. HandDown works on
 * two props and uses no ledger, while TakeApart gives goods back and removes the prop. CostsOf
 * serves both Refit and TakeApart, so the refund follows the same rows as the charge.
 */
using Korvane.Network.Models;

namespace Korvane.Services;

/// <summary>Work on one prop: polishing, tuning, handing down, refitting and taking apart.</summary>
static class WorkshopHandlers
{
    public static EquipmentEnhanceResponse Polish(EquipmentEnhanceRequest request, Call call)
    {
        var (player, count) = (call.Player, PriceBands.Positive(request.enhance_count));
        var prop = player.Prop(request.player_equipment_id);
        var level = prop.grow_level + count;
        var highest = Math.Min(player.Rank, prop.Kind.GetEquipmentGrows(prop.Step).Max(band => band.ToGrowLevel));
        // The request states the level it expects to reach, so a stale or repeated one fails: from
        // 4, a count of 3 has to come with 7.
        if (level != request.enhanced_level || level > highest)
            throw Refusal.Outdated("A prop is polished from where it stands, up to the player's rank.");
        call.Ledger.Pay(prop.PolishCosts(prop.grow_level, level));
        prop.PolishTo(level);
        player.Count(Goal.Polishes, count);
        return new() { equipment = prop, updated_sub_unit = player.DescribeWearer(prop) };
    }

    /// <summary>The extras that are not held share their sum anew. None of them falls to nothing, and some of them change.</summary>
    public static EquipmentCustomizeResponse Tune(EquipmentCustomizeRequest request, Call call)
    {
        var prop = call.Player.Prop(request.player_equipment_id);
        var (extras, grade, heldCount) = (prop.Extras, Props.Grade(prop.grade_type), request.locked_attributes.Length);
        int[] present = [.. Enumerable.Range(0, extras.Length).Where(index => extras[index] > 0)];
        // Locked attributes are positions counted from 1, while the array counts from 0.
        var free = Array.FindAll(present, index => !request.locked_attributes.Contains(index + 1));
        // Free and held must add up to those present, which catches a position held twice or one
        // without an extra. With extras at positions 1, 2 and 4, holding 2 leaves 2 free and fits;
        // holding 3 leaves 3 free, and 3 + 1 is not 3.
        if (!call.Player.HasUnlocked(PlayerRankBonusType.unlock_equipment_customize)
            || free.Length < EquipmentEquipment.CustomizableRequiredParameterNum || free.Length + heldCount != present.Length)
            throw Refusal.Outdated("The prop cannot be tuned like that.");
        var total = free.Sum(index => extras[index]);
        // This has to be refused before the loop below, which runs until it finds a different
        // division.
        if (total == free.Length)
            throw Refusal.Outdated("With 1 each, the extras cannot be shared in another way.");
        // Coins follow the level, cut to a whole number: level 10 at a base of 100 costs 200. Sea
        // Glass adds a price for each held extra: 30 plus 2 times 10 makes 50.
        call.Ledger.Pay(((EquipmentCustomizeType)request.customize_type, heldCount) switch
        {
            (EquipmentCustomizeType.normal_grade, 0) => Goods.Coins((int)(prop.Step.EquipmentLevel / 5f * grade.BaseCustomizationMoney)),
            (EquipmentCustomizeType.high_grade, > 0) =>
                Goods.SeaGlass(grade.BaseCustomizationCoin + heldCount * grade.BaseCustomizationLockCoin),
            _ => throw Refusal.Impossible("Only tuning for Sea Glass holds extras."),
        });

        // Distinct cuts between 0 and the total leave each free extra at least 1 and keep the sum.
        // For a total of 10 and 3 extras, cuts 7 and 3 give bounds 0, 3, 7, 10 and shares 3, 4, 3.
        var cuts = Enumerable.Range(1, total - 1).ToArray();
        // The draw is repeated while nothing has changed. It can end only if prop.Extras yields
        // another array than the one written here, and if at least two extras are free.
        do
        {
            call.Dice.Shuffle(cuts);
            int[] bounds = [0, .. cuts.Take(free.Length - 1).Order(), total];
            foreach (var (place, index) in free.Index())
                extras[index] = bounds[place + 1] - bounds[place];
        }
        while (extras.SequenceEqual(prop.Extras));
        prop.Extras = extras;
        return new() { equipment = prop, updated_sub_unit = call.Player.DescribeWearer(prop) };
    }

    public static EquipmentInheritanceResponse HandDown(EquipmentInheritanceRequest request, Call call)
    {
        var (source, heir) = (call.Player.Prop(request.source_player_equipment_id), call.Player.Prop(request.dest_player_equipment_id));
        // This runs before HandDownTo, while the source is still unchanged.
        if (call.Player.WearerOf(source) is { } wearer)
            call.Player.NoteHeight(wearer);
        // HandDownTo does the work and reports whether it could, so it stands last, after the
        // tests that refuse without touching either prop.
        if (heir.player_sub_unit_id != 0 || heir.Kind.EquipmentType != source.Kind.EquipmentType || !source.HandDownTo(heir))
            throw Refusal.Outdated("Nothing can be handed down to that prop.");
        return new()
        {
            source_updated_equipment = source,
            dest_updated_equipment = heir,
            updated_sub_unit = call.Player.DescribeWearer(source),
        };
    }

    /// <summary>The extras grow in the proportions that tuning has given them.</summary>
    public static EquipmentEvolutionResponse Refit(EquipmentEvolutionRequest request, Call call)
    {
        var prop = call.Player.Prop(request.player_equipment_id);
        var next = Tables.EquipmentLevel.Row(request.destination_equipment_level_id);
        if (Tables.EquipmentEvolution.FirstWith(row => row.BeforeEquipmentLevelId, prop.equipment_level_id) is not { } step
            || step.AfterEquipmentLevelId != next.Id || !call.Player.CanCarry(next))
            throw Refusal.Outdated("The prop cannot be refitted to that level.");
        call.Ledger.Pay(CostsOf(step));
        (prop.equipment_id, prop.equipment_level_id) = (next.EquipmentId, next.Id);
        // A kind in a set takes the set's grade; without a set row the cast yields null and the
        // prop keeps its own.
        prop.grade_type = (int?)Tables.EquipmentSet.FirstOrDefault(prop.Kind.EquipmentSetId)?.GradeType ?? prop.grade_type;
        prop.PolishTo(prop.grow_level);

        // Max avoids a division by zero when the extras are all 0.
        var (before, due) = (Math.Max(1, prop.Extras.Sum()), prop.ExtrasDue);
        // Division rounds down, and the largest extra then takes the remainder: 5, 3 and 2 with 25
        // due become 12, 7 and 5, then 13, 7 and 5.
        var extras = Array.ConvertAll(prop.Extras, value => value * due / before);
        extras[Array.IndexOf(extras, extras.Max())] += due - extras.Sum();
        prop.Extras = extras;
        return new() { equipment = prop, updated_sub_unit = call.Player.DescribeWearer(prop) };
    }

    /// <summary>Gives back the parts, and all that refitting and polishing have cost.</summary>
    public static EquipmentFragmentPaybackResponse TakeApart(EquipmentFragmentPaybackRequest request, Call call)
    {
        var prop = call.Player.Prop(request.player_equipment_id);
        var steps = new EvolutionStepsModel(Tables.EquipmentEvolution, prop.equipment_level_id).RangeSteps().ToArray();
        // Parts are listed under the kind that the prop began as, so this goes back to before the
        // first step; a prop without steps is its own first kind.
        var firstKindId = Tables.EquipmentLevel.Row(steps.FirstOrDefault()?.BeforeEquipmentLevelId ?? prop.equipment_level_id).EquipmentId;
        if (prop.player_sub_unit_id != 0 || prop.HasSheen
            || Tables.EquipmentFragment.FirstWith(row => row.DestinationEquipmentId, firstKindId) is not { } parts)
            throw Refusal.Outdated("The prop cannot be taken apart.");
        call.Ledger.Give(new Goods(ItemType.equipment_fragment, parts.Id, parts.NecessaryNumber));
        call.Ledger.Give(steps.SelectMany(CostsOf).Concat(prop.PolishCosts(0, prop.grow_level)));
        return new() { deleted_player_equipment_ids = call.Player.GiveUp([prop]) };
    }

    static IEnumerable<Goods> CostsOf(EquipmentEvolutionData step) => Tables.EquipmentEvolutionResource
        .Where(row => row.EquipmentEvolutionId == step.Id).Select(row => new Goods(row.ItemType, row.ItemId, row.ItemQuantity));
}
