/*
 * Asks for push notifications to be revoked for one player, who is named by target_player_id in
 * the request; the response declares no fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedRevokePushNotificationRequest
    : ApiRequest<PlayerUnsignedRevokePushNotificationRequest, PlayerUnsignedRevokePushNotificationResponse>
{
    public string target_player_id = "";

    public override string GetPath => "/api/player/unsigned/revoke_push_notification";
}

public sealed partial class PlayerUnsignedRevokePushNotificationResponse
    : ApiResponse<PlayerUnsignedRevokePushNotificationRequest, PlayerUnsignedRevokePushNotificationResponse>;
