/*
 * Says, for one numeric type, whether notifications are received.
 */
namespace Korvane.Network.Apis;

public sealed partial class PushNotificationSetting
{
    public bool is_receive;
    public int type;
}
