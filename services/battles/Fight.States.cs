/*
 * Gives states to actors, lets them act and takes them away. GiveState rolls whether one takes
 * hold and leaves the rest to Attach, which opening states call directly, without a roll or a log
 * entry. Each action of an actor begins with SufferStings and, if it still stands at the end,
 * closes with CountDownStates; Drop removes and logs a state, whatever ended it.
 */
namespace Korvane.Services.Battles;

public sealed partial class Fight
{
    const double StingRate = 0.7;

    /// <summary>
    /// Numbers the states through the whole fight, so no two share a uuid.
    /// </summary>
    int statesGiven;

    void GiveOpeningStates(Actor actor)
    {
        if (actor.Knacks.OpeningStateId != 0)
            Attach(actor, actor, BattleNumbers.States[actor.Knacks.OpeningStateId]);
        if (actor.Knacks.Encore > 0)
            Attach(actor, actor, BattleNumbers.States.Values.First(kind => kind.Family == StateFamily.Encore));
    }

    void GiveState(Actor source, Actor target, StateKind kind, double chance)
    {
        // Two separate rolls: with a chance of 0.8 and 0.25 to shake it off, a bad state lands in
        // 0.6 of cases.
        if (!Happens(chance))
            log.Add(BattleActionEffectType.fail_add_state_probability, target).state_id = kind.Id;
        else if (kind.IsBad && Happens(Odds.ToShakeOff(target)))
            log.Add(BattleActionEffectType.resist_state, target).state_id = kind.Id;
        else
            log.Add(BattleActionEffectType.add_state, target, Attach(source, target, kind));
    }

    /// <summary>A state that is there already begins anew instead of counting twice.</summary>
    Actor.State Attach(Actor source, Actor target, StateKind kind)
    {
        var state = target.States.Find(known => known.Kind == kind);
        if (state is null)
            target.States.Add(state = new Actor.State(kind, ++statesGiven, source));
        (state.Source, state.TurnsLeft) = (source, kind.Turns);
        return state;
    }

    void SufferStings(Actor actor)
    {
        log.Begin(BattleActionType.action_start, actor);
        // Goes through a copy, since an Encore set off by a sting removes a state from the list.
        // Stands is asked again before each sting.
        foreach (var sting in actor.States.FindAll(state => state.Kind.Family == StateFamily.Sting).TakeWhile(_ => actor.Stands))
        {
            // An attack of 200 and a Value of 0.5 make 1,750, with no regard to guard, luck or
            // Restlessness.
            var damage = DamagePerAttack * sting.Source.Stats.max_attack * sting.Kind.Value * StingRate;
            Hurt(actor, damage, sting).state_source_unit_uuid = sting.Source.Uuid;
            log.Wait(LogWriter.Beat);
        }
    }

    void CountDownStates(Actor actor)
    {
        log.Begin(BattleActionType.action_end, actor);
        foreach (var state in actor.States.FindAll(state => actor.Stands && !state.Kind.IsEndless))
        {
            // A state that the actor gave itself in this very action already loses a turn here.
            if (--state.TurnsLeft == 0)
                Drop(actor, state, BattleActionEffectType.disappearance_state);
            else
                log.Add(BattleActionEffectType.decrement_state_remaining_count, actor, state);
        }
    }

    void ClearBadStates(Actor actor)
    {
        foreach (var state in actor.States.FindAll(state => state.Kind.IsBad))
            Drop(actor, state, BattleActionEffectType.detach_state);
    }

    void Drop(Actor actor, Actor.State state, BattleActionEffectType type)
    {
        actor.States.Remove(state);
        log.Add(type, actor, state);
    }
}
