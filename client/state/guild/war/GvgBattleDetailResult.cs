/*
 * Turns the realtime server's record of a guild war fight into the classes that the other battles
 * use. The conversion runs once, at construction, and goes down two trees: decks to units to their
 * skills and states, and turns to actions to effects. Units are numbers in the source and strings
 * in the result, and CreateUnitUuid makes that change on both trees, so a log entry still finds
 * its unit in the decks. The resource and the extra data are handed through as given.
 */
using Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

/// <summary>A fight of the guild war, turned into the log that all other battles have.</summary>
public sealed class GvgBattleDetailResult(GvgBattleResult result, BattleBattleResource resource, GvgBattleResultExtra extra) : IBattleResult
{
    /// <summary>
    /// Added to unit numbers wherever they appear: unit 7 is "1007" in the deck and in the log
    /// alike. Code that looks up a unit of this result by its number must go through
    /// CreateUnitUuid.
    /// </summary>
    public const int UnitUuidOffset = 1000;

    /// <summary>
    /// Filled by an initializer, which cannot use instance members; that is why the methods below
    /// are static. A missing deck becomes one without units.
    /// </summary>
    public BattleBattleResult RealtimeBattleResult { get; } = new()
    {
        attack_unit_deck = ToDeck(result.AttackUnitDeck ?? new()),
        defense_unit_deck = ToDeck(result.DefenseUnitDeck ?? new()),
        turn_logs = [.. result.TurnLogs.Select(ToTurn)],
        attack_player_rank = result.AttackPlayerRank,
        defense_player_rank = result.DefensePlayerRank,
        battle_result_type = result.BattleResultType,
        escape_turn_count = result.EscapeTurnCount,
        total_battle_milliseconds = result.TotalBattleMilliseconds,
    };

    public BattleBattleResource BattleResource => resource;
    public GameMode GameMode => GameMode.gvg;

    /// <summary>The health and skill points with which the units begin.</summary>
    public GvgBattleResultExtra Extra => extra;

    public static string CreateUnitUuid(int value) => $"{value + UnitUuidOffset}";

    /// <summary>
    /// Both lists keep the order of the source.
    /// </summary>
    static BattleUnitDeck ToDeck(GvgUnitDeck deck) =>
        new() { forward_units = [.. deck.ForwardUnits.Select(ToUnit)], reserve_units = [.. deck.ReserveUnits.Select(ToUnit)] };

    /// <summary>
    /// Only the unit's own number gets the offset. The owner's number becomes a string as it is, so
    /// owner 7 is "7" while unit 7 is "1007".
    /// </summary>
    static BattleUnitInfo ToUnit(GvgUnitInfo unit) => new()
    {
        uuid = CreateUnitUuid(unit.Uuid),
        owner_id = $"{unit.OwnerId}",
        owner_name = unit.OwnerName,
        unit_id = unit.UnitId,
        unit_type = unit.UnitType,
        unit_level = unit.UnitLevel,
        avatar_id = unit.AvatarId,
        breakthrough_count = unit.BreakthroughCount,
        max_hp = unit.MaxHp,
        max_sp = unit.MaxSp,
        sub_unit_memoria_id = unit.SubUnitMemoriaId,
        total_battle_point = unit.TotalBattlePoint,
        battle_skills = [.. unit.BattleSkills.Select(ToSkill)],
        effective_memoria_skills = [.. unit.EffectiveMemoriaSkills.Select(ToMemoriaSkill)],
        state_entities = [.. unit.StateEntities.Select(ToState)],
    };

    static BattleSkillUnitBattleSkill ToSkill(GvgUnitBattleSkill skill) => new()
    {
        battle_skill_id = skill.BattleSkillId,
        skill_level = skill.SkillLevel,
        sp = skill.Sp,
        additional_skill_ids = [.. skill.AdditionalSkillIds],
    };

    static BattleEffectiveMemoriaSkill ToMemoriaSkill(GvgEffectiveMemoriaSkill skill) =>
        new() { memoria_skill_id = skill.MemoriaSkillId, type = skill.Type, value = skill.Value, awakening_count = skill.AwakeningCount };

    /// <summary>
    /// The uuid of a state is taken over unchanged, as is state_uuid in ToEffect, so the two still
    /// match.
    /// </summary>
    static BattleStateEntity ToState(GvgStateEntity state) => new()
    {
        uuid = state.Uuid,
        state_entity_id = state.StateEntityId,
        is_infinite = state.IsInfinite,
        effective_number = state.EffectiveNumber,
    };

    static BattleTurnLog ToTurn(GvgBattleTurnLog turn) =>
        new() { turn_number = turn.TurnNumber, action_logs = [.. turn.ActionLogs.Select(ToAction)] };

    /// <summary>
    /// The acting unit is named with the same offset as in the decks; without it the log would
    /// point at units that no deck has.
    /// </summary>
    static BattleActionLog ToAction(GvgActionLog action) => new()
    {
        action_type = action.ActionType,
        unit_uuid = CreateUnitUuid(action.UnitUuid),
        effect_logs = [.. action.EffectLogs.Select(ToEffect)],
    };

    /// <summary>
    /// Of the four unit references, only the source of a state treats 0 as nobody and becomes an
    /// empty string. The other three always get the offset, so a 0 there reads "1000". The state's
    /// own ids are copied as they are.
    /// </summary>
    static BattleEffectLog ToEffect(GvgEffectLog effect) => new()
    {
        unit_uuid = CreateUnitUuid(effect.UnitUuid),
        dead_unit_uuid = CreateUnitUuid(effect.DeadUnitUuid),
        move_unit_uuid = CreateUnitUuid(effect.MoveUnitUuid),
        state_source_unit_uuid = effect.StateSourceUnitUuid == 0 ? "" : CreateUnitUuid(effect.StateSourceUnitUuid),
        effect_type = effect.EffectType,
        effect_start_milliseconds = effect.EffectStartMilliseconds,
        damage = effect.Damage,
        recovery_point = effect.RecoveryPoint,
        is_critical = effect.IsCritical,
        before_hp = effect.BeforeHp,
        after_hp = effect.AfterHp,
        before_sp = effect.BeforeSp,
        after_sp = effect.AfterSp,
        skill_id = effect.SkillId,
        is_additional_skill = effect.IsAdditionalSkill,
        state_uuid = effect.StateUuid,
        state_id = effect.StateId,
        state_entity_id = effect.StateEntityId,
        remaining_action_count = effect.RemainingActionCount,
    };
}
