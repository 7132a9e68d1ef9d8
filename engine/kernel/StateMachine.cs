/*
 * Holds one state object per type and moves between them through a single pending slot, filled by
 * the start state or an accepted event. Callers add transitions, set a start state, then call Tick
 * repeatedly; before the first Tick nothing is current, so Send refuses.
 */
namespace Korvane.Engine;

/// <summary>States joined by numbered events. An event only marks; the next <see cref="Tick"/> leaves and enters.</summary>
public sealed class StateMachine<TContext>(TContext context)
{
    readonly Dictionary<Type, State> states = [];
    readonly Dictionary<(State From, int Event), State> transitions = [];
    State? next;

    public State? Current { get; private set; }
    public int LastEvent { get; private set; }

    /// <summary>
    /// Adding the same state and event again replaces the earlier target.
    /// </summary>
    public void AddTransition<TFrom, TTo>(int eventId) where TFrom : State, new() where TTo : State, new() =>
        transitions[(Get<TFrom>(), eventId)] = Get<TTo>();

    public void SetStartState<TState>() where TState : State, new() => next = Get<TState>();

    /// <summary>False if the event leads nowhere from here, or another is still pending.</summary>
    public bool Send(int eventId)
    {
        // A failed lookup leaves next null, so a refused event marks nothing.
        if (next is not null || Current is null || !transitions.TryGetValue((Current, eventId), out next))
            return false;
        LastEvent = eventId;
        return true;
    }

    public void Tick()
    {
        if (next is null)
        {
            Current?.Update();
            return;
        }
        // During Exit next is still set, so Send refuses; it is cleared before Enter, which may
        // therefore send an event for the following Tick.
        Current?.Exit();
        (Current, next) = (next, null);
        Current.Enter();
    }

    State Get<TState>() where TState : State, new()
    {
        if (!states.TryGetValue(typeof(TState), out var state))
            states[typeof(TState)] = state = new TState { Machine = this, Context = context };
        return state;
    }

    /// <summary>One instance serves every visit.</summary>
    public abstract class State
    {
        /// <summary>
        /// Assigned after the constructor has run, so a state's constructor cannot use it.
        /// </summary>
        public StateMachine<TContext> Machine { get; internal init; } = null!;
        public TContext Context { get; internal init; } = default!;

        protected internal virtual void Enter() { }
        protected internal virtual void Update() { }
        protected internal virtual void Exit() { }
    }
}
