/*
 * Turns the stats and states of two actors into chances to dodge, hit big and shake off a state,
 * and into factors for defence and element. Dodge and big hit start from stats alone, then take
 * bonuses as flat shares, and are clamped last, so no bonus can push them past their limits.
 */
using static MasterData.UnitElementType;

namespace Korvane.Services.Battles;

/// <summary>The chances and rates between two actors.</summary>
static class Odds
{
    public static double ToDodge(Actor attacker, Actor target)
    {
        // Equal evasion and accuracy give 0.05.
        var natural = 0.05 * (target.Stats.evasion + 40) / (attacker.Stats.accuracy + 40);
        return Math.Clamp(natural + target.Bonus(StateFamily.Dodge) - attacker.Bonus(StateFamily.Aim), 0.02, 0.4);
    }

    public static double OfBigHit(Actor attacker, Actor target)
    {
        // The 200.0 keeps the division fractional: critical 100 against patience 100 gives 100 /
        // 400 = 0.25.
        var natural = attacker.Stats.critical / (attacker.Stats.critical + target.Stats.patience + 200.0);
        return Math.Clamp(natural + attacker.Bonus(StateFamily.BigHit), 0.01, 0.75);
    }

    /// <summary>
    /// Patience 200 without Composure gives 1 - 0.5 = 0.5.
    /// </summary>
    public static double ToShakeOff(Actor target) => 1 - 200.0 / (200 + target.Stats.patience) * (1 - target.Knacks.Composure);

    /// <summary>The share of a blow or song that gets past the guard.</summary>
    public static double PastGuard(Actor attacker, Actor target, SongKind? song)
    {
        var (own, family, pierce) = song is null
            ? (target.Stats.physical_defense, StateFamily.BladeGuard, attacker.Stats.penetration_physical_defense)
            : (target.Stats.spiritual_defense, StateFamily.SongGuard, attacker.Stats.penetration_spiritual_defense);
        var guard = (target.Stats.defense + own) * (1 + target.Bonus(StateFamily.Guard) + target.Bonus(family)) * (1 - (song?.Pierce ?? 0));
        // Max stops penetration from driving the guard below 0, so the share never exceeds 1. A
        // remaining guard of 300 lets half through.
        return 300 / (300 + Math.Max(0, guard - attacker.Stats.penetration_defense - pierce));
    }

    /// <summary>
    /// Light and dark beat each other, so the first test gives both sides 1.25.
    /// </summary>
    public static double LightRate(Actor attacker, Actor target) =>
        Beats(attacker.Fighter.Light, target.Fighter.Light) ? 1.25 : Beats(target.Fighter.Light, attacker.Fighter.Light) ? 0.85 : 1;

    static bool Beats(UnitElementType one, UnitElementType other) =>
        (one, other) is (fire, wind) or (wind, thunder) or (thunder, ice) or (ice, fire) or (light, dark) or (dark, light);
}
