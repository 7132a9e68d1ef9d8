/*
 * Checks the period against the server's time on each read, without caching.
 */
namespace MasterData;

public sealed partial class AvatarBonusScheduleData
{
    public bool IsOutOfDate => !ServerDateTime.IsValidWith(StartAt, EndAt);
}
