/*
 * Selects between the normal and still forms of a campaign login bonus.
 */
namespace MasterData;

public enum CampaignLoginBonusType
{
    normal = 1,
    still = 2,
}
