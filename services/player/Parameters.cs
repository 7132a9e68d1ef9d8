/*
 * Works out a performer's stage values from growth, worn props, knacks and outside bonuses. Of
 * makes a new object for each call: the constructor gathers the effects into two sums per
 * parameter, rates and additions, and into composure, and only then does Describe read them.
 * Describe raises the four drilled values first, derives the plain battle values from them and
 * raises those again for the stage, so that a gain in one of the four carries through. PresenceOf
 * stands apart and needs none of these sums.
 */
using System.Globalization;
using static MasterData.UnitParameterType;

namespace Korvane.Services;

/// <summary>How growth, props and knacks turn into strength on stage.</summary>
sealed class Parameters
{
    const int FullSp = 100;
    /// <summary>
    /// The lower attack is this share of the upper one, in the plain value as in what is added flat
    /// on stage.
    /// </summary>
    const double LowerAttack = 0.85;

    readonly Performer performer;
    readonly EquipmentEquipment[] worn;
    /// <summary>
    /// Kept, as each reading of the performer's Lesson searches the tables again.
    /// </summary>
    readonly LessonData lesson;
    readonly int[] knackIds;
    /// <summary>
    /// Rates are shares, where 0.1 is a tenth more; additions are flat amounts. A parameter that no
    /// effect has touched has no entry and counts as 0.
    /// </summary>
    readonly Dictionary<UnitParameterType, double> rates = [], additions = [];
    /// <summary>
    /// In percentage points.
    /// </summary>
    double composure;

    /// <summary>
    /// The order matters: the lesson comes first, as effects by level multiply by its star level,
    /// and its rates are set before any effect is applied, as setting them later would wipe out
    /// what had been summed.
    /// </summary>
    Parameters(Performer performer, EquipmentEquipment[] worn, IEnumerable<PassiveSkillEffectData> bonuses)
    {
        (this.performer, this.worn, lesson, knackIds) = (performer, worn, performer.Lesson, [.. performer.KnackIds.Distinct()]);
        (rates[max_hp], rates[attack], rates[defense]) = (lesson.MaxHpRate, lesson.AttackRate, lesson.DefenseRate);
        (rates[physical_defense], rates[spiritual_defense]) = (lesson.PhysicalDefenseRate, lesson.SpiritDefenseRate);
        (rates[accuracy], rates[critical]) = (lesson.AccuracyRate, lesson.CriticalRate);

        // Bonuses join after the filter, so they count without their knack being among the
        // performer's.
        foreach (var effect in Tables.PassiveSkillEffect.Where(effect => knackIds.Contains(effect.PassiveSkillId)).Concat(bonuses))
            Apply(effect.IsStateResistance, effect.Param1, effect.Param2, effect.Param3);
        // Each row whose count is reached applies, not just the highest: with four props of a set,
        // its rows for two and for four both count.
        var sets = worn.CountBy(prop => prop.Kind.EquipmentSetId).ToDictionary();
        foreach (var effect in Tables.EquipmentSetEffect.Where(row => sets.GetValueOrDefault(row.EquipmentSetId) >= row.EquipmentSetCount))
        {
            // The table holds a share here, while knacks give percentage points: 0.035 becomes
            // 3.5.
            if (effect.LogicType == EquipmentEffectLogicType.state_resistance)
                composure += Math.Round(100 * effect.Value, 2);
            else
                Apply(isResistance: false, effect.Param1, effect.Param2, effect.Param3);
        }
        foreach (var prop in worn.Where(prop => prop.HasSheen))
            ApplySheens(prop);
        foreach (var effect in Tables.EquipmentExclusiveEffect.Where(effect => effect.TargetSubUnitId == performer.UnitId))
        {
            // Wearing the same prop twice still gives its effect once.
            if (worn.Any(prop => prop.equipment_id == effect.EquipmentId))
                Apply(effect.TargetParameter, effect.AddType, effect.Value);
        }
    }

    /// <param name="bonuses">Those of guild and Friendships. They count, but are not among the performer's knacks.</param>
    public static UnitPlayerSubUnit Of(
        Performer performer, EquipmentEquipment[] worn, params IEnumerable<PassiveSkillEffectData> bonuses) =>
        new Parameters(performer, worn, bonuses).Describe();

    /// <summary>One number for how strong somebody is, of which all summands are seen to grow.</summary>
    public static int PresenceOf(Performer performer, EquipmentEquipment[] worn) => performer.DrilledFour.TrainingValue
        + worn.Sum(Props.ScoreOf) + 100 * performer.Lesson.StarLevel + 300 * performer.SongLevel;

    UnitPlayerSubUnit Describe()
    {
        // Strength, agility, intelligence and vitality, in this order. Fewer than four values
        // would throw here.
        var drilled = performer.Drilled;
        var four = new UnitBaseParameter
        {
            strength = Raised(strength, drilled[0] + worn.Sum(prop => prop.strength)),
            agility = Raised(agility, drilled[1] + worn.Sum(prop => prop.agility)),
            intelligence = Raised(intelligence, drilled[2] + worn.Sum(prop => prop.intelligence)),
            vitality = Raised(vitality, drilled[3] + worn.Sum(prop => prop.vitality)),
        };
        var plain = FromTheFour(four);
        var final = OnStage(plain);
        return new()
        {
            id = performer.Id,
            character = Character(),
            base_parameter = four,
            base_battle_parameter = plain,
            battle_parameter = final,
            battle_parameter_percentage = Percentages(final),
            battle_parameter_up_rate = UpRates(),
            special_parameter = Specials(plain),
        };
    }

    UnitCharacter Character()
    {
        // The lesson points that go out beside the total are those gained since the present level
        // began: with 130 in all and a level that begins at 100, they are 30. The slots skip the
        // first three, which everybody has.
        var unit = performer.Unit;
        return new()
        {
            unit_id = unit.Id,
            unit_type = (int)unit.UnitType,
            character_id = unit.CharacterId,
            avatar_id = performer.AvatarId,
            inserted_at = performer.JoinedAt.ToISOString(),
            breakthrough = performer.Billing,
            unit_level = lesson.StarLevel,
            star_level = lesson.StarLevel,
            lesson_point = performer.LessonPoints - lesson.TotalLessonPoint,
            total_lesson_point = performer.LessonPoints,
            token_id = performer.Busker?.TokenId ?? 0,
            is_lite_awakened = unit.IsLiteAwaken && performer.Busker is not null,
            talent_type = (int)performer.Talent,
            battle_skill_level_ids = performer.SongLevelIds,
            passive_skill_ids = knackIds,
            sub_equipment_slots = [.. performer.Slots.Skip(3).Select(type => (int)type)],
            total_battle_point = PresenceOf(performer, worn),
        };
    }

    UnitBaseBattleParameter FromTheFour(UnitBaseParameter four)
    {
        // Unit types 1, 2 and 3 attack with strength, agility and intelligence; any other would
        // throw. The divisions below drop the remainder: a style of 1239 gives an upper attack of
        // 123 and a lower one of 104.
        var style = new[] { four.strength, four.agility, four.intelligence }[(int)performer.Unit.UnitType - 1];
        return new()
        {
            max_attack = style / 10,
            min_attack = (int)(style / 10 * LowerAttack),
            physical_defense = four.strength / 10,
            accuracy = four.strength / 10,
            critical = four.agility / 10,
            evasion = four.agility / 10,
            spiritual_defense = four.intelligence / 10,
            sp_recovery = 8 + four.intelligence / 80,
            patience = four.vitality / 10,
            max_hp = 15 * four.vitality,
        };
    }

    UnitBattleParameter OnStage(UnitBaseBattleParameter plain)
    {
        // The sum of what the weapons promise, as they are rounded.
        var lowerAttack = plain.min_attack + PropsOf(EquipmentType.weapon).Sum(prop => prop.status_min);
        // Defense comes from armor alone, not from the four. Penetration defense starts at 0, so
        // only additions can lift it, as a rate of nothing is nothing. The lower attack already
        // has its share in the plain value, so only the additions still need it: a flat 100 adds
        // 85 there.
        return new()
        {
            max_hp = Raised(max_hp, plain.max_hp),
            max_sp = FullSp,
            max_attack = Raised(attack, plain.max_attack + Worn(EquipmentType.weapon)),
            min_attack = Raised(attack, lowerAttack, LowerAttack),
            defense = Raised(defense, Worn(EquipmentType.armor)),
            physical_defense = Raised(physical_defense, plain.physical_defense),
            spiritual_defense = Raised(spiritual_defense, plain.spiritual_defense),
            penetration_defense = Raised(penetration_defense, 0),
            accuracy = Raised(accuracy, plain.accuracy),
            evasion = Raised(evasion, plain.evasion),
            critical = Raised(critical, plain.critical + Worn(EquipmentType.ring)),
            patience = Raised(patience, plain.patience),
        };
    }

    /// <summary>What each value does against an opponent who brings nothing to meet it.</summary>
    static UnitBattleParameterPercentage Percentages(UnitBattleParameter final)
    {
        // A value as large as half gives 50, and further gains bring less and less: with a half of
        // 300, 300 gives 50 and 900 gives 75. Accuracy runs otherwise, from 95 at 0 to its limit
        // of 98 at 60, and evasion from 5 at 0 to its limit of 40 at 280.
        static float Of(int value, int half) => 100f * value / (value + half);
        return new()
        {
            defense = Of(final.defense, 300),
            physical_defense = Of(final.physical_defense, 300),
            spiritual_defense = Of(final.spiritual_defense, 300),
            penetration_defense = Of(final.penetration_defense, 300),
            critical = Of(final.critical, 200),
            patience = Of(final.patience, 200),
            accuracy = 100 - Math.Max(2, 200f / (final.accuracy + 40)),
            evasion = Math.Min(40, (final.evasion + 40) / 8f),
        };
    }

    UnitBattleParameterUpRate UpRates()
    {
        // Rates only, as shares. Flat additions show in the final values but not here.
        float Of(UnitParameterType type) => (float)rates.GetValueOrDefault(type);
        return new()
        {
            max_hp = Of(max_hp),
            max_attack = Of(attack),
            min_attack = Of(attack),
            defense = Of(defense),
            physical_defense = Of(physical_defense),
            spiritual_defense = Of(spiritual_defense),
            accuracy = Of(accuracy),
            evasion = Of(evasion),
            critical = Of(critical),
            patience = Of(patience),
        };
    }

    UnitSpecialParameter Specials(UnitBaseBattleParameter plain)
    {
        // Additions only, turned from shares into percent: 0.2 of critical damage makes 170 out of
        // the basic 150.
        float Of(UnitParameterType type) => (float)(100 * additions.GetValueOrDefault(type));

        // Composure works against every bad state alike.
        var resistances = new UnitStateResistancePercentage();
        // A public field that is added to this type is filled without a change here, but it must
        // be able to take a float.
        foreach (var state in typeof(UnitStateResistancePercentage).GetFields())
            state.SetValue(resistances, (float)composure);
        return new()
        {
            sp_recovery = plain.sp_recovery,
            critical_damage_percentage = 150 + Of(critical_damage_rate),
            absorption_hp_percentage = Of(absorption_hp_rate),
            hp_recovery_percentage = Of(hp_recovery_rate),
            reflection_percentage = Of(reflection_rate),
            state_resistance_percentage = resistances,
        };
    }

    IEnumerable<EquipmentEquipment> PropsOf(EquipmentType type) => worn.Where(prop => prop.Kind.EquipmentType == type);

    /// <summary>
    /// The upper figure of each prop; for weapons the lower one is summed apart, in OnStage.
    /// </summary>
    int Worn(EquipmentType type) => PropsOf(type).Sum(prop => prop.status_max);

    /// <summary>
    /// Rates for one parameter add up and don't compound: 10% and 5% make 15%. The addition is not
    /// raised by the rate, and the fraction is dropped only at the end: 200 with a rate of 0.1 and
    /// an addition of 30 gives 250, or 245 if the share is 0.85.
    /// </summary>
    int Raised(UnitParameterType type, int value, double share = 1) =>
        (int)(value * (1 + rates.GetValueOrDefault(type)) + additions.GetValueOrDefault(type) * share);

    void ApplySheens(EquipmentEquipment prop)
    {
        var type = prop.Kind.EquipmentType;
        // Points that reach no effect count as 0, which leaves the sums as they were.
        var flat = EquipmentEquipment.GetAceAuraEffectByPoint(prop.ace_aura_point)?.ToValue(type) ?? 0;
        var rate = EquipmentEquipment.GetLegendAuraEffectByPoint(prop.legend_aura_point)?.ToValue(type) ?? 0;
        Apply(type.ToAceUnitParameterType(prop.Kind.EquipableUnitType), AddType.add, flat);
        // HP grows by a share of itself; the other two are shares already.
        Apply(type.ToLegendUnitParameterType(), type == EquipmentType.armor ? AddType.ratio : AddType.add, rate);
    }

    /// <summary>
    /// The columns change their meaning: a resistance has its amount in the second, while other
    /// effects name the parameter, the way of adding and the amount. Rows whose names cannot be
    /// read are passed over, but an amount that is no number throws.
    /// </summary>
    void Apply(bool isResistance, string first, string second, string third)
    {
        // The culture is fixed because the tables write a decimal point: on a German system, 0.05
        // would otherwise be read as 5. IsDefined is needed because TryParse also accepts numbers
        // that belong to no member.
        if (isResistance)
            composure += double.Parse(second, CultureInfo.InvariantCulture);
        else if (Enum.TryParse<AddType>(second, out var how) && Enum.IsDefined(how)
            && Enum.TryParse<UnitParameterType>(first, out var type))
            Apply(type, how, double.Parse(third, CultureInfo.InvariantCulture));
    }

    void Apply(UnitParameterType type, AddType how, double value)
    {
        // Whatever isn't a ratio is flat. By level, 12 at star level 5 adds 60.
        var sums = how == AddType.ratio ? rates : additions;
        sums[type] = sums.GetValueOrDefault(type) + (how == AddType.by_level ? value * lesson.StarLevel : value);
    }
}
