/*
 * Tells first-conquest rewards from owned-site rewards; MultiPvpSiteRewardGroupData rows carry it.
 */
namespace MasterData;

public enum MultiPvpRewardType
{
    first_conquest_site = 1,
    owned_site = 2,
}
