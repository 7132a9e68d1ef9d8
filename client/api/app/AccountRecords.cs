/*
 * Adds values derived from the received fields to the account's records.
 */
namespace Korvane.Network.Apis;

public partial class PushNotificationSetting
{
    public PushNotificationType PushNotificationType => (PushNotificationType)type;
}

public partial class ConsumptionPointEntity
{
    public int TotalPoint => hime_consumption_point + oshi_consumption_point;
}

public partial class AgreementStatusResponse
{
    /// <summary>
    /// One outdated document is enough: agreement 2 of 3 asks again, even with the privacy policy
    /// up to date.
    /// </summary>
    public bool IsNeedSignAgreement => player_agreement_id < latest_agreement_id || player_privacy_policy_id < latest_privacy_policy_id;
    public bool IsFirstAgree => player_agreement_id == 0 && player_privacy_policy_id == 0;
}

public partial class PlayerUnsignedSerialListResponse
{
    /// <summary>
    /// Filtered at the first read and then kept, so later changes to info_list do not show.
    /// </summary>
    public SerialUrlSchemeInfo[] SerialInfos => field ??= [.. info_list.Where(info => info.world_info.IsKnown)];
}
