/*
 * WithinPeriod is zero, so a default value reads as open.
 */
namespace MasterData;

public enum GameEventStatus
{
    WithinPeriod = 0,
    OutOfTerm = 1,
    Notice = 2,
    Ended = 3,
    Preparation = 4,
}
