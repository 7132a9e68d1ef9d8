/*
 * Checks a medal's period by server time; ItemTypeExtensions.IsValid uses it.
 */
namespace MasterData;

public sealed partial class MedalData
{
    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);
}
