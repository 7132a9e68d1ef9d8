/*
 * Orders rarities upward from n; none is 99 and so compares above ur.
 */
namespace MasterData;

public enum GuildHuntRarity
{
    n = 1,
    r = 2,
    sr = 3,
    ssr = 4,
    ur = 5,
    none = 99,
}
