namespace Pellox.Network.Models;

public enum MultiPvpNotificationType { SiteRaid, ConqueredSuccess, ConqueredFailed, DefenseFailed }

/// <summary>A popup on the map; the player is the attacker.</summary>
public sealed record MultiPvpNotificationModel(
    MultiPvpNotificationType NotificationType, MultiPvpSiteData? Site, MultiPvpMultiPvpBattleGroupPlayer? Player);
