/*
 * Follows the row's two ids to the passive skill and the avatar, each kept once found.
 */
namespace MasterData;

public sealed partial class SubUnitAvatarPassiveSkillData
{
    public PassiveSkillData? PassiveSkill => field ??= Tables.PassiveSkill.FirstOrDefaultWithErrorLog(PassiveSkillId);

    public SubUnitAvatarData? SubUnitAvatar => field ??= Tables.SubUnitAvatar.FirstOrDefaultWithErrorLog(SubUnitAvatarId);
}
