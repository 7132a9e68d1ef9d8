/*
 * Makes battle results ready for playback from the signed-in player's own cast. OwnCast reads the
 * cast, Duel plays it against its mirror image, and Of wraps any log for playback. EveryEffect
 * takes the decks of such a duel and has Script write new actions over its turns; Script keeps a
 * running count of time and lost health, so its calls must be made in the order in which the
 * battle is to show them.
 */
using Korvane.Services.Battles;
using Korvane.Town.Battle;
using static MasterData.BattleActionEffectType;

namespace Korvane.Tour;

/// <summary>Battles of the signed-in player, for whoever needs one without the feature that would lead to it.</summary>
public static class SampleBattles
{
    /// <summary>The player's stage cast, as the services would send it on.</summary>
    public static Cast OwnCast(this GameSession game)
    {
        Cast cast = null!;
        // The cast leaves through the captured variable, so the callback has to have run by the
        // time EditPlayer returns.
        game.Services.Game.EditPlayer(ledger => cast = ledger.Player.CastFor(GameMode.stage));
        return cast;
    }

    /// <summary>The player against a cast of the same performers in the opposite order.</summary>
    public static PlaybackBattleResult Duel(this GameSession game, int seed = 1, GameMode mode = GameMode.pvp_attack)
    {
        var own = game.OwnCast();
        return Of(Fight.Play(own, own with { Fighters = [.. own.Fighters.Reverse()] }, turnLimit: 10, seed), mode);
    }

    /// <summary>
    /// The end is the length of the log plus 2000 ms, which equals the two opening seconds: a log
    /// of 30000 ms ends at 32000. It is worked out here once, so a log whose length changes later
    /// has to be wrapped again.
    /// </summary>
    public static PlaybackBattleResult Of(BattleBattleResult log, GameMode mode) => new()
    {
        realtimeBattleResult = log,
        realtimeBattleResource = new() { deck_name = "The Thursday Lot", opening_seconds = 2 },
        battleEndMilliseconds = 2000 + log.total_battle_milliseconds,
        gameMode = mode,
    };

    /// <summary>
    /// The decks of a duel with a log written by hand: an action every two seconds, and every kind of effect among them. Both sides need
    /// somebody in the Wings.
    /// </summary>
    public static PlaybackBattleResult EveryEffect(this GameSession game)
    {
        var log = game.Duel().realtimeBattleResult;
        var script = new Script(log);
        // One song serves all singers, on both sides. The first performer of the attacking deck
        // must therefore have a skill.
        var song = log.attack_unit_deck.forward_units[0].battle_skills[0].battle_skill_id;
        // Names such as a1 and d1 are the uuids of the attacking and the defending units; Hurt and
        // Heal throw if the decks lack one.
        script.Act("a1", script.Hurt("d1", .3));
        // Arguments are evaluated from left to right, so d2 loses a tenth to the reflected blow
        // before it heals a tenth.
        script.Act("d2", script.Hurt("a3", .5, isCritical: true), script.Hurt("d2", .1, damage_reflect, by: "a3"),
            script.Heal("d2", absorb_hp));
        script.Act("a2", script.Effect(avoid, "d4"));
        script.Sing("a1", song, [.. Enumerable.Range(1, 6).Select(place => script.Hurt($"d{place}", .2))]);
        script.Sing("a4", song, script.Heal("a3"), script.State(add_state, "a3", 1), script.State(add_state, "a5", 2),
            script.Effect(recover_sp, "a1"));
        script.Sing(
            "d3", song, script.State(add_state, "a3", 17), script.State(add_state, "a2", 11), script.State(resist_state, "a1", 11),
            script.State(fail_add_state_probability, "a6", 11), script.Effect(target_not_exists, "a6"));
        script.Act(BattleActionType.not_actable, "a2", script.State(invoke_state, "a2", 11),
            script.State(disappearance_state, "a2", 11, turns: 0));
        script.Act(
            BattleActionType.action_start, "a3", script.Hurt("a3", .1, stateId: 17),
            script.State(decrement_state_remaining_count, "a3", 1, turns: 2),
            script.State(detach_state, "a3", 17, turns: 0));
        // A share of 1 takes the whole max_hp, so d1 ends at zero however much it had left, and
        // can be replaced by d7 in the next action.
        script.Act("a3", script.Hurt("d1", 1));
        script.Act(BattleActionType.action_preparation, "d7", script.Change("d1", "d7"));
        script.Act("d5", script.Hurt("a6", 1));
        // After the full blow just before, a6 comes back with a tenth of its health.
        script.Act("d5", script.Heal("a6", revival));
        script.Act("d6", script.Hurt("a5", 1), script.Effect(queue_dead_unit_skill, "a5"));
        script.Act("d6", script.Effect(use_dead_unit_skill, "a5"), script.Hurt("d2", 1));
        script.Act(BattleActionType.action_preparation, "a7", script.Change("a5", "a7"));
        // Has to come before the log is wrapped again, as the end of playback is read from the new
        // total: 15 actions make 30000 ms.
        script.Finish();
        return Of(log, GameMode.pvp_attack);
    }

    /// <summary>
    /// Collects actions for a log and keeps each effect's after_hp in line with the effects made
    /// before it. Nothing reaches the log until Finish.
    /// </summary>
    sealed class Script(BattleBattleResult log)
    {
        public const int Pause = 2000;

        /// <summary>
        /// Forward and reserve units of both decks share one table, so a uuid may occur only once
        /// among them all.
        /// </summary>
        readonly Dictionary<string, BattleUnitInfo> units = new[] { log.attack_unit_deck, log.defense_unit_deck }
            .SelectMany(deck => deck.forward_units.Concat(deck.reserve_units)).ToDictionary(unit => unit.uuid);

        /// <summary>
        /// Health lost so far by uuid. A unit without an entry is at full health, whatever the
        /// played duel did to it.
        /// </summary>
        readonly Dictionary<string, long> lostHp = [];
        readonly List<BattleActionLog> actions = [];

        public void Act(string uuid, params BattleEffectLog[] effects) => Act(BattleActionType.normal_attack, uuid, effects);

        public void Act(BattleActionType type, string uuid, params BattleEffectLog[] effects)
        {
            // Counted before the action is added, so the first starts at 0 and the fourth at 6000.
            // The offset is added to the effect itself, which therefore belongs in one action
            // only.
            foreach (var effect in effects)
                effect.effect_start_milliseconds += actions.Count * Pause;
            actions.Add(new() { action_type = (int)type, unit_uuid = uuid, effect_logs = effects });
        }

        public void Sing(string uuid, long songId, params BattleEffectLog[] effects)
        {
            // Set before Act adds the action's own offset: in the fourth action the song starts at
            // 6000 and its effects at 6300.
            Array.ForEach(effects, effect => effect.effect_start_milliseconds = 300);
            Act(BattleActionType.use_skill, uuid,
                [new() { effect_type = (int)use_skill, unit_uuid = uuid, skill_id = songId, after_sp = 20 }, .. effects]);
        }

        public BattleEffectLog Effect(BattleActionEffectType type, string uuid) =>
            new() { effect_type = (int)type, unit_uuid = uuid, after_sp = 50, recovery_point = 30 };

        /// <summary>
        /// With by, the effect is logged under that unit while the health still comes off uuid, as
        /// for a reflected blow.
        /// </summary>
        public BattleEffectLog Hurt(
            string uuid, double share, BattleActionEffectType type = damage, string? by = null, bool isCritical = false, int stateId = 0)
        {
            var effect = Effect(type, by ?? uuid);
            (effect.damage, effect.is_critical, effect.state_id) = ((long)(units[uuid].max_hp * share), isCritical, stateId);
            effect.after_hp = Lose(uuid, effect.damage);
            return effect;
        }

        public BattleEffectLog Heal(string uuid, BattleActionEffectType type = recover_hp)
        {
            var effect = Effect(type, uuid);
            effect.recovery_point = units[uuid].max_hp / 10;
            effect.after_hp = Lose(uuid, -effect.recovery_point);
            return effect;
        }

        /// <summary>
        /// The state_uuid follows from the state's number, so adding and detaching state 17 both
        /// speak of 117.
        /// </summary>
        public BattleEffectLog State(BattleActionEffectType type, string uuid, int stateId, int turns = 3)
        {
            var effect = Effect(type, uuid);
            (effect.state_id, effect.state_entity_id, effect.state_uuid, effect.remaining_action_count) =
                (stateId, stateId, 100 + stateId, turns);
            return effect;
        }

        public BattleEffectLog Change(string gone, string next) =>
            new() { effect_type = (int)move_reserve_to_forward, unit_uuid = next, dead_unit_uuid = gone, move_unit_uuid = next };

        /// <summary>
        /// Replaces the turns and the length of the played duel but leaves its decks. Turns hold
        /// six actions each, so 15 actions make turns of 6, 6 and 3.
        /// </summary>
        public void Finish()
        {
            log.turn_logs =
                [.. actions.Chunk(6).Select((turn, index) => new BattleTurnLog { turn_number = index + 1, action_logs = turn })];
            (log.total_battle_milliseconds, log.battle_result_type) = (actions.Count * Pause, (int)BattleResultType.win);
        }

        /// <summary>
        /// Adds to the loss, or takes from it if the amount is negative, and answers the health
        /// left. The loss stays between 0 and max_hp: with 1000 at most and 500 lost, a blow of
        /// 1000 leaves 0, not -500.
        /// </summary>
        long Lose(string uuid, long amount) =>
            units[uuid].max_hp - (lostHp[uuid] = Math.Clamp(lostHp.GetValueOrDefault(uuid) + amount, 0, units[uuid].max_hp));
    }
}
