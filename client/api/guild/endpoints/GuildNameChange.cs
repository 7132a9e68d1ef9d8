/*
 * Changes the guild's name and hands back the name that the answer reports as current.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildNameChangeRequest : ApiRequest<GuildNameChangeRequest, GuildNameChangeResponse>
{
    public string name = "";

    public override string GetPath => "/api/guild/name/change";
}

public sealed partial class GuildNameChangeResponse : ApiResponse<GuildNameChangeRequest, GuildNameChangeResponse>
{
    public string name = "";
}
