/*
 * Sets on which side, before or after, an additional skill activates.
 */
namespace MasterData;

public enum AdditionalSkillActivateType
{
    before = 1,
    after = 2,
}
