/*
 * Replays a battle log to total the damage and healing of each unit. The constructor enlists both
 * decks first, because counting looks units up by uuid, and then goes through the actions in log
 * order. Count turns each effect it handles into a Hit or a Heal, which add to the totals and
 * overwrite CurrentHp, so the last such effect on a unit decides whether it is alive.
 */
namespace Korvane.Common.LiveResult;

/// <summary>
/// The values index the totals here, and the texts, gauges and sort buttons elsewhere, so they must
/// run from 0 without gaps and in the order of those lists.
/// </summary>
public enum ActivityType { DealDamage, ReceivedDamage, Recovery }

/// <summary>What each unit did and suffered in a fight, added up from its log.</summary>
public sealed class UnitActivity
{
    public UnitActivity(BattleBattleResult log)
    {
        Enlist(log.attack_unit_deck);
        Enlist(log.defense_unit_deck);
        foreach (var action in log.turn_logs.SelectMany(turn => turn.action_logs))
            Count(action);
    }

    /// <summary>By their uuids.</summary>
    public Dictionary<string, Unit> Units { get; } = [];

    /// <summary>
    /// Each unit receives the list of its side while that is still being filled; Ratio therefore
    /// covers the whole side only once this has finished.
    /// </summary>
    void Enlist(BattleUnitDeck deck)
    {
        List<Unit> side = [];
        foreach (var info in deck.forward_units.Concat(deck.reserve_units))
            side.Add(Units[info.uuid] = new(side) { CurrentHp = info.max_hp });
    }

    void Count(BattleActionLog action)
    {
        // Damage is credited to the acting unit until a use_dead_unit_skill effect names another,
        // which then counts for the later effects of the same action.
        var source = action.unit_uuid;
        foreach (var effect in action.effect_logs)
        {
            // Falling from 500 to 380 gives 120. Healing from 380 to 500 gives -120, which is why
            // the healing cases negate it.
            var loss = effect.before_hp - effect.after_hp;
            switch ((BattleActionEffectType)effect.effect_type)
            {
                case BattleActionEffectType.damage:
                    // Damage that comes from a state belongs to the unit that caused the state,
                    // not to the one acting now.
                    Hit(effect.state_source_unit_uuid is "" ? source : effect.state_source_unit_uuid, effect.unit_uuid, effect);
                    break;
                case BattleActionEffectType.damage_reflect:
                    // The roles are reversed: the unit named in the effect dealt the damage, and
                    // the acting unit takes it.
                    Hit(effect.unit_uuid, action.unit_uuid, effect);
                    break;
                case BattleActionEffectType.recover_hp:
                    Heal(action.unit_uuid, effect, -loss);
                    break;
                case BattleActionEffectType.absorb_hp:
                    Heal(effect.unit_uuid, effect, -loss);
                    break;
                case BattleActionEffectType.revival:
                    // A revival counts all the HP the unit comes back with: returning with 300
                    // adds 300 to its own recovery.
                    Heal(effect.unit_uuid, effect, effect.after_hp);
                    break;
                case BattleActionEffectType.use_dead_unit_skill:
                    source = effect.unit_uuid;
                    break;
            }
        }
    }

    void Hit(string source, string target, BattleEffectLog effect)
    {
        Find(source)?.Add(ActivityType.DealDamage, effect.before_hp - effect.after_hp);
        Find(target)?.Add(ActivityType.ReceivedDamage, effect.before_hp - effect.after_hp);
        Find(target)?.CurrentHp = effect.after_hp;
    }

    void Heal(string healer, BattleEffectLog effect, long amount)
    {
        Find(healer)?.Add(ActivityType.Recovery, amount);
        Find(effect.unit_uuid)?.CurrentHp = effect.after_hp;
    }

    /// <summary>
    /// A uuid from neither deck is reported, and callers skip the unit when the result is null.
    /// </summary>
    Unit? Find(string uuid) =>
        Units.GetValueOrDefault(uuid) ?? DataFault.Report<Unit>($"The log names \"{uuid}\", who is in neither deck.");

    /// <summary>
    /// Ratio measures against the highest total of the side: 50 beside a best of 200 gives 0.25,
    /// and a side whose best is 0 gives 0 instead of dividing by it.
    /// </summary>
    public sealed class Unit(IReadOnlyList<Unit> side)
    {
        readonly long[] totals = new long[Enum.GetValues<ActivityType>().Length];

        public long CurrentHp { get; internal set; }
        public bool IsAlive => CurrentHp > 0;

        public long this[ActivityType type] => totals[(int)type];

        /// <summary>From 0 to 1, against the best of its own side.</summary>
        public float Ratio(ActivityType type) => side.Max(unit => unit[type]) is > 0 and var best ? (float)this[type] / best : 0;

        internal void Add(ActivityType type, long amount) => totals[(int)type] += amount;
    }
}
