/*
 * Defines what the realtime session tells the views, and the broker that carries it. Several
 * messages have no content: they only say that the entity has changed, and the receiver reads the
 * new state from there, so the entity must be updated before they are published. Messages about
 * one place implement ISiteMessage, which lets a receiver filter by SiteId.
 */
namespace Pellox.Town.Live.Gvg;

public enum GvgDisconnectedType { None, BattleWatch, BackToOwnTour }

/// <summary>Carries what the realtime session has applied to the <see cref="GvgEntity"/>. It outlives every session.</summary>
public sealed class GvgVessaMessageBroker : Component
{
    public static Broker Current => ComponentLocator.Get<GvgVessaMessageBroker>().Broker;

    /// <summary>
    /// A broker of its own, apart from Broker.Default, so a receiver has to subscribe to this one.
    /// </summary>
    public Broker Broker { get; } = new();

    protected override void OnCreated() => Node.SurviveSceneLoads();
}

public interface ISiteMessage
{
    int SiteId { get; }
}

public readonly record struct VessaReceivedGetInfoMessage;

public readonly record struct VessaReceivedSuccessDeclareWarMessage(int SiteId) : ISiteMessage;

public readonly record struct VessaReceivedUpdateSiteUnitsMessage(int SiteId) : ISiteMessage;

public readonly record struct VessaReceivedUpdatePlayerUnitsMessage;

public readonly record struct VessaReceivedChangeOwnerMessage(int SiteId, int WinGuildId, int LoseGuildId, string LastAttackPlayerName)
    : ISiteMessage;

public readonly record struct VessaReceivedFixedOwnerMessage(int SiteId, int FixedOwnerGuildId, string LastAttackPlayerName) : ISiteMessage;

public readonly record struct VessaReceivedChangeInternalStatusMessage;

public readonly record struct VessaReceivedNoticeAttackerStackMessage;

public readonly record struct VessaReceivedNoticeDefenderStackMessage;

/// <summary>
/// TownGvgBattleStatusLayer takes the last entry of BattleLogInfoList as the show that is meant.
/// </summary>
public readonly record struct VessaReceivedNoticeAttackMessage;

public readonly record struct VessaReceivedSiteInfoMessage;

/// <summary>
/// Names no log, so the layer remembers which show was clicked.
/// </summary>
public readonly record struct VessaReceivedResponseBattleLogMessage;

public readonly record struct VessaReceivedNoticePreoccupiedPointMessage(uint Point);

public readonly record struct VessaReceivedNoticeOccupiedPointMessage(uint Point);

public readonly record struct VessaReceivedNoticeDeclarableWarTimeMessage;

public readonly record struct VessaReceivedResponseGetChatMessages;

public readonly record struct VessaReceivedResponseGetSiteOverviewMessage(int SiteId) : ISiteMessage;

/// <summary>A request has been refused, and will not be sent again.</summary>
public readonly record struct VessaRequestRefusedMessage(GvgSectionType SectionType);

/// <summary>
/// Carries the reason that was given to GvgVessaHandler.Disconnect.
/// </summary>
public readonly record struct VessaSuccessDisconnectedMessage(GvgDisconnectedType DisconnectedType);

public readonly record struct UpdateChatMessage(bool IsSkipAnimation);
