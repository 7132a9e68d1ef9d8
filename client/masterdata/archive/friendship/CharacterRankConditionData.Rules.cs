/*
 * Derives from an unlock condition its character, weapon type and skill, whether it has started,
 * and which count it asks for.
 */
namespace MasterData;

public sealed partial class CharacterRankConditionData
{
    public CharacterData? Character => field ??= Tables.Character.FirstOrDefaultWithErrorLog(CharacterId);

    /// <summary>
    /// As 0 falls back to the default, IsDefaultWeaponType is true both for 0 and for the default
    /// type's own number.
    /// </summary>
    public WeaponType WeaponType => WeaponTypeId != 0 ? (WeaponType)WeaponTypeId : DefaultWeaponType;

    public bool IsDefaultWeaponType => WeaponType == DefaultWeaponType;

    /// <summary>
    /// A skill may name this condition in either of its two columns. Null when none does, and then
    /// the search runs again on the next read.
    /// </summary>
    public CharacterRankSkillData? CharacterRankSkill =>
        field ??= Tables.CharacterRankSkill.FirstOrDefault(skill => skill.ConditionId == Id || skill.ConditionId2 == Id);

    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>Of the counts that a condition lists, only the first is asked for.</summary>
    public (CharacterRankConditionType Type, int Count)? CountedRequirement => this switch
    {
        { RequiredProduceClearCount: > 0 and var count } => (CharacterRankConditionType.required_produce_clear_count, count),
        { RequiredRegularRaidClearCount: > 0 and var count } => (CharacterRankConditionType.required_regular_raid_clear_count, count),
        { RequiredTrainingCount: > 0 and var count } => (CharacterRankConditionType.required_training_count, count),
        { RequiredBreedCount: > 0 and var count } => (CharacterRankConditionType.required_breed_count, count),
        _ => null,
    };

    /// <summary>
    /// 0 when the character, or its default gallery unit, is missing.
    /// </summary>
    WeaponType DefaultWeaponType => Character?.DefaultGalleryUnit?.WeaponType ?? 0;
}
