/*
 * Resolves what a rank condition refers to, including the weapon type it applies to.
 */
namespace MasterData;

public sealed partial class CharacterRankConditionData
{
    public CharacterData? Character => field ??= Tables.Character.FirstOrDefaultWithErrorLog(CharacterId);

    /// <summary>
    /// A cell of 0 means no weapon type of its own, so the character's default gallery unit
    /// decides.
    /// </summary>
    public WeaponType WeaponType => WeaponTypeId != 0 ? (WeaponType)WeaponTypeId : DefaultWeaponType;

    public bool IsDefaultWeaponType => WeaponType == DefaultWeaponType;

    /// <summary>
    /// A skill can name two conditions, so either column may match.
    /// </summary>
    public CharacterRankSkillData? CharacterRankSkill =>
        field ??= Tables.CharacterRankSkill.FirstOrDefault(skill => skill.ConditionId == Id || skill.ConditionId2 == Id);

    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>
    /// Falls back to 0 when the character or its gallery unit is missing.
    /// </summary>
    WeaponType DefaultWeaponType => Character?.DefaultGalleryUnit?.WeaponType ?? 0;
}
