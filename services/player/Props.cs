using Korvane.Network.Models;

namespace Korvane.Services;

/// <summary>Props are kept as the client's records. These are the rules for them that need nothing but the game data.</summary>
static class Props
{
    extension(EquipmentEquipment prop)
    {
        public EquipmentData Kind => Tables.Equipment.Row(prop.equipment_id);

        public EquipmentLevelData Step => Tables.EquipmentLevel.Row(prop.equipment_level_id);
        public int Worth => prop.Step.EquipmentLevel * Grade(prop.grade_type).BaseSalePrice;
        public bool HasSheen => prop.AuraPoints > 0;

        /// <summary>Might, Grace, Wit and Pluck.</summary>
        public int[] Extras
        {
            get => [prop.strength, prop.agility, prop.intelligence, prop.vitality];
            set => (prop.strength, prop.agility, prop.intelligence, prop.vitality) = (value[0], value[1], value[2], value[3]);
        }

        /// <summary>What its extras add up to at its level. A star brings more.</summary>
        public int ExtrasDue
        {
            get
            {
                var total = Grade(prop.grade_type).GradeCustomizeValue * prop.Step.BaseCustomizationValue;
                var starRate = EquipmentSettingType.addition_status_star_count_rate.ToValue();
                return prop.star_count > 0 ? (int)MathF.Floor(total * starRate * 0.01f) : total;
            }
        }

        /// <summary>What the polish levels above one and up to the other cost, each rounded down by itself.</summary>
        public IEnumerable<Goods> PolishCosts(int from, int to)
        {
            var rate = Tables.EquipmentTypeSetting.First(row => row.EquipmentType == prop.Kind.EquipmentType).EnhanceMaterialRate;
            var polishes = Tables.ConsumableItem.AllWith(item => item.EffectType, ConsumableItemEffectType.enhance_equipment);
            return EquipmentGrowResourceHelper.GetGrowResourceRange(from + 1, to).SelectMany(level => new[]
            {
                Goods.Coins((int)(level.NecessaryMoney * rate)),
                Goods.Item(polishes[0].Id, (int)(level.NecessaryMaterialStone * rate)),
                Goods.Item(polishes[1].Id, (int)(level.NecessaryMaterialCrystal * rate)),
            });
        }

        public void PolishTo(int growLevel)
        {
            prop.grow_level = growLevel;
            prop.status_max = prop.Kind.GetMaxStatus(growLevel, prop.equipment_level_id, prop.star_count > 0);
            prop.status_min = prop.Kind.GetMinStatus(prop.status_max);
        }

        /// <summary>Polish goes to a prop without polish, and sheen to one without sheen. False if neither moved.</summary>
        public bool HandDownTo(EquipmentEquipment heir)
        {
            var (movesPolish, movesSheen) = (prop.grow_level > 0 && heir.grow_level == 0, prop.HasSheen && !heir.HasSheen);
            if (movesPolish)
            {
                heir.PolishTo(prop.grow_level);
                prop.PolishTo(0);
            }
            if (movesSheen)
                prop.PassSheenTo(heir);
            return movesPolish || movesSheen;
        }

        /// <summary>
        /// The other gets the greater polish of the two, and the greater sheen. Lamp and Moon Sheen stay together, as only the workshop
        /// blends them.
        /// </summary>
        public void MakeWayFor(EquipmentEquipment other)
        {
            var (own, others) = (prop.grow_level, other.grow_level);
            other.PolishTo(Math.Max(own, others));
            prop.PolishTo(Math.Min(own, others));
            if (prop.AuraPoints > other.AuraPoints)
            {
                (prop.ace_aura_point, other.ace_aura_point) = (other.ace_aura_point, prop.ace_aura_point);
                (prop.legend_aura_point, other.legend_aura_point) = (other.legend_aura_point, prop.legend_aura_point);
            }
        }

        public void PassSheenTo(EquipmentEquipment other)
        {
            other.ace_aura_point += prop.ace_aura_point;
            other.legend_aura_point += prop.legend_aura_point;
            (prop.ace_aura_point, prop.legend_aura_point) = (0, 0);
        }
    }

    public static EquipmentData[] Ordinary => Array.FindAll(Tables.Equipment, IsOrdinary);

    /// <summary>Neither part of a set nor made for one performer.</summary>
    public static bool IsOrdinary(EquipmentData kind) => kind.EquipmentSetId == 0 && !kind.HasExclusiveEffect();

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

    /// <summary>
    /// A prop that nobody owns yet, at the highest step up to the level. Its grade decides how many extras it has; a piece of a set
    /// always has the set's grade.
    /// </summary>
    public static EquipmentEquipment Make(EquipmentData kind, int level, EquipmentGradeType grade, Random dice, int stars = 0)
    {
        var step = Tables.EquipmentLevel.Last(row => row.EquipmentId == kind.Id && row.EquipmentLevel <= Math.Max(level, 1));
        var prop = new EquipmentEquipment
        {
            equipment_id = kind.Id,
            equipment_level_id = step.Id,
            grade_type = (int)(Tables.EquipmentSet.FirstOrDefault(kind.EquipmentSetId)?.GradeType ?? grade),
            star_count = stars,
        };
        var (extras, total, count) = (new int[4], prop.ExtrasDue, Grade(prop.grade_type).CustomizationCount);
        for (var index = 0; index < count; index++)
            extras[index] = (total + index) / count;
        dice.Shuffle(extras);
        prop.Extras = extras;
        prop.PolishTo(0);
        return prop;
    }

    /// <summary>The level of the props that are found in a scene.</summary>
    public static int LevelIn(int scene) => (int)(0.65 * scene + 1);
}
