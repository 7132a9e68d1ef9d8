/*
 * Decides whether an avatar enables the granted link skill: its wearable sub-unit must match and,
 * unless Rarity is none, its rarity must be at least Rarity.
 */
namespace MasterData;

public sealed partial class LinkSkillSubUnitData
{
    public LinkSkillData? LinkSkill => field ??= Tables.LinkSkill.FirstOrDefaultWithErrorLog(LinkSkillId);

    public bool HasLockRarity => Rarity != AvatarRarity.none;

    public bool IsSkillEnabled(SubUnitAvatarData avatar) =>
        avatar.WearableSubUnitId == SubUnitId && (!HasLockRarity || avatar.Rarity >= Rarity);
}
