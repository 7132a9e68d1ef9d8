/*
 * Looks up the rewarded passive skill on first read and keeps it.
 */
namespace MasterData;

public sealed partial class SubUnitMissionUnitParameterRewardData
{
    public PassiveSkillData? PassiveSkill => field ??= Tables.PassiveSkill.FirstOrDefaultWithErrorLog(PassiveSkillId);
}
