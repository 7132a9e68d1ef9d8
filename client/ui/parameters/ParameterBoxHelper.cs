/*
 * Compares two states of a unit and sends the differences to the box on screen. Both states are
 * read into arrays by the same code and therefore in the same order, so that they can be paired by
 * position. Row turns a pair into a line of the box, or into null where the two values are equal,
 * and the nulls are then left out. The total battle point is compared apart from these rows and
 * goes with each page.
 */
using static MasterData.UnitParameterType;
using Content = Pellox.Common.CommonParameterBox.RequestDisplayParameter.Content;

namespace Pellox.Common;

/// <summary>Shows in the <see cref="CommonParameterBox"/> how a unit has changed.</summary>
public static class ParameterBoxHelper
{
    /// <summary>
    /// With 50 rows the pages hold 24, 24 and 2.
    /// </summary>
    public const int MaxContentsCountPerPage = 24;

    public static void ShowParameterBox(UnitPlayerSubUnit beforeUnit, UnitPlayerSubUnit afterUnit) =>
        ShowParameterBox(MakeParameterBoxContents(beforeUnit, afterUnit), beforeUnit.character, afterUnit.character);

    /// <summary>Boxes that still wait from an earlier change are dropped.</summary>
    public static void ShowParameterBox(IReadOnlyList<Content> rows, UnitCharacter before, UnitCharacter after)
    {
        // Null when the total has not changed. It takes no place among the rows of a page.
        var total = Row(LocalizationText.Get("ParameterBox-TotalBattlePoint"), before.total_battle_point, after.total_battle_point);
        if (total is null && rows.Count == 0)
        {
            Log.Info("beforeとafterでユニットパラメータに差分が見つかりませんでした。");
            return;
        }
        if (ComponentLocator.GetOrNull<CommonParameterBox>() is not { } box)
            return;
        // This comes after the checks, so a call that finds no difference leaves the waiting boxes
        // alone.
        box.ForceClear();
        // When only the total differs there are no rows, and Chunk gives no page; the empty
        // default page still makes one request to carry the total.
        foreach (var page in rows.Chunk(MaxContentsCountPerPage).DefaultIfEmpty([]))
            box.RequestDisplay(new(total, page));
    }

    /// <summary>One row for each parameter that differs.</summary>
    public static List<Content> MakeParameterBoxContents(UnitPlayerSubUnit before, UnitPlayerSubUnit after) =>
    [
        .. Amounts(before).Zip(Amounts(after), (old, now) => Row(old.Type.ToParameterBoxName(), old.Value, now.Value))
            .Concat(Rates(before).Zip(Rates(after), (old, now) => Row(old.Title, old.Value, now.Value)))
            .OfType<Content>(),
    ];

    /// <summary>
    /// The order here is the order of the rows in the box. A new parameter needs its type beside
    /// its value, as the title is made from the type.
    /// </summary>
    static (UnitParameterType Type, int Value)[] Amounts(UnitPlayerSubUnit unit)
    {
        var (basis, battle) = (unit.base_parameter, unit.battle_parameter);
        return
        [
            (strength, basis.strength), (agility, basis.agility), (intelligence, basis.intelligence), (vitality, basis.vitality),
            (max_hp, battle.max_hp), (max_sp, battle.max_sp), (min_attack, battle.min_attack), (max_attack, battle.max_attack),
            (defense, battle.defense), (physical_defense, battle.physical_defense), (spiritual_defense, battle.spiritual_defense),
            (penetration_defense, battle.penetration_defense), (penetration_physical_defense, battle.penetration_physical_defense),
            (penetration_spiritual_defense, battle.penetration_spiritual_defense), (accuracy, battle.accuracy),
            (evasion, battle.evasion), (critical, battle.critical), (patience, battle.patience),
        ];
    }

    /// <summary>
    /// Holds titles instead of types, because the resistances are named after their battle state,
    /// with an empty title where a row has none. The values are floats, which makes Row choose the
    /// percentage texts.
    /// </summary>
    static (string Title, float Value)[] Rates(UnitPlayerSubUnit unit)
    {
        var special = unit.special_parameter;
        return
        [
            (absorption_hp_rate.ToParameterBoxName(), special.absorption_hp_percentage),
            (reflection_rate.ToParameterBoxName(), special.reflection_percentage),
            (hp_recovery_rate.ToParameterBoxName(), special.hp_recovery_percentage),
            (critical_damage_rate.ToParameterBoxName(), special.critical_damage_percentage),
            .. MasterDataManager.Current.BattleUnitStateResistanceParameter.Select(row =>
                (row.BattleUnitState?.Name ?? "", special.state_resistance_percentage.GetValue(row.ResistanceParameterType))),
            (reflection_resistance_rate.ToParameterBoxName(), special.reflection_resistance_percentage),
            (critical_damage_resistance_rate.ToParameterBoxName(), special.critical_damage_resistance_percentage),
        ];
    }

    static Content? Row<T>(string title, T before, T after) where T : INumber<T>
    {
        if (before == after)
            return null;
        // The amount loses its sign below, so key and colour alone tell the direction: from 120 to
        // 100 gives 20 with "ParameterBoxDown" and Minus.
        var (key, color) = after > before
            ? ("ParameterBoxUp", CommonParameterBox.TextColorType.Plus)
            : ("ParameterBoxDown", CommonParameterBox.TextColorType.Minus);
        return new(title, T.Abs(after - before), after is float ? $"{key}Percentage" : key, color);
    }
}
