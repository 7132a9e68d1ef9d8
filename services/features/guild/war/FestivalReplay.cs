/*
 * Translates a finished fight's log, field by field, into the protobuf reply for a replay.
 * ToReplay is the entry point: it converts both decks and then descends through turns, actions and
 * effects. Unit ids are turned into numbers by Number wherever they occur, so that an effect still
 * points to the right unit in the decks. The HP and SP with which units started travel separately,
 * in Extra.
 */
using Korvane.Network.Protobufs;

namespace Korvane.Services;

/// <summary>A fight's log as the realtime channel carries it, where units have numbers in place of names.</summary>
static class FestivalReplay
{
    /// <summary>
    /// Added to the numbers of the defending side, so that both sides can share one number space.
    /// It holds only while the attackers' own numbers stay below 100.
    /// </summary>
    const int FirstHost = 100;

    public static GvgResponseBattleLog ToReplay(this BattleBattleResult log) => new()
    {
        BattleResult = new()
        {
            BattleResultType = log.battle_result_type, EscapeTurnCount = log.escape_turn_count,
            TotalBattleMilliseconds = log.total_battle_milliseconds,
            AttackPlayerRank = log.attack_player_rank, AttackUnitDeck = ToDeck(log.attack_unit_deck),
            DefensePlayerRank = log.defense_player_rank, DefenseUnitDeck = ToDeck(log.defense_unit_deck),
            TurnLogs = { log.turn_logs.Select(ToTurn) },
        },
        Extra = new() { Attack = ToCarriedOver(log.attack_unit_deck), Defense = ToCarriedOver(log.defense_unit_deck) },
    };

    /// <summary>
    /// The first character gives the side and the rest must be a whole number, or int.Parse throws.
    /// So "a3" becomes 3, while an id with 3 after any other letter becomes 103.
    /// </summary>
    static int Number(string uuid) => uuid == "" ? 0 : (uuid[0] == 'a' ? 0 : FirstHost) + int.Parse(uuid.AsSpan(1));

    /// <summary>
    /// These entries carry no unit id, so they can only be matched with the deck by position.
    /// Forward and reserve units must therefore keep the same order here as in ToDeck.
    /// </summary>
    static GvgUnitGroup ToCarriedOver(BattleUnitDeck deck)
    {
        return new() { ForwardUnits = { deck.forward_units.Select(Before) }, ReserveUnits = { deck.reserve_units.Select(Before) } };

        static GvgUnit Before(BattleUnitInfo unit) => new() { BeforeHp = unit.hp_at_start, BeforeSp = unit.sp_at_start };
    }

    static GvgUnitDeck ToDeck(BattleUnitDeck deck) =>
        new() { ForwardUnits = { deck.forward_units.Select(ToUnit) }, ReserveUnits = { deck.reserve_units.Select(ToUnit) } };

    /// <summary>
    /// owner_id must be numeric text. FestivalShow meets this by giving Fighter.Of the team's
    /// Person number as the owner.
    /// </summary>
    static GvgUnitInfo ToUnit(BattleUnitInfo unit) => new()
    {
        Uuid = Number(unit.uuid), OwnerId = int.Parse(unit.owner_id), OwnerName = unit.owner_name,
        UnitId = unit.unit_id, UnitType = unit.unit_type, UnitLevel = unit.unit_level, AvatarId = unit.avatar_id,
        MaxHp = unit.max_hp, MaxSp = unit.max_sp, TotalBattlePoint = unit.total_battle_point, BreakthroughCount = unit.breakthrough_count,
        BattleSkills = { unit.battle_skills.Select(ToSkill) },
        StateEntities = { unit.state_entities.Select(ToState) },
    };

    static GvgUnitBattleSkill ToSkill(BattleSkillUnitBattleSkill skill) =>
        new() { BattleSkillId = skill.battle_skill_id, SkillLevel = skill.skill_level, Sp = skill.sp };

    /// <summary>
    /// State ids are passed on unchanged, here and in ToEffect, so the two still match; they do not
    /// go through Number as unit ids do.
    /// </summary>
    static GvgStateEntity ToState(BattleStateEntity state) => new()
    {
        Uuid = state.uuid, StateEntityId = state.state_entity_id, IsInfinite = state.is_infinite, EffectiveNumber = state.effective_number,
    };

    static GvgBattleTurnLog ToTurn(BattleTurnLog turn) =>
        new() { TurnNumber = turn.turn_number, ActionLogs = { turn.action_logs.Select(ToAction) } };

    static GvgActionLog ToAction(BattleActionLog action) => new()
    {
        ActionType = action.action_type, UnitUuid = Number(action.unit_uuid), EffectLogs = { action.effect_logs.Select(ToEffect) },
    };

    /// <summary>
    /// Four fields refer to units: the one affected, the one that died, the one that moved and the
    /// source of a state. All need Number, or the client could not find them among the decks'
    /// Uuids. Damage and recovery are narrowed to int for the message.
    /// </summary>
    static GvgEffectLog ToEffect(BattleEffectLog effect) => new()
    {
        EffectType = effect.effect_type, EffectStartMilliseconds = effect.effect_start_milliseconds, UnitUuid = Number(effect.unit_uuid),
        Damage = (int)effect.damage, RecoveryPoint = (int)effect.recovery_point, IsCritical = effect.is_critical,
        BeforeHp = effect.before_hp, AfterHp = effect.after_hp, BeforeSp = effect.before_sp, AfterSp = effect.after_sp,
        DeadUnitUuid = Number(effect.dead_unit_uuid), MoveUnitUuid = Number(effect.move_unit_uuid),
        SkillId = effect.skill_id, IsAdditionalSkill = effect.is_additional_skill,
        StateUuid = effect.state_uuid, StateId = effect.state_id, StateEntityId = effect.state_entity_id,
        StateSourceUnitUuid = Number(effect.state_source_unit_uuid), RemainingActionCount = effect.remaining_action_count,
    };
}
