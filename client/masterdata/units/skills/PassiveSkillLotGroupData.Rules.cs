/*
 * Resolves the entry's passive skill group by id and keeps it once found.
 */
namespace MasterData;

public sealed partial class PassiveSkillLotGroupData
{
    public PassiveSkillGroupData? PassiveSkillGroup => field ??= Tables.PassiveSkillGroup.FirstOrDefaultWithErrorLog(PassiveSkillGroupId);
}
