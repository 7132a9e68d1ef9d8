/*
 * Numbers the results of a raid check from 1, so a default value matches none of them.
 */
namespace MasterData;

public enum RaidCheckStatus
{
    no_change = 1,
    changed = 2,
    started = 3,
    dissolution = 4,
    dismissed = 5,
}
