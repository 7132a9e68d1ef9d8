/*
 * Tells whether a mission's reward is received, earned or still being worked for.
 */
namespace MasterData;

public enum SubUnitMissionState
{
    Received = 0,
    Achieved = 1,
    InProgress = 2,
}
