/*
 * Runs a one-turn, one-action battle log through UnitActivity and checks which unit each effect is
 * credited to. Tally builds the log from what Effect makes, with a and b attacking and x
 * defending, and returns the tallies. Both tests read Values in the order a, b, x, so their
 * expected results depend on that order.
 */
using Korvane.Common.LiveResult;
using static MasterData.BattleActionEffectType;

namespace Korvane.Tests;

public sealed class UnitActivityTests : EngineTest
{
    // "a" and "b" attack "x", and "a" acts. Expected for each of them: dealt/received/restored.
    [Theory]
    [InlineData(damage, "x", 100, 70, "", "30/0/0 0/0/0 0/30/0")]
    [InlineData(damage, "x", 100, 70, "b", "0/0/0 30/0/0 0/30/0")]
    [InlineData(damage_reflect, "x", 100, 90, "", "0/10/0 0/0/0 10/0/0")]
    [InlineData(recover_hp, "b", 40, 60, "", "0/0/20 0/0/0 0/0/0")]
    [InlineData(absorb_hp, "b", 40, 60, "", "0/0/0 0/0/20 0/0/0")]
    [InlineData(revival, "b", 0, 50, "", "0/0/0 0/0/50 0/0/0")]
    public void AnEffectIsCreditedToItsCause(
        BattleActionEffectType type, string target, int before, int after, string source, string expected)
    {
        // A named source takes the credit for damage from the acting unit. damage_reflect turns
        // the roles round: x is the target, yet x deals the 10 and a receives it. absorb_hp and
        // revival credit b, the target, where recover_hp credits a.
        var units = Tally(Effect(type, target, before, after, source)).Values;
        var totals = units.Select(unit => string.Join('/', Enum.GetValues<ActivityType>().Select(kind => unit[kind])));
        Assert.Equal(expected, string.Join(' ', totals));
    }

    [Fact]
    public void AFallenUnitsSongIsItsOwnAndGaugesCompareWithinASide()
    {
        // The first blow of 20 is a's. After b's song the blow of 80 is b's, though a is still the
        // acting unit. The best of a side counts as 1, so a has 20 / 80 = 0.25.
        var units = Tally(Effect(damage, "x", 100, 80), Effect(use_dead_unit_skill, "b", 0, 0), Effect(damage, "x", 80, 0));
        Assert.Equal([0.25f, 1, 0], units.Values.Select(unit => unit.Ratio(ActivityType.DealDamage)));
        Assert.Equal([true, true, false], units.Values.Select(unit => unit.IsAlive));
    }

    static BattleUnitInfo Fighter(string uuid) => new() { uuid = uuid, max_hp = 100 };

    static BattleEffectLog Effect(BattleActionEffectType type, string target, int before, int after, string source = "") =>
        new() { effect_type = (int)type, unit_uuid = target, before_hp = before, after_hp = after, state_source_unit_uuid = source };

    static Dictionary<string, UnitActivity.Unit> Tally(params BattleEffectLog[] effects) => new UnitActivity(new()
    {
        attack_unit_deck = new() { forward_units = [Fighter("a")], reserve_units = [Fighter("b")] },
        defense_unit_deck = new() { forward_units = [Fighter("x")] },
        turn_logs = [new() { action_logs = [new() { unit_uuid = "a", effect_logs = effects }] }],
    }).Units;
}
