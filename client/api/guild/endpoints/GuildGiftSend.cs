/*
 * Sends gifts to the given members, passing whole member records rather than ids; the answer lists
 * the members sent to and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildGiftSendRequest : ApiRequest<GuildGiftSendRequest, GuildGiftSendResponse>
{
    public GuildGuildMember[] target_guild_members = [];

    public override string GetPath => "/api/guild/gift/send";
}

public sealed partial class GuildGiftSendResponse : ApiResponse<GuildGiftSendRequest, GuildGiftSendResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GuildGiftSendResponseSentMembers[] sent_members = [];
}
