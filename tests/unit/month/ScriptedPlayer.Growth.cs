/*
 * Spends the player's goods on a stronger cast. Grow sets the order: performers are invited and
 * cast first, then costumes, billing and rehearsals follow, and props, polish and drills come
 * last, so nothing is spent on somebody who is about to leave the cast. The steps share Units,
 * Cast and Props and look performers up by id each time, so that they act on current figures.
 * Polish and Drill plan a whole series locally and then report it in few requests. SingADuet is
 * separate and not called by Grow.
 */
using Korvane.Common.Equipment;
using Korvane.Services;
using Korvane.Town.Breed;
using Korvane.Town.Member.Lesson;
using Korvane.Town.Member.Training;
using Thandry.Services.Network;

namespace Korvane.Tests;

// The cast, and all that makes it stronger.
public abstract partial class ScriptedPlayer
{
    const int LevelsAheadOfTheCast = 5;
    /// <summary>
    /// A performer can lead a duet at breed levels 0, 1 and 2, and no longer at 3.
    /// </summary>
    const int DuetsEach = 3;

    static PlayerEquipmentEntity Props => EntityRepository.Get<PlayerEquipmentEntity>();
    /// <summary>
    /// Worked out from the deck at every use, so after CastTheStrongest it names the new cast.
    /// </summary>
    static int[] CastIds => [.. Cast.SubUnits.Select(member => member.PlayerSubUnitId)];

    static IEnumerable<UnitPlayerSubUnit> Strongest => Units.OrderByDescending(unit => unit.character.total_battle_point);

    static UnitPlayerSubUnit Unit(int id) => Units.First(unit => unit.id == id);

    void Grow()
    {
        InviteWhoWaits();
        CastTheStrongest();
        foreach (var id in CastIds)
        {
            ChangeCostume(Unit(id));
            // The performer is looked up a second time, so that billing is judged on the state
            // after the costume change.
            RaiseBilling(Unit(id));
        }
        // One goal for the whole cast: star levels 10, 11, 12, 12 and 14 average 11.8, which is
        // cut to 11 and gives 16. Anybody already beyond it waits for the others.
        var level = (int)CastIds.Average(id => Unit(id).character.star_level) + LevelsAheadOfTheCast;
        // The lowest star level rehearses first, so scarce notes go to whoever is furthest behind.
        foreach (var id in CastIds.OrderBy(id => Unit(id).character.star_level).ToList())
            Rehearse(Unit(id), level);
        Array.ForEach(CastIds, WearTheBest);
        // Clearing out waits until the whole cast has been fitted, so new props are tried on
        // before any are unpicked.
        ClearOutThePropRoom();
        // At most half of the money goes into polish, which leaves the rest for the drills after
        // it.
        Polish(budget: Me.money / 2);
        Drill();
    }

    void InviteWhoWaits()
    {
        var newcomers = Tables.SubUnit.ExceptBy(Units.Select(unit => unit.character.unit_id), row => row.Id).ToList();
        // The stubs needed for the first costume are the price of an invitation.
        foreach (var row in newcomers.Where(row => Stubs(row.Id) >= Performer.Costumes(row.Id)[0].RequiredFragment))
            Do(Feature.Invitations, new UnitOpenUnitRequest { unit_id = row.Id });
    }

    void CastTheStrongest()
    {
        // Changes go into a clone, so that the comparison below can tell whether anything moved.
        // An unchanged cast sends no request.
        var deck = Cast.Clone();
        foreach (var (place, unit) in Strongest.Take(deck.player_deck_units.Length).Index())
            deck.SetSubUnit(place, unit.id);
        if (Cast.PlayerDeckEquals(deck))
            return;
        Ask(new DeckEditRequest { update_deck = deck });
        Ask(new DeckListRequest());
    }

    void ChangeCostume(UnitPlayerSubUnit unit)
    {
        if (unit.SubUnitAvatar!.GetNextSubUnitAvatar() is not { } next)
            return;
        var stubs = Goods.Stubs(unit.character.unit_id, Math.Min(Stubs(unit.character.unit_id), next.RequiredFragment));
        // Stubs pay first and vouchers fill the gap: a costume at 30 with 20 stubs in hand takes
        // 20 stubs and 10 vouchers. With fewer than 10 vouchers nothing is sent.
        var vouchers = Goods.Item(ItemFor(ConsumableItemEffectType.avatar_upgrade_item), next.RequiredFragment - stubs.Quantity);
        if (vouchers.Quantity > Quantity(vouchers.Id))
            return;
        // A part with quantity zero is left out, so a costume paid wholly in stubs lists no
        // vouchers.
        Do(Feature.Costumes, new UnitAvatarUpgradeRequest
        {
            player_sub_unit_id = unit.id,
            avatar_id = next.Id,
            consume_item_list = [.. new[] { stubs, vouchers }.Where(part => part.Quantity > 0).Select(part => part.ToRecord())],
        });
    }

    void RaiseBilling(UnitPlayerSubUnit unit)
    {
        // Billing is raised only at the star level cap and below the last breakthrough. The price
        // is that of the next step, while the request names the current count.
        if (!unit.IsMaxStarLevel || unit.IsMaxBreakthrough)
            return;
        var price = BreakthroughCost.Of(unit.Unit!, unit.character.breakthrough + 1, ItemTypeExtensions.ToPossession);
        if (!price.TrueForAll(line => line.IsSufficient))
            return;
        Do(Feature.Billing, new UnitBreakthroughRequest
        {
            player_sub_unit_id = unit.id, current_breakthrough_count = unit.character.breakthrough, use_items = price.ToUseItems(),
        });
    }

    void Rehearse(UnitPlayerSubUnit unit, int level)
    {
        // The most points asked for by any row up to the lower of the common goal and the
        // performer's own cap: a goal of 16 with a cap of 12 stops at level 12.
        var goal = Tables.Lesson.Where(row => row.LessonGroupId == unit.Unit!.LessonGroupId)
            .Where(row => row.StarLevel <= Math.Min(level, unit.MaxStarLevel)).Max(row => row.TotalLessonPoint);
        var points = unit.character.total_lesson_point;
        if (PlayerRankBonusType.unlock_lesson.IsLocked() || points >= goal
            || Tables.LessonItem.All(notes => Quantity(notes.LessonConsumableItemId) == 0))
            return;

        // ToList matters: the models count their own lessons, and the same objects must serve the
        // loop and the request. The volumes are used in reverse order of the reply.
        var volumes = Ask(new UnitLessonTopRequest()).lesson_seeds.Reverse().Select(seed => new LessonExecutionModel(seed)).ToList();
        foreach (var notes in volumes)
        {
            // Lessons are drawn here and only reported afterwards. The last one may overshoot: at
            // 95 of 100 points, a lesson worth 10 ends at 105.
            while (points < goal && notes.ExecutionCount < Quantity(notes.ItemId))
                points += notes.Lesson()!.Value.AddLessonPoint;
        }
        Use(Feature.Rehearsals, () =>
        {
            Do(Feature.Rehearsals, new UnitLessonExecutionRequest
            {
                player_sub_unit_id = unit.id,
                lesson_execution_infos = [.. volumes.Where(notes => notes.ExecutionCount > 0).Select(notes => notes.GetLessonInfo())],
            });
            Ask(new UnitListRequest());
        });
    }

    /// <summary>The button "Best Fit".</summary>
    void WearTheBest(int id)
    {
        var member = Cast.SubUnits.First(member => member.PlayerSubUnitId == id);
        // Fitting is repeated until it proposes no change. The deck's equipment has to be updated
        // after each request, because the next selection starts from what the member wears.
        while (new EquipmentAutoSelectionAllModel(member.Equipments, member.SubUnit!.Id).Select() is [_, ..] changes)
        {
            Do(Feature.Props, new UnitEquipmentOverwriteRequest
            {
                player_sub_unit_id = id,
                is_inheritance = true,
                equipped_equipments = [.. changes.Select(change => new EquipmentEquippedEquipment
                {
                    equipped_index = change.Index, equipped_player_equipment_id = change.PlayerEquipmentId,
                })],
            });
            EntityRepository.Get<DeckEntity>().UpdateEquipments();
        }
    }

    /// <summary>What nobody wanted is unpicked, as soon as there is a heap of it.</summary>
    void ClearOutThePropRoom()
    {
        // With room for 400 props, clearing starts at 101.
        if (Props.InventoryCount > Props.MaxEquipmentCount / 4)
        {
            int[] grades = [.. Props.Equipments.Where(prop => prop.IsSalable).Select(prop => prop.grade_type).Distinct()];
            Do(Feature.Props, new EquipmentRemakeGradeTypesRequest { grade_types = grades });
        }
    }

    /// <summary>Always the dullest next, the first three props of a performer a little ahead of the others.</summary>
    void Polish(long budget)
    {
        const int LeadOfTheFirstThree = 3;
        var polishes = Tables.ConsumableItem.AllWith(item => item.EffectType, ConsumableItemEffectType.enhance_equipment);
        // A running purse by type and id. Each planned step is deducted here, so two props cannot
        // count on the same polish. A cost whose key is missing would make the lookup below throw.
        var left = polishes.Select(item => Goods.Item(item.Id, Quantity(item.Id))).Append(Goods.Coins(budget))
            .ToDictionary(goods => (goods.Type, goods.Id), goods => goods.Quantity);
        var levels = CastIds.SelectMany(Props.Find).ToDictionary(prop => prop, prop => prop.grow_level);
        // The player's rank is the ceiling for every prop, so the loop ends when all have reached
        // it or a step cannot be paid.
        while (levels.Where(entry => entry.Value < Me.rank).ToList() is [_, ..] dull)
        {
            // Whole-number division adds 0 for places 1 to 3 and 3 for places 4 to 6. A prop in
            // place 5 at level 10 therefore counts as 13, and one in place 2 at level 12 goes
            // first.
            var (prop, level) = dull.MinBy(entry => entry.Value + (entry.Key.equipped_index - 1) / 3 * LeadOfTheFirstThree);
            var costs = prop.PolishCosts(level, level + 1).ToList();
            if (costs.Exists(cost => cost.Quantity > left[(cost.Type, cost.Id)]))
                break;
            costs.ForEach(cost => left[(cost.Type, cost.Id)] -= cost.Quantity);
            levels[prop]++;
        }
        // All levels planned for a prop go in one request: from 10 to 14 is a count of 4 and a
        // final level of 14.
        foreach (var (prop, level) in levels.Where(entry => entry.Value > entry.Key.grow_level).ToList())
        {
            Do(Feature.Polish, new EquipmentEnhanceRequest
            {
                player_equipment_id = prop.player_equipment_id, enhance_count = level - prop.grow_level, enhanced_level = level,
            });
        }
    }

    /// <summary>Scrolls and boards first, then coins, shared out among the cast from the weakest up.</summary>
    void Drill()
    {
        const int FewestWorthAVisit = 10;
        if (PlayerRankBonusType.unlock_training.IsLocked())
            return;
        var waiting = new Queue<int>(CastIds.OrderBy(id => Unit(id).character.total_battle_point));
        while (waiting.TryDequeue(out var id))
        {
            UnitTrainingStatusResponse? status = null;
            foreach (var rank in Tables.UnitTraining.Where(rank => rank.RequiredVipLevel() == 0).Reverse())
            {
                var (type, itemId, price) = rank.Payments(subUnitId: 0, Me.rank).First();
                var affordable = type.ToPossession(itemId) / price;
                if (affordable < FewestWorthAVisit)
                    continue;
                // Asked for once per performer, and only if some drill is affordable. The same
                // object then serves the further ranks.
                status ??= Ask(new UnitTrainingStatusRequest { player_sub_unit_id = id });
                // An even share of what is left, but at least ten: 45 affordable drills with 4
                // still waiting give 45 / 5 = 9, raised to 10. The last in the queue may use
                // everything.
                Drill(Unit(id), status, rank.Id, new(type, itemId, price), Math.Max(FewestWorthAVisit, affordable / (waiting.Count + 1)));
            }
        }
    }

    /// <summary>A drill that takes more than it gives is put back. A session's drills go in one report.</summary>
    void Drill(UnitPlayerSubUnit unit, UnitTrainingStatusResponse status, int rankId, Goods price, long times)
    {
        var drills = new TrainingExecutionModel(status.training_seeds.First(seed => seed.training_id == rankId));
        var figures = new TrainingStatusModel(unit.character.UnitType, status.before_base_parameter, status.max_base_parameter);
        var (current, limits) = (figures.CurrentParameter, figures.MaxBaseParameter);
        List<bool> kept = [];
        while (kept.Count < times && !current.Reaches(limits))
        {
            var after = current + drills.Draw(current, limits);
            // A drill that leaves the total equal or lower is marked false, and the next draw
            // starts from the old figures. Refused drills stay in the list and count towards the
            // times.
            kept.Add(after.TrainingValue > current.TrainingValue);
            current = kept[^1] ? after : current;
        }
        if (kept is [])
            return;
        // The answers must stay in the order of the draws, since they are reported as one list
        // together with the seed.
        Do(Feature.Drills, new UnitTrainingSubmitRequest
        {
            execution = [.. kept],
            training_seed = drills.GetUnitTrainingSeed(),
            training_type = (int)UnitTrainingType.auto,
            use_item_type = (int)price.Type,
            use_item_id = price.Id,
        });
        // Writes the figures reached back into the shared status. Without this the next rank's
        // drills for this performer would start from the figures of the first reply.
        status.before_base_parameter = new()
        {
            strength = current.Strength, agility = current.Agility, intelligence = current.Intelligence, vitality = current.Vitality,
        };
    }

    /// <summary>One a day, for the first of the cast who is ready.</summary>
    void SingADuet()
    {
        var sheets = ItemFor(ConsumableItemEffectType.breed_cost_item);
        var lead = CastIds.Select(Unit).FirstOrDefault(unit => !unit.character.IsLockedBreed && unit.BreedLevel < DuetsEach
            && Quantity(sheets) >= BreedCostModel.CostAt(unit.BreedLevel));
        // The partner must be somebody else with at least one breakthrough, who has not bred
        // before and is not resting.
        var partner = Units.FirstOrDefault(unit =>
            unit != lead && unit.character.breakthrough > 0 && unit.BreedRecord is { BredCount: 0, IsCoolDown: false });
        if (lead is null || partner is null)
            return;
        var top = Ask(new UnitBreedTopRequest { base_player_sub_unit_id = lead.id });
        // The training figures arrive only with this reply, so a lead who is not trained enough is
        // found out here and the day passes without a duet.
        if (top.current_training_value < TrainingRules.RequiredForBreeding(lead.SubUnitAvatar!.Rarity, top.max_training_value))
            return;
        Ask(new UnitBreedPreparationRequest
        {
            base_sub_unit_id = lead.id,
            consumed_sub_unit_id = partner.id,
            consume_item_info_list = [Goods.Item(sheets, BreedCostModel.CostAt(lead.BreedLevel)).ToRecord()],
        });
        // The choice names no performers, so it depends on the preparation sent just before it.
        Do(Feature.Duets, new UnitBreedChoiceRequest { is_change = true });
    }
}
