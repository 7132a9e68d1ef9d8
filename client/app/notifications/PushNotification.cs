/*
 * On a standalone build the constructor does nothing, so the token stays empty. Elsewhere it
 * subscribes to the push service and requests the device's token, which goes on to the attribution
 * service. Each message passes through OnMessageReceived to PublishReceivedData, which asks the
 * town for a map update if the message fits.
 */
using Korvane.Town.MultiPvp;
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>Knows where the server can reach this device, and acts on the one kind of message that concerns a running game.</summary>
public sealed class PushNotification
{
    public PushNotification()
    {
        if (PlatformUtility.IsStandalone)
            return;
        OutsideServices.Push.Received += OnMessageReceived;
        SetPushToken();
    }

    /// <summary>Empty until the service has answered.</summary>
    public string PushToken { get; private set; } = "";

    public void SetPushToken()
    {
        var request = OutsideServices.Push.RequestToken();
        request.WhenDone(() =>
        {
            // PushToken changes only on success, so a failed repeat keeps the earlier token.
            if (request.Result is { } token)
                OutsideServices.Attribution.SetPushToken(PushToken = token);
            else
                Log.Error($"There will be no push messages: {request.Error?.Message}");
        });
    }

    public void OnMessageReceived(PushMessage message)
    {
        if (message is { Text: not null, Data: { } data })
            PublishReceivedData(data);
    }

    public void PublishReceivedData(IReadOnlyDictionary<string, string> data)
    {
        // A missing entry reads as null and fails to parse, so incomplete data is ignored.
        if (Enum.TryParse(data.GetValueOrDefault("type"), out PushNotificationType type)
            && type == PushNotificationType.multi_pvp_site_entry
            && int.TryParse(data.GetValueOrDefault("world_id"), out var worldId) && worldId == WorldSettings.CurrentWorldId)
            TownBroker.Current.Publish(new ForceRequestMapUpdateMessage());
    }
}
