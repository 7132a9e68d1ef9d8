/*
 * Tests StartAt and EndAt against ServerDateTime on each read, so the answer can change while the
 * program runs.
 */
namespace MasterData;

public sealed partial class TutorialAfterSignupData
{
    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);
}
