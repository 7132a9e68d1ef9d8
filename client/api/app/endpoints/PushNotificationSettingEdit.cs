/*
 * Sends the overall notification switch along with an array of per-type settings, the same two
 * fields that the sign-in request carries; the response declares none.
 */
namespace Korvane.Network.Apis;

public sealed partial class PushNotificationSettingEditRequest
    : ApiRequest<PushNotificationSettingEditRequest, PushNotificationSettingEditResponse>
{
    public bool enable_notifications;
    public PushNotificationSetting[] push_notification_settings = [];

    public override string GetPath => "/api/push_notification/setting/edit";
}

public sealed partial class PushNotificationSettingEditResponse
    : ApiResponse<PushNotificationSettingEditRequest, PushNotificationSettingEditResponse>;
