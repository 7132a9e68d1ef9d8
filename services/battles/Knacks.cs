using System.Globalization;

namespace Korvane.Services.Battles;

/// <summary>What knacks and props do during a fight, beyond the parameters that they raise.</summary>
public sealed record Knacks
{
    const double UsualBigHitRate = 1.5;

    public double BigHitRate { get; init; } = UsualBigHitRate;

    /// <summary>The share of damage dealt that comes back as HP.</summary>
    public double Drain { get; init; }

    /// <summary>The share of damage taken that is sent back.</summary>
    public double Comeback { get; init; }

    /// <summary>The share of full HP regained each turn.</summary>
    public double Mend { get; init; }

    /// <summary>How much less often a bad state takes hold.</summary>
    public double Composure { get; init; }

    public double SongDiscount { get; init; }

    /// <summary>The share of full HP with which the performer comes back once.</summary>
    public double Encore { get; init; }

    public int OpeningStateId { get; init; }

    /// <summary>The song that is sung on bowing out.</summary>
    public Song? LastWord { get; init; }

    /// <summary>The rates are those that the performer's page shows: knacks, sets and sheens together.</summary>
    public static Knacks Of(UnitSpecialParameter rates, int[] passiveSkillIds) => MasterDataManager.Current.PassiveSkillEffect
        .Where(effect => passiveSkillIds.Contains(effect.PassiveSkillId))
        .Aggregate(
            new Knacks
            {
                BigHitRate = Math.Max(UsualBigHitRate, rates.critical_damage_percentage / 100.0),
                Drain = rates.absorption_hp_percentage / 100.0,
                Comeback = rates.reflection_percentage / 100.0,
                Mend = rates.hp_recovery_percentage / 100.0,
                // It is the same against every bad state.
                Composure = Math.Min(1, rates.state_resistance_percentage.anxiety / 100.0),
            },
            (knacks, effect) => knacks.With(effect));

    Knacks With(PassiveSkillEffectData effect) => (EffectType)effect.GetEffectTypeId() switch
    {
        _ when effect.GetStateEntityId() is not 0 and var state => this with { OpeningStateId = state },
        EffectType.necessary_mp_down_rate => this with { SongDiscount = SongDiscount + Number(effect.Param2) },
        EffectType.revival => this with { Encore = Number(effect.Param2) },
        EffectType.dead_unit_skill => this with { LastWord = Song.AtFirstLevel(effect.GetBattleSkillIdByDeadUnitSkill()) },
        _ => this,
    };

    static double Number(string parameter) => double.Parse(parameter, CultureInfo.InvariantCulture);
}
