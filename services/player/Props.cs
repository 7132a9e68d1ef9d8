using Korvane.Network.Models;

namespace Korvane.Services;

/// <summary>Props are kept as the client's records. These are the rules for them that need nothing but the game data.</summary>
static class Props
{
    extension(EquipmentEquipment prop)
    {
        public EquipmentData Kind => Tables.Equipment.Row(prop.equipment_id);

        public int Worth => Tables.EquipmentLevel.Row(prop.equipment_level_id).EquipmentLevel * Grade(prop.grade_type).BaseSalePrice;

        public void PolishTo(int growLevel)
        {
            prop.grow_level = growLevel;
            prop.status_max = prop.Kind.GetMaxStatus(growLevel, prop.equipment_level_id, prop.star_count > 0);
            prop.status_min = prop.Kind.GetMinStatus(prop.status_max);
        }
    }

    /// <summary>Neither part of a set nor made for one performer.</summary>
    public static EquipmentData[] Ordinary => [.. Tables.Equipment.Where(kind =>
        kind.EquipmentSetId == 0 && Tables.EquipmentExclusiveEffect.All(effect => effect.EquipmentId != kind.Id))];

    public static EquipmentGradeSettingData Grade(int grade) => Tables.EquipmentGradeSetting.First(row => (int)row.GradeType == grade);

    public static bool Suits(EquipmentData kind, Performer performer, EquipmentType slot)
    {
        var owners = Tables.EquipmentSubUnitOnlySetting.AllWith(row => row.EquipmentId, kind.Id);
        return kind.EquipmentType == slot
            && (kind.EquipableUnitType == EquipableUnitType.all || (int)kind.EquipableUnitType == (int)performer.Unit.WeaponType)
            && (owners.Length == 0 || owners.Any(row => row.TargetSubUnitId == performer.UnitId));
    }

    public static int ScoreOf(EquipmentEquipment prop) => prop.status_max * EquipmentScoreCalculator.GetMultiplier(prop.Kind.EquipmentType)
        + (prop.strength + prop.agility + prop.intelligence + prop.vitality) * EquipmentScoreCalculator.AdditionalStatusScoreMultiplier;

    /// <summary>A prop that nobody owns yet, at the highest step up to the level. Its grade decides how many extras it has.</summary>
    public static EquipmentEquipment Make(EquipmentData kind, int level, EquipmentGradeType grade, Random dice)
    {
        var step = Tables.EquipmentLevel.Last(row => row.EquipmentId == kind.Id && row.EquipmentLevel <= Math.Max(level, 1));
        var setting = Grade((int)grade);
        var (extras, total) = (new int[4], setting.GradeCustomizeValue * step.BaseCustomizationValue);
        for (var index = 0; index < setting.CustomizationCount; index++)
            extras[index] = (total + index) / setting.CustomizationCount;
        dice.Shuffle(extras);
        var prop = new EquipmentEquipment
        {
            equipment_id = kind.Id,
            equipment_level_id = step.Id,
            grade_type = (int)grade,
            strength = extras[0],
            agility = extras[1],
            intelligence = extras[2],
            vitality = extras[3],
        };
        prop.PolishTo(0);
        return prop;
    }

    /// <summary>The level of the props that are found in a scene.</summary>
    public static int LevelIn(int scene) => (int)(0.65 * scene + 1);
}
