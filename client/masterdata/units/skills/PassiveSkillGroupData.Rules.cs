/*
 * Collects the group's level rows at the first access and keeps the array.
 */
namespace MasterData;

public sealed partial class PassiveSkillGroupData
{
    public PassiveSkillGroupLevelData[] PassiveSkillGroupLevels =>
        field ??= Tables.PassiveSkillGroupLevel.AllWith(row => row.PassiveSkillGroupId, Id);
}
