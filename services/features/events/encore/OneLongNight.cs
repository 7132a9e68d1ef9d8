/*
 * Runs a climb of floors in which the wounds of both sides last from fight to fight. Begin stores
 * a Night in the player's progress, Battle plays the next uncleared floor on it, and Reset drops
 * it once the next day has come. What needs a running night gets it through NightOf, which refuses
 * when there is none. Performers are addressed by their kind throughout, since the Night keeps HP
 * and SP by kind. A win goes through Pay, which moves the climb on and scores points that outlast
 * the night.
 */
namespace Korvane.Services;

/// <summary>The encore event: floor after floor against the townsfolk's troupes. A new night can begin once a day.</summary>
sealed class OneLongNight : EventKind
{
    const int TurnLimit = 15;
    const int PointsAFloor = 10;

    public static GameEventEncoreEventResponse Map(GameEventEncoreEventRequest request, Call call)
    {
        // Must answer before a night has begun too, so it reads Night with a fallback instead of
        // calling NightOf, which would refuse.
        var progress = Open(call, request.encore_event_id).Progress;
        return new()
        {
            costume_attack_bonus = Night.CostumeBonusOf(call.Player),
            difficulty = (int)(progress.Night?.Difficulty ?? 0),
            cleared_quest_ids = [.. progress.Night?.ClearedIds ?? []],
            resetable_at = progress.Night?.ResettableAt.ToISOString() ?? "",
            total_point = (int)progress.Points,
        };
    }

    public static GameEventEncoreEventSelectDifficultyResponse Begin(GameEventEncoreEventSelectDifficultyRequest request, Call call)
    {
        var (encore, difficulty) = (Open(call, request.encore_event_id), (RaidEncoreEventDifficulty)request.difficulty);
        // A cast to an enum accepts any number, hence IsDefined. A night that is still stored has
        // to be reset first.
        if (encore.Progress.Night is not null || !Enum.IsDefined(difficulty))
            throw Refusal.Outdated($"No night can begin on {difficulty}.");
        // Stored before Pool is asked, as Pool reads the difficulty from the stored night.
        encore.Progress.Night = new() { Difficulty = difficulty, StartedAt = call.Now };
        return Pool(encore).Count > 0 ? new() : throw Refusal.Impossible("Nobody has the Billing for it.");
    }

    public static GameEventEncoreEventResetResponse Reset(GameEventEncoreEventResetRequest request, Call call)
    {
        var encore = Open(call, request.encore_event_id);
        // The day counts, not 24 hours: a night begun late in the day can be reset as soon as the
        // next one starts.
        if (call.Now < NightOf(encore).ResettableAt)
            throw Refusal.Outdated("It is still the same night.");
        // Drops the cleared floors and the wounds of both sides, so the floors can be won and paid
        // again. The points stay in Progress.
        encore.Progress.Night = null;
        return new();
    }

    public static GameEventEncoreEventUnitListResponse Units(GameEventEncoreEventUnitListRequest request, Call call)
    {
        var encore = Open(call, request.encore_event_id);
        // Those with no HP left are listed as well; only CastOf turns them away.
        return new() { units = [.. Pool(encore).Select(unit => Describe(unit, NightOf(encore)))] };
    }

    public static GameEventEncoreEventEnemyDetailResponse Rivals(GameEventEncoreEventEnemyDetailRequest request, Call call)
    {
        var encore = Open(call, request.encore_event_id);
        var floor = FloorsOf(encore).Row(request.quest_id);
        var rival = RivalOn(floor, encore);
        // The Night holds wounds for the floor being played alone. Rivals on any other floor are
        // shown at full strength, or they would borrow the wounds of their kind.
        var (units, wounds) = (rival.Describe(rival.LineupFor(GameMode.raid)), floor == NextFloor(encore) ? NightOf(encore).Rivals : []);
        return new()
        {
            enemy_deck_info = new()
            {
                sub_units = [.. units.Select((unit, position) =>
                    new UnitSubUnitAndEquipments
                    {
                        unit = unit, position = position, equipments = rival.WornBy(rival.Performer(unit.id)),
                    })],
            },
            enemy_states = [..
                from unit in units
                let left = Night.StrengthOf(unit, wounds)
                select new GameEventEncoreEventEnemyState { unit_id = unit.character.unit_id, hp = left.Hp, sp = left.Sp }],
        };
    }

    public static GameEventEncoreEventBattleResponse Battle(GameEventEncoreEventBattleRequest request, Call call)
    {
        var (encore, player) = (Open(call, request.encore_event_id), call.Player);
        var night = NightOf(encore);
        // Also refuses when every floor is cleared, since NextFloor is then null.
        if (NextFloor(encore) is not { } floor || floor.Id != request.quest_id)
            throw Refusal.Outdated($"Floor {request.quest_id} is not the next.");
        var (cast, rival) = (CastOf(encore, request.unit_uuids), RivalOn(floor, encore));
        var lineup = new Lineup { Name = player.Name };
        // The request names kinds, but a lineup holds the performers' own ids.
        cast.ConvertAll(unit => unit.id).CopyTo(lineup.Places);

        var result = new GameEventBattleResult
        {
            battle_log = night.Play(player, lineup, rival, TurnLimit, call.Dice.Next()),
            battle_resource = Scene.Resource(player, GameMode.raid),
            before_exp = player.Exp,
        };
        result.battle_resource.deck_name = lineup.Name;
        // After a defeat nothing is cleared, so the next try meets the rivals with the wounds they
        // have now.
        var prizes = result.IsWin ? Pay(encore, floor, result) : [];
        result.after_exp = player.Exp;
        var lead = rival.Describe(rival.LineupFor(GameMode.raid))[0].character.unit_id;
        EventHistory.Keep(encore, floor.Id, result, [Seats.Remember(player, lineup, call.Now)], lead);
        // The cast was chosen before the fight, so those who fell in it are still reported, with 0
        // HP.
        return new()
        {
            battle_result = result,
            units = [.. cast.Select(unit => Describe(unit, night))],
            total_point = (int)encore.Progress.Points,
            total_point_rewards = prizes,
        };
    }

    /// <summary>
    /// Shows the badge when a night can begin or be reset. Without a Night the comparison with null
    /// is false and the negation makes it true; turning it into &gt;= would lose that case.
    /// </summary>
    public override void Describe(Engagement engagement, GameEventRaidInfo info) =>
        info.is_force_badge = engagement.IsOpen && !(engagement.Call.Now < engagement.Progress.Night?.ResettableAt);

    static Engagement Open(Call call, int id) => Engagement.Of(call, RaidType.encore_event, id).Open();

    static Night NightOf(Engagement encore) => encore.Progress.Night ?? throw Refusal.Outdated("No night has begun.");

    static RaidEncoreEventQuestData[] FloorsOf(Engagement encore) =>
        ((RaidEncoreEventData)encore.Row).GetDifficultyGroup(NightOf(encore).Difficulty)!.Quests;

    /// <summary>
    /// Follows the order of Quests, and is null after the last floor.
    /// </summary>
    static RaidEncoreEventQuestData? NextFloor(Engagement encore) =>
        FloorsOf(encore).FirstOrDefault(floor => !NightOf(encore).ClearedIds.Contains(floor.Id));

    /// <summary>Normal runs from a beginner's troupe to one of the middle ranks, Hard from there to the best in town.</summary>
    static Player RivalOn(RaidEncoreEventQuestData floor, Engagement encore)
    {
        var (first, last) = NightOf(encore).Difficulty == RaidEncoreEventDifficulty.hard ? (22, 60) : (4, 28);
        // Spreads the ranks evenly over the floors: on Normal with 5 floors, floor 3 gives 4 + 24
        // * 2 / 4 = 16. Max keeps a single floor from dividing zero by zero.
        var rank = first + (last - first) * (floor.FloorNumber - 1.0) / Math.Max(1, FloorsOf(encore).Length - 1);
        // The nearest rank wins, without dice, so a floor tried again meets the same person while
        // the ranks stand.
        return Townsfolk.People.MinBy(person => Math.Abs(person.Rank - rank))!.AsPlayer(encore.Call.Player, encore.Call.Now);
    }

    /// <summary>The strongest of each kind who has the Billing. The kind is also their uuid.</summary>
    static List<UnitPlayerSubUnit> Pool(Engagement encore)
    {
        // A difficulty without a condition asks for a Billing of 0.
        var billing = ((RaidEncoreEventData)encore.Row).MinBreakthroughCondition(NightOf(encore).Difficulty)?.MinBreakthroughCount ?? 0;
        return [.. encore.Call.Player.Troupe.Where(performer => performer.Billing >= billing)
            .GroupBy(performer => performer.UnitId, encore.Call.Player.Describe)
            .Select(kind => kind.MaxBy(unit => unit.character.total_battle_point)!)];
    }

    static List<UnitPlayerSubUnit> CastOf(Engagement encore, int[] uuids)
    {
        var awake = Pool(encore).Where(unit => Night.StrengthOf(unit, NightOf(encore).Troupe).Hp > 0)
            .ToDictionary(unit => unit.character.unit_id);
        // Takes one performer up to two full rows, in the order asked for. A kind named twice
        // would fill two places from a single store of HP.
        return uuids.Length is > 0 and <= 2 * Battles.Cast.FrontSize && uuids.Distinct().Count() == uuids.Length
            && uuids.All(awake.ContainsKey)
            ? [.. uuids.Select(uuid => awake[uuid])]
            : throw Refusal.Outdated("These cannot go on.");
    }

    /// <summary>Gives the floor's prizes, and answers with those that its points have brought.</summary>
    static ItemUpdatedItem[] Pay(Engagement encore, RaidEncoreEventQuestData floor, GameEventBattleResult result)
    {
        var (call, night) = (encore.Call, NightOf(encore));
        night.ClearedIds.Add(floor.Id);
        // Wounds are kept by kind, so without this a rival of the same kind on the next floor
        // would start hurt.
        night.Rivals.Clear();
        call.Player.Exp += floor.Exp;
        call.Player.Count(Goal.EventWins);
        call.Ledger.Give(floor.Rewards.Select(reward => new Goods(reward.ItemType, reward.ItemId, reward.ItemQuantity)));
        // Taken before Score, so that the floor's own prizes stay apart from those its points
        // bring.
        result.drop_items = call.Ledger.TakeChanges();
        var track =
            from step in Tables.RaidEncoreEventTotalPoint
            where step.EncoreEventId == encore.Id
            select (step.TotalPoint, Tables.RaidEncoreEventTotalPointReward.Where(prize => prize.TotalPointId == step.Id).Cast<IReward>());
        // Higher floors and difficulties weigh more: floor 3 on a difficulty of value 2 gives 10 *
        // 3 * 2 = 60.
        return encore.Progress.Score(PointsAFloor * floor.FloorNumber * (int)night.Difficulty, call.Ledger, track);
    }

    static GameEventEncoreEventUnit Describe(UnitPlayerSubUnit unit, Night night)
    {
        var (character, left) = (unit.character, Night.StrengthOf(unit, night.Troupe));
        return new()
        {
            uuid = character.unit_id,
            unit_id = character.unit_id,
            avatar_id = character.avatar_id,
            breakthrough = character.breakthrough,
            total_battle_point = character.total_battle_point,
            hp = left.Hp,
            sp = left.Sp,
            max_hp = unit.battle_parameter.max_hp,
            max_sp = unit.battle_parameter.max_sp,
        };
    }
}
