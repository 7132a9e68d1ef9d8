/*
 * Turns milestones and purchases into events for the attribution service. EventOf looks up the
 * token of a status, and the Send methods add what else belongs to the event. Callback and
 * purchase events first refresh the session parameters, which name the device and the player;
 * plain events go out without that step.
 */
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>
/// The position of a member is its number, and the number picks its token. Inserting or moving one
/// shifts the tokens of those behind it, so new ones belong at the end.
/// </summary>
public enum EventStatus
{
    PurchaseStorePlatform, PrimaryLogin,
    TutorialStart, TutorialDL1, TutorialDemoProduce, TutorialDL2, TutorialUnit, TutorialProduce, TutorialProduceBossChallenge,
    TutorialEquipment, TutorialEnd,
    PlayerRankLow, PlayerRankMiddle, PlayerRankHigh,
}

/// <summary>Reports a player's milestones and purchases to the attribution service.</summary>
public static class AttributionEventTracker
{
    public const string SessionKeyDeviceId = "device_id";
    public const string SessionKeyPlayerId = "player_id";

    /// <summary>
    /// Read once, when the class is first used. PrimaryLogin is number 1: it takes
    /// ATTRIBUTION_EVENT_1, or kvne01 where that variable is not set.
    /// </summary>
    static readonly Dictionary<EventStatus, string> EventTokens = Enum.GetValues<EventStatus>()
        .ToDictionary(status => status, status => Deployment.Variable($"ATTRIBUTION_EVENT_{(int)status}", $"kvne{(int)status:00}"));

    static IAttributionService Service => OutsideServices.Attribution;

    public static void Start() => Service.Start(Deployment.AttributionAppToken);

    public static void SendEvent(EventStatus eventStatus) => Service.Track(EventOf(eventStatus));

    public static void SendEventByToken(string eventToken) => Service.Track(new(eventToken));

    public static void SendCallbackEvent(EventStatus eventStatus, string key, string value)
    {
        SetSessionCallback();
        Service.Track(EventOf(eventStatus) with { Parameters = new Dictionary<string, string> { [key] = value } });
    }

    /// <param name="price">As the store lists the product, in <paramref name="currency"/>.</param>
    public static void SendPurchaseEvent(string productId, string transactionId, decimal price, string currency)
    {
        // Must precede Track, so that the ids are set when the event is handed over.
        SetSessionCallback();
        Service.Track(EventOf(EventStatus.PurchaseStorePlatform) with
        {
            ProductId = productId,
            TransactionId = transactionId,
            Revenue = price,
            Currency = currency,
        });
    }

    public static void SetSessionCallback()
    {
        // An id that is null or empty, such as the player's before login, is skipped and does not
        // overwrite one set earlier.
        if (AppService.GetDeviceId() is { Length: > 0 } deviceId)
            Service.SetSessionParameter(SessionKeyDeviceId, deviceId);
        if (PlayerEntity.PlayerId is { Length: > 0 } playerId)
            Service.SetSessionParameter(SessionKeyPlayerId, playerId);
    }

    static AttributionEvent EventOf(EventStatus status) => new(EventTokens[status]) { Name = status.ToString() };
}
