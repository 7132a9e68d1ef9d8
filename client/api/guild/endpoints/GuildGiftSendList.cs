/*
 * Fetches the members a gift can be sent to, in the same record type that GuildGiftSendRequest
 * takes as targets.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildGiftSendListRequest : ApiRequest<GuildGiftSendListRequest, GuildGiftSendListResponse>
{
    public override string GetPath => "/api/guild/gift/send/list";
}

public sealed partial class GuildGiftSendListResponse : ApiResponse<GuildGiftSendListRequest, GuildGiftSendListResponse>
{
    public GuildGuildMember[] target_members = [];
}
