/*
 * Tests only the start; GetValidSchedule lets a later schedule replace this one.
 */
namespace MasterData;

public sealed partial class PvpExScheduleData
{
    public bool IsValid(DateTimeOffset dateTime) => StartAt <= dateTime;
}
