/*
 * Runs the session routine and gives each kind of failure its own dialog. Each of these goes
 * through Refuse, so the task never counts as done and the start-up waits behind the dialog.
 */
namespace Pellox.Common;

/// <summary>Sees that the device is registered and holds a fresh access token.</summary>
public sealed class SessionInitializeTask : BootTask
{
    public const string ErrorCodeBAN = "DAS.AUTHENTICATION.BANNED";
    public const string ErrorUserDoesNotExist = "DAS.USER.USER_DOES_NOT_EXIST";

    protected override IEnumerator Run()
    {
        // Checked before the session starts, because a session without readable credentials could
        // register the device anew and lose the account.
        if (AppService.HasDamagedKeys)
            Refuse().OpenLostAccountDialog("account.invalid.title", "account.damaged");
        else
            yield return ComponentLocator.Get<NorsaSession>().SessionRoutine(OnRefreshSession);
    }

    void OnRefreshSession(NorsaSession.Result result)
    {
        if (result.IsSuccess)
            return;
        if (result.ErrorCode == ErrorCodeBAN)
            Refuse().OpenBannedDialog();
        else if (result.ErrorCode == ErrorUserDoesNotExist)
            Refuse().OpenLostAccountDialog("account.invalid.title", "account.invalid");
        else if (result.ErrorCode.IsMaintenanceError())
            Refuse().OpenMaintenanceDialog();
        else
        {
            Log.Error($"Session Failed. => {result.ErrorCode}");
            Refuse().OpenQuitAppDialog();
        }
    }
}
