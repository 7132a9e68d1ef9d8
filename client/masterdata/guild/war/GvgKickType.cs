/*
 * Lists three kick reasons, numbered independently of the kicked codes in GvgErrorCodeType.
 */
namespace MasterData;

public enum GvgKickType
{
    scaling = 1,
    maintenance = 2,
    day_changed = 3,
}
