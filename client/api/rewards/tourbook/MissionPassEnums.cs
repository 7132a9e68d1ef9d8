/*
 * Names the server's codes for point and campaign types. Both start at 1, so an unset 0 has no
 * name.
 */
namespace Korvane.Network.Apis;

public enum MissionPassPointType { daily_mission = 1, ranking_event }
public enum MissionPassCampaignType { beginner = 1, limited, comeback }
