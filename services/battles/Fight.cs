/*
 * Plays a fight from first turn to last and returns the log of it. Play builds the actors,
 * describes both sides before anything happens and then calls Run, which lets the standing actors
 * act one by one and fills gaps after each. All parts share the actors, the log, the turn and one
 * seeded source of dice. Since each roll moves the dice on, adding, removing or reordering a roll
 * changes the outcome of every seed.
 */
namespace Korvane.Services.Battles;

/// <summary>A whole fight, decided at once: the same casts, turn limit and seed always give the same log.</summary>
public sealed partial class Fight
{
    /// <summary>
    /// The sides must be 0 and 1: they index luck, and Facing finds the other side as 1 minus this
    /// one.
    /// </summary>
    const int Visitors = 0;
    const int Hosts = 1;
    const int CrowdFrom = 10;

    readonly Random dice;
    /// <summary>
    /// One factor for each side, rolled once and applied to all its hits.
    /// </summary>
    readonly double[] luck;
    readonly Actor[] actors;
    readonly LogWriter log = new();
    int turn;

    Fight(Cast visitors, Cast hosts, int seed)
    {
        dice = new Random(seed);
        luck = [Between(0.88, 1.12), Between(0.88, 1.12)];
        // Positions are counted after those without HP are left out: if the second of seven is
        // missing, the seventh moves up into the Front.
        actors = [.. Enter(visitors, Visitors), .. Enter(hosts, Hosts)];
        Array.ForEach(actors, GiveOpeningStates);
    }

    /// <summary>
    /// Looks at the Front only. It can be false in the middle of an action although FillGaps is
    /// about to bring somebody from the Wings.
    /// </summary>
    bool BothStand => Front(Visitors).Count > 0 && Front(Hosts).Count > 0;

    /// <summary>The visitors attack. When the turn limit (0: none) is reached, they go home without a win.</summary>
    /// <param name="atCurtain">Hears what HP and SP everybody has left at the end.</param>
    public static BattleBattleResult Play(Cast visitors, Cast hosts, int turnLimit, int seed, Action<Fighter, long, int>? atCurtain = null)
    {
        var fight = new Fight(visitors, hosts, seed);
        // Both decks are described before Run, so they show HP, SP and opening states as the fight
        // begins.
        var result = new BattleBattleResult
        {
            attack_player_rank = visitors.PlayerRank,
            attack_unit_deck = fight.Describe(Visitors),
            defense_player_rank = hosts.PlayerRank,
            defense_unit_deck = fight.Describe(Hosts),
            escape_turn_count = turnLimit,
        };
        result.battle_result_type = (int)fight.Run(turnLimit == 0 ? int.MaxValue : turnLimit);
        result.turn_logs = fight.log.Turns;
        result.total_battle_milliseconds = fight.log.Clock + LogWriter.Curtain;
        // Includes those who never left the Wings, but not those whom Enter left out.
        Array.ForEach(fight.actors, actor => atCurtain?.Invoke(actor.Fighter, actor.Hp, actor.Sp));
        return result;
    }

    /// <summary>Whoever comes with no HP left from an earlier fight stays at home.</summary>
    static IEnumerable<Actor> Enter(Cast cast, int side) =>
        cast.Fighters.Where(fighter => fighter.CarriedOver?.Hp is not 0).Select((fighter, position) => new Actor(fighter, side, position));

    BattleUnitDeck Describe(int side) => new()
    {
        forward_units = [.. actors.Where(actor => actor.Side == side && actor.BeganInFront).Select(actor => actor.Describe())],
        reserve_units = [.. actors.Where(actor => actor.Side == side && !actor.BeganInFront).Select(actor => actor.Describe())],
    };

    BattleResultType Run(int turnLimit)
    {
        for (turn = 1; turn <= turnLimit && BothStand; turn++)
        {
            log.BeginTurn(turn);
            if (turn > 1)
                CatchBreath();
            // The order is rolled once per turn, from a list of those standing at its start, so
            // whoever enters during the turn first acts in the next one. Grace 100 rolls 85 to 115
            // and Grace 80 rolls 68 to 92, so the slower may go first.
            foreach (var actor in Standing().OrderByDescending(actor => actor.Fighter.Grace * Between(0.85, 1.15)))
            {
                if (!actor.Stands || !BothStand)
                    continue;
                Act(actor);
                FillGaps();
            }
        }
        // Comes before the escape, so a win in the last allowed turn still counts.
        if (!BothStand)
            return Front(Visitors).Count > 0 ? BattleResultType.win : BattleResultType.lose;
        log.Note(BattleActionType.escape, Front(Visitors)[0]);
        return BattleResultType.escape;
    }

    void CatchBreath()
    {
        // Those in the Wings regain nothing.
        foreach (var actor in Standing())
        {
            log.Begin(BattleActionType.turn_start, actor);
            GiveBreath(actor, actor.Fighter.Breath);
            Heal(actor, actor.Stats.max_hp * actor.Knacks.Mend);
        }
        log.Wait(LogWriter.Afterglow);
    }

    void Act(Actor actor)
    {
        SufferStings(actor);
        // An actor that its stings fell does nothing more, while one saved by an Encore goes on to
        // act.
        if (!actor.Stands)
        {
            log.Note(BattleActionType.dead_before_action, actor);
            return;
        }
        // Frozen costs the whole action; Mum only makes ChooseSong return null, so the actor still
        // strikes.
        if (actor.Find(StateFamily.Frozen) is { } frozen)
            StandStill(actor, frozen);
        else if (ChooseSong(actor) is { } song)
            Sing(actor, song);
        else
            Strike(actor);
        // Also runs after standing still, so that Frozen wears off.
        CountDownStates(actor);
    }

    void StandStill(Actor actor, Actor.State frozen)
    {
        log.Begin(BattleActionType.not_actable, actor);
        log.Add(BattleActionEffectType.invoke_state, actor, frozen);
        log.Wait(LogWriter.Held);
    }

    void Strike(Actor actor)
    {
        // There is a target, because Run checked both Fronts and stings hurt only the actor
        // itself.
        var target = Opposite(actor).First();
        log.Begin(BattleActionType.normal_attack, actor);
        if (Happens(Odds.ToDodge(actor, target)))
            log.Add(BattleActionEffectType.avoid, target);
        else
            Drain(actor, Hit(actor, target, power: 1, song: null));
        log.Wait(Standing().Count >= CrowdFrom ? LogWriter.CrowdedBlow : LogWriter.Blow);
        SingLastWords();
    }

    /// <summary>Whoever bowed out is replaced, on the same place, by the next one in the Wings.</summary>
    void FillGaps()
    {
        // One pause for all who fell, and none if nobody can follow them.
        if (actors.Any(gone => gone is { IsOnStage: true, Hp: 0 } && actors.Any(next => next.Side == gone.Side && next.Waits)))
            log.Wait(LogWriter.Bow);
        foreach (var gone in actors.Where(actor => actor.IsOnStage && actor.Hp == 0))
        {
            // Done even without a successor, so that the fallen one is not handled again after the
            // next action.
            gone.IsOnStage = false;
            // The first in cast order who still waits. If d3 falls on place 2 and d7 follows, d7
            // gets place 2.
            if (actors.FirstOrDefault(actor => actor.Side == gone.Side && actor.Waits) is not { } next)
                continue;
            (next.IsOnStage, next.Place) = (true, gone.Place);
            log.Begin(BattleActionType.action_preparation, next);
            var entry = log.Add(BattleActionEffectType.move_reserve_to_forward, next);
            (entry.dead_unit_uuid, entry.move_unit_uuid) = (gone.Uuid, next.Uuid);
            log.Wait(LogWriter.Entry);
        }
    }

    /// <summary>
    /// A new list on each call, so loops over it are not disturbed when actors fall or enter.
    /// </summary>
    List<Actor> Standing() => [.. actors.Where(actor => actor.Stands)];

    List<Actor> Front(int side) => Standing().FindAll(actor => actor.Side == side);

    List<Actor> Facing(Actor actor) => Front(1 - actor.Side);

    /// <summary>The other side's Front, nearest place first.</summary>
    IEnumerable<Actor> Opposite(Actor actor) =>
        Facing(actor).OrderBy(other => Math.Abs(other.Place - actor.Place)).ThenBy(other => other.Place);

    /// <summary>
    /// A chance of 0 never happens and 1 always does, but both use up a roll.
    /// </summary>
    bool Happens(double chance) => dice.NextDouble() < chance;

    double Between(double least, double most) => least + (most - least) * dice.NextDouble();
}
