/*
 * Connects an avatar row to its unit, character, rarity setting and skills, and presents it both
 * as an IAvatar and as an IBattleUnit. Most links pass through WearableSubUnit, so a missing unit
 * turns them into null, 0 or an empty array.
 */
namespace MasterData;

public sealed partial class SubUnitAvatarData : IAvatar, IBattleUnit
{
    public string FullName => LocalizationText.Format("UnitAvatarFullNameFormat", Name, Title);

    public int UnitId => WearableSubUnitId;

    public SubUnitData? WearableSubUnit => field ??= Tables.SubUnit.FirstOrDefaultWithErrorLog(WearableSubUnitId);

    public IUnit? WearableUnit => WearableSubUnit;

    /// <summary>
    /// 0 is no UnitElementType member, so a missing unit stays distinct from none, which is 1.
    /// </summary>
    public UnitElementType ElementType => WearableSubUnit?.ElementType ?? 0;

    public CharacterData? Character =>
        field ??= WearableSubUnit is { } unit ? Tables.Character.FirstOrDefaultWithErrorLog(unit.CharacterId) : null;

    public AvatarRaritySettingData? RaritySetting => field ??= Tables.AvatarRaritySetting.FirstWith(row => row.Rarity, Rarity)
        ?? DataFault.Report<AvatarRaritySettingData>($"unit.xlsx「レアリティ設定」に存在しないrarity({Rarity})が指定されました");

    public SubUnitAvatarPassiveSkillData[] AvatarPassiveSkills =>
        field ??= Tables.SubUnitAvatarPassiveSkill.AllWith(row => row.SubUnitAvatarId, Id);

    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>
    /// The bonus is a factor: 1.5 counts as a bonus and is given as 150 percent, while exactly 1
    /// does not count.
    /// </summary>
    public bool HasEarnBonus => EarnProduceBonus > 1;

    public float EarnProduceBonusPercentage => EarnProduceBonus * 100;

    int IAvatar.AvatarId => Id;
    /// <summary>
    /// In battle the row goes by its unit's id, so two avatars of one unit share the same Id there.
    /// </summary>
    int IBattleUnit.Id => WearableSubUnitId;
    int IBattleUnit.ThumbnailId => WearableSubUnitId;
    UnitType IBattleUnit.UnitType => WearableSubUnit?.UnitType ?? 0;
    WeaponType IBattleUnit.WeaponType => WearableSubUnit?.WeaponType ?? 0;

    SubUnitAvatarData[] Steps => WearableSubUnit?.Avatars ?? [];

    /// <summary>
    /// From Index 3, isPrev accepts 1, 2 and 3, and otherwise 3 and above.
    /// </summary>
    public bool IsSatistyAvatarIndex(bool isPrev, int index) => isPrev ? Index >= index : Index <= index;

    /// <summary>The steps up to this one, or from this one on; it is part of both.</summary>
    public int[] GetPreviousOrFollowingAvatarIds(bool isPrev) =>
        [.. Steps.Where(step => IsSatistyAvatarIndex(isPrev, step.Index)).Select(step => step.Id)];

    /// <summary>
    /// Needs a step numbered exactly one lower, so the first step, or one after a gap, gives null.
    /// </summary>
    public SubUnitAvatarData? GetPreviousSubUnitAvatar() => Steps.FirstWith(step => step.Index, Index - 1);

    public SubUnitAvatarData? GetNextSubUnitAvatar() => Steps.FirstWith(step => step.Index, Index + 1);
}
