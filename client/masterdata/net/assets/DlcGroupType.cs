/*
 * Groups required assets so they can be listed together.
 */
namespace MasterData;

public enum DlcGroupType
{
    None = 1,
    CommonCharacterSlide = 2,
}
