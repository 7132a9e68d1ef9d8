/*
 * Carries the campaign id that TownMissionPassLayer sends with its top request.
 */
namespace Korvane;

public sealed class TownMissionPassProperties : Properties
{
    public int CampaignId { get => Get<int>("KeyCampaignId"); set => Set("KeyCampaignId", value); }
}
