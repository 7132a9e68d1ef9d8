/*
 * Collects the skill's levels in ascending order on first read and keeps the array.
 */
namespace MasterData;

public sealed partial class LinkSkillData
{
    public LinkSkillLevelData[] LinkSkillLevels =>
        field ??= [.. Tables.LinkSkillLevel.Where(row => row.LinkSkillId == Id).OrderBy(row => row.Level)];
}
