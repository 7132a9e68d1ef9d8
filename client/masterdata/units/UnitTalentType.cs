/*
 * Keys the talent passive skills; the member names also form localization keys.
 */
namespace MasterData;

public enum UnitTalentType
{
    strength = 1,
    agility = 2,
    intelligence = 3,
    vitality = 4,
    normal = 99,
}
