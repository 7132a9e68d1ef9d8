/*
 * Works through a queue of requests that grows with the answers. The constructor queues only the
 * sign-in; its success queues the remaining requests, while an answer that calls for a sign-up
 * queues that, followed by a second sign-in. The static properties tell the rest of the program
 * how far this has come, and they are settled when the whole queue has succeeded or the task is
 * abandoned.
 */
using Korvane.Purchase;
using Korvane.Tutorial;
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>Signs the player in, after signing them up if the world does not know them, and fetches all that they own.</summary>
public sealed class PlayerInitializeTask : WaterfallTask
{
    const float LimiterSeconds = 0.7f;

    static PlayerInitializeTask() => MainLoop.Resetting += Clear;

    /// <summary>
    /// Making the task already changes the static state: IsInitialized turns false even for a
    /// player who was signed in before, and stays so until every request has succeeded.
    /// </summary>
    public PlayerInitializeTask()
    {
        (IsInitialized, HasProcess) = (false, true);
        RequestSignin();
    }

    public static bool IsInitialized { get; private set; }

    /// <summary>From the making of a task until it has succeeded or was given up.</summary>
    public static bool HasProcess { get; private set; }

    /// <summary>Which terms the player has agreed to, as of the last sign-in.</summary>
    public static AgreementStatusResponse Agreements { get; private set; } = new();

    public static int LatestAgreementId => Agreements.latest_agreement_id;
    public static int LatestPrivacyPolicyId => Agreements.latest_privacy_policy_id;

    static string AdjustId => OutsideServices.Attribution.AdvertisingId;
    static int Language => (int)Locale.Current.Language;

    /// <summary>
    /// Leaves Agreements alone, so the answer of the last sign-in can still be read afterwards.
    /// </summary>
    public static void Clear() => (IsInitialized, HasProcess) = (false, false);

    public override void OnAbandoned()
    {
        // Without this HasProcess would stay true after the task was given up.
        Clear();
        base.OnAbandoned();
    }

    protected override void CustomOnSuccess()
    {
        (IsInitialized, HasProcess) = (true, false);
        // The world and the player's number must outlast a kill.
        Settings.Save();
    }

    void RequestSignin() => Enqueue(new PlayerSigninRequest
    {
        adjust_id = AdjustId,
        device_token = ComponentLocator.Get<NotificationManager>().PushNotification.PushToken,
        enable_notifications = NotificationUserSettings.IsReceiveAll,
        language = Language,
        push_notification_settings = NotificationUserSettings.CreateSigninNotificationSettings(),
    }.ToTask().OnResponse(OnAfterSigned, OnSigninError));

    void OnSigninError(ErrorData error)
    {
        if (error.Logic != ErrorLogicType.Signup)
        {
            OnErrorResponse(error);
            return;
        }
        // The sign-up is queued before the failed sign-in is skipped, so that the waterfall has a
        // step to go on with.
        RequestSignup(TutorialManager.Current.CurrentTutorialPlayerName ?? "");
        SkipCurrentTask();
    }

    void RequestSignup(string signupName) =>
        Enqueue(new PlayerSignupRequest { adjust_id = AdjustId, name = signupName, language = Language }
            .ToTask().OnResponse(_ => OnSignedUp(), OnErrorResponse));

    /// <summary>
    /// Signing up does not fetch the player's data. The second sign-in does, and leads into
    /// OnAfterSigned like any other.
    /// </summary>
    void OnSignedUp()
    {
        AttributionEventTracker.SendEvent(EventStatus.PrimaryLogin);
        RequestSignin();
    }

    void OnAfterSigned(PlayerSigninResponse response)
    {
        WorldSettings.OnSignedIn(response.player.name);
        ComponentLocator.GetOrNull<CrashReportHandler>()?.UpdatePlayerAttribute(response.player);
        Agreements = new()
        {
            player_agreement_id = response.player_agreement_id,
            latest_agreement_id = response.latest_agreement_id,
            player_privacy_policy_id = response.player_privacy_policy_id,
            latest_privacy_policy_id = response.latest_privacy_policy_id,
        };
        // Sent on only if it reads as a date. A missing or garbled setting goes to the server as
        // an empty text.
        var stored = Settings.GetString(PlayerPrefsKeys.InformationDisableToday);
        Enqueue(new ChargeProductsRequest().ToTask().OnResponse(answer => PurchaseManager.Initialize(answer.product_ids), OnErrorResponse));
        // A step that only lets time pass: the requests queued after it start no sooner than 0.7
        // seconds after it begins.
        Enqueue(new RoutineTask(WaitTimeLimiter()));
        Enqueue(new PlayerInitializeRequest { announcement_confirmed_at = stored.TryParseToDateTime(out _) ? stored : "" }.ToTask());
        Enqueue(new GlobalMenuListRequest().ToTask());
    }

    static IEnumerator WaitTimeLimiter()
    {
        yield return Wait.Seconds(LimiterSeconds);
    }

    // For every other kind of error the supervisor opens a dialog.
    static void OnErrorResponse(ErrorData error)
    {
        // The name was turned down, so the player is asked for another, with IsFromSignup telling
        // the view where it was opened from.
        if (error.NameType == ErrorNameType.KorvaneNgWordNgWordInSignupError)
            ViewDirector.Current
                .Push(TutorialInputNameProperties.ViewName, new TutorialInputNameProperties { IsFromSignup = true });
        else if (error.Logic == ErrorLogicType.UniqueHandle)
            ComponentLocator.Get<AppTasksSupervisor>().OpenRebootDialog(error.Message);
    }
}
