namespace Korvane.Services.Battles;

/// <summary>Takes down turns, actions and effects on a clock that only moves forward.</summary>
sealed class LogWriter
{
    // The pauses that the playback needs to show a thing before the next one, in milliseconds.
    public const int Blow = 900;
    public const int CrowdedBlow = 300;
    public const int Beat = 300;
    public const int SongTail = 1000;
    public const int Held = 1100;
    public const int Entry = 400;
    public const int Bow = 600;
    public const int Absence = 2200;
    public const int Curtain = 1000;

    /// <summary>The playback shows healing and new states this much later than they are logged.</summary>
    public const int Afterglow = 250;

    readonly List<BattleTurnLog> turns = [];
    BattleActionLog action = new();

    public int Clock { get; private set; } = 500;

    public BattleTurnLog[] Turns => [.. turns];

    public void Wait(int milliseconds) => Clock += milliseconds;

    public void BeginTurn(int number) => turns.Add(new BattleTurnLog { turn_number = number });

    /// <summary>The action enters the log with its first effect.</summary>
    public void Begin(BattleActionType type, Actor actor) => action = new() { action_type = (int)type, unit_uuid = actor.Uuid };

    /// <summary>Adds an effect that leaves HP and SP as they are now; the caller fills in what it changed.</summary>
    public BattleEffectLog Add(BattleActionEffectType type, Actor actor, Actor.State? state = null)
    {
        var effect = new BattleEffectLog
        {
            effect_type = (int)type,
            effect_start_milliseconds = Clock,
            unit_uuid = actor.Uuid,
            before_hp = actor.Hp,
            after_hp = actor.Hp,
            before_sp = actor.Sp,
            after_sp = actor.Sp,
            state_id = state?.Kind.Id ?? 0,
            state_entity_id = state?.Kind.Id ?? 0,
            state_uuid = state?.Uuid ?? 0,
            remaining_action_count = state?.TurnsLeft ?? 0,
        };
        if (action.effect_logs is [])
            Keep();
        action.effect_logs = [.. action.effect_logs, effect];
        return effect;
    }

    /// <summary>Adds an action that has no effects.</summary>
    public void Note(BattleActionType type, Actor actor)
    {
        Begin(type, actor);
        Keep();
    }

    void Keep() => turns[^1].action_logs = [.. turns[^1].action_logs, action];
}
