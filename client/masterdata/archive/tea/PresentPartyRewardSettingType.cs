/*
 * Separates two kinds of reward setting; zero is undefined, so an unset value matches neither.
 */
namespace MasterData;

public enum PresentPartyRewardSettingType
{
    normal = 1,
    member = 2,
}
