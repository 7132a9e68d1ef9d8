/*
 * Resolves TutorialId to its after-signup tutorial, with 0 giving null without a lookup.
 */
namespace MasterData;

public sealed partial class TutorialTipsData
{
    public TutorialAfterSignupData? TutorialAfterSignup =>
        field ??= TutorialId == 0 ? null : Tables.TutorialAfterSignup.FirstOrDefaultWithErrorLog(TutorialId);
}
