/*
 * Small immutable values that let guild widgets ask for something without knowing who does it: a
 * basket cell publishes a gift request, and the layer around it sends it.
 */
namespace Korvane.Town.Guild;

// All on the Town's broker.
public readonly record struct RequestGuildInformationMessage(long GuildId);
/// <summary>
/// It takes both ids to name a member; the basket compares both.
/// </summary>
public readonly record struct RequestGiftSendMessage(string PlayerId, int WorldId);
public readonly record struct RequestGiftReceiveMessage(int ReceiveGiftId);
public readonly record struct GuildAlreadyJoinedMessage(string Title, string Message);
public readonly record struct ClickGuildContentsMessage(GuildContentsType ContentsType);
public readonly record struct GuildRankUpMessage;
public readonly record struct HideGuildRankUpMessage;
public readonly record struct GuildCreateResponseMessage;
public readonly record struct GuildJoinFromInformationDialogMessage;
public readonly record struct UpdateJoinRequestListMessage;
