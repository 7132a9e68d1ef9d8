/*
 * Tells beginner, general and comeback mission campaigns apart in schedule rows.
 */
namespace MasterData;

public enum CampaignMissionType
{
    beginner = 1,
    campaign = 2,
    comeback = 3,
}
