/*
 * Tells group play from solo play, numbered from 1.
 */
namespace MasterData;

public enum RaidMode
{
    multi = 1,
    single = 2,
}
