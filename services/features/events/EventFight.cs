using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>
/// One fight of any kind of event, from the try to the history: make it, set what differs, and <see cref="Play"/>. A lost fight costs
/// no try and brings nothing, unless it is one in which the damage counts.
/// </summary>
sealed partial class EventFight(Engagement engagement, EventQuest quest)
{
    const int MostOnStage = 2 * Cast.FrontSize;

    public Engagement Engagement => engagement;
    public EventQuest Quest => quest;

    /// <summary>The player's cast, if it is not the one assigned to events.</summary>
    public Lineup Lineup { get; init; } = engagement.Call.Player.LineupFor(GameMode.raid);

    /// <summary>Everybody in the room, the host first. Alone, it is the player.</summary>
    public IReadOnlyList<Player> Troupes { get; init; } = [engagement.Call.Player];

    /// <summary>The player only lends a hand: it costs no try and brings no drops.</summary>
    public bool IsRelief { get; init; }

    /// <summary>How often the opponents' HP must be taken for a win.</summary>
    public int Laps { get; set; } = 1;

    /// <summary>Any outcome costs a try and brings drops.</summary>
    public bool CountsDamage { get; set; }

    /// <summary>A share that is added to the drops of the event's own item.</summary>
    public float PresentBonusRate { get; set; }

    public GameEventBattleResult Result { get; } = new();

    /// <summary>The HP that each troupe took, by its player's id.</summary>
    public Dictionary<string, long> Damage { get; private set; } = [];

    /// <summary>All damage, in percent of one lap.</summary>
    public int DamageRate { get; private set; }

    // What a ranking event adds to the answer.
    public GameEventRankingEventMyRanking OverallRanking { get; set; } = new();
    public GameEventRankingEventMyRanking BestCharacterRanking { get; set; } = new();
    public GameEventPresentChance PresentChance { get; set; } = new();

    /// <summary>It was won, or its damage counts.</summary>
    public bool HasPaid => !IsRelief && (Result.IsWin || CountsDamage);

    Call Call => engagement.Call;
    Player Player => Call.Player;

    public EventFight Play()
    {
        engagement.Open();
        if (!IsRelief)
            engagement.Tries.Require();
        if (Lineup.IsEmpty)
            throw Refusal.Outdated("Nobody is in the cast.");
        engagement.Kind.Prepare(this);
        Perform();
        (Result.before_exp, Result.after_exp) = (Player.Exp, Player.Exp);
        if (HasPaid)
            Pay();
        engagement.Kind.Settle(this);
        EventHistory.Keep(engagement, quest.Id, Result, [.. Troupes.Select(troupe => Seats.Remember(troupe, LineupOf(troupe), Call.Now))]);
        return this;
    }

    /// <summary>Fills in what the answers of most kinds share.</summary>
    public TResponse Answer<TRequest, TResponse>(GameEventBattleResponse<TRequest, TResponse> response)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        (response.raid_id, response.raid_type, response.raid_mode) = (engagement.Id, (int)engagement.Type, (int)engagement.Mode);
        (response.battle_result, response.challenge_count) = (Result, engagement.Tries.ToRecord());
        return (TResponse)(object)response;
    }

    Lineup LineupOf(Player troupe) => troupe == Player ? Lineup : troupe.LineupFor(GameMode.raid);

    void Perform()
    {
        var opponents = quest.OpponentsAt(engagement.Level);
        var lap = opponents.Fighters.Sum(opponent => (long)opponent.Stats.max_hp);
        foreach (var opponent in opponents.Fighters)
            opponent.Stats.max_hp *= Laps;
        Result.battle_log = Fight.Play(Company(), opponents, quest.MaxTurn, Call.Dice.Next());
        Result.battle_resource = Scene.Resource(Player, GameMode.raid);
        Result.battle_resource.deck_name = Lineup.Name;
        // Nobody could win, so nobody has lost.
        if (CountsDamage && !Result.IsWin)
            Result.battle_log.battle_result_type = (int)BattleResultType.force_end;
        Damage = DamageByOwner(Result.battle_log);
        DamageRate = Result.IsWin ? 100 * Laps : (int)Math.Min(100 * Laps - 1, 100 * Damage.Values.Sum() / lap);
    }

    /// <summary>The troupes send their performers in turn, until Front and Wings are full.</summary>
    Cast Company()
    {
        var fighters =
            from troupe in Troupes
            from place in troupe.CastOf(LineupOf(troupe)).Fighters.Index()
            orderby place.Index
            select WithPostcards(place.Item);
        return new([.. fighters.Take(MostOnStage)], Troupes[0].Rank);
    }

    Fighter WithPostcards(Fighter fighter) => new EventBonus(engagement).SkillsOf(fighter.Card.avatar_id)
        .Aggregate(fighter, (raised, skill) => raised.With(skill, MemoriaSkillInfoType.avatar, fighter.Card.avatar_id));

    static Dictionary<string, long> DamageByOwner(BattleBattleResult log)
    {
        var owners = log.attack_unit_deck.forward_units.Concat(log.attack_unit_deck.reserve_units)
            .ToDictionary(unit => unit.uuid, unit => unit.owner_id);
        var blows =
            from action in log.turn_logs.SelectMany(turn => turn.action_logs)
            from effect in action.effect_logs
            where effect.effect_type == (int)BattleActionEffectType.damage && !owners.ContainsKey(effect.unit_uuid)
            let owner = owners.GetValueOrDefault(effect.state_source_unit_uuid) ?? owners.GetValueOrDefault(action.unit_uuid)
            where owner is not null
            group effect.before_hp - effect.after_hp by owner;
        return blows.ToDictionary(troupe => troupe.Key!, troupe => troupe.Sum());
    }
}
