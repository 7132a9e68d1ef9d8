/*
 * Defines the messages by which badges are switched or asked to refresh. Those that implement the
 * interface carry the finished answer for one menu entry, so a receiver can apply it as it is. The
 * update messages carry at most a campaign id, so their receiver has to work out the state of the
 * badge.
 */
namespace Pellox.Common.Messages;

/// <summary>Turns the badge of one entry of the global menu on or off.</summary>
public interface IShowBadgeForGlobalMenu
{
    /// <summary>
    /// True shows the badge and false hides it, so a sender has to report both changes.
    /// </summary>
    bool IsEnabled { get; }
}

/// <summary>Refresh the daily charge-bonus badge of a campaign.</summary>
public readonly record struct UpdateDailyChargeBonusBadgeMessage(int CampaignId);

/// <summary>Refresh the extended daily charge-bonus badge of a campaign.</summary>
public readonly record struct UpdateDailyChargeBonusExBadgeMessage(int CampaignId);

/// <summary>
/// One type for each menu entry, so the type itself names the entry and the flag is all it needs to
/// carry.
/// </summary>
public readonly record struct ShowBadgeForPlayer(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForChat(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForManagement(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForMember(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForDeck(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForInventory(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForLibrary(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForProduce(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForGuild(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForLive(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForGacha(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForArchive(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct ShowBadgeForHome(bool IsEnabled) : IShowBadgeForGlobalMenu;
public readonly record struct UpdateBadgeVipRewardMessage;
public readonly record struct UpdateMemberBadge;
public readonly record struct UpdateDeckBadge;
/// <summary>
/// Sent by the equipment entity when pieces are added, updated or removed or the limit changes,
/// since its badge depends on the free room.
/// </summary>
public readonly record struct UpdateEquipmentBadge;
public readonly record struct UpdateIsInventoryBadge;
public readonly record struct UpdateLibraryBadge;
/// <summary>
/// Sent when participation may have changed or the war's map has been seen.
/// </summary>
public readonly record struct UpdateGvgBadgeMessage;
public readonly record struct UpdatePresentBoxBadgeMessage;
