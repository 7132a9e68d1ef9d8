/*
 * Tells emblems of limited events from the rest.
 */
namespace MasterData;

public enum ProfileEmblemType
{
    limited_event = 1,
    other = 2,
}
