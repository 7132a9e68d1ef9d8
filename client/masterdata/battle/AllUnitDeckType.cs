/*
 * Tells two deck kinds apart; zero is undefined, so an unset value matches neither.
 */
namespace MasterData;

public enum AllUnitDeckType
{
    gvg = 1,
    encore_event = 2,
}
