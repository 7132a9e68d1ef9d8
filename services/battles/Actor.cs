/*
 * Holds what changes about one fighter during a fight: HP, SP, states, place and the next song to
 * try, while the Fighter behind it keeps the stats and songs. Fight creates the actors, changes
 * them directly and asks them through Stands, Waits, Bonus and Find. Describe turns the present
 * condition into a log entry.
 */
namespace Korvane.Services.Battles;

/// <summary>A fighter while the fight goes on.</summary>
sealed class Actor(Fighter fighter, int side, int position)
{
    public Fighter Fighter { get; } = fighter;
    public int Side { get; } = side;
    /// <summary>
    /// Side 0 at position 0 gives a1; side 1 at position 6 gives d7.
    /// </summary>
    public string Uuid { get; } = $"{(side == 0 ? 'a' : 'd')}{position + 1}";
    /// <summary>
    /// Set once, unlike IsOnStage: whoever enters later keeps false here.
    /// </summary>
    public bool BeganInFront { get; } = position < Cast.FrontSize;
    public List<State> States { get; } = [];

    public long Hp { get; set; } = fighter.CarriedOver?.Hp ?? fighter.Stats.max_hp;
    public int Sp { get; set; } = fighter.CarriedOver?.Sp ?? fighter.Stats.max_sp;
    public int Place { get; set; } = position;
    public bool IsOnStage { get; set; } = position < Cast.FrontSize;
    public int NextSong { get; set; }

    public UnitBattleParameter Stats => Fighter.Stats;
    public Knacks Knacks => Fighter.Knacks;
    public bool Stands => IsOnStage && Hp > 0;
    public bool Waits => !IsOnStage && Hp > 0;
    public double Health => Hp / (double)Stats.max_hp;

    public double Bonus(StateFamily family) => States.Where(state => state.Kind.Family == family).Sum(state => state.Kind.Value);

    public State? Find(StateFamily family) => States.Find(state => state.Kind.Family == family);

    /// <summary>
    /// Rounds down: a cost of 45 with a discount of 0.15 makes 38.25, so 38 SP.
    /// </summary>
    public int CostOf(Song song) => (int)(song.Cost * (1 - Knacks.SongDiscount));

    /// <summary>The log's entry for the actor as it is now.</summary>
    public BattleUnitInfo Describe()
    {
        // Works on a copy, since the card belongs to the Fighter that the caller passed in and
        // must not take on this fight's values.
        var card = RecordCopy.Deep(Fighter.Card);
        (card.uuid, card.max_hp, card.max_sp, card.hp_at_start, card.sp_at_start) = (Uuid, Stats.max_hp, Stats.max_sp, Hp, Sp);
        card.battle_skills = [.. Fighter.Songs.Select(song => new BattleSkillUnitBattleSkill
        {
            battle_skill_id = song.Id,
            skill_level = song.Level,
            sp = CostOf(song),
        })];
        card.state_entities = [.. States.Select(state => new BattleStateEntity
        {
            uuid = state.Uuid,
            state_entity_id = state.Kind.Id,
            effective_number = state.TurnsLeft,
            is_infinite = state.Kind.IsEndless,
        })];
        return card;
    }

    public sealed class State(StateKind kind, int uuid, Actor source)
    {
        public StateKind Kind { get; } = kind;
        public int Uuid { get; } = uuid;
        public Actor Source { get; set; } = source;
        public int TurnsLeft { get; set; } = kind.Turns;
    }
}
