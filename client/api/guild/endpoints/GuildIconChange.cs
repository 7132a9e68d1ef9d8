/*
 * Changes the guild's icon and background together; both ids are sent, and both come back in the
 * answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildIconChangeRequest : ApiRequest<GuildIconChangeRequest, GuildIconChangeResponse>
{
    public int icon_background_id;
    public int icon_id;

    public override string GetPath => "/api/guild/icon/change";
}

public sealed partial class GuildIconChangeResponse : ApiResponse<GuildIconChangeRequest, GuildIconChangeResponse>
{
    public int icon_background_id;
    public int icon_id;
}
