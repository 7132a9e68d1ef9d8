/*
 * Carries the arguments of the breeding result views as entries under string keys, with typed
 * properties to read and write them. The effect view's properties extend those of the choice view,
 * so the effect layer can merge its own into the next view's arguments and the shared keys carry
 * over. Two factories named Of build complete sets: one from a breeding still open on the server,
 * one by pairing skills for the comparison.
 */
namespace Korvane.Town.Breed;

public class TownBreedSkillSelectProperties : Properties
{
    public const string ViewName = "TownBreedSkillSelect";

    public int BaseSubUnitId { get => Get<int>("KeyBaseSubUnitId"); set => Set("KeyBaseSubUnitId", value); }

    /// <summary>
    /// The choice layer closes itself unless both this model and the one after the breeding are
    /// present.
    /// </summary>
    public BreedUnitInfoModel? BeforeBreedUnitInfoModel
    {
        get => Get<BreedUnitInfoModel>("KeyBeforeBreedUnitInfoModel");
        set => Set("KeyBeforeBreedUnitInfoModel", value);
    }

    public BreedUnitInfoModel? AfterBreedUnitInfoModel
    {
        get => Get<BreedUnitInfoModel>("KeyAfterBreedUnitInfoModel");
        set => Set("KeyAfterBreedUnitInfoModel", value);
    }

    /// <summary>For a breeding that the server holds open; none if the client does not know its unit.</summary>
    public static TownBreedSkillSelectProperties? Of(UnitBreedContinueResponse open) =>
        EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(open.base_player_sub_unit_id)?.character is { } character
            ? new()
            {
                BaseSubUnitId = character.unit_id,
                BeforeBreedUnitInfoModel = new(character),
                AfterBreedUnitInfoModel = new(character, open),
            }
            : null;
}

public sealed class TownBreedEffectProperties : TownBreedSkillSelectProperties
{
    public int PartnerSubUnitId { get => Get<int>("KeyPartnerSubUnitId"); set => Set("KeyPartnerSubUnitId", value); }

    public UnitBaseParameter BeforeMaxBaseParameter
    {
        get => Get("KeyBeforeMaxBaseParameter", new UnitBaseParameter());
        set => Set("KeyBeforeMaxBaseParameter", value);
    }

    public UnitBaseParameter AfterMaxBaseParameter
    {
        get => Get("KeyAfterMaxBaseParameter", new UnitBaseParameter());
        set => Set("KeyAfterMaxBaseParameter", value);
    }

    public UnitBaseParameter AfterMaxBaseParameterWithoutCrystalBonus
    {
        // This key ends in "Parameter", unlike the property's name. Code that uses the key
        // directly has to spell it this way.
        get => Get("KeyAfterMaxBaseParameterWithoutCrystalBonusParameter", new UnitBaseParameter());
        set => Set("KeyAfterMaxBaseParameterWithoutCrystalBonusParameter", value);
    }

    public int[] SelectedFragmentSubUnitIds
    {
        // An empty array is the fallback, so readers can loop over it without a null check.
        get => Get<int[]>("KeySelectedFragmentSubUnitIds", []);
        set => Set("KeySelectedFragmentSubUnitIds", value);
    }
}

public sealed class TownBreedSkillCompareProperties : Properties
{
    /// <summary>
    /// Before is null where the unit had no skill in that slot. The pairs follow the slots of the
    /// list after the breeding.
    /// </summary>
    public (BreedBattleSkillModel? Before, BreedBattleSkillModel After)[] BreedBattleSkillModels
    {
        get => Get<(BreedBattleSkillModel?, BreedBattleSkillModel)[]>("KeyBreedBattleSkillModels", []);
        set => Set("KeyBreedBattleSkillModels", value);
    }

    /// <summary>
    /// A forgotten skill has a pair too, because the list after the breeding also holds the Forget
    /// models. Its After is then the lost skill itself, which the compare layer leaves blank.
    /// </summary>
    public (BreedPassiveSkillModel? Before, BreedPassiveSkillModel After)[] BreedPassiveSkillModels
    {
        get => Get<(BreedPassiveSkillModel?, BreedPassiveSkillModel)[]>("KeyBreedPassiveSkillModels", []);
        set => Set("KeyBreedPassiveSkillModels", value);
    }

    /// <summary>
    /// The row with this skill on either side is selected at first; an id found in no row selects
    /// the first one.
    /// </summary>
    public long SelectSkillId { get => Get<long>("KeySelectSkillId"); set => Set("KeySelectSkillId", value); }
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }

    /// <summary>Pairs each skill after the breeding with the one that it came from, if any.</summary>
    public static TownBreedSkillCompareProperties Of(
        BreedUnitInfoModel before, BreedUnitInfoModel after, int subUnitId, long skillId) => new()
        {
            BreedBattleSkillModels =
            [.. after.BattleSkillModels.Select((skill, slot) => (before.BattleSkillModels.ElementAtOrDefault(slot), skill))],
            BreedPassiveSkillModels =
            [.. after.PassiveSkillModels.Select(skill => (Former(before.PassiveSkillModels, skill.PassiveSkillData), skill))],
            SelectSkillId = skillId,
            SubUnitId = subUnitId,
        };

    /// <summary>
    /// The same skill is looked for before a relative from its group: with skills 11 and 12 of
    /// group 3 before, 12 pairs with 12 and not with 11. A talent skill pairs with the former
    /// talent whatever its id. Group 0 is not matched, so such a skill can come out as new.
    /// </summary>
    static BreedPassiveSkillModel? Former(IReadOnlyList<BreedPassiveSkillModel> before, PassiveSkillData skill) =>
        before.FirstOrDefault(old => skill.IsTalentPassiveSkill ? old.PassiveSkillData.IsTalentPassiveSkill : old.PassiveSkillData == skill)
        ?? before.FirstOrDefault(old => skill.GroupId != 0 && old.PassiveSkillData.GroupId == skill.GroupId);
}

public sealed class TownBreedDivisionProperties : Properties
{
    /// <summary>
    /// The choice layer fills this with the id of the fragment item that it received, and the
    /// avatar is looked up from that.
    /// </summary>
    public int BaseSubUnitId { get => Get<int>("KeyBaseSubUnitId"); set => Set("KeyBaseSubUnitId", value); }
    public long FragmentQuantity { get => Get<long>("KeyFragmentQuantity"); set => Set("KeyFragmentQuantity", value); }
}
