using System.Globalization;

namespace Korvane.Services.Battles;

/// <summary>The passive skills that act during a fight. Those that only raise a parameter are in the parameters already.</summary>
public sealed record Knacks
{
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

    public static Knacks Of(int[] passiveSkillIds) => MasterDataManager.Current.PassiveSkillEffect
        .Where(effect => passiveSkillIds.Contains(effect.PassiveSkillId))
        .Aggregate(new Knacks(), (knacks, effect) => knacks.With(effect));

    Knacks With(PassiveSkillEffectData effect) => (effect.GetUnitParameterType(), (EffectType)effect.GetEffectTypeId()) switch
    {
        _ when effect.IsStateResistance => this with { Composure = Composure + Number(effect.Param2) / 100 },
        _ when effect.GetStateEntityId() is not 0 and var state => this with { OpeningStateId = state },
        (UnitParameterType.absorption_hp_rate, _) => this with { Drain = Drain + Number(effect.Param3) },
        (UnitParameterType.reflection_rate, _) => this with { Comeback = Comeback + Number(effect.Param3) },
        (UnitParameterType.hp_recovery_rate, _) => this with { Mend = Mend + Number(effect.Param3) },
        (_, EffectType.necessary_mp_down_rate) => this with { SongDiscount = SongDiscount + Number(effect.Param2) },
        (_, EffectType.revival) => this with { Encore = Number(effect.Param2) },
        (_, EffectType.dead_unit_skill) => this with { LastWord = Song.AtFirstLevel(effect.GetBattleSkillIdByDeadUnitSkill()) },
        _ => this,
    };

    static double Number(string parameter) => double.Parse(parameter, CultureInfo.InvariantCulture);
}
