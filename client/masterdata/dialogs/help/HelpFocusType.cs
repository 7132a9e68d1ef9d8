/*
 * Names the part of a help entry to focus on; None is the default.
 */
namespace MasterData;

public enum HelpFocusType
{
    None = 0,
    WeaponType = 1,
    TalentType = 2,
    ElementType = 3,
    EarnLv = 4,
    EarnProduce = 5,
    VoiceList = 6,
    MultiPvpClass = 7,
    Sorvine = 8,
}
