/*
 * Plays fights with the server-side Fight.Play and checks the logs it returns. Troupe and
 * Performer turn table rows into casts of like strength, so outcomes hang on songs, knacks and the
 * seed. PlayBack is the common judge: it replays a log from the starting values, keeping its own
 * HP, SP, stage and states, and compares them with what each effect claims. The tests add their
 * own checks on balance, turn limits, chorus bonuses, special rates and values carried over.
 */
using Korvane.Services.Battles;
using static MasterData.BattleActionEffectType;

namespace Korvane.Tests;

public sealed class FightTests : EngineTest
{
    readonly MasterDataManager tables;

    public FightTests() => tables = GameData.UseReal();

    [Fact]
    public void DuelsPlayBackToTheirResultAndShowEveryKindOfEffect()
    {
        // ~seed is -seed - 1, so the visitors shuffle with 1000 to 1199 and the hosts with 999
        // down to 800; no two troupes here share a shuffle seed.
        var logs = Enumerable.Range(0, 200).Select(seed => Fight.Play(Troupe(seed), Troupe(~seed), 10, seed)).ToList();

        Assert.All(logs, PlayBack);
        var shown = logs.SelectMany(EffectsOf).Select(effect => (BattleActionEffectType)effect.effect_type);
        // Only target_not_exists may be missing; a kind newly added to the enum fails here until
        // some duel produces it.
        Assert.Equal([target_not_exists], Enum.GetValues<BattleActionEffectType>().Except(shown));
        // Balance check: the visitors should win between 35 and 65 percent of the 200 duels, and
        // the average length should stay between 15 and 80 seconds.
        Assert.InRange(logs.Count(log => log.battle_result_type == (int)BattleResultType.win), 70, 130);
        Assert.InRange(logs.Average(log => log.total_battle_milliseconds), 15_000, 80_000);
    }

    [Fact]
    public void EveryDeckOfTheGameDataCanBePlayedAgainst()
    {
        // Several units of MultiPvpNpcUnit can name the same deck, so the ids are made distinct
        // before the decks are built.
        Cast[] decks =
        [
            .. tables.ProduceStage.Select(Opponents.OfShow),
            .. tables.ProduceStage.Select(Opponents.OfFinale),
            .. tables.RaidNpcDeck.Select(deck => Opponents.OfEvent(deck.Id)),
            .. tables.MultiPvpNpcUnit.Select(unit => unit.NpcDeckId).Distinct().Select(id => Opponents.OfLamp(id, 20)),
        ];

        Assert.All(decks, deck => Assert.NotEmpty(deck.Fighters));
        // The index that Assert.All passes along serves as the seed, so a failing deck can be
        // replayed alone.
        Assert.All(decks, (deck, seed) => PlayBack(Fight.Play(Troupe(seed), deck, 10, seed)));
    }

    /// <summary>
    /// Scenes count from 1. Against scene 60 a limit of 0 lets the fight run until no visitor
    /// stands, while a limit of 1 ends it with both sides still standing.
    /// </summary>
    [Theory]
    [InlineData(1, 10, BattleResultType.win)]
    [InlineData(60, 0, BattleResultType.lose)]
    [InlineData(60, 1, BattleResultType.escape)]
    public void StrengthAndTurnLimitDecide(int scene, int turnLimit, BattleResultType expected)
    {
        var log = Fight.Play(Troupe(1), Opponents.OfFinale(tables.ProduceStage[scene - 1]), turnLimit, 1);

        Assert.Equal(expected, (BattleResultType)log.battle_result_type);
        PlayBack(log);
    }

    [Fact]
    public void AChorusRaisesWhatItsHarmoniesPromiseAndTheLogNamesThem()
    {
        // Two of the Row add up to the second level of Row Chorus; one who comes in a Lantern frame lends all of Market Cry.
        int[] chorus = [101, 104, 106];
        var plain = Troupe(1);

        var cast = plain.WithChorus(chorus.Select(id => tables.SubUnit.First(row => row.Id == id).FirstAvatar!));

        // Attack rises from 260 to 270 and HP by six percent, from 14,000 to 14,840; defense stays
        // at 110.
        Assert.All(cast.Fighters, fighter =>
            Assert.Equal((270, 14_840, 110), (fighter.Stats.max_attack, fighter.Stats.max_hp, fighter.Stats.defense)));
        // WithChorus must return a new cast: the plain one keeps its 260 and serves as the
        // opponent below.
        Assert.Equal(260, plain.Fighters[0].Stats.max_attack);
        // A reserve is examined, so the skills must be named for units that do not start on stage
        // as well.
        var named = Fight.Play(cast, plain, 10, 1).attack_unit_deck.reserve_units[0].effective_memoria_skills;
        Assert.Equal([(12, 1), (23, 2)], named.Select(skill => (skill.memoria_skill_id, skill.value)));
    }

    [Fact]
    public void WhatPropsAddToTheSpecialRatesCounts()
    {
        var polished = Performer(tables.SubUnit[3]);
        (polished.special_parameter.critical_damage_percentage, polished.special_parameter.absorption_hp_percentage) = (300, 10);
        // Plays 20 one-against-one fights and returns the first critical hit on d1, the host. Both
        // calls use the same seeds, so the blows compared differ only through the added rates.
        // drains tells whether any of those fights showed absorbed HP.
        long FirstBigHit(UnitPlayerSubUnit unit, out bool drains)
        {
            var effects = Enumerable.Range(0, 20).SelectMany(seed => EffectsOf(
                Fight.Play(new([Fighter.Of(unit, "1", "")]), new([Fighter.Of(Performer(tables.SubUnit[4]), "2", "")]), 3, seed))).ToList();
            drains = effects.Exists(effect => effect.effect_type == (int)absorb_hp);
            return effects.First(effect => effect is { is_critical: true, unit_uuid: "d1" }).damage;
        }

        // Doubling a damage that is already a whole number doubles its rounding too, hence the
        // tolerance of 2.
        Assert.Equal(2.0 * FirstBigHit(Performer(tables.SubUnit[3]), out var plainDrains),
            FirstBigHit(polished, out var drains), tolerance: 2);
        Assert.Equal((false, true), (plainDrains, drains));
    }

    [Fact]
    public void TheSeedRepeatsAFight()
    {
        var (visitors, hosts) = (Troupe(1), Troupe(2));
        // Comparing the written logs covers their whole serialized content. The same casts are
        // used again each time, so a fight that altered them would break the repeat.
        string Play(int seed) => RecordJson.Wire.Write(Fight.Play(visitors, hosts, 10, seed));

        Assert.Equal(Play(7), Play(7));
        Assert.NotEqual(Play(7), Play(8));
    }

    [Fact]
    public void HpAndSpCarryOverAndWhoHasBowedOutStaysHome()
    {
        var fighters = Troupe(1).Fighters;
        // The pairs are HP and SP. The first fighter has no HP and must be missing from the log;
        // the second enters alone with 900 and 30.
        var tired = new Cast([fighters[0] with { CarriedOver = (0, 50) }, fighters[1] with { CarriedOver = (900, 30) }]);

        var log = Fight.Play(tired, Troupe(2), 10, 1);

        var unit = Assert.Single(log.attack_unit_deck.forward_units);
        Assert.Equal((900, 30), (unit.hp_at_start, unit.sp_at_start));
        PlayBack(log);
    }

    /// <summary>Follows a log as a screen would, and fails where it contradicts itself.</summary>
    static void PlayBack(BattleBattleResult log)
    {
        BattleUnitDeck[] decks = [log.attack_unit_deck, log.defense_unit_deck];
        // A uuid used on both sides would make ToDictionary throw, so this also proves the ids
        // unique across the decks.
        var units = decks.SelectMany(UnitsOf).ToDictionary(unit => unit.uuid);
        var hp = units.Values.ToDictionary(unit => unit.uuid, unit => unit.hp_at_start);
        var sp = units.Values.ToDictionary(unit => unit.uuid, unit => unit.sp_at_start);
        // Reserves enter only through move_reserve_to_forward. The fallen are not removed, since
        // effects may still refer to them.
        var onStage = decks.SelectMany(deck => deck.forward_units).Select(unit => unit.uuid).ToHashSet();
        // States that units bring along count as known from the start; others must be added before
        // an effect may refer to them.
        var states = units.Values.SelectMany(unit => unit.state_entities).Select(state => state.uuid).ToHashSet();
        var clock = 0;
        foreach (var action in log.turn_logs.SelectMany(turn => turn.action_logs))
        {
            // A unit without HP may act only in a dead_before_action entry.
            Assert.True(hp[action.unit_uuid] > 0 || action.action_type == (int)BattleActionType.dead_before_action);
            foreach (var effect in action.effect_logs)
            {
                var type = (BattleActionEffectType)effect.effect_type;
                // For reflected damage the HP figures belong to the acting unit, while the SP
                // figures still belong to the unit the effect names.
                var uuid = type == damage_reflect ? action.unit_uuid : effect.unit_uuid;
                // Add returns false for a unit already on stage, so entering twice fails just as
                // an effect on an absent unit does.
                Assert.True(type == move_reserve_to_forward ? onStage.Add(effect.move_unit_uuid) : onStage.Contains(uuid));
                // Times may stand still but not run back, even across turns, and the last second
                // of the battle stays free of effects.
                Assert.InRange(effect.effect_start_milliseconds, clock, log.total_battle_milliseconds - 1000);
                Assert.Equal(hp[uuid], effect.before_hp);
                // Damage is cut off at zero before any recovery is added: 100 HP and 150 damage
                // leave 0, not -50. With recover_sp the points go to SP and must not raise HP.
                Assert.Equal(Math.Max(0, hp[uuid] - effect.damage) + (type == recover_sp ? 0 : effect.recovery_point), effect.after_hp);
                Assert.InRange(effect.after_hp, 0, units[uuid].max_hp);
                Assert.Equal(sp[effect.unit_uuid], effect.before_sp);
                Assert.InRange(effect.after_sp, 0, units[uuid].max_sp);
                if (type == add_state)
                    states.Add(effect.state_uuid);
                else if (effect.state_uuid != 0)
                    Assert.Contains(effect.state_uuid, states);
                // Removal comes after the membership check, so a state can be detached only while
                // present; a second removal fails.
                if (type is detach_state or disappearance_state)
                    states.Remove(effect.state_uuid);
                (clock, hp[uuid], sp[effect.unit_uuid]) = (effect.effect_start_milliseconds, effect.after_hp, effect.after_sp);
            }
        }
        // The result is worked out from the replayed HP alone. Defeat is tested first, so if
        // nobody stands on either side the visitors lose.
        var stands = decks.Select(deck => UnitsOf(deck).Any(unit => hp[unit.uuid] > 0)).ToArray();
        var result = !stands[0] ? BattleResultType.lose : stands[1] ? BattleResultType.escape : BattleResultType.win;
        Assert.Equal(result, (BattleResultType)log.battle_result_type);
        if (result == BattleResultType.escape)
            Assert.Equal(log.escape_turn_count, log.turn_logs[^1].turn_number);
    }

    static IEnumerable<BattleUnitInfo> UnitsOf(BattleUnitDeck deck) => deck.forward_units.Concat(deck.reserve_units);

    static IEnumerable<BattleEffectLog> EffectsOf(BattleBattleResult log) =>
        log.turn_logs.SelectMany(turn => turn.action_logs).SelectMany(action => action.effect_logs);

    /// <summary>Twelve performers of middling strength, with their own songs and knacks.</summary>
    Cast Troupe(int seed)
    {
        // The seed fixes the shuffle: OrderBy asks for one random key per row, so the same seed
        // and table give the same twelve.
        var dice = new Random(seed + 1000);
        return new Cast([.. tables.SubUnit.OrderBy(_ => dice.Next()).Take(12).Select(row => Fighter.Of(Performer(row), "1", "Skipper"))]);
    }

    /// <summary>
    /// Basic values are equal for all; the last digit of the id hands out the special rates, so
    /// that a mixed troupe can show those effects. Unit 101 absorbs 12 percent, 102 reflects 20 and
    /// 103 recovers 6.
    /// </summary>
    static UnitPlayerSubUnit Performer(SubUnitData row) => new()
    {
        character = new()
        {
            unit_id = row.Id,
            battle_skill_level_ids = [.. row.LearningActiveSkillLevelIds1, .. row.LearningActiveSkillLevelIds2],
            passive_skill_ids = [row.UniquePassiveSkill!.Id],
        },
        base_parameter = new() { agility = 400 },
        battle_parameter = new() { max_hp = 14_000, max_sp = 100, max_attack = 260, defense = 110, critical = 80, patience = 50 },
        special_parameter = new()
        {
            sp_recovery = 13,
            absorption_hp_percentage = row.Id % 10 == 1 ? 12 : 0,
            reflection_percentage = row.Id % 10 == 2 ? 20 : 0,
            hp_recovery_percentage = row.Id % 10 == 3 ? 6 : 0,
        },
    };
}
