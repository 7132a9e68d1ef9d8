/*
 * Numbers the kinds of event; IsLimitedOpenTime compares by range, so the order matters.
 */
namespace MasterData;

public enum RaidType
{
    regular_raid = 1,
    event_raid = 2,
    ranking_event = 3,
    tower = 4,
    guild_event = 5,
    encore_event = 6,
    area_event = 7,
    elemental_event = 8,
    raid_boss = 9,
}
