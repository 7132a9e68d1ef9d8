/*
 * Categories as sent in integer fields; numbering starts at 1, so 0 matches none.
 */
namespace Korvane.Network.Apis;

public enum MissionCategory { main = 1, daily, limited, campaign, unit_campaign, pickup }
